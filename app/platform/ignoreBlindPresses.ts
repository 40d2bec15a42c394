import { announcePress } from './anyPress';
import { DOUBLE_PRESS_TIME, whenSeen } from './whenSeen';

/** The second half of a double press lands within this many points of the first. */
const SAME_PLACE = 24;

/** What React passes to `onPress`, or a browser's own click. */
type PressEvent = { currentTarget: unknown; nativeEvent?: object };

/** A key has no position, and neither has a screen reader's click, which a browser reports without `detail`. */
type Finger = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

const STATES = ['aria-checked', 'aria-expanded', 'aria-pressed', 'aria-selected'] as const;

type ControlProps = { purpose?: string; accessibilityLabel?: string } & {
  [State in (typeof STATES)[number]]?: unknown;
};

type Press = {
  control: unknown;
  /** A press does something else as soon as the control's text, label or state has changed. */
  meaning: string;
  /** A toggle's state follows the press at once. What else it shows, such as a number of likes, may come later. */
  isToggle: boolean;
  x: number;
  y: number;
  time: number;
  /** Nobody can have seen what the press has changed before this time. */
  seenAt: number;
};

let last: Press | undefined;

/** Tells from when on somebody can have seen a row where it is now. */
const seenAt = new WeakMap<object, number>();

/**
 * A press counts only if the person can have seen what it lands on. Many people press everything twice, and the second
 * press would land on whatever the first has just brought up, or on what a slow response to it has. And a list moves
 * its rows under a finger that is on its way. The returned handler ignores such presses.
 *
 * Presses on one control all count for as long as it says the same: the second one on "Publish" would otherwise hide
 * again what the first has published. Controls with the same `purpose` count as one instead, whatever they say, such as
 * Back on one screen and on the next.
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
    // A browser tells when the finger was there, and not when a busy app got to handle it. A phone does so on a clock
    // that can't be compared with `performance.now`.
    const time = timeStamp ?? (timestamp && performance.now());
    if (time !== undefined) {
      const hasPosition = detail !== 0 && !isNaN(x);
      const control = purpose ?? event.currentTarget;
      const states = STATES.map((name) => props[name]);
      const meaning = purpose ?? [textOf(control), props.accessibilityLabel, ...states].join();
      const isBlind =
        last &&
        (control !== last.control || meaning !== last.meaning) &&
        time < last.seenAt &&
        (hasPosition ? Math.hypot(x - last.x, y - last.y) < SAME_PLACE : control === last.control);
      if (isBlind || (hasPosition && time < seenAtOf(event.currentTarget as Element | null))) return;
      const isToggle = states.some((state) => state !== undefined);
      last = { control, meaning, isToggle, x, y, time, seenAt: Infinity };
      setTimeout(noteRender, 0, last);
    }
    announcePress(time);
    onPress(event);
  };

/** Phones have these properties of an element too. */
const textOf = (control: unknown) => (control as Partial<Node> | null)?.textContent;
const isGone = (control: unknown) => (control as Partial<Node> | null)?.isConnected === false;

const seenAtOf = (element?: Partial<Node> | null): number =>
  element ? Math.max(seenAt.get(element) ?? 0, seenAtOf(element.parentElement)) : 0;

/**
 * A list calls this when a row takes the place of another one. Right after a press people expect new rows, and that
 * others move up when the press has removed one. A row that moves up for another reason takes them by surprise.
 */
export const noteArrival = (row: object, isNew: boolean) => {
  const now = performance.now();
  const isExpected = last && now < last.time + DOUBLE_PRESS_TIME && (isNew || isGone(last.control));
  if (!isExpected) seenAt.set(row, whenSeen(now));
};

/** A slow phone takes a moment to render what a press has changed. */
const noteRender = (press: Press) => {
  press.seenAt = Math.max(press.time + DOUBLE_PRESS_TIME, whenSeen(performance.now(), press.time));
};

/**
 * The store calls this when it changes, which is how a slow response reaches the screen. It also changes when a banner
 * or a drawer ends its exit. Whatever only closes one therefore has a purpose: `control` is then no element, whose
 * removal would count as a change.
 */
export const trackChange = () => {
  const press = last;
  if (!press) return;
  const look = () => !isGone(press.control) && (press.isToggle || textOf(press.control));
  const before = look();
  setTimeout(() => look() !== before && noteRender(press));
};
