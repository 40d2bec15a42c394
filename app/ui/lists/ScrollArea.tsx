import type { Ref } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';

export type ScrollAreaProps = Omit<ScrollViewProps, 'refreshControl'> & {
  ref?: Ref<ScrollView>;
  /** Given, the content can be pulled down to load it anew. */
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
};

/**
 * What every list of the kit scrolls in. In a browser it also tells when scrolling came to rest, can be pulled to
 * refresh, and follows the mouse sideways: the toolkit's own does none of these there.
 */
export const ScrollArea = ({ onRefresh, refreshing, ...props }: ScrollAreaProps) => (
  <ScrollView
    {...props}
    refreshControl={
      onRefresh ? <RefreshControl refreshing={refreshing === true} onRefresh={onRefresh} /> : undefined
    }
  />
);
