/**
 * `onKeyDown` receives this event, which only browsers send. React Native's types lack the prop, so it has to be spread
 * onto a component other than `Touchable`.
 */
export type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };
