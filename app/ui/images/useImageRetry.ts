import { useEffect, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';

export const MAX_ATTEMPTS = 3;
export const RETRY_DELAY = 2000;

/**
 * An image whose request has failed stays blank for good, unless it is mounted again. `hasFailed` is true until it is
 * time for that, and `attempt` then has another value, which an image that stays mounted takes as its key.
 */
export const useImageRetry = (url?: string | null) => {
  const [attempt, setAttempt] = useState(1);
  const [failure, setFailure] = useState<{ url?: string | null; attempt: number }>();
  const hasFailed = failure?.url === url && failure?.attempt === attempt;
  useReconnect(() => setAttempt(attempt + 1), hasFailed);

  // A weak network loses single responses, and nothing then reports that the connection has returned.
  useEffect(() => {
    if (!hasFailed || attempt >= MAX_ATTEMPTS) return undefined;
    const timer = setTimeout(() => setAttempt(attempt + 1), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);

  return { attempt, hasFailed, onError: () => setFailure({ url, attempt }) };
};
