import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlyphProps } from './Glyph';

const uriOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

const styleCache = new Map<string, ViewStyle>();

/** Lists are full of icons, so each style is registered once and becomes a shared CSS class. */
const cachedStyle = (image: string, tint: string | undefined) => {
  const key = `${image} ${tint}`;
  const cached = styleCache.get(key);
  if (cached) return cached;
  const { glyph } = StyleSheet.create({
    glyph: (tint
      ? { ...mask, maskImage: image, backgroundColor: tint }
      : { ...background, backgroundImage: image }) as ViewStyle,
  });
  styleCache.set(key, glyph);
  return glyph;
};

/** React Native Web's `Image` renders four elements and an SVG filter per tinted icon, which slows long lists down. */
export const Glyph = ({ source, tint, style }: GlyphProps) => {
  const { tintColor = tint, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      style={[cachedStyle(`url("${uriOf(source)}")`, tintColor as string | undefined), box as ViewStyle]}
    />
  );
};

const mask = { maskSize: 'contain', maskRepeat: 'no-repeat', maskPosition: 'center' };
const background = {
  backgroundSize: 'contain',
  backgroundRepeat: 'no-repeat',
  backgroundPosition: 'center',
};
