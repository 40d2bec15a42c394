import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeDriver } from '../animation/nativeDriver';
import { pinnedBelow, StickyPage } from './StickyPage';
import { TabPages, type TabPagesProps } from './TabPages';

type Props = TabPagesProps & {
  /** The header scrolls away. In a browser the offset includes the list's own, so clamp interpolations of it. */
  headerComponent?: (scrollOffset: Animated.Value) => ReactNode;
  /** The top bar is fixed over the header, and the tabs stick right below it. */
  topBarComponent?: (scrollOffset: Animated.Value) => ReactNode;
  /** This is rendered above the tab bar and sticks with it. */
  topStickyAdditionComponent?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Renders tab pages under a collapsing header and fills its parent. A page gets the height left below the sticky
 * tab bar. It may hold one vertical `ScrollArea` or kit list, which then scrolls together with the header.
 */
export const StickyTabsView = ({
  headerComponent,
  topBarComponent,
  topStickyAdditionComponent,
  style,
  pages,
  renderTabBar,
  ...props
}: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const [height, measureView] = useHeight();
  const [headerHeight, measureHeader] = useHeight();
  const [topBarHeight, measureTopBar] = useHeight();
  const tabBarOffset = Math.max(headerHeight - topBarHeight, 0);

  // The value's current number is only available through this callback when the native driver runs it.
  const scrollToTabBar = () =>
    scrollOffset.stopAnimation((offset) => {
      if (offset < tabBarOffset) scrollView.current?.scrollTo({ y: tabBarOffset });
    });

  return (
    <View style={[styles.view, style]} onLayout={measureView}>
      {topBarComponent && (
        <View style={styles.topBar} onLayout={measureTopBar}>
          {topBarComponent(scrollOffset)}
        </View>
      )}
      <Animated.ScrollView
        ref={scrollView}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], nativeDriver)}
      >
        <View onLayout={measureHeader}>{headerComponent?.(scrollOffset)}</View>
        <View style={[pinnedBelow(topBarHeight), { height: Math.max(height - topBarHeight, 0) }]}>
          {topStickyAdditionComponent?.()}
          <TabPages
            {...props}
            pages={pages.map((page) => ({
              ...page,
              content: (
                <StickyPage outer={scrollView} tabBarOffset={tabBarOffset} scrollToTabBar={scrollToTabBar}>
                  {page.content}
                </StickyPage>
              ),
            }))}
            renderTabBar={(bar) =>
              renderTabBar({
                ...bar,
                onTabPress: (index) => {
                  scrollToTabBar();
                  bar.onTabPress(index);
                },
              })
            }
          />
        </View>
      </Animated.ScrollView>
    </View>
  );
};

const useHeight = () => {
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a browser, a screen that another one covers has no size.
    if (layout.width > 0) setHeight(layout.height);
  };
  return [height, measure] as const;
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  topBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
});
