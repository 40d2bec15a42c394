import { announcePress } from './anyPress';

/** In milliseconds. The second half of a double press comes within this time. */
const DOUBLE_PRESS_TIME = 400;
/** In milliseconds. Nobody sees what a press has changed and answers it with another one in less time. */
const REACTION_TIME = 200;
/** The second half of a double press lands within this many points of the first. */
const SAME_PLACE = 24;

/** What React passes to `onPress`, or a browser's own click. */
type PressEvent = { currentTarget: unknown; nativeEvent?: object };

/** A key has no position, and neither has a screen reader's click, which a browser reports without `detail`. */
type Finger = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

/** A press does something else as soon as one of these has changed, or the text that the control shows. */
const TELLING_PROPS = [
  'accessibilityLabel',
  'aria-checked',
  'aria-expanded',
  'aria-pressed',
  'aria-selected',
] as const;

type ControlProps = { purpose?: string } & { [Name in (typeof TELLING_PROPS)[number]]?: unknown };

type Press = { control: unknown; meaning: string; x: number; y: number; time: number; shownAt: number };

let last: Press | undefined;

/**
 * Many people press everything twice, and the second press would land on whatever the first has just brought up. The
 * returned handler ignores it there. Presses on one control all count for as long as it says the same: the second one
 * on "Publish" would otherwise hide again what the first has published. Controls with the same `purpose` count as one
 * instead, whatever they say, such as Back on one screen and on the next.
 */
export const ignoreBlindPresses =
  <Event extends PressEvent>(onPress: (event: Event) => void, { purpose, ...props }: ControlProps = {}) =>
  (event: Event) => {
    const {
      pageX: x = NaN,
      pageY: y = NaN,
      detail,
      timestamp,
      timeStamp,
    }: Finger = event.nativeEvent ?? event;
    // This is when the finger was there, and not when a busy app got to handle it.
    const time = timestamp ?? timeStamp;
    if (time !== undefined) {
      const hasPosition = detail !== 0 && !isNaN(x);
      const control = purpose ?? event.currentTarget;
      const meaning = purpose ?? [textOf(control), ...TELLING_PROPS.map((name) => props[name])].join();
      const isBlind =
        last &&
        (control !== last.control || meaning !== last.meaning) &&
        time < Math.max(last.time + DOUBLE_PRESS_TIME, last.shownAt + REACTION_TIME) &&
        (hasPosition ? Math.hypot(x - last.x, y - last.y) < SAME_PLACE : control === last.control);
      if (isBlind) return;
      last = { control, meaning, x, y, time, shownAt: Infinity };
      trackRender(last);
    }
    // Only a browser's events share the clock of `performance.now`.
    announcePress(timeStamp);
    onPress(event);
  };

/** Phones know the text of an element too. */
const textOf = (control: unknown) => (control as Partial<Node> | null)?.textContent;

/** A slow phone takes a moment to render what a press has changed. */
const trackRender = (press: Press) => {
  const start = performance.now();
  setTimeout(() => {
    press.shownAt = press.time + performance.now() - start;
  });
};
