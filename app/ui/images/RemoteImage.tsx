import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';

import { onReconnect } from '@/platform/networkStatus';

/** Use this instead of a bare `Image`, which stays blank for good when it first shows without network. */
export const RemoteImage = (props: Omit<ImageProps, 'onError'>) => {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);

  useEffect(() => {
    if (failedAttempt !== attempt) return;
    return onReconnect(() => setAttempt(attempt + 1));
  }, [attempt, failedAttempt]);

  return <Image {...props} key={attempt} onError={() => setFailedAttempt(attempt)} />;
};
