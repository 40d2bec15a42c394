import { useState } from 'react';
import { Animated, Image, type ImageProps, type ImageSourcePropType } from 'react-native';

type Props = {
  /** Without an address the placeholder shows. */
  avatarURL?: string | null;
  /** The diameter. */
  width?: number;
  style?: ImageProps['style'];
  /** Lets `style` hold animated values. */
  animated?: boolean;
  /** Whose picture it is, where no text beside it says so. */
  accessibilityLabel?: string;
};

export const placeHolderAvatar = require('@/assets/avatar.png') as ImageSourcePropType;

/** A person's picture in a circle. An address that failed is not tried again while it was the last one to fail. */
export const Avatar = ({ avatarURL, width = 100, style, animated = false, accessibilityLabel }: Props) => {
  const [imageWithError, setImageWithError] = useState<string>();
  const isMissing = !avatarURL || avatarURL === imageWithError;
  const Picture = animated ? Animated.Image : Image;
  return (
    <Picture
      source={isMissing ? placeHolderAvatar : { uri: avatarURL }}
      resizeMode="cover"
      accessibilityLabel={accessibilityLabel}
      onError={isMissing ? undefined : () => setImageWithError(avatarURL)}
      style={[{ width, height: width, borderRadius: width / 2 }, style]}
    />
  );
};
