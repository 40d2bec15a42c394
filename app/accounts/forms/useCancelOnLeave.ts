import { useRef } from 'react';

import type { FormSignal } from '@/core/http/UnansweredWrites';
import { useResetOnLeave } from '@/screen/useResetOnLeave';

/**
 * What a form has asked for is void once its screen closes, and locks no later visit. Call `beginRequest` for each
 * request. All get the same signal, which aborts when the person leaves, and by which an attempt is known for a repeat.
 * A form that opens another screen, and stays below it, calls `cancelRequest` itself.
 */
export const useCancelOnLeave = (resetRequest: () => void) => {
  const form = useRef<AbortController>(undefined);
  const beginRequest = (): FormSignal => (form.current ??= new AbortController()).signal;
  const cancelRequest = () => {
    form.current?.abort();
    form.current = undefined;
    resetRequest();
  };
  useResetOnLeave(cancelRequest);
  return { beginRequest, cancelRequest };
};
