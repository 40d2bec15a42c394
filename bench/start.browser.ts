import { type Browser, type BrowserContext, chromium, expect, type Page } from '@playwright/test';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { goToTab, Guide, persistedText } from '../e2e/guide';
import { installBrowser } from '../scripts/browser.mjs';
import { buildWeb, precompress } from '../scripts/prepare.mjs';
import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { startServer } from '../server/index';
import { inPage, PHONE } from './harness/browser';
import { compareTimings, fastestOf } from './harness/compare';
import { printLine, reportCount } from './harness/report';

/** The store never forgets an item, so it ends up with a whole city. The demo city has nearly 400. */
const STORED_ITEMS = 500;
const ROUNDS = 7;
/** In milliseconds: long enough for the browser to get over the page that was just opened or closed. */
const SETTLE = 250;
/** In milliseconds: long enough for the browser to note the functions that a page has run. */
const FIRST_VISIT = 2000;
/** These are Lighthouse's figures, in milliseconds and bytes a second. */
const SLOW_4G = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

const TAB_BAR = `document.querySelector('[role=tab]')`;
const ANSWER_AGE_QUESTION = `[...document.querySelectorAll('[role=dialog] [role=button]')]
  .find((button) => button.textContent === 'Oui')?.click()`;

type Launch = {
  url: string;
  until: string;
  /** The browser has the user's data, but none of the app's files. */
  isCold?: boolean;
  isSlow?: boolean;
};

/** Resolves to the milliseconds from the start of the navigation to the first frame in which `until` holds. */
const timeLaunch = async (context: BrowserContext, { url, until, isCold, isSlow }: Launch) => {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  if (isCold) await devTools.send('Network.clearBrowserCache');
  if (isSlow) {
    await devTools.send('Network.enable');
    await devTools.send('Network.emulateNetworkConditions', SLOW_4G);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  }
  await page.addInitScript(`
    window.launchTime = new Promise((resolve, reject) => requestAnimationFrame(function poll() {
      if (${until}) resolve(performance.now());
      else if (performance.now() > 60000) reject(new Error('The launch never ended.'));
      else requestAnimationFrame(poll);
    }));
  `);
  await page.waitForTimeout(SETTLE);
  await page.goto(url, { waitUntil: 'domcontentloaded' });
  const time = await page.evaluate<number>('window.launchTime');
  await page.close();
  return time;
};

/**
 * The browser notes which functions a first visit runs, and puts them into the code cache on the second. A cold launch
 * is closed before they are noted, so the pages get a new first visit that lasts, as a returning user's did.
 */
const warmUp = async (context: BrowserContext, urls: string[]) => {
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Network.clearBrowserCache');
  for (const url of urls) {
    await page.goto(url);
    await page.waitForFunction(TAB_BAR);
    await page.waitForTimeout(FIRST_VISIT);
  }
  await page.close();
};

/** Signs in, lets the tabs load their data, and adds copies of the stored items until the store is full. */
const fillStore = async (page: Page, guide: Guide) => {
  await guide.startAs(page, demoAccounts.main);
  await page.waitForFunction(inPage.firstCard);
  for (const name of ['Favoris', 'Notifications', 'Mon Profil']) await goToTab(page, name);
  await page.evaluate(`{
    const store = ${inPage.store};
    const stored = [...store.getState().itemsStore.items.values()];
    const items = Array.from({ length: ${STORED_ITEMS} - stored.length }, (_, index) =>
      ({ ...stored[index % stored.length], id: 100000 + index, slug: 'copy-' + (${STORED_ITEMS} - index) }));
    store.dispatch({ type: 'FETCH_SEARCH_ITEMS', phase: 'success', payload: { items } });
  }`);
  const countCopies = async () => (await persistedText(page)).split('"copy-').length - 1;
  const copies = await page.evaluate(
    `${inPage.store}.getState().itemsStore.items.count(({ id }) => id >= 100000)`,
  );
  await expect.poll(countCopies, { timeout: 30_000 }).toBe(copies);
  // The entry that lists the chunks is written after them.
  await page.waitForTimeout(4 * SETTLE);
};

/** Adds up the scripts that the page itself names, since the launch waits for exactly those. */
const measureStartBundle = (page: Page) =>
  page.evaluate<number>(`[...document.querySelectorAll('script[defer]')]
    .reduce((sum, { src }) => sum + performance.getEntriesByName(src)[0].encodedBodySize, 0)`);

const timeSharedLink = async (browser: Browser, appURL: string) => {
  const context = await browser.newContext(PHONE);
  const url = `${appURL}/category/bouchons/item/${LIVELY_VENUE.slug}`;
  const until = `${ANSWER_AGE_QUESTION}, ${inPage.hasHeading('Chez Marthe et Gustin')}`;
  return timeLaunch(context, { url, until, isSlow: true }).finally(() => context.close());
};

const printFastest = async (label: string, times: number, run: () => Promise<number>) =>
  printLine(label, `${(await fastestOf(times, run)).toFixed(0)} ms`);

const serve = async (build: string) =>
  startServer({ port: 0, webRoot: await precompress(build), fresh: true });

/** Compares the launch of a signed-in user's app with that of a page that has only the navigators and a store. */
export const measure = async () => {
  const floor = await serve(await buildWeb('floor', 'bench/floor/index'));
  const app = await serve(await buildWeb());
  const executablePath = await installBrowser();

  // An incognito context has no code cache. A profile on disk has one from the third visit on.
  const folder = await mkdtemp(join(tmpdir(), 'bench-profile-'));
  const profile = await chromium.launchPersistentContext(folder, {
    ...PHONE,
    executablePath,
    baseURL: app.url,
  });
  const page = await profile.newPage();
  await fillStore(page, new Guide(app.url));
  reportCount('The start bundle as served, in KB', Math.ceil((await measureStartBundle(page)) / 1000), 400);
  await page.close();

  const launch = (options?: Partial<Launch>) => () =>
    timeLaunch(profile, { url: app.url, until: TAB_BAR, ...options });
  const signedIn = `of the app, signed in and with ${STORED_ITEMS} stored items`;
  await compareTimings(
    [
      { label: 'A cold launch of the floor page', run: launch({ url: floor.url, isCold: true }) },
      { label: signedIn, run: launch({ isCold: true }), atMost: 1.5 },
    ],
    ROUNDS,
  );
  await warmUp(profile, [floor.url, app.url]);
  await compareTimings(
    [
      { label: 'A warm launch of the floor page', run: launch({ url: floor.url }) },
      { label: signedIn, run: launch(), atMost: 2.5 },
    ],
    ROUNDS,
  );
  await printFastest('to its first card', 2, launch({ until: inPage.firstCard }));

  await printFastest('On a slow phone: a warm launch', 1, launch({ isSlow: true }));
  await printFastest('to its first card', 1, launch({ isSlow: true, until: inPage.firstCard }));
  await printFastest('a cold launch', 1, launch({ isSlow: true, isCold: true }));
  await printFastest('to its first card', 1, launch({ isSlow: true, isCold: true, until: inPage.firstCard }));
  await profile.close();

  const browser = await chromium.launch({ executablePath });
  await printFastest('from a shared link to its item, on a first visit', 1, () =>
    timeSharedLink(browser, app.url),
  );
  await Promise.all([browser.close(), floor.close(), app.close(), rm(folder, { recursive: true })]);
};
