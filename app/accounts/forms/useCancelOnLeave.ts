import { useEffect, useRef } from 'react';

import type { FormSignal } from '@/core/http/UnansweredWrites';
import { useResetOnLeave } from '@/screen/useResetOnLeave';

/**
 * What a form has asked for is void once its screen closes, and locks no later visit. Call the returned function for each
 * request. All get the same signal, which aborts when the person leaves, and by which an attempt is known for a repeat.
 */
export const useCancelOnLeave = (resetRequest: () => void) => {
  const form = useRef<AbortController>(undefined);
  useEffect(
    () => () => {
      form.current?.abort();
      form.current = undefined;
    },
    [],
  );
  useResetOnLeave(resetRequest);
  return (): FormSignal => (form.current ??= new AbortController()).signal;
};
