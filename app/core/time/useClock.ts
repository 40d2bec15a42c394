import { useSyncExternalStore } from 'react';

import { isDeepEqual } from '../collections/isDeepEqual';
import { onMinute } from './minuteClock';

/** React would render again for every new array or object, even if it reads the same. */
const keepingEqualValue = <Value>(read: () => Value) => {
  let last: Value;
  return () => {
    const value = read();
    if (!isDeepEqual(last, value)) last = value;
    return last;
  };
};

/**
 * Returns what `read` makes of the current time. It is read anew as each minute begins and when the app returns to the
 * foreground, and renders only if it differs. Whatever depends on the time has to be read in here, because the React
 * Compiler keeps the result of any other call until its arguments change.
 */
export const useClock = <Value>(read: () => Value): Value =>
  useSyncExternalStore(onMinute, keepingEqualValue(read));
