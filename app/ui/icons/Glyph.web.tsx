import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlyphProps } from './Glyph';

const uriOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** Puts an icon into the browser's cache, so that it can be shown for the first time without network. */
export const preloadGlyph = (source: ImageSourcePropType) => {
  const uri = uriOf(source);
  if (uri) new Image().src = uri;
};

// A browser never retries an image of a CSS rule, so an icon first shown offline would stay blank until a reload.
window.addEventListener('online', () => {
  const sheet = document.querySelector<HTMLStyleElement>('#react-native-stylesheet')?.sheet;
  for (const rule of sheet?.cssRules ?? []) {
    if (!(rule instanceof CSSStyleRule)) continue;
    const { cssText } = rule.style;
    if (cssText.includes('url(')) rule.style.cssText = cssText;
  }
});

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
