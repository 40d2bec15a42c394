import { useEffect, useState } from 'react';

import { waitDelay } from '@/core/time/waitDelay';

import { readLaunchPicture, renewLaunchPicture } from './launchPicture';

/** A picture from the web may take longer than anybody wants to wait for it. */
const LONGEST_WAIT = 1000;

const createShown = () => {
  let onLoadEnd: () => void = () => undefined;
  const shown = new Promise<void>((resolve) => (onLoadEnd = resolve));
  return { shown, onLoadEnd };
};

/** The picture behind which the app gets ready. `shown` resolves when it is there, or is not worth waiting for. */
export const useLaunchPicture = () => {
  /** Undefined until the device has answered, null for the built-in picture. */
  const [address, setAddress] = useState<string | null>();
  const [{ shown, onLoadEnd }] = useState(createShown);

  useEffect(() => {
    void readLaunchPicture().then(setAddress);
    void renewLaunchPicture();
    void waitDelay(LONGEST_WAIT).then(onLoadEnd);
  }, [onLoadEnd]);

  return { address, shown, onLoadEnd };
};
