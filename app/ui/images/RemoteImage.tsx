import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';

/** Use this instead of a bare `Image`, which stays blank for good when it first shows without network. */
export const RemoteImage = (props: Omit<ImageProps, 'onError'>) => {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  useReconnect(() => setAttempt(attempt + 1), failedAttempt === attempt);

  return <Image {...props} key={attempt} onError={() => setFailedAttempt(attempt)} />;
};
