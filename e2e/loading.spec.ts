/*
 * Breaks the loading of scripts, icons and photos and checks that the app recovers, by itself or
 * through the retry button. Most tests intercept requests to abort, alter or replace the
 * responses, and do so before the page opens, since the first load is often what they disturb.
 * Removing an interception, or limiting it to one use, is what lets the next attempt succeed.
 */
import type { Page } from '@playwright/test';

import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  skipLanding,
  startAsAdult,
  test,
} from './guide';
import { button, press } from './steps/controls';
import { search } from './steps/home';

const ITEM_LINK = '/category/bouchons/item/le-clos-barnabe';
const LATER_CHUNK = /laterScreens-\w+\.js$/;

const itemName = (page: Page) => page.getByRole('heading', { name: 'Le Clos Barnabé' });
const retryButton = (page: Page) => page.getByRole('button', { name: 'Retenter' });

const retry = (page: Page) => retryButton(page).click();
/**
 * The browser signals a return of the network only when its state changes, so the page has to go
 * offline first.
 */
const reconnect = async (page: Page) => {
  await goOffline(page);
  await goOnline(page);
};

for (const [cure, heal] of [
  ['a retry', retry],
  ['the return of the network', reconnect],
] as const)
  test(`an item link whose code fails to load shows a message, and ${cure} opens the item`, async ({
    page,
  }) => {
    await page.route(LATER_CHUNK, (route) => route.abort());
    await startAsAdult(page, ITEM_LINK);
    await expect(page.getByRole('alert')).toContainText('plus connecté à Internet');
    await expectAccessible(page);

    // The block must be lifted before the cure, or the new attempt would fail just like the first.
    await page.unroute(LATER_CHUNK);
    await heal(page);
    await expect(itemName(page)).toBeVisible();
  });

test('after a deployment has removed the chunk, a retry loads the new build at the same link', async ({
  page,
}) => {
  // The first page load gets an older build, whose script names the server no longer knows.
  await page.route(
    `**${ITEM_LINK}`,
    async (route) => {
      const html = await (await route.fetch()).text();
      // The added query, as in 'index-abc.js?old', marks the script for the route below. This
      // route works once, so a later load of the page gets the untouched script name and with it
      // the current chunk names.
      await route.fulfill({ contentType: 'text/html', body: html.replace(/(index-\w+\.js)/, '$1?old') });
    },
    { times: 1 },
  );
  await page.route(/\.js\?old$/, async (route) => {
    const script = await (await route.fetch()).text();
    // The altered script asks for a chunk that does not exist, as an outdated build would.
    const body = script.replace(/laterScreens-\w+\.js/g, 'laterScreens-removed.js');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await startAsAdult(page, ITEM_LINK);

  await retryButton(page).click();
  await expect(itemName(page)).toBeVisible();
});

test('a screen that throws while rendering offers a way back', async ({ page }) => {
  // Without its export the screen is undefined, and React throws when it renders it.
  await page.route(LATER_CHUNK, async (route) => {
    const script = await (await route.fetch()).text();
    const body = script.replace(/\bItemFullInformation\b/g, 'Missing');
    // Browsers run a module only if it is served with a JavaScript type, so the type is given
    // along with the changed body.
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await startAsAdult(page, ITEM_LINK);
  await expect(page.getByRole('alert')).toContainText('Erreur inconnue');

  await page.getByRole('button', { name: 'Retour' }).click();
  await skipLanding(page);
  await expect(retryButton(page)).toHaveCount(0);
});

test('a page that lacks a script is loaded again and again, after pauses that grow to 8 seconds', async ({
  page,
}) => {
  // The list lives in the test process and therefore outlasts the page's reloads. push returns the
  // new length: the first six calls give true and let the reload go on, while the seventh gets a
  // promise that never settles, which ends the chain at seven pauses.
  const pauses: number[] = [];
  // The last pause outlasts the journey.
  await page.exposeFunction('notePause', (pause: number) => pauses.push(pause) < 7 || new Promise(() => {}));
  // Runs before the page's own scripts on every load. Timers call back as soon as their pause is
  // noted, so 39 seconds of pauses take almost no time.
  await page.addInitScript(
    `window.setTimeout = (reload, pause) => void window.notePause(pause).then(reload);`,
  );
  await page.route(/\/index-\w+\.js$/, (route) => route.fulfill({ status: 404 }));
  await page.goto('/');
  await expect.poll(() => pauses).toEqual([1000, 2000, 4000, 8000, 8000, 8000, 8000]);
});

test('the app loads although responses are lost, and an icon that failed comes when the network returns', async ({
  page,
}) => {
  const loaded = (icon: string) =>
    page.waitForEvent('requestfinished', {
      // An aborted request ends in requestfailed instead, so a lost attempt does not count. The
      // timeout of 0 leaves the limit to the test itself.
      predicate: (request) => request.url().includes(icon),
      timeout: 0,
    });
  const rowArrow = '/arrow-right-simple/';
  await page.route(`**${rowArrow}**`, (route) => route.abort());
  // Each of these is lost a single time, so the app has to ask again. The row arrow above stays
  // blocked until its route is removed.
  for (const lostOnce of [/\/index-\w+\.js$/, LATER_CHUNK, '**/plus/**'])
    await page.route(lostOnce, (route) => route.abort(), { times: 1 });
  // The waiting begins before the app starts, or early requests would be missed.
  const loadedAhead = Promise.all(['laterScreens', '/arrow-left/', '/plus/'].map(loaded));
  await startAsAdult(page);
  await loadedAhead;
  // The pauses of a later launch would otherwise go on from those of this one.
  expect(await page.evaluate(() => history.state)).not.toHaveProperty('reloads');

  await goOffline(page);
  await Promise.all([
    page.waitForEvent('requestfailed', (request) => request.url().includes(rowArrow)),
    goToTab(page, 'Préférences'),
  ]);
  // The block is removed while the page is still offline, so the icon can only arrive through the
  // return of the network, with no further action on the page.
  await page.unroute(`**${rowArrow}**`);
  await Promise.all([loaded(rowArrow), goOnline(page)]);
});

test('photos that are still on their way hold up no reads', async ({ page, guide }) => {
  await startAsAdult(page);
  // Chromium opens at most six HTTP/1.1 connections to a host, so six unanswered photos could
  // occupy them all. The search below must get its answers while they are pending.
  await guide.fail({ path: 'api/photo', delay: 60_000, times: 6 });
  await page.evaluate(() => {
    for (let photo = 0; photo < 6; photo++) new Image().src = `/api/photo/${photo}`;
  });
  await search(page, 'Vaise');
  await press(page, 'Vaise, Lyon, France');
  await expect(button(page, 'Recherche, Vaise')).toBeVisible();
});
