/** In milliseconds. The second half of a double press comes within this time. */
export const DOUBLE_PRESS_TIME = 400;
/** In milliseconds. Nobody sees what a press has changed and answers it with another one in less time. */
const REACTION_TIME = 200;
/** In milliseconds. A change that comes later, or from elsewhere, takes longer to see, while a press is on its way. */
const SURPRISE_TIME = 400;

/** Returns from when on a person who last pressed something at `pressTime` can have seen a change at `changeTime`. */
export const whenSeen = (changeTime: number, pressTime = -Infinity) =>
  changeTime + (changeTime < pressTime + DOUBLE_PRESS_TIME ? REACTION_TIME : SURPRISE_TIME);
