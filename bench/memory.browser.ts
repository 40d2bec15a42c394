import type { Browser } from '@playwright/test';

import type { Guide } from '../e2e/guide';
import { HOME, legs } from '../e2e/tour/legs';
import type { Leg } from '../e2e/tour/Stop';
import { PHONE, withBrowser } from './harness/browser';
import { QuickTour } from './harness/QuickTour';
import { checkLimit, printLine, reportCount } from './harness/report';
import { watchLeftovers } from './harness/watchLeftovers';

/** `ROUNDS=3 LEG=people npm run bench -- memory` is enough to follow up a leak. */
const { ROUNDS = '20', LEG } = process.env;
const EXTRA_ROUNDS = 3;
const HEAP_LIMIT = 1.1;

/**
 * V8 compiles the functions that run often and drops the bytecode of idle ones, which moves the heap by megabytes
 * although the app retains nothing. With these flags a function costs the same from its first call on.
 */
const STEADY_CODE =
  '--js-flags=--no-opt --no-maglev --no-sparkplug --no-flush-bytecode --no-lazy-feedback-allocation';

/** Each leg gets a page of its own, because the logout between two legs would clear what the first has left. */
const measureLeg = async (browser: Browser, guide: Guide, { name, as, stops }: Leg) => {
  const page = await browser.newPage({ ...PHONE, baseURL: guide.url });
  // The other legs keep the machine busy.
  page.setDefaultTimeout(180_000);
  const session = await page.context().newCDPSession(page);
  const tour = new QuickTour(page);
  await tour.prepare();
  const countLeftovers = await watchLeftovers(page, session, async () => {
    if (!as) return tour.launch();
    await guide.signIn(page, as);
    await page.goto('/');
    await tour.expectOn(HOME);
  });

  const readAfter = async (rounds: number) => {
    for (let round = 0; round < rounds; round++) await tour.walk(stops);
    await tour.expectLoaded();
    const leftovers = await countLeftovers();
    return { leftovers, megabytes: (await session.send('Runtime.getHeapUsage')).usedSize / 1e6 };
  };
  const first = await readAfter(1);
  // The second round is the first on stored data, and may still set something up once.
  const { leftovers: before } = await readAfter(1);
  const last = await readAfter(Number(ROUNDS) - 2);

  // After some rounds the page has a few hundred more nodes, which are gone after the next. A leak stays.
  let after = last.leftovers;
  const surplusOf = (kind: string) => (after[kind] ?? 0) - (before[kind] ?? 0);
  const kinds = Object.keys(before);
  for (let extra = 0; extra < EXTRA_ROUNDS && kinds.some((kind) => surplusOf(kind) > 0); extra++)
    after = (await readAfter(1)).leftovers;
  await page.close();

  const growth = last.megabytes / first.megabytes;
  const label = `${name}: heap after round ${ROUNDS}, from ${first.megabytes.toFixed(2)} MB`;
  printLine(label, `${last.megabytes.toFixed(2)} MB`, `${growth.toFixed(2)} x`);
  checkLimit(growth, HEAP_LIMIT);
  for (const kind of kinds) reportCount(`more ${kind} than after round 2`, surplusOf(kind), 0);
};

export const measure = () =>
  withBrowser(
    async (browser, guide) => {
      const chosen = legs.filter(({ name }) => !LEG || name === LEG);
      if (chosen.length === 0) throw new Error(`The tour has no leg named ${LEG}.`);
      await Promise.all(chosen.map((leg) => measureLeg(browser, guide, leg)));
    },
    [STEADY_CODE],
  );
