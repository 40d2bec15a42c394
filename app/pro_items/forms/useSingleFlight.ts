import { useRef } from 'react';

/** Ignores calls while an earlier one is pending, since a second press can come before its button re-renders. */
export const useSingleFlight = (action: () => Promise<unknown>) => {
  const isPending = useRef(false);
  return () => {
    if (isPending.current) return;
    isPending.current = true;
    void action().finally(() => {
      isPending.current = false;
    });
  };
};
