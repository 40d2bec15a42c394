/**
 * Presses through the app at random and reports what breaks: `npm run walk -- [seed] [steps]`.
 *
 * A walk is cut into legs with consecutive seeds. Each starts from fresh demo data on an empty device and depends on
 * nothing but its own seed, so a fault is replayed without the legs before it.
 */
import type { Browser, Page } from '@playwright/test';
import { join } from 'node:path';

import { type Guide, inEnglish, onDesktop } from '../../e2e/guide';
import { giveUp } from '../../scripts/prepare.mjs';
import { Random } from '../../server/demo/Random';
import { PHONE, withBrowser } from '../harness/browser';
import { collectErrors, faultOf } from './faults';
import { createWalker } from './moves';
import { type Outing, OUTINGS } from './outings';
import { createSurveyor } from './survey';

const LEG_LENGTH = 200;
/** In milliseconds: a screen may load for this long. */
const PATIENCE = 15_000;
/** The demo data follow the clock, so a replay on another day needs the same date. */
const NOW = new Date('2027-05-14T17:00:00Z');

/** With the local server, a device that is far from Lyon counts as standing in front of that venue. */
const FAR_AWAY = { latitude: 0, longitude: 0 };

const openPage = async (browser: Browser, guide: Guide, random: Random) => {
  const page = await browser.newPage({
    ...PHONE,
    ...(random.chance(0.3) && inEnglish),
    ...(random.chance(0.2) && onDesktop),
    baseURL: guide.url,
    timezoneId: 'Europe/Paris',
    geolocation: FAR_AWAY,
    permissions: ['clipboard-write', ...(random.chance(0.7) ? ['geolocation'] : [])],
  });
  await guide.resetAt(page, NOW);

  // The walk stays in the app: other windows are closed, and other applications never open.
  page.on('popup', (popup) => void popup.close());
  await page.addInitScript(`navigation.addEventListener('navigate', (event) => {
    if (!event.destination.url.startsWith(location.origin)) event.preventDefault();
  })`);
  page.on('filechooser', (chooser) => void chooser.setFiles('app/assets/skyline.png'));
  return page;
};

const visits = new Map<string, number>();

/** Walks until the first fault, and resolves to it with the moves that led there. */
const walk = async (page: Page, random: Random, outing: Outing, steps: number) => {
  const errors = collectErrors(page);
  const survey = await createSurveyor(page);
  const chooseMove = createWalker(random, outing);
  const trail: string[] = [];
  await page.goto(outing.link);

  for (;;) {
    const deadline = Date.now() + PATIENCE;
    let screen = await survey();
    while (faultOf(screen) && errors.length === 0 && Date.now() < deadline) screen = await survey();
    const fault = [...errors, faultOf(screen)].filter(Boolean).join('\n');
    if (fault || trail.length === steps) return { fault, trail };

    visits.set(screen.route, (visits.get(screen.route) ?? 0) + 1);
    const move = chooseMove(screen);
    trail.push(`${screen.route}: ${move.description}`);
    await move.make(page);
  }
};

const walkLeg = async (browser: Browser, guide: Guide, seed: number, steps: number) => {
  const random = new Random(`walk ${seed}`);
  const outing = OUTINGS[seed % OUTINGS.length] as Outing;
  const { email } = outing;
  const page = await openPage(browser, guide, random);
  if (email) await guide.signIn(page, email);

  const { fault, trail } = await walk(page, random, outing, steps);
  console.log(`Seed ${seed}, ${email ?? 'a guest'}: ${trail.length} steps, ${fault ? 'FAULT' : 'no fault'}`);
  if (fault) {
    process.exitCode = 1;
    const screenshot = join('test-results', `walk-${seed}.png`);
    await page.screenshot({ path: screenshot });
    const replay = `Replay: npm run walk -- ${seed} ${trail.length}`;
    console.log([...trail.slice(-12), fault, screenshot, replay].join('\n').replace(/^/gm, '  '));
  }
  await page.close();
};

const [seed = Math.floor(Math.random() * 1e6), steps = 2000] = process.argv.slice(2).map(Number);
if (![seed, steps].every((number) => Number.isInteger(number) && number >= 0))
  giveUp('The seed and the steps are whole numbers, as in: npm run walk -- 7 2000');

void withBrowser(async (browser, guide) => {
  const legs = Math.max(1, Math.ceil(steps / LEG_LENGTH));
  for (let leg = 0; leg < legs; leg++)
    await walkLeg(browser, guide, seed + leg, Math.min(LEG_LENGTH, steps - leg * LEG_LENGTH));

  const counts = [...visits].sort(([, a], [, b]) => b - a).map(([route, count]) => `${route} ${count}`);
  console.log(`\nSteps on ${visits.size} routes: ${counts.join(', ')}`);
});
