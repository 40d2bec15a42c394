import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';

import { dragWithMouse } from './dragWithMouse';
import { onScrollEnd } from './onScrollEnd';
import { OuterScrollContext } from './OuterScrollContext';
import { PullToRefresh } from './PullToRefresh';
import type { ScrollAreaProps } from './ScrollArea';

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

  const reportScrollEnd = useEffectEvent((event: Parameters<NonNullable<typeof onMomentumScrollEnd>>[0]) =>
    onMomentumScrollEnd?.(event),
  );
  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement;
    const updateIsAtTop = () => setIsAtTop(node.scrollTop <= 0);
    node.addEventListener('scroll', updateIsAtTop, { passive: true });
    const stopListening = onScrollEnd(node, reportScrollEnd);
    const stopDrag = horizontal ? dragWithMouse(node) : undefined;
    return () => {
      node.removeEventListener('scroll', updateIsAtTop);
      stopListening();
      stopDrag?.();
    };
  }, [horizontal]);

  const outer = use(OuterScrollContext);
  const attach = horizontal ? undefined : outer?.attach;
  useEffect(() => attach?.(scrollView.current?.getScrollableNode() as HTMLElement), [attach]);

  return (
    <OuterScrollContext value={null}>
      <ScrollView
        {...props}
        ref={scrollView}
        horizontal={horizontal}
        // A covered screen has zero size on the web, and listeners must not mistake that for a real layout.
        onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)}
        onContentSizeChange={(width, height) => width > 0 && onContentSizeChange?.(width, height)}
        style={[style, onRefresh && containOverscroll]}
        refreshControl={
          onRefresh ? (
            <PullToRefresh
              refreshing={refreshing === true}
              isAtTop={isAtTop && !outer?.canScrollUp}
              onRefresh={onRefresh}
            />
          ) : undefined
        }
      />
    </OuterScrollContext>
  );
};

/** The browser's own pull to refresh would otherwise reload the whole page. */
const containOverscroll = { overscrollBehaviorY: 'contain' } as ViewStyle;
