import { useState } from 'react';

import { useReconnect } from './useReconnect';

/**
 * Counts the attempts to load what a screen shows beside its record. Once an attempt was reported as failed, the next one
 * begins when the network returns.
 */
export const useAttempts = () => {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  useReconnect(() => setAttempt(attempt + 1), failedAttempt === attempt);
  return {
    attempt,
    reportOutcome: ({ error }: { error?: boolean }) => {
      if (error) setFailedAttempt(attempt);
    },
  };
};
