import { useEffect, useRef } from 'react';

import { useResetOnLeave } from '@/screen/useResetOnLeave';

/**
 * What a form has asked for is void once its screen closes, and locks no later visit. Call the returned function before
 * each request: its signal then aborts when the person leaves.
 */
export const useCancelOnLeave = (resetRequest: () => void) => {
  const request = useRef<AbortController>(undefined);
  useEffect(() => () => request.current?.abort(), []);
  useResetOnLeave(resetRequest);
  return () => (request.current = new AbortController()).signal;
};
