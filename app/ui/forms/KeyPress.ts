/**
 * `onKeyDown` receives this event. The prop only exists on the web and React Native's types lack it, so it has to be
 * spread onto a component.
 */
export type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** React Native Web only activates buttons with the space bar, so checkboxes, radios and switches need this handler. */
export const pressWithSpace = (onPress: () => void) => (press: KeyPress) => {
  if (press.key !== ' ') return;
  press.preventDefault();
  onPress();
};
