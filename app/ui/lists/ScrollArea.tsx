import { type Ref, use, useRef } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';

import { OuterScrollContext } from './OuterScrollContext';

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
export const ScrollArea = ({ onRefresh, refreshing, ...props }: ScrollAreaProps) => {
  const nestingProps = useNestingProps(props);
  return (
    <OuterScrollContext value={null}>
      <ScrollView
        {...props}
        {...nestingProps}
        refreshControl={
          onRefresh ? <RefreshControl refreshing={refreshing === true} onRefresh={onRefresh} /> : undefined
        }
      />
    </OuterScrollContext>
  );
};

/** Tells the outer scroll view, once per drag, that the content is being scrolled down. */
const useNestingProps = ({ horizontal, onScroll, onScrollBeginDrag }: ScrollViewProps): ScrollViewProps => {
  const outer = use(OuterScrollContext);
  const dragStart = useRef(Infinity);
  if (!outer || horizontal) return {};
  return {
    nestedScrollEnabled: true,
    onScrollBeginDrag: (event) => {
      dragStart.current = Math.max(event.nativeEvent.contentOffset.y, 0);
      onScrollBeginDrag?.(event);
    },
    onScroll: (event) => {
      if (event.nativeEvent.contentOffset.y > dragStart.current) {
        dragStart.current = Infinity;
        outer.onInnerScroll?.();
      }
      onScroll?.(event);
    },
  };
};
