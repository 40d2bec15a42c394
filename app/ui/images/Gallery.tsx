import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { width as windowWidth } from '@/core/edition/layoutConstants';
import { mod } from '@/core/numbers/mathUtils';
import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { ScrollArea } from '../lists/ScrollArea';
import { GalleryImage } from './GalleryImage';
import { PageDots } from './PageDots';

export type GalleryHandle = {
  /** The gallery moves by this many pages, backwards for a negative number. */
  scrollBy(steps: number, animated?: boolean): void;
};

type Props = {
  ref?: Ref<GalleryHandle>;
  /** The images are given as URLs. */
  images?: readonly string[];
  /** The gallery's height is the window's width times this ratio. */
  aspectRatio?: number;
  style?: StyleProp<ViewStyle>;
  onImagePress?: (index: number) => void;
  /** Swiping past the last image wraps around to the first. */
  loop?: boolean;
  /** This is only the initial index. */
  index?: number;
  /** The lower part of the image fades into the white page. */
  gradient?: boolean;
};

/** This is the swipeable image carousel. It is unrelated to the component gallery in `ui/gallery`. */
export const Gallery = ({
  ref,
  images = [],
  aspectRatio = 0.54,
  style,
  onImagePress,
  loop = true,
  index = 0,
  gradient = false,
}: Props) => {
  const { t } = useTranslation();
  const count = images.length;
  // To loop, each end gets a copy of the image at the opposite end. A scroll that ends on a copy jumps to the original.
  const copies = loop && count > 1 ? 1 : 0;
  const pages = copies ? [count - 1, ...images.keys(), 0] : [...images.keys()];

  const scrollView = useRef<ScrollView>(null);
  const [width, setWidth] = useState(windowWidth);
  const [current, setCurrent] = useState(index);
  const latest = useRef(index);

  const show = (page: number, animated: boolean) =>
    scrollView.current?.scrollTo({ x: (page + copies) * width, animated });
  const setPage = (page: number) => {
    latest.current = page;
    setCurrent(page);
  };

  const scrollBy = (steps: number, animated = true) => {
    const target = latest.current + steps;
    const next = loop ? mod(target, count) : Math.min(Math.max(target, 0), count - 1);
    const hasPage = target >= -copies && target < count + copies;
    setPage(next);
    show(hasPage ? target : next, animated);
  };
  useImperativeHandle(ref, () => ({ scrollBy }));

  const onScrollEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / width - copies;
    // The user is still holding the carousel between two pages.
    if (Math.abs(page - Math.round(page)) > 0.05) return;
    const next = mod(Math.round(page), count);
    setPage(next);
    if (next !== Math.round(page)) show(next, false);
  };

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // On the web, a screen that another one covers has no size, and can lose its scroll position.
    if (nativeEvent.layout.width === 0) return;
    setWidth(nativeEvent.layout.width);
    show(latest.current, false);
  };
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ x: (latest.current + copies) * width, animated: false });
  }, [copies, width]);

  return (
    <View style={[{ height: windowWidth * aspectRatio }, style]}>
      {count > 0 && (
        <ScrollArea
          ref={scrollView}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          contentOffset={{ x: (index + copies) * width, y: 0 }}
          onLayout={measure}
          onMomentumScrollEnd={onScrollEnd}
        >
          {pages.map((image, position) => {
            const isCopy = image !== position - copies;
            return (
              <View key={position} aria-hidden={isCopy} style={[styles.page, { width }]}>
                <Touchable
                  accessibilityLabel={t('accessibility_photo', { number: image + 1, count })}
                  tabIndex={isCopy ? -1 : 0}
                  activeOpacity={1}
                  hitSlop={null}
                  onPress={() => onImagePress?.(image)}
                  style={styles.image}
                >
                  <GalleryImage url={images[image] ?? ''} />
                </Touchable>
              </View>
            );
          })}
        </ScrollArea>
      )}
      {gradient && (
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.5)', 'white']}
          locations={[0, 0.6, 1]}
          style={styles.fade}
        />
      )}
      {count > 1 && <PageDots count={count} current={current} background={gradient ? 'fade' : 'image'} />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { height: '100%' },
  image: { flex: 1 },
  fade: { position: 'absolute', top: '40%', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
