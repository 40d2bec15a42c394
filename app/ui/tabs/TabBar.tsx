import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, type ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { type KeyPress, pressWithSpace } from '../forms/KeyPress';
import { ScrollArea } from '../lists/ScrollArea';
import { TabBarItem } from './TabBarItem';

type Props = Pick<ViewProps, 'onTouchStart'> & {
  tabs?: readonly string[];
  activeTab?: number;
  onTabPress?: (index: number) => void;
  disabled?: boolean;
  /** Refuses to switch while there is no connection. */
  checkInternet?: boolean;
  /** Makes a press handler that runs the action, or says that there is no connection. */
  callActionCheckingInternet: (action: () => void) => () => void;
  /** The tabs share the width of the bar, which does not scroll. */
  isFixedTab?: boolean;
};

/** Of this bar, at the top of a screen's content. The one at the bottom of the app has another height. */
export const tabBarHeight = 48;

/** A row of texts, one for each page. Which one is active is up to the owner. */
export const TabBar = ({
  tabs = [],
  activeTab,
  onTabPress,
  onTouchStart,
  disabled = false,
  checkInternet = true,
  callActionCheckingInternet,
  isFixedTab = false,
}: Props) => {
  const bar = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const items = useRef<(View | null)[]>([]);

  const scrollToTab = (index = -1, animated = true) => {
    const place = places.current[index];
    if (!place || !barWidth.current) return;
    // The whole tab, at the right end of the bar.
    bar.current?.scrollTo({ x: Math.max(0, place.x + place.width - barWidth.current), animated });
  };
  const followPages = useEffectEvent(() => scrollToTab(activeTab));
  // They may be swiped, too.
  useEffect(() => followPages(), [activeTab]);

  const switchTo = (index: number) => {
    onTabPress?.(index);
    scrollToTab(index);
  };
  const press = (index: number) => {
    const action = () => switchTo(index);
    if (checkInternet) callActionCheckingInternet(action)();
    else action();
  };

  const followKeys = (index: number) => (keyPress: KeyPress) => {
    pressWithSpace(() => press(index))(keyPress);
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
        contentContainerStyle={isFixedTab && styles.fullWidth}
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
            width={100 / tabs.length}
            disabled={disabled}
            onPress={() => press(index)}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout;
              if (index === activeTab) scrollToTab(index, false);
            }}
            onKeyDown={disabled ? undefined : followKeys(index)}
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
});
