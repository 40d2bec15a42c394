import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

type Props = {
  /** Without an address the placeholder shows. */
  avatarURL?: string | null;
  /** The diameter. */
  width?: number;
  /** Whose picture it is, where no text beside it says so. */
  accessibilityLabel?: string;
} & (
  | { animated?: false; style?: StyleProp<ImageStyle> }
  /** Lets `style` hold animated values. */
  | { animated: true; style?: Animated.AnimatedProps<ImageProps>['style'] }
);

export const placeHolderAvatar = require('@/assets/avatar.png') as ImageSourcePropType;

/** A person's picture in a circle. An address that failed is not tried again while it was the last one to fail. */
export const Avatar = ({ avatarURL, width = 100, accessibilityLabel, ...props }: Props) => {
  const [imageWithError, setImageWithError] = useState<string>();
  const isMissing = !avatarURL || avatarURL === imageWithError;
  const circle: ImageStyle = { width, height: width, borderRadius: width / 2 };
  const imageProps: ImageProps = {
    source: isMissing ? placeHolderAvatar : { uri: avatarURL },
    resizeMode: 'cover',
    accessibilityLabel,
    onError: isMissing ? undefined : () => setImageWithError(avatarURL),
  };
  if (props.animated) return <Animated.Image {...imageProps} style={[circle, props.style]} />;
  return <Image {...imageProps} style={[circle, props.style]} />;
};
