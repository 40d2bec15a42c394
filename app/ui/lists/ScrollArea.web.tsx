import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';

import { dragWithMouse } from './dragWithMouse';
import { PullToRefresh } from './PullToRefresh';
import type { ScrollAreaProps } from './ScrollArea';
import { onScrollRest } from './scrollRest';

export const ScrollArea = ({
  ref,
  onRefresh,
  refreshing,
  onMomentumScrollEnd,
  onLayout,
  onContentSizeChange,
  horizontal,
  style,
  ...props
}: ScrollAreaProps) => {
  const scrollView = useRef<ScrollView>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current, []);

  const rest = useEffectEvent((event: Parameters<NonNullable<typeof onMomentumScrollEnd>>[0]) =>
    onMomentumScrollEnd?.(event),
  );
  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement;
    const updateIsAtTop = () => setIsAtTop(node.scrollTop <= 0);
    node.addEventListener('scroll', updateIsAtTop, { passive: true });
    const stopRest = onScrollRest(node, rest);
    const stopDrag = horizontal ? dragWithMouse(node) : undefined;
    return () => {
      node.removeEventListener('scroll', updateIsAtTop);
      stopRest();
      stopDrag?.();
    };
  }, [horizontal]);

  return (
    <ScrollView
      {...props}
      ref={scrollView}
      horizontal={horizontal}
      // A screen that is covered by another has no size. Nobody needs to hear of that.
      onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)}
      onContentSizeChange={(width, height) => width > 0 && onContentSizeChange?.(width, height)}
      style={[style, onRefresh && ownPull]}
      refreshControl={
        onRefresh ? (
          <PullToRefresh refreshing={refreshing === true} isAtTop={isAtTop} onRefresh={onRefresh} />
        ) : undefined
      }
    />
  );
};

/** Else the browser takes the pull for its own, and loads the whole page anew. */
const ownPull = { overscrollBehaviorY: 'contain' } as ViewStyle;
