/** `time` is on the clock of `performance.now`. */
type Listener = (time: number) => void;

const listeners = new Set<Listener>();

/** Calls back before each press takes effect, whatever was pressed. Returns the function that stops it. */
export const onAnyPress = (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** `ignoreBlindPresses` calls this for every press that counts. */
export const announcePress = (time = performance.now()) => listeners.forEach((listener) => listener(time));
