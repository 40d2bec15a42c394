import { useEffect, useEffectEvent } from 'react';

/** Resets request states when their screen closes, so that neither the loader nor the next visit waits for a response. */
export const useResetOnLeave = (reset: () => void) => {
  const onLeave = useEffectEvent(reset);
  useEffect(() => () => onLeave(), []);
};
