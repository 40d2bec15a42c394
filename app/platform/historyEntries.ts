/** A browser reports nothing when it cannot make a move, or makes it inside a frame. */
const MOVE_TIMEOUT = 1000;

type Wanted = {
  /** How often Back has to stay in the app. */
  depth: number;
  /** What the address bar shows. Without it the URL is left alone. */
  path?: string;
};

type Options = { getWanted: () => Wanted; onBack: () => void; onForward: () => void };

const currentDepth = (): number => window.history.state?.depth ?? 0;

/**
 * Keeps one entry in the browser's history for each thing that Back can close. An entry holds nothing but its depth,
 * and the history is moved to the wanted depth after every change, so it cannot drift. Returns the function to call
 * after a change.
 */
export const keepHistoryEntries = ({ getWanted, onBack, onForward }: Options) => {
  // After a reload, the entries of the previous run are still there.
  let depth = currentDepth();
  let deepest = depth;
  // The page counts there how often it has loaded again for a missing script, and the next launch counts anew.
  window.history.replaceState({ depth }, '');
  /** Our own move, while the browser has not finished it. */
  let move: { to: number; timeout: ReturnType<typeof setTimeout> } | undefined;
  // Browsers treat an entry that is pushed in response to Back as a trap, and skip the whole page on the next Back.
  // Until the user touches the page again, we therefore only return to entries that exist.
  let mayPush = true;
  let pendingSync: ReturnType<typeof setTimeout> | undefined;

  const moveTo = (to: number) => {
    const giveUp = () => {
      move = undefined;
      depth = deepest = to;
      window.history.replaceState({ depth }, '');
      sync();
    };
    move = { to, timeout: setTimeout(giveUp, MOVE_TIMEOUT) };
    window.history.go(to - depth);
  };

  const sync = () => {
    if (move) return;
    const wanted = getWanted();
    while (mayPush && depth < wanted.depth) {
      deepest = ++depth;
      window.history.pushState({ depth }, '');
    }
    const reachable = Math.min(wanted.depth, deepest);
    if (reachable !== depth) moveTo(reachable);
    else if (wanted.path && wanted.path !== window.location.pathname + window.location.search) {
      window.history.replaceState({ depth }, '', wanted.path);
    }
  };

  // The delay lets React render first, so a dialog that gives way to a screen causes no move at all.
  const requestSync = () => {
    clearTimeout(pendingSync);
    pendingSync = setTimeout(sync);
  };

  window.addEventListener('popstate', () => {
    const expected = move?.to ?? depth;
    clearTimeout(move?.timeout);
    move = undefined;
    depth = currentDepth();
    deepest = Math.max(deepest, depth);
    requestSync();
    if (depth === expected) return;
    mayPush = false;
    if (depth < expected) onBack();
    else onForward();
  });

  for (const type of ['pointerup', 'click', 'keydown']) {
    const allowPush = () => {
      if (!mayPush) requestSync();
      mayPush = true;
    };
    window.addEventListener(type, allowPush, { capture: true });
  }

  return requestSync;
};
