import {
  Animated,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { useImageRetry } from '../images/useImageRetry';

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

/** The avatar shows a placeholder in place of an image that failed to load. */
export const Avatar = ({ avatarURL, width = 100, accessibilityLabel, ...props }: Props) => {
  const { hasFailed, onError } = useImageRetry(avatarURL);
  const isMissing = !avatarURL || hasFailed;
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
    onError: isMissing ? undefined : onError,
  };
  if (props.animated) return <Animated.Image {...imageProps} style={[circle, props.style]} />;
  return <Image {...imageProps} style={[circle, props.style]} />;
};
