/*
 * Covers the page of one venue in a browser: rating, favourites, check-in, opening hours,
 * directions, photos and sharing. Each test first arranges the position, the clock or a failure,
 * then acts through accessible names. Where the app shows a change before the server has it, the
 * API is asked as the same account, since the screen alone can't tell a queued change from a
 * stored one.
 */
import type { Route } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  type Guide,
  holdRequests,
  inEnglish,
  onDesktop,
  pressOn,
  recordRequests,
  returnAt,
  startAsAdult,
  tab,
  test,
} from './guide';
import { button, heading } from './steps/controls';
import { standAway, VENUE_LINK, VENUE_NAME } from './steps/livelyVenue';

const PLACE = { id: LIVELY_VENUE.id, name: VENUE_NAME, link: VENUE_LINK };

/**
 * Asks the API apart from the page, so the answer shows what the server has stored even while the
 * page's own calls are aborted.
 */
const favoriteIDs = async (guide: Guide) => {
  const places: { id: number }[] = await guide.callApi('core/data/places/account/favorites', {
    as: demoAccounts.newcomer,
  });
  return places.map(({ id }) => id);
};

test.use(inEnglish);

test('a user rates a place, keeps it while the API is down, and swipes it out of the favourites', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.newcomer, PLACE.link);
  await expect(heading(page, PLACE.name)).toBeVisible();
  await expectAccessible(page);

  await tab(page, 'Rating').click();
  // Only the first rating fails. The second one uses another number of stars, so the message about
  // 4 stars can't stem from the failed attempt.
  await guide.fail({ path: '/rate', status: 422, times: 1 });
  await button(page, 'Give 2 stars').click();
  await expect(page.getByText(/couldn’t save your rating/)).toBeVisible();
  await button(page, 'Give 4 stars').click();
  await expect(page.getByText(`You've rated ${PLACE.name} with 4 stars.`)).toBeVisible();
  await expectAccessible(page);

  const followers = button(page, /\d+ followers/);
  const countBefore = await followers.innerText();
  // From here on the page reaches no API, so the favourite has to survive the reload from what the
  // device has stored.
  await page.route('**/api/**', (route) => route.abort());
  await button(page, 'Add to favorites').click();
  await expect(button(page, 'Remove from favorites')).toBeVisible();
  // The count only goes up once the change is queued and cached.
  await expect(followers).not.toHaveText(countBefore);
  await page.reload();
  await expect(button(page, 'Remove from favorites')).toBeVisible();
  expect(await favoriteIDs(guide)).toEqual([]);
  await page.unroute('**/api/**');
  // Removing the route gives the page no signal. Going offline and online again does, and makes it
  // send the queued favourite.
  await goOffline(page);
  await goOnline(page);
  await expect.poll(() => favoriteIDs(guide)).toEqual([PLACE.id]);

  await button(page, 'Back').click();
  await goToTab(page, 'Favorites');
  const row = button(page, new RegExp(PLACE.name));
  await row.click();
  await expect(heading(page, PLACE.name)).toBeVisible();
  await button(page, 'Back').click();
  await expectAccessible(page);
  await row.hover();
  await page.mouse.wheel(200, 0);
  // Visible alone would not do, as Playwright also counts an element as visible when it lies
  // outside the viewport. The button has to be moved into view by the sideways scroll.
  await expect(button(page, 'Remove from favorites')).toBeInViewport();
  await button(page, 'Remove from favorites').click();
  const emptyMessage = page.getByText('You don’t have any Favorites yet!');
  await expect(emptyMessage).toBeVisible();
  await expect.poll(() => favoriteIDs(guide)).toEqual([]);

  await goToTab(page, 'Ulvara');
  await goOffline(page);
  // The recorder is set before the tab is opened, because the favourites must not even try to
  // reach the server while offline.
  const attempts = recordRequests(page, 'account/favorites');
  await goToTab(page, 'Favorites');
  await expect(page.getByText('Connect to the internet to update your favorites')).toBeVisible();
  expect(attempts).toEqual([]);
  await goOnline(page);
  await expect(emptyMessage).toBeVisible();
});

