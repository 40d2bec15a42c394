import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlyphProps } from './Glyph';

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

const looks = new Map<string, ViewStyle>();

/** Lists are full of icons. Registered once, their styles cost a browser little. */
const lookOf = (picture: string, tint: string | undefined) => {
  const key = `${picture} ${tint}`;
  const known = looks.get(key);
  if (known) return known;
  const { look } = StyleSheet.create({
    look: (tint
      ? { ...mask, maskImage: picture, backgroundColor: tint }
      : { ...background, backgroundImage: picture }) as ViewStyle,
  });
  looks.set(key, look);
  return look;
};

/** React-native-web would draw four elements and an SVG filter for each tinted picture, which long lists feel. */
export const Glyph = ({ source, tint, style }: GlyphProps) => {
  const { tintColor = tint, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      style={[lookOf(`url("${addressOf(source)}")`, tintColor as string | undefined), box as ViewStyle]}
    />
  );
};

const mask = { maskSize: 'contain', maskRepeat: 'no-repeat', maskPosition: 'center' };
const background = {
  backgroundSize: 'contain',
  backgroundRepeat: 'no-repeat',
  backgroundPosition: 'center',
};
