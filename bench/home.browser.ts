/*
 * Measures the home screen in one browser page: which cards render again after an action, how many
 * frames come late while lists scroll, and how the time from the map back to the lists grows with
 * the store. The steps share that page and its request handlers, so their order counts. Renders
 * are counted before any response is altered, then a handler swells the carousel for the reload,
 * and it is removed before searches fill the store. A result over its limit fails the run without
 * stopping it.
 */
import type { Locator, Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { inPage, timeUntil, withApp } from './harness/browser';
import { fastestOf } from './harness/compare';
import { countCalls } from './harness/countCalls';
import { isLate, openLongLists, watchFrames } from './harness/frames';
import { checkLimit, printLine, reportCount, reportRatios } from './harness/report';

/** In milliseconds: long enough for the sections to mount and for a transition to end. */
const SETTLE = 1500;
/**
 * The ampersand ends the number, so that a URL with `category_id=100&` doesn't match.
 */
const RESTAURANTS = 'category_id=10&';
/** In points: five cards. */
const FLING = 5 * 289;
/** In milliseconds: the hand lifts between two swipes, and one page's work must not delay the other's frames. */
const LIFT = 300;
/**
 * Swipes per candidate. Twelve times five cards is 60, so the carousel of 100 doesn't come to its
 * end.
 */
const TURNS = 12;
/** In points a second. */
const SPEED = 2500;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Makes each response for a URL that contains `part` hold `count` copies of its items. */
const multiplyItems = (page: Page, part: string, count: number) =>
  page.route(
    ({ href }) => href.includes(part),
    async (route) => {
      // The items repeat in turn: with 3 in the response, copy 4 is made from item 1 again. The
      // new IDs keep the copies apart, and they start at the same number in each call, so a larger
      // response contains the IDs of a smaller one.
      const json = await (await route.fetch()).json();
      const data = Array.from({ length: count }, (_, index) => ({
        ...json.data[index % json.data.length],
        id: 100_000 + index,
        sections: [],
      }));
      await route.fulfill({ json: { ...json, data, meta: { ...json.meta, total_pages: 1 } } });
    },
  );

/**
 * Counts on a page at rest, as a card that mounts late would look like one that rendered again.
 */
const countRenders = async (page: Page) => {
  // The sections mount one after another, and their first renders must not be counted.
  while ((await countCalls(page, ['ListItemCard'], () => page.waitForTimeout(SETTLE))).ListItemCard > 0);

  const heart = button(page, /^Ajouter aux favoris/);
  const names = ['ListItemCard' as const, 'CardButtons' as const];
  const onTap = await countCalls(page, names, async () => {
    // A click from within the page neither scrolls nor moves the pointer, which could cause
    // renders of their own.
    await heart.evaluate((element: HTMLElement) => element.click());
    await page.waitForTimeout(SETTLE);
  });
  reportCount('Cards re-rendered by a favourite tap', onTap.ListItemCard, 1);
  // The heart turns at once, and the response then changes the item's count of followers.
  reportCount('and their buttons', onTap.CardButtons, 2);

  const unrelated = inPage.dispatch({ type: 'SET_LAST_SEARCH_TERM', payload: '' });
  // No pause is needed here, because `countCalls` itself waits for the next frame before it reads
  // the counters.
  const onOther = await countCalls(page, names, () => page.evaluate(unrelated));
  reportCount('Cards re-rendered by an unrelated action', onOther.ListItemCard + onOther.CardButtons, 0);
};

const swipe = async (scrolled: Locator, distance: { xDistance?: number; yDistance?: number }) => {
  const page = scrolled.page();
  const devTools = await page.context().newCDPSession(page);
  const { x = 0, y = 0 } = (await scrolled.boundingBox()) ?? {};
  const length = Math.abs(distance.xDistance ?? distance.yDistance ?? 0);
  // Must start before the gesture and is awaited after it, or it would watch a page that stands
  // still. It lasts as long as the gesture should: 1445 points at 2500 a second are 578 ms.
  const watching = watchFrames(page, (1000 * length) / SPEED);
  const gesture = { x: x + 195, y: y + 250, ...distance, speed: SPEED };
  await devTools.send('Input.synthesizeScrollGesture', { ...gesture, gestureSourceType: 'mouse' });
  await devTools.detach();
  return watching;
};

/**
 * Three late frames of 60 give 5. Without frames the result is NaN, which `checkLimit` fails.
 */
const percentLate = (frames: number[]) => (100 * frames.filter(isLate).length) / frames.length;

const compareFrames = async (page: Page) => {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser.');
  const bareList = (await openLongLists(browser)).getByTestId('2,000 plain texts');
  // The gesture's coordinates are relative to the viewport, so the list has to be inside it.
  await bareList.evaluate((element) => element.scrollIntoView());
  const carousel = page.getByRole('group', { name: 'Restaurants' });
  const home = page.locator('body');
  const candidates = [
    { label: 'Frames over 16 ms in a bare list', run: () => swipe(bareList, { yDistance: -FLING }) },
    { label: 'in a carousel of 100 cards', run: () => swipe(carousel, { xDistance: -FLING }) },
    { label: 'down the home lists', run: () => swipe(home, { yDistance: -3000 }) },
    { label: 'up the home lists', run: () => swipe(home, { yDistance: 3000 }) },
  ].map((candidate) => ({ ...candidate, swipes: [] as number[][] }));

  // The candidates take turns, so that other load on the machine affects them all.
  for (let turn = 0; turn < TURNS; turn++) {
    for (const { run, swipes } of candidates) {
      swipes.push(await run());
      await page.waitForTimeout(LIFT);
    }
  }
  await bareList.page().close();

  let baseline: number | undefined;
  for (const { label, swipes } of candidates) {
    const percent = percentLate(swipes.flat());
    printLine(label, `${percent.toFixed(1)} %`);
    // The first candidate becomes the baseline and differs from itself by 0. The limit is one
    // percentage point, not a ratio: after a baseline of 2.0 %, 2.8 % passes and 3.5 % fails.
    checkLimit(percent - (baseline ??= percent), 1);
  }
};

/** Fills the store through a search whose response has `count` items. */
const storeItems = async (page: Page, count: number) => {
  await multiplyItems(page, 'core/data/items', count);
  await button(page, /^Recherche,/).click();
  await page.getByRole('searchbox').pressSequentially('bouchon');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Événements et établissements' }).waitFor();
  await button(page, /^Effacer$/).click();
  await button(page, 'Fermer').click();
  // From here on, requests get unaltered responses again.
  await page.unrouteAll();
  await page.waitForTimeout(SETTLE);
};

/**
 * Only the way back to the lists is timed. It ends where it began, so `fastestOf` can repeat it.
 */
const timeModeSwitch = async (page: Page) => {
  await button(page, 'Afficher sur la carte').click();
  await page.waitForTimeout(SETTLE);
  return timeUntil(page, inPage.click('[aria-label="Afficher la liste"]'), inPage.firstCard);
};

const measureLargeStore = async (page: Page) => {
  const timings = [];
  // The small store comes first, because `reportRatios` takes the first timing as the baseline.
  for (const count of [500, 5000]) {
    await storeItems(page, count);
    timings.push({
      label: `From the map to the lists with ${count} items`,
      milliseconds: await fastestOf(4, () => timeModeSwitch(page)),
      atMost: 2,
    });
  }
  reportRatios(...timings);

  const openSearch = async () => {
    await button(page, /^Recherche,/).click();
    await page.getByRole('heading', { name: 'Mieux noté' }).waitFor();
  };
  // The first opening may build models. Only the second is counted, and it must find them all
  // built.
  await openSearch();
  await button(page, 'Fermer').click();
  await page.waitForTimeout(SETTLE);
  reportCount('Models built by reopening the search', (await countCalls(page, ['Item'], openSearch)).Item, 0);
};

export const measure = () =>
  withApp(async (page, guide) => {
    await guide.startAs(page, demoAccounts.main);
    await countRenders(page);

    await multiplyItems(page, RESTAURANTS, 100);
    // The handler affects only new requests, so the lists have to be loaded again.
    await page.reload();
    await page.waitForTimeout(2 * SETTLE);
    await compareFrames(page);
    await page.unrouteAll();

    await measureLargeStore(page);
  });
