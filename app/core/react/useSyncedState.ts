import { useState } from 'react';

/** Works like `useState`, but resets to `value` whenever `value` changes. */
export const useSyncedState = <Value>(value: Value) => {
  const [state, setState] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(() => value);
    setState(() => value);
  }
  return [state, setState] as const;
};
