/**
 * What `onKeyDown` is called with. Only browsers have keys, so the toolkit's types leave that prop out: it has to
 * be spread over a component.
 */
export type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** Browsers press only what is called a button with the space bar. */
export const pressWithSpace = (onPress: () => void) => (press: KeyPress) => {
  if (press.key !== ' ') return;
  press.preventDefault();
  onPress();
};
