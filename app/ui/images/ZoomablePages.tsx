import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';

import { useTranslation } from '@/localisation/useTranslation';

import type { KeyPress } from '../buttons/KeyPress';
import { RemoteImage } from './RemoteImage';

type Props = {
  /** The URLs of the images. */
  images: readonly string[];
  initialIndex?: number;
  onIndexChange?: (index: number, previousIndex: number) => void;
};

/** Only `ZoomableGallery` may import this, because the gesture libraries are about as large as the start bundle. */
export const ZoomablePages = ({ images, initialIndex = 0, onIndexChange }: Props) => {
  const { t } = useTranslation();
  const pages = useRef<GalleryRefType>(null);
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
  const turnPage = (press: KeyPress) => {
    const next = index + ({ ArrowLeft: -1, ArrowRight: 1 }[press.key] ?? 0);
    if (next === index || !images[next]) return;
    press.preventDefault();
    pages.current?.setIndex(next);
    show(next);
  };

  return (
    <GestureHandlerRootView style={styles.fill}>
      <View
        role="group"
        aria-label={t('accessibility_photo', { number: index + 1, count: images.length })}
        tabIndex={0}
        {...{ onKeyDown: turnPage }}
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
