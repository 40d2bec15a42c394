import { memo, type ReactNode, startTransition, useLayoutEffect, useRef, useState } from 'react';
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
  scrollEnabled?: boolean;
  /** The user has settled on another slide. */
  onSnap?: (index: number) => void;
  accessibilityLabel: string;
  /** A scroll view clips its content, so shadows and shifted slides need padding here. */
  contentStyle?: StyleProp<ViewStyle>;
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** This many slides on each side of the active one are mounted. The others are empty and load no images. */
const MOUNTED_NEIGHBOURS = 2;
/** Offsets are rounded to pixels, so a position within this fraction of a slide counts as on it. */
const TOLERANCE = 0.02;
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
  scrollEnabled = true,
  onSnap,
  accessibilityLabel,
  contentStyle,
}: Props<Item>) => {
  const scrollView = useRef<ScrollView>(null);
  const [initialOffset] = useState({ x: Math.max(index ?? 0, 0) * slideWidth, y: 0 });
  const [offset] = useState(() => new Animated.Value(initialOffset.x));
  const [nearestIndex, setNearestIndex] = useState(initialOffset.x / slideWidth);
  /** The slides around this one are mounted. */
  const [anchorIndex, setAnchorIndex] = useState(nearestIndex);
  // Most carousels in a list are never swiped, so they mount only their visible slides until then.
  const [reach, setReach] = useState(1);
  const settledIndex = useRef<number>(undefined);
  const withinItems = (slide: number) => Math.max(Math.min(slide, items.length - 1), 0);
  const activeIndex = withinItems(Math.round(nearestIndex));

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
    const nearest = Math.round(nativeEvent.contentOffset.x / slideWidth);
    // Mounting a slide can take longer than a frame, so it waits for the end of the swipe unless the slides run out.
    startTransition(() => {
      setNearestIndex(nearest);
      setAnchorIndex((anchor) => (Math.abs(nearest - anchor) < MOUNTED_NEIGHBOURS ? anchor : nearest));
      setReach(MOUNTED_NEIGHBOURS);
    });
  };

  const reportSnap = ({ nativeEvent }: ScrollEvent) => {
    const position = nativeEvent.contentOffset.x / slideWidth;
    const nearest = withinItems(Math.round(position));
    // A browser also reports the end of a scroll after each step of a mouse drag.
    if (nativeEvent.layoutMeasurement.width === 0 || Math.abs(position - nearest) > TOLERANCE) return;
    startTransition(() => setAnchorIndex(nearest));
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
          {Math.abs(slide - withinItems(anchorIndex)) <= reach && (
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
