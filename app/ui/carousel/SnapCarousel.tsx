import { memo, type ReactNode, startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeDriver } from '../animation/nativeDriver';
import { ScrollArea } from '../lists/ScrollArea';
import { snapStyles } from '../lists/snapStyles';
import { isOnSlide, type MountedSlides, whileMoving, whileResting } from './mountedSlides';
import { scrollDrivenStyle } from './scrollDrivenStyle';
import type { SideSlides } from './SideSlides';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** Keep its identity stable, or every slide re-renders. */
  renderSlide: (item: Item, isActive: boolean) => ReactNode;
  width: number;
  slideWidth: number;
  /** The carousel starts on this slide and moves whenever it changes, without calling `onSnap`. */
  index?: number;
  sideSlides?: SideSlides;
  /** Once it has been swiped, the carousel mounts this many slides on each side whenever it rests. */
  reach?: number;
  scrollEnabled?: boolean;
  /** The user has settled on another slide. */
  onSnap?: (index: number) => void;
  accessibilityLabel: string;
  /** A scroll view clips its content, so shadows and shifted slides need padding here. */
  contentStyle?: StyleProp<ViewStyle>;
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const STEP_FOR_KEY: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

const AnimatedScrollArea = Animated.createAnimatedComponent(ScrollArea);

/** Centres one slide at a time, and moves by touch, mouse drag, horizontal wheel and arrow keys. */
export const SnapCarousel = <Item,>({
  items,
  keyOf,
  renderSlide,
  width,
  slideWidth,
  index,
  sideSlides: { opacity = 1, scale = 1, shift = 0 } = {},
  reach = 2,
  scrollEnabled = true,
  onSnap,
  accessibilityLabel,
  contentStyle,
}: Props<Item>) => {
  const scrollView = useRef<ScrollView>(null);
  const [initialIndex] = useState(Math.max(index ?? 0, 0));
  const [initialOffset] = useState({ x: initialIndex * slideWidth, y: 0 });
  const [offset] = useState(() => new Animated.Value(initialOffset.x));
  const [snappedIndex, setSnappedIndex] = useState(initialIndex);
  // Most carousels in a list are never swiped, so they mount only their visible slides until then.
  const [mounted, setMounted] = useState<MountedSlides>({ first: initialIndex - 1, last: initialIndex + 1 });
  const settledIndex = useRef<number>(undefined);
  const withinItems = (slide: number) => Math.max(Math.min(slide, items.length - 1), 0);
  const activeIndex = withinItems(index !== undefined && index >= 0 ? index : snappedIndex);
  const isMounted = (slide: number) =>
    (mounted.first <= slide && slide <= mounted.last) || Math.abs(slide - activeIndex) <= 1;

  useEffect(() => {
    if (whileResting(mounted, reach) === mounted) return;
    startTransition(() => setMounted((latest) => whileResting(latest, reach)));
  }, [mounted, reach]);

  useLayoutEffect(() => {
    const from = settledIndex.current;
    if (index === undefined || index < 0 || index === from) return;
    settledIndex.current = index;
    // A longer animation would pass over slides that are not mounted.
    const animated = from !== undefined && Math.abs(index - from) === 1;
    scrollView.current?.scrollTo({ x: index * slideWidth, animated });
  }, [index, slideWidth]);

  const followScroll = ({ nativeEvent }: ScrollEvent) => {
    // A covered screen has zero size on the web, and its offset is meaningless then.
    if (nativeEvent.layoutMeasurement.width === 0) return;
    const position = nativeEvent.contentOffset.x / slideWidth;
    if (whileMoving(mounted, position, reach) === mounted) return;
    startTransition(() => setMounted((latest) => whileMoving(latest, position, reach)));
  };

  const reportSnap = ({ nativeEvent }: ScrollEvent) => {
    const position = nativeEvent.contentOffset.x / slideWidth;
    const nearest = withinItems(Math.round(position));
    // A browser also reports the end of a scroll after each step of a mouse drag.
    if (nativeEvent.layoutMeasurement.width === 0 || !isOnSlide(position, nearest)) return;
    startTransition(() => {
      setSnappedIndex(nearest);
      setMounted((latest) => ({ ...whileMoving(latest, nearest, reach), restsOn: nearest }));
    });
    if (nearest === (settledIndex.current ?? 0)) return;
    settledIndex.current = nearest;
    onSnap?.(nearest);
  };

  /** Only browsers send key events. The focus moves along, or it would be lost when its slide unmounts. */
  const moveWithKey = (event: KeyboardEvent) => {
    const step = STEP_FOR_KEY[event.key];
    if (!step || !scrollEnabled || event.altKey || event.metaKey) return;
    event.preventDefault();
    const slots = [...((event.currentTarget as Element).firstElementChild?.children ?? [])];
    const focused = slots.findIndex((slot) => slot.contains(event.target as Node));
    const from = focused === -1 ? activeIndex : focused;
    const next = withinItems(from + step);
    const control = slots[next]?.querySelector<HTMLElement>('[role=button]');
    if (!control) return;
    control.focus({ preventScroll: true });
    scrollView.current?.scrollTo({ x: next * slideWidth, animated: true });
  };

  const inset = (width - slideWidth) / 2;
  return (
    <AnimatedScrollArea
      ref={scrollView}
      role="group"
      aria-label={accessibilityLabel}
      horizontal
      scrollEnabled={scrollEnabled}
      contentOffset={initialOffset}
      snapToInterval={slideWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        ...nativeDriver,
        listener: followScroll,
      })}
      onMomentumScrollEnd={reportSnap}
      {...{ onKeyDown: moveWithKey }}
      style={[
        styles.carousel,
        snapStyles.area,
        { width, scrollPaddingLeft: inset, scrollPaddingRight: inset } as ViewStyle,
      ]}
      contentContainerStyle={[{ paddingHorizontal: inset }, contentStyle]}
    >
      {items.map((item, slide) => (
        <Slot key={keyOf(item)} width={slideWidth}>
          {isMounted(slide) && (
            <Slide
              item={item}
              isActive={slide === activeIndex}
              renderSlide={renderSlide}
              offset={offset}
              start={slide * slideWidth}
              width={slideWidth}
              opacity={opacity}
              scale={scale}
              shift={shift}
            />
          )}
        </Slot>
      ))}
    </AnimatedScrollArea>
  );
};

