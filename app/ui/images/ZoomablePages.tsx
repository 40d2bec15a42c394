import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Easing, withTiming } from 'react-native-reanimated';
import {
  Gallery,
  type GalleryRefType,
  type GalleryTransitionState,
  type PanGestureEvent,
} from 'react-native-zoom-toolkit';

import { useTranslation } from '@/localisation/useTranslation';

import type { KeyPress } from '../buttons/KeyPress';
import { useAutoFocus } from '../layout/useAutoFocus';
import { RemoteImage } from './RemoteImage';

type Props = {
  /** The URLs of the images. */
  images: readonly string[];
  initialIndex?: number;
  onIndexChange?: (index: number, previousIndex: number) => void;
};

/** In points per second, from the first move to the release. Whoever is slower only takes a look at the next page. */
const MIN_SWIPE_SPEED = 200;

/** After a swipe, a page slides to its place from wherever the finger has left it. `setIndex` alone would make it jump. */
const placePage = (gallery: GalleryTransitionState): ViewStyle => {
  'worklet';
  const { index, activeIndex, isScrolling, scroll, gallerySize } = gallery;
  const x = index * gallerySize.width - scroll;
  const isReleased = isScrolling && scroll === activeIndex * gallerySize.width;
  return {
    transform: [{ translateX: isReleased ? withTiming(x, { easing: Easing.out(Easing.cubic) }) : x }],
    opacity: gallerySize.width > 0 || index === activeIndex ? 1 : 0,
  };
};

/** Only `ZoomableGallery` may import this, because the gesture libraries are about as large as the start bundle. */
export const ZoomablePages = ({ images, initialIndex = 0, onIndexChange }: Props) => {
  const { t } = useTranslation();
  const pages = useRef<GalleryRefType>(null);
  const view = useAutoFocus(true);
  const panStart = useRef(0);
  const [index, setIndex] = useState(initialIndex);
  const [size, setSize] = useState({ width: 0, height: 0 });

  // The library may call a callback of an earlier render, whose `index` is out of date.
  const latestIndex = useRef(initialIndex);
  const show = (next: number) => {
    const previous = latestIndex.current;
    if (next === previous) return;
    latestIndex.current = next;
    setIndex(next);
    onIndexChange?.(next, previous);
  };
  const turnPage = (step: number) => {
    const next = latestIndex.current + step;
    if (!images[next]) return;
    pages.current?.setIndex(next);
    show(next);
  };
  const turnWithKey = (press: KeyPress) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[press.key];
    if (!step) return;
    press.preventDefault();
    turnPage(step);
  };
  /**
   * The library itself turns the page only after a very quick swipe, or one past half of the page, and forgets that when
   * the next swipe begins before the page has arrived.
   */
  const turnWithFinger = (step: number) => {
    const isZoomed = pages.current?.getState().scale !== 1;
    if (!isZoomed) turnPage(step);
  };
  const turnAfterPan = ({ translationX, velocityX }: PanGestureEvent) => {
    const direction = Math.sign(translationX);
    const speed = (Math.abs(translationX) * 1000) / (performance.now() - panStart.current);
    const isTakenBack = velocityX * direction <= -MIN_SWIPE_SPEED;
    const isPastHalf = Math.abs(translationX) > size.width / 2;
    if (isPastHalf || (speed >= MIN_SWIPE_SPEED && !isTakenBack)) turnWithFinger(-direction);
  };

  return (
    <GestureHandlerRootView style={styles.fill}>
      <View
        ref={view}
        role="group"
        aria-label={t('accessibility_photo', { number: index + 1, count: images.length })}
        tabIndex={0}
        {...{ onKeyDown: turnWithKey }}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={styles.fill}
      >
        {size.width > 0 && (
          <Gallery
            ref={pages}
            data={[...images]}
            keyExtractor={(_, page) => `${page}`}
            initialIndex={initialIndex}
            onIndexChange={show}
            onPanStart={() => (panStart.current = performance.now())}
            onPanEnd={turnAfterPan}
            onSwipe={(direction) => {
              if (direction === 'left') turnWithFinger(1);
              if (direction === 'right') turnWithFinger(-1);
            }}
            customTransition={placePage}
            renderItem={(url) => (
              <RemoteImage
                accessibilityLabel=""
                source={url}
                contentFit="contain"
                style={{ width: size.width, height: size.height }}
              />
            )}
          />
        )}
      </View>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
});
