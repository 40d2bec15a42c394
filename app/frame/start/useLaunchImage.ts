import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { readLaunchImage } from './launchImage';

export const builtInImage = require('@/assets/splash.png') as ImageSourcePropType;
export const logo = require('@/assets/splash-logo.png') as ImageSourcePropType;

/** Returns the splash screen's image, or undefined until the storage has been read. */
export const useLaunchImage = () => {
  const [image, setImage] = useState<ImageSourcePropType>();
  useEffect(() => {
    void readLaunchImage().then((url) => setImage(url ? { uri: url } : builtInImage));
  }, []);
  return image;
};
