import { announcePress } from './anyPress';

/** In milliseconds. Nobody sees what a press has changed and answers it with another one in less time. */
const REACTION_TIME = 400;
/** The second half of a double press lands within this many points of the first. */
const SAME_PLACE = 24;

/** What React passes to `onPress`, or a browser's own click. */
type PressEvent = { currentTarget: unknown; nativeEvent?: object };

/** A key has no position, and neither has a screen reader's click, which a browser reports without `detail`. */
type Finger = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

type Press = { control: unknown; isExpanded?: boolean; x: number; y: number; shownAt: number };

let last: Press | undefined;

/**
 * Many people press everything twice, and the second press would land on whatever the first has just brought up. The
 * returned handler ignores it there. Presses on one control all count, unless the first has expanded it and the second
 * would collapse it. A `purpose` tells controls apart instead: Back on one screen and on the next are the same, and a
 * button that turns into another one is not.
 */
export const ignoreBlindPresses =
  <Event extends PressEvent>(onPress: (event: Event) => void, purpose?: string, isExpanded?: boolean) =>
  (event: Event) => {
    const { pageX: x, pageY: y, detail, timestamp, timeStamp }: Finger = event.nativeEvent ?? event;
    // This is when the finger was there, and not when a busy app got to handle it.
    const time = timestamp ?? timeStamp;
    if (x !== undefined && y !== undefined && time !== undefined && detail !== 0) {
      const control = purpose ?? event.currentTarget;
      const isBlind =
        last &&
        (control !== last.control || isExpanded !== last.isExpanded) &&
        time < last.shownAt + REACTION_TIME &&
        Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
      if (isBlind) return;
      last = { control, isExpanded, x, y, shownAt: Infinity };
      trackRender(last, time);
    }
    announcePress();
    onPress(event);
  };

/** A slow phone takes a moment to render what a press has changed. */
const trackRender = (press: Press, time: number) => {
  const start = performance.now();
  setTimeout(() => {
    press.shownAt = time + performance.now() - start;
  });
};
