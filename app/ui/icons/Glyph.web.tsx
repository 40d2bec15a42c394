import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlyphProps } from './Glyph';

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** React-native-web would draw four elements and an SVG filter for each tinted picture, which long lists feel. */
export const Glyph = ({ source, tint, style }: GlyphProps) => {
  const { tintColor = tint, ...box } = StyleSheet.flatten(style) ?? {};
  const picture = `url("${addressOf(source)}")`;
  const look = tintColor
    ? { ...mask, maskImage: picture, backgroundColor: tintColor }
    : { ...background, backgroundImage: picture };
  return <View style={[box as ViewStyle, look as ViewStyle]} />;
};

const mask = { maskSize: 'contain', maskRepeat: 'no-repeat', maskPosition: 'center' };
const background = {
  backgroundSize: 'contain',
  backgroundRepeat: 'no-repeat',
  backgroundPosition: 'center',
};
