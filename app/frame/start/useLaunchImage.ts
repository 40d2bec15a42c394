import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

import { readLaunchImage, refreshLaunchImage } from './launchImage';

export const builtInImage = require('@/assets/splash.png') as ImageSourcePropType;
export const logo = require('@/assets/splash-logo.png') as ImageSourcePropType;

// Phones bundle these images. A browser has to fetch them, and would show a gap if it waited for the first render.
for (const image of [builtInImage, logo]) {
  const url = typeof image === 'object' && 'uri' in image && image.uri;
  if (url) void Image.prefetch(url).catch(() => undefined);
}

/** Returns the splash screen's image, or undefined until the storage has been read. */
export const useLaunchImage = () => {
  const [image, setImage] = useState<ImageSourcePropType>();
  useEffect(() => {
    void readLaunchImage().then((url) => setImage(url ? { uri: url } : builtInImage));
    void refreshLaunchImage();
  }, []);
  return image;
};
