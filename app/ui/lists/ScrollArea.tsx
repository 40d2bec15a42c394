import type { Ref } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';

export type ScrollAreaProps = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  /** Passing a handler enables pull to refresh. */
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
};

/**
 * Every list of the kit scrolls in this view. The web version adds what React Native Web lacks: scroll-end events, pull
 * to refresh and horizontal dragging with a mouse.
 */
export const ScrollArea = ({ onRefresh, refreshing, ...props }: ScrollAreaProps) => (
  <ScrollView
    {...props}
    refreshControl={
      onRefresh ? <RefreshControl refreshing={refreshing === true} onRefresh={onRefresh} /> : undefined
    }
  />
);
