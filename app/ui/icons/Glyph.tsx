import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export type GlyphProps = { source: ImageSourcePropType; tint?: string; style?: StyleProp<ImageStyle> };

/** A phone has its icons in the app's package. */
export const preloadGlyph = (_source: ImageSourcePropType) => {};

/** A glyph renders one of the app's bundled icons. */
export const Glyph = ({ source, tint, style }: GlyphProps) => (
  <Image source={source} resizeMode="contain" tintColor={tint} style={style} />
);
