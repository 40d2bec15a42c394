import { type CSSProperties, memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useImageRetry } from '@/ui/images/useImageRetry';

import { CAROUSEL_CARD_GRADIENT_COLORS, CAROUSEL_CARD_GRADIENT_LOCATIONS } from '../cardGradient';
import type { CardImageProps } from './CardImage';
import { CardPlaceholder } from './CardPlaceholder';

/**
 * Cards mount in the middle of a swipe. In a browser Expo's image and gradient render several times after mounting,
 * and each time the page is painted again, whereas plain elements render once.
 */
export const CardImage = memo(({ url, placeholder, borderRadius, gradientTop }: CardImageProps) => {
  const { hasFailed, onError } = useImageRetry(url);
  return (
    <View style={[styles.frame, { borderRadius }]}>
      {placeholder && <CardPlaceholder text={placeholder} />}
      {url && !hasFailed && (
        <img src={url} alt="" loading="lazy" decoding="async" onError={onError} style={cover} />
      )}
      <View style={[styles.gradient, { top: gradientTop }]} />
    </View>
  );
});

/** Without a position of its own, the image would lie below the placeholder. */
const cover: CSSProperties = { position: 'relative', width: '100%', height: '100%', objectFit: 'cover' };

const stops = CAROUSEL_CARD_GRADIENT_LOCATIONS.map(
  (location, index) => `${CAROUSEL_CARD_GRADIENT_COLORS[index]} ${Math.round(100 * location)}%`,
);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: nativeColor('grey-light') },
  gradient: {
    ...StyleSheet.absoluteFill,
    backgroundImage: `linear-gradient(to top, ${stops.join()})`,
  } as ViewStyle,
});
