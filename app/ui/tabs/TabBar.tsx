import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, type ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import type { KeyPress } from '../buttons/KeyPress';
import { ScrollArea } from '../lists/ScrollArea';
import { TabBarItem, type TabSpacing } from './TabBarItem';

type Props = Pick<ViewProps, 'onTouchStart'> & {
  tabs?: readonly string[];
  activeTab?: number;
  onTabPress?: (index: number) => void;
  disabled?: boolean;
  /** Whether tab presses are refused while the device is offline. */
  checkInternet?: boolean;
  /** Wraps an action so that it shows the no-connection banner instead of running while offline. */
  callActionCheckingInternet: (action: () => void) => () => void;
  /** The tabs share the width of the bar, which does not scroll. */
  isFixedTab?: boolean;
  spacing?: TabSpacing;
};

/** This is the height of the in-screen tab bar. The app's bottom tab bar has a different one. */
export const tabBarHeight = 48;

/** Renders one label per page. It is a controlled component: the parent owns `activeTab`. */
export const TabBar = ({
  tabs = [],
  activeTab,
  onTabPress,
  onTouchStart,
  disabled = false,
  checkInternet = true,
  callActionCheckingInternet,
  isFixedTab = false,
  spacing = 'roomy',
}: Props) => {
  const bar = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const tabLayouts = useRef<LayoutRectangle[]>([]);
  const items = useRef<(View | null)[]>([]);

  const scrollToTab = (index = -1, animated = true) => {
    const layout = tabLayouts.current[index];
    if (!layout || !barWidth.current) return;
    // The tab is aligned with the bar's right edge, so that all of it is visible.
    bar.current?.scrollTo({ x: Math.max(0, layout.x + layout.width - barWidth.current), animated });
  };
  const scrollToActiveTab = useEffectEvent(() => scrollToTab(activeTab));
  // A swipe changes the active tab without a press.
  useEffect(() => scrollToActiveTab(), [activeTab]);

  const switchTo = (index: number) => {
    onTabPress?.(index);
    scrollToTab(index);
  };
  const press = (index: number) => {
    const action = () => switchTo(index);
    if (checkInternet) callActionCheckingInternet(action)();
    else action();
  };

  const handleKeyDown = (index: number) => (keyPress: KeyPress) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[keyPress.key];
    if (!step) return;
    keyPress.preventDefault();
    items.current[index + step]?.focus();
    scrollToTab(index + step);
  };

  return (
    <View style={styles.bar} onTouchStart={onTouchStart}>
      <ScrollArea
        ref={bar}
        role="tablist"
        horizontal
        scrollEnabled={!isFixedTab}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => {
          barWidth.current = nativeEvent.layout.width;
          scrollToTab(activeTab, false);
        }}
        contentContainerStyle={isFixedTab ? styles.fullWidth : spacing === 'spread' && styles.spread}
      >
        {tabs.map((label, index) => (
          <TabBarItem
            key={index}
            ref={(item) => {
              items.current[index] = item;
            }}
            label={label}
            active={index === activeTab}
            isFixedTab={isFixedTab}
            spacing={spacing}
            width={100 / tabs.length}
            disabled={disabled}
            onPress={() => press(index)}
            onLayout={({ nativeEvent }) => {
              tabLayouts.current[index] = nativeEvent.layout;
              if (index === activeTab) scrollToTab(index, false);
            }}
            onKeyDown={disabled ? undefined : handleKeyDown(index)}
          />
        ))}
      </ScrollArea>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: tabBarHeight,
    zIndex: 1,
    backgroundColor: nativeColor('surface'),
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1.5,
    elevation: 2,
  },
  fullWidth: { width: '100%' },
  spread: { flexGrow: 1 },
});
