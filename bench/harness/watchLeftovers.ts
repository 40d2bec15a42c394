import type { CDPSession, Page } from '@playwright/test';
import { isDeepStrictEqual } from 'node:util';

import { inPage } from './browser';

export type Leftovers = Record<string, number>;

/** The app is at rest when its counts stay the same for this many milliseconds. */
const QUIET = 3000;
const MOST_TRIES = 10;

/** Tracks the timers and animation frames that are still due. */
const WATCH_TIMERS = `(() => {
  window.dueTimers = new Set();
  for (const [set, clear] of [['setTimeout', 'clearTimeout'], ['setInterval', 'clearInterval']]) {
    const [originalSet, originalClear] = [window[set], window[clear]];
    window[set] = (callback, delay, ...args) => {
      const id = originalSet(() => {
        if (set === 'setTimeout') dueTimers.delete(id);
        callback(...args);
      }, delay);
      dueTimers.add(id);
      return id;
    };
    window[clear] = (id) => {
      dueTimers.delete(id);
      originalClear(id);
    };
  }

  window.dueFrames = new Set();
  const { requestAnimationFrame: request, cancelAnimationFrame: cancel } = window;
  window.requestAnimationFrame = (callback) => {
    const id = request((time) => {
      dueFrames.delete(id);
      callback(time);
    });
    dueFrames.add(id);
    return id;
  };
  window.cancelAnimationFrame = (id) => {
    dueFrames.delete(id);
    cancel(id);
  };
})()`;

/** Those who subscribe at the launch are missed, but they are the same after every round. */
const WATCH_STORE = `(() => {
  const store = ${inPage.store};
  const { subscribe } = store;
  window.storeSubscribers = new Set();
  store.subscribe = (listener) => {
    const unsubscribe = subscribe(listener);
    storeSubscribers.add(unsubscribe);
    return () => {
      storeSubscribers.delete(unsubscribe);
      unsubscribe();
    };
  };
})()`;

/** Returns a function that counts the page's open sockets and the channels that it has joined on them. */
const watchChannels = (page: Page) => {
  const sockets = new Set<Set<string>>();
  page.on('websocket', (socket) => {
    const channels = new Set<string>();
    sockets.add(channels);
    socket.on('close', () => sockets.delete(channels));
    socket.on('framesent', ({ payload }) => {
      const { event, data } = JSON.parse(String(payload));
      if (event === 'pusher:subscribe') channels.add(data.channel);
      if (event === 'pusher:unsubscribe') channels.delete(data.channel);
    });
  });
  return () => [...sockets].reduce((count, channels) => count + 1 + channels.size, 0);
};

/** Runs `launch`, and resolves to a function that counts what a screen could leave behind. */
export const watchLeftovers = async (page: Page, session: CDPSession, launch: () => Promise<void>) => {
  const countChannels = watchChannels(page);
  await page.addInitScript(WATCH_TIMERS);
  await launch();
  await page.evaluate(WATCH_STORE);

  const count = async (): Promise<Leftovers> => {
    await session.send('HeapProfiler.collectGarbage');
    const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
    return {
      'DOM nodes (detached too)': nodes,
      'event listeners': jsEventListeners,
      timers: await page.evaluate<number>('dueTimers.size + dueFrames.size'),
      'store subscribers': await page.evaluate<number>(`storeSubscribers.size + ${inPage.selectors}.length`),
      'sockets and channels': countChannels(),
      workers: page.workers().length,
    };
  };

  // A list goes on mounting rows for a while, and short timers end by themselves.
  return async () => {
    let last = await count();
    for (let tries = 0; tries < MOST_TRIES; tries++) {
      await page.waitForTimeout(QUIET);
      const before = last;
      last = await count();
      if (isDeepStrictEqual(before, last)) break;
    }
    return last;
  };
};
