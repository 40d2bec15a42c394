import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { readLaunchPicture, renewLaunchPicture } from './launchPicture';

export const builtInPicture = require('@/assets/splash.png') as ImageSourcePropType;

/** The picture behind which the app gets ready. Undefined until the device has said which one it is. */
export const useLaunchPicture = () => {
  const [picture, setPicture] = useState<ImageSourcePropType>();
  useEffect(() => {
    void readLaunchPicture().then((address) => setPicture(address ? { uri: address } : builtInPicture));
    void renewLaunchPicture();
  }, []);
  return picture;
};
