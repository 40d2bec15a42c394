import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';

const MAX_ATTEMPTS = 3;
const RETRY_DELAY = 2000;

/** Use this instead of a bare `Image`, which stays blank for good after its request has failed. */
export const RemoteImage = (props: Omit<ImageProps, 'onError'>) => {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const hasFailed = failedAttempt === attempt;
  useReconnect(() => setAttempt(attempt + 1), hasFailed);

  // A weak network loses single responses, and nothing then reports that the connection has returned.
  useEffect(() => {
    if (!hasFailed || attempt >= MAX_ATTEMPTS) return undefined;
    const timer = setTimeout(() => setAttempt(attempt + 1), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);

  return <Image {...props} key={attempt} onError={() => setFailedAttempt(attempt)} />;
};
