import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

import { readLaunchPicture, renewLaunchPicture } from './launchPicture';

export const builtInPicture = require('@/assets/splash.png') as ImageSourcePropType;
export const logo = require('@/assets/splash-logo.png') as ImageSourcePropType;

// Phones have them at hand. A browser has to load them, and would show a gap if it began when they are drawn.
for (const picture of [builtInPicture, logo]) {
  const address = typeof picture === 'object' && 'uri' in picture && picture.uri;
  if (address) void Image.prefetch(address).catch(() => undefined);
}

/** The picture behind which the app gets ready. Undefined until the device has said which one it is. */
export const useLaunchPicture = () => {
  const [picture, setPicture] = useState<ImageSourcePropType>();
  useEffect(() => {
    void readLaunchPicture().then((address) => setPicture(address ? { uri: address } : builtInPicture));
    void renewLaunchPicture();
  }, []);
  return picture;
};
