import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { Glyph } from './Glyph';
import { isIconName, isImageURL } from './iconExists';
import { type IconName, icons } from './icons';

export type IconProps = {
  /** One of the app's icons, or a picture's web address. */
  icon: IconName | (string & {});
  size?: number;
  /** Without a tint the picture keeps its own colours. */
  tintColor?: ColorName;
  /** A raw colour, for where `tintColor` gives none. */
  nativeTintColor?: string;
  style?: StyleProp<ImageStyle>;
};

export const Icon = ({ icon, size = 24, tintColor, nativeTintColor, style }: IconProps) => {
  const tint = nativeColor(tintColor) ?? nativeTintColor;
  const box = { width: size, height: size };
  if (isIconName(icon)) return <Glyph source={icons[icon]} tint={tint} style={[box, style]} />;
  if (!isImageURL(icon)) return <View style={[box, style as StyleProp<ViewStyle>]} />;
  return <Image source={{ uri: icon }} resizeMode="contain" tintColor={tint} style={[box, style]} />;
};