test('a user checks in on the spot only, and is checked out on leaving or hiding their position', async ({
  page,
  guide,
}) => {
  // The distances lie on both sides of the limits: at 60 the press brings only a dialog, at 40 it
  // goes through, and at 120 a user who is checked in is checked out.
  await standAway(page, guide, 60);
  await guide.startAs(page, demoAccounts.main, PLACE.link);
  await button(page, 'Check In').click();
  await expect(page.getByRole('dialog', { name: /once you get closer/ })).toBeVisible();
  await expectAccessible(page);
  await button(page, /^Ok/i).click();

  await standAway(page, guide, 40);
  await guide.fail({ path: '/check_ins/check_in', status: 422, times: 1 });
  await button(page, 'Check In').click();
  await expect(page.getByText(/couldn’t check you in/)).toBeVisible();
  await button(page, 'Check In').click();
  await expect(button(page, 'Check Out')).toBeVisible();
  await button(page, /\d+ followers/).click();
  await expect(page.getByText(/^Total followers: [1-9]/)).toBeVisible();
  // One of the two marks is the user's own. It has to go when they are checked out, which leaves
  // the other.
  await expect(page.getByText('Now', { exact: true })).toHaveCount(2);
  await expectAccessible(page);

  await standAway(page, guide, 120);
  await expect(page.getByRole('dialog', { name: /no longer there/ })).toBeVisible();
  await button(page, /^Ok/i).click();
  await expect(page.getByText('Now', { exact: true })).toHaveCount(1);

  await standAway(page, guide, 10);
  await page.goto(PLACE.link);
  // Opened on the spot, the place offers the check-in by itself: Allow is enough, without a press
  // on Check In.
  await button(page, 'Allow').click();
  await expect(button(page, 'Check Out')).toBeVisible();
  await page.context().clearPermissions();
  await expect(page.getByRole('dialog', { name: /location services are off/ })).toBeVisible();
  // The dialog shows only what the page knows. The check-out is complete when the API no longer
  // reports an active venue, which may take a moment, hence the poll.
  await expect
    .poll(() => guide.callApi('core/data/check_ins/active', { as: demoAccounts.main }))
    .toEqual({ venue_id: null });
});

test("a place shows the current status and the day's opening hours when the app returns", async ({
  page,
  guide,
  now,
}) => {
  // Gives the same time to the guide and to the page, so that both judge the opening hours by one
  // clock. Fractions are allowed: 11.25 stands for 11 hours and 15 minutes.
  const returnAfter = async (hours: number) => {
    const time = new Date(now().getTime() + hours * 3_600_000);
    await guide.setClock(time);
    await returnAt(page, time);
  };
  await startAsAdult(page, PLACE.link);
  await expect(page.getByText('Open, will close at 2PM')).toBeVisible();
  await expect(page.getByText('Wednesday')).toBeVisible();
  await returnAfter(4);
  await expect(page.getByText('Closed, will open at 7PM')).toBeVisible();

  // After an hour the home screen reads its lists again, and this place with them.
  await returnAfter(11.25);
  await returnAfter(11.75);
  await expect(page.getByText('Thursday')).toBeVisible();
});

test('directions say when there is no position or network, and show the route once there is', async ({
  page,
  guide,
}) => {
  await startAsAdult(page, PLACE.link);
  await button(page, 'Directions').click();
  await expect(page.getByText(/^Your position is not available/)).toBeVisible();
  await expect(button(page, 'Open voice directions')).toBeDisabled();
  await button(page, 'Close').last().click();

  await standAway(page, guide, -1500);
  await page.route('**/directions/json?*', (route) => route.abort());
  await button(page, 'Directions').click();
  await expect(page.getByText(/^Looks like you have lost/)).toBeVisible();
  // The page goes offline before the routes are exchanged, so that the request it sends on
  // reconnecting meets the route that holds it.
  await goOffline(page);
  await page.unroute('**/directions/json?*');
  const respond = await holdRequests(page, '**/directions/json?*');
  await goOnline(page);
  // The route is still on hold, so this button has to depend on the position and not on the
  // answer.
  await expect(button(page, 'Open voice directions')).toBeEnabled();
  respond();
  await expect(page.getByText(/^at \d\.\d\dkm - \d+ min by car$/)).toBeVisible();
  await expectAccessible(page);
  // The directions open in a window of their own, which a route of this page would not reach, so
  // it is set on the context. The empty body keeps the test from loading the real service.
  await page.context().route('https://www.google.com/**', (route) => route.fulfill({ body: '' }));
  const navigationApp = page
    .context()
    .waitForEvent('request', (request) => request.url().includes('/maps/dir/'));
  await button(page, 'Open voice directions').click();
  // The start lies to the south of the place, so two decimals are enough to notice if both ends
  // were swapped.
  expect((await navigationApp).url()).toMatch(/origin=45\.75[^&]*&destination=45\.76[^&]*$/);
});

