import type { ReactNode, RefObject } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';

import { OuterScrollContext } from '../lists/OuterScrollContext';

export type StickyPageProps = {
  outer: RefObject<ScrollView | null>;
  /** The outer offset at which the tab bar is pinned. */
  tabBarOffset: number;
  scrollToTabBar: () => void;
  children: ReactNode;
};

/** On phones the page's list scrolls natively, and the header moves out of its way as soon as it does. */
export const StickyPage = ({ scrollToTabBar, children }: StickyPageProps) => (
  <OuterScrollContext value={{ onInnerScroll: scrollToTabBar }}>{children}</OuterScrollContext>
);

/** Phones need no style for this: the outer content ends where the tab bar reaches the top. */
export const pinnedBelow: (top: number) => ViewStyle | undefined = () => undefined;
