import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { snapStyles } from '../lists/snapStyles';
import { Pager } from './Pager';
import { TabFocusContext } from './useTabFocusHandlers';

export type TabPage = {
  /** A page keeps its state, and stays active, when others are added or removed around it. */
  key: string;
  label: string;
  content: ReactNode;
};

export type TabPagesHandle = { goToPage: (key: string) => void };

export type TabPagesProps = {
  ref?: Ref<TabPagesHandle>;
  pages: readonly TabPage[];
  /** A screen spreads these props on a `TabBarContainer`, which adds the connection check. */
  renderTabBar: (props: {
    tabs: string[];
    activeTab: number;
    onTabPress: (index: number) => void;
  }) => ReactNode;
  /** The key of the page to start on. The first page is shown while no page has that key. */
  initialActiveTab?: string;
  /** Whether the pages can be swiped. Changing it remounts them. */
  enableHorizontalScroll?: boolean;
  /** Mounts a page only when it first comes into view. It stays mounted from then on. */
  lazy?: boolean;
};

/** Renders a tab bar above its pages and fills its parent. */
export const TabPages = ({
  ref,
  pages,
  renderTabBar,
  initialActiveTab,
  enableHorizontalScroll = true,
  lazy = false,
}: TabPagesProps) => {
  const [selectedKey, setSelectedKey] = useState(initialActiveTab);
  const [revealedIndex, setRevealedIndex] = useState<number>();
  const activeTab = Math.max(
    pages.findIndex(({ key }) => key === selectedKey),
    0,
  );
  const selectPage = (index: number) => setSelectedKey(pages[index]?.key);

  useImperativeHandle(ref, () => ({
    goToPage: (key) => {
      if (pages.some((page) => page.key === key)) setSelectedKey(key);
    },
  }));

  const panels = pages.map(({ key, label, content }, index) => (
    <Panel
      key={key}
      label={label}
      isActive={index === activeTab}
      shouldMount={!lazy || index === activeTab || index === revealedIndex}
      isSwipeable={enableHorizontalScroll}
    >
      {content}
    </Panel>
  ));

  return (
    <View style={styles.fill}>
      {renderTabBar({ tabs: pages.map(({ label }) => label), activeTab, onTabPress: selectPage })}
      {enableHorizontalScroll ? (
        <Pager index={activeTab} onIndexChange={selectPage} onReveal={setRevealedIndex}>
          {panels}
        </Pager>
      ) : (
        <View style={styles.fill}>{panels}</View>
      )}
    </View>
  );
};

type PanelProps = {
  label: string;
  isActive: boolean;
  shouldMount: boolean;
  isSwipeable: boolean;
  children: ReactNode;
};

const Panel = ({ label, isActive, shouldMount, isSwipeable, children }: PanelProps) => {
  const [isMounted, setIsMounted] = useState(shouldMount);
  if (shouldMount && !isMounted) setIsMounted(true);
  return (
    <View
      role="tabpanel"
      aria-label={label}
      aria-hidden={!isActive}
      // A page may hold no control, and the keyboard must still reach it.
      tabIndex={isActive ? 0 : -1}
      {...{ inert: !isActive }}
      style={
        isSwipeable
          ? [styles.panel, styles.swipeable, snapStyles.start]
          : [styles.panel, StyleSheet.absoluteFill, !isActive && styles.hidden]
      }
    >
      <TabFocusContext value={isActive}>{isMounted && children}</TabFocusContext>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { outlineOffset: -2 },
  swipeable: { flex: 1, overflow: 'hidden', scrollSnapStop: 'always' } as ViewStyle,
  /** With `display: 'none'` the page would lose its layout, and its lists their scroll position. */
  hidden: { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle,
});