/** Holds a slide's place. Nearly all slots are empty, and those must not re-render with every step of a swipe. */
const Slot = memo(({ width, children }: { width: number; children: ReactNode }) => (
  <View style={[snapStyles.start, styles.slot, { width }]}>{children}</View>
));

type SlideProps<Item> = Required<SideSlides> &
  Pick<Props<Item>, 'renderSlide'> & {
    item: Item;
    isActive: boolean;
    offset: Animated.Value;
    /** The slide is centred at this scroll offset. */
    start: number;
    width: number;
  };

const AnimatedSlide = <Item,>({
  item,
  isActive,
  renderSlide,
  offset,
  start,
  width,
  ...side
}: SlideProps<Item>) => {
  const scrollDriven = scrollDrivenStyle(side);
  if (scrollDriven) return <View style={scrollDriven}>{renderSlide(item, isActive)}</View>;

  const between = (beside: number, centred: number) =>
    offset.interpolate({
      inputRange: [start - width, start, start + width],
      outputRange: [beside, centred, beside],
      extrapolate: 'clamp',
    });
  return (
    <Animated.View
      style={{
        opacity: between(side.opacity, 1),
        transform: [{ translateY: between(side.shift, 0) }, { scale: between(side.scale, 1) }],
        ...ownLayer,
      }}
    >
      {renderSlide(item, isActive)}
    </Animated.View>
  );
};

const Slide = memo(AnimatedSlide) as typeof AnimatedSlide;

/** A browser would otherwise repaint the slides in every frame of a swipe. */
const ownLayer = { willChange: 'transform, opacity' } as object;

const styles = StyleSheet.create({
  carousel: { flexGrow: 0 },
  /** One swipe moves by one slide, as `disableIntervalMomentum` does on phones. */
  slot: { scrollSnapStop: 'always' } as ViewStyle,
});
