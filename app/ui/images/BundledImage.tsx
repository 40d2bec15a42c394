import { Image, type ImageProps } from 'react-native';

import { useImageRetry } from './useImageRetry';

/** A browser requests the images that come with the app, too, and leaves one blank whose response was lost. */
export const BundledImage = (props: Omit<ImageProps, 'onError'>) => {
  const { attempt, onError } = useImageRetry();
  return <Image {...props} key={attempt} onError={onError} />;
};
