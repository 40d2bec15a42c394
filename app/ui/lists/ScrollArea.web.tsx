import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { InteractionManager, ScrollView, type ViewStyle } from 'react-native';

import { dragWithMouse } from './dragWithMouse';
import { onScrollEnd } from './onScrollEnd';
import { OuterScrollContext } from './OuterScrollContext';
import { PullToRefresh } from './PullToRefresh';
import type { ScrollAreaProps } from './ScrollArea';

// Lists render further rows in idle time, which browsers don't have while a wheel turns. With a limit for each batch, in
// milliseconds, they use timers instead.
InteractionManager.setDeadline(8);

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
  const [isTabStop, setIsTabStop] = useState(false);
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
        tabIndex={isTabStop ? 0 : undefined}
        {...props}
        ref={scrollView}
        horizontal={horizontal}
        // A covered screen has zero size on the web, and listeners must not mistake that for a real layout.
        onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)}
        onContentSizeChange={(width, height) => {
          if (width === 0) return;
          setIsTabStop(needsTabStop(scrollView.current?.getScrollableNode() as HTMLElement | undefined));
          onContentSizeChange?.(width, height);
        }}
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

/** The keyboard scrolls whatever holds the focus, so content without any control needs a tab stop of its own. */
const needsTabStop = (node?: HTMLElement) =>
  !!node &&
  (node.scrollHeight > node.clientHeight || node.scrollWidth > node.clientWidth) &&
  !node.querySelector('[tabindex="0"]:not(:disabled), a[href], input, textarea');

/** The browser's own pull to refresh would otherwise reload the whole page. */
const containOverscroll = { overscrollBehaviorY: 'contain' } as ViewStyle;