test.describe('in a desktop window', () => {
  test.use({ ...onDesktop, permissions: ['clipboard-read', 'clipboard-write'] });

  test('a guest goes from an event to its place, scrolls, looks at the photos and shares it', async ({
    page,
    guide,
  }) => {
    const as = demoAccounts.newcomer;
    const { events } = await guide.callApi(`core/data/places/${PLACE.id}`, { as });
    // The address needs the event's slug, so two calls lead to it: the place gives the ID of its
    // first event, and the event gives the slug.
    const event = await guide.callApi(`core/data/events/${events[0].id}`, { as });
    const zoomRequests = recordRequests(page, 'ZoomablePages');
    // The promise's own resolver serves as the route handler, so the first request for the place
    // stays unanswered until the test fulfils it. The pattern ends after the ID or at a query,
    // which leaves longer paths below the place alone.
    const placeRequest = new Promise<Route>((resolve) => {
      void page.route(new RegExp(`/places/${PLACE.id}(\\?|$)`), resolve, { times: 1 });
    });
    await startAsAdult(page, `/category/events/item/${event.slug}`);
    await expect(button(page, 'Check In')).toBeDisabled();
    // The tab is there before its place, so it can't take a press that was meant for the next one.
    await tab(page, 'Place').click();
    await expect(page.getByRole('tabpanel').getByRole('progressbar')).toBeVisible();
    await (await placeRequest).fulfill({ status: 500 });
    await expect(tab(page, 'Place')).toHaveCount(0);
    // The failed place has lost its tab. Reconnecting fetches it again, and the tab returns.
    await goOffline(page);
    await goOnline(page);
    await tab(page, 'Place').click();
    const tournaments = `**/venues/${PLACE.id}/tournaments`;
    await page.route(tournaments, (route) => route.fulfill({ status: 500 }), { times: 1 });
    const respond = await holdRequests(page, `**/venues/${PLACE.id}/venue_tournaments`);
    // The waiter is created before the press that sends the request, so the failure can't slip
    // past it.
    const failure = page.waitForResponse(tournaments);
    await button(page, 'Visit').click();
    const name = heading(page, PLACE.name);
    await expect(name).toBeInViewport();
    // The next request, which ends after 20 seconds, has no say in when the failed one is repeated.
    await failure;
    // A single reconnection could come before the app has taken in the failure, so it is repeated
    // until a request follows within a second. The waiter starts together with it, to catch a
    // repeat that is sent at once.
    await expect(async () => {
      const repeat = page.waitForRequest(tournaments, { timeout: 1000 });
      await Promise.all([repeat, goOffline(page).then(() => goOnline(page))]);
    }).toPass({ timeout: 15_000 });
    respond();

    // The header grows a little when the followers' pictures arrive, and the name would come back into view.
    const followers = button(page, /followers/);
    await expect(followers.locator('img').first()).toBeVisible();
    await name.hover();
    await page.mouse.wheel(0, 2000);
    await expect(name).not.toBeInViewport();
    // The tabs have to stay within reach although the name above them has scrolled away.
    await expect(tab(page, 'Events')).toBeInViewport();
    await tab(page, 'Events').click();
    const date = page
      .getByRole('tabpanel')
      .getByText(/ at \d\d:\d\d - /)
      .first();
    // A text that is cut off has a scrollWidth above its clientWidth, so 0 means that the date
    // fits.
    expect(await date.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
    await expectAccessible(page);
    await page.getByRole('tabpanel').getByRole('button', { name: 'Add to favorites' }).first().click();
    // A guest has no favourites to add to, so the heart brings up a dialog instead.
    await expect(page.getByRole('alertdialog')).toBeVisible();
    await page.keyboard.press('Escape');
    await tab(page, 'Events').hover();
    await page.mouse.wheel(0, -2000);
    await expect(name).toBeInViewport();

    // Nothing named ZoomablePages may be requested before a photo is opened. Once one is, a single
    // request has to serve all the turning of pages.
    expect(zoomRequests).toEqual([]);
    await button(page, /^Photo 1 of/).click();
    const zoomedPhoto = page.getByRole('group', { name: /^Photo \d of/ });
    await expect(zoomedPhoto.locator('img').first()).toBeVisible();
    await expect(zoomedPhoto).toBeFocused();
    // Two steps right and one left lead from photo 1 over 3 to 2, which is the photo that the page
    // has to show after closing.
    for (const key of ['ArrowRight', 'ArrowRight', 'ArrowLeft']) await pressOn(zoomedPhoto, key);
    expect(zoomRequests).toHaveLength(1);
    await button(page, 'Close').click();
    await expect(button(page, /^Photo 2 of/)).toBeInViewport({ ratio: 0.9 });

    await button(page, 'Share').first().click();
    await expect(page.getByText('The link has been copied.')).toBeVisible();
    const link = await page.evaluate(() => navigator.clipboard.readText());
    // Opening the copied link shows that it leads to the place, and not only that something was
    // copied.
    await page.goto(link);
    await expect(name).toBeVisible();
  });
});
