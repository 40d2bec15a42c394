import { useState } from 'react';

/** A state that starts as the owner's value, and goes back to it whenever the owner gives another one. */
export const useSyncedState = <Value>(value: Value) => {
  const [state, setState] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(() => value);
    setState(() => value);
  }
  return [state, setState] as const;
};
