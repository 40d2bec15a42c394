import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

import { useReconnect } from '@/core/react/useReconnect';
import { nativeColor } from '@/core/theme/currentTheme';

type Props = {
  /** The placeholder is shown when there is no URL. */
  avatarURL?: string | null;
  /** The width is also the height and the circle's diameter. */
  width?: number;
  /** The avatar only needs a label where no text beside it names the person. */
  accessibilityLabel?: string;
} & (
  | { animated?: false; style?: StyleProp<ImageStyle> }
  /** This allows animated values in `style`. */
  | { animated: true; style?: Animated.AnimatedProps<ImageProps>['style'] }
);

export const placeHolderAvatar = require('@/assets/avatar.png') as ImageSourcePropType;

/**
 * The avatar falls back to a placeholder when its image fails to load, and only tries the URL that failed last again when
 * the network returns.
 */
export const Avatar = ({ avatarURL, width = 100, accessibilityLabel, ...props }: Props) => {
  const [imageWithError, setImageWithError] = useState<string>();
  useReconnect(() => setImageWithError(undefined), !!imageWithError);
  const isMissing = !avatarURL || avatarURL === imageWithError;
  const circle: ImageStyle = {
    width,
    height: width,
    borderRadius: width / 2,
    // This shows until the image has loaded.
    backgroundColor: nativeColor('grey-extra-light'),
  };
  const imageProps: ImageProps = {
    source: isMissing ? placeHolderAvatar : { uri: avatarURL },
    resizeMode: 'cover',
    accessibilityLabel,
    onError: isMissing ? undefined : () => setImageWithError(avatarURL),
  };
  if (props.animated) return <Animated.Image {...imageProps} style={[circle, props.style]} />;
  return <Image {...imageProps} style={[circle, props.style]} />;
};
