import { Image, type ImageProps } from 'expo-image';

import { useImageRetry } from './useImageRetry';

/** Use this instead of a bare `Image`, which stays blank for good after its request has failed. */
export const RemoteImage = (props: Omit<ImageProps, 'onError'>) => {
  const { attempt, onError } = useImageRetry();
  return <Image {...props} key={attempt} onError={onError} />;
};
