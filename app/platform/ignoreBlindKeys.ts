import { DOUBLE_PRESS_TIME, whenSeen } from './whenSeen';

const isPress = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

let last: KeyboardEvent | undefined;
/** Nobody can have seen before this time where the focus has moved on to. */
let seenAt = 0;

const filter = (press: KeyboardEvent) => {
  if (isPress(press) && last && (press.repeat ? !isTyped(press, last) : isBlind(press, last))) {
    press.preventDefault();
    press.stopImmediatePropagation();
  } else if (!press.repeat) last = press;
};

/** Holding a key still fills a text, or scrolls the page, unless its first press did something else there. */
const isTyped = ({ key, target }: KeyboardEvent, first: KeyboardEvent) =>
  target instanceof HTMLElement &&
  target === first.target &&
  (target.isContentEditable || (!first.defaultPrevented && (key === ' ' || target.matches('textarea'))));

/** An empty field counts for none, since Enter would skip it, and what is typed next would land in the wrong one. */
const formOf = (target: EventTarget | null) =>
  target instanceof HTMLInputElement && target.value ? target.form : null;

/**
 * The second half of a double press lands on whatever the first has moved the focus to. Only from a field of a form
 * does Enter lead to the next one, which the person has seen all along.
 */
const isBlind = ({ target, timeStamp }: KeyboardEvent, first: KeyboardEvent) =>
  isPress(first) &&
  target !== first.target &&
  (!formOf(target) || formOf(target) !== formOf(first.target)) &&
  timeStamp < Math.max(first.timeStamp + DOUBLE_PRESS_TIME, seenAt);

/** On a slow network the pressed control goes, and the focus moves on, long after the press. */
const noteMove = ({ timeStamp }: FocusEvent) => {
  if (last?.target instanceof Node && !last.target.isConnected) seenAt = whenSeen(timeStamp, last.timeStamp);
};

/**
 * Does for keys what `ignoreBlindPresses` does for fingers. A browser also repeats a key that is held, which would press
 * a button again and again, and then whatever gets the focus next. Phones have no document.
 */
export const ignoreBlindKeys = () => {
  if (typeof document === 'undefined') return;
  document.addEventListener('keydown', filter, { capture: true });
  document.addEventListener('focusin', noteMove);
};
