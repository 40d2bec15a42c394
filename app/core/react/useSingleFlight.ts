import { useRef } from 'react';

/** Ignores calls while an earlier one is pending, since a second press can come before its button re-renders. */
export const useSingleFlight = <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) => {
  const isPending = useRef(false);
  return (...args: Args) => {
    if (isPending.current) return;
    isPending.current = true;
    void action(...args).finally(() => {
      isPending.current = false;
    });
  };
};
