import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { Glyph } from './Glyph';
import { isIconName, isImageURL } from './iconExists';
import { type IconName, icons } from './icons';

export type IconProps = {
  /** This is either the name of a bundled icon or an image URL. */
  icon: IconName | (string & {});
  size?: number;
  /** The icon keeps its own colours without a tint. */
  tintColor?: ColorName;
  /** This colour value applies when there is no `tintColor`. */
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
