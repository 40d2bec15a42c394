import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export type GlyphProps = { source: ImageSourcePropType; tint?: string; style?: StyleProp<ImageStyle> };

/** One of the app's own icons, in one colour. */
export const Glyph = ({ source, tint, style }: GlyphProps) => (
  <Image source={source} resizeMode="contain" tintColor={tint} style={style} />
);
