import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { RemoteImage } from '@/ui/images/RemoteImage';

import { CAROUSEL_CARD_GRADIENT_COLORS, CAROUSEL_CARD_GRADIENT_LOCATIONS } from '../cardGradient';
import { CardPlaceholder } from './CardPlaceholder';

export type CardImageProps = {
  url?: string | null;
  /** It shows in the image's place until that has loaded. */
  placeholder?: string;
  borderRadius: number;
  /** The gradient that keeps white text legible runs from here to the bottom edge. */
  gradientTop: DimensionValue;
};

const CAROUSEL_CARD_GRADIENT_START = { x: 1, y: 1 };
const CAROUSEL_CARD_GRADIENT_END = { x: 1, y: 0 };

/** Fills a card with its cover image. A grey surface holds the image's place while it loads. */
export const CardImage = memo(({ url, placeholder, borderRadius, gradientTop }: CardImageProps) => (
  <View style={[styles.frame, { borderRadius }]}>
    {placeholder && <CardPlaceholder text={placeholder} />}
    {url && (
      <RemoteImage
        source={url}
        contentFit="cover"
        transition={150}
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
    )}
    <LinearGradient
      colors={CAROUSEL_CARD_GRADIENT_COLORS}
      locations={CAROUSEL_CARD_GRADIENT_LOCATIONS}
      start={CAROUSEL_CARD_GRADIENT_START}
      end={CAROUSEL_CARD_GRADIENT_END}
      style={[StyleSheet.absoluteFill, { top: gradientTop }]}
    />
  </View>
));

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: nativeColor('grey-light') },
});
