import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';

import { MAX_ATTEMPTS, RETRY_DELAY } from '../images/useImageRetry';
import type { GlyphProps } from './Glyph';

const uriOf = (source: ImageSourcePropType) =>
  (typeof source === 'object' && 'uri' in source && source.uri) || '';

/** A browser never retries an image of a CSS rule by itself. */
const renderAgain = (uri = '') => {
  const sheet = document.querySelector<HTMLStyleElement>('#react-native-stylesheet')?.sheet;
  for (const rule of sheet?.cssRules ?? []) {
    if (!(rule instanceof CSSStyleRule)) continue;
    const { cssText } = rule.style;
    if (cssText.includes(`url("${uri}`)) rule.style.cssText = cssText;
  }
};

window.addEventListener('online', () => renderAgain());

const requested = new Set<string>();

/** The image of a CSS rule doesn't report a failure, so a second one shares its request and does. */
const request = (uri: string, isMask: boolean, attempt = 1) => {
  if (attempt === 1 && requested.has(uri)) return;
  requested.add(uri);
  const image = new Image();
  // Only requests of the same mode are shared, and a mask has this one.
  if (isMask) image.crossOrigin = 'anonymous';
  // Otherwise it would wait behind the hundred icons that are loaded ahead.
  if (attempt > 1) image.fetchPriority = 'high';
  image.onload = () => attempt > 1 && renderAgain(uri);
  image.onerror = () =>
    attempt < MAX_ATTEMPTS && setTimeout(() => request(uri, isMask, attempt + 1), RETRY_DELAY);
  image.src = uri;
};

/** Puts an icon into the browser's cache, so that it can be shown for the first time without network. */
export const preloadGlyph = (source: ImageSourcePropType) => request(uriOf(source), true);

const styleCache = new Map<string, ViewStyle>();

/** Lists are full of icons, so each style is registered once and becomes a shared CSS class. */
const cachedStyle = (uri: string, tint: string | undefined) => {
  const key = `${uri} ${tint}`;
  const cached = styleCache.get(key);
  if (cached) return cached;
  const image = `url("${uri}")`;
  const { glyph } = StyleSheet.create({
    glyph: (tint
      ? { ...mask, maskImage: image, backgroundColor: tint }
      : { ...background, backgroundImage: image }) as ViewStyle,
  });
  styleCache.set(key, glyph);
  request(uri, !!tint);
  return glyph;
};

/** React Native Web's `Image` renders four elements and an SVG filter per tinted icon, which slows long lists down. */
export const Glyph = ({ source, tint, style }: GlyphProps) => {
  const { tintColor = tint, ...box } = StyleSheet.flatten(style) ?? {};
  return <View style={[cachedStyle(uriOf(source), tintColor as string | undefined), box as ViewStyle]} />;
};

const mask = { maskSize: 'contain', maskRepeat: 'no-repeat', maskPosition: 'center' };
const background = {
  backgroundSize: 'contain',
  backgroundRepeat: 'no-repeat',
  backgroundPosition: 'center',
};
