import { useRef } from 'react';

import { openDiscardableForm } from '@/core/http/OpenForm';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';

/**
 * What a form has asked for is void once its screen closes, and locks no later visit. Send each request with the form that
 * `beginRequest` returns. A form that opens another screen, and stays below it, calls `cancelRequest` itself.
 */
export const useCancelOnLeave = (resetRequest: () => void) => {
  const form = useRef<ReturnType<typeof openDiscardableForm>>(undefined);
  const beginRequest = () => (form.current ??= openDiscardableForm());
  const cancelRequest = () => {
    form.current?.discard();
    form.current = undefined;
    resetRequest();
  };
  useResetOnLeave(cancelRequest);
  return { beginRequest, cancelRequest };
};
