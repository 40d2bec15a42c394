/*
 * Covers the inbox and its badge from both ends: notifications are created on the server, and
 * pushes are imitated by events on the window. Signed-in users and guests open, delete and reload
 * notifications while requests fail, the network goes or the clock moves on. Recorded requests
 * show what the page asked of the server, and the server's own list shows whether a deletion has
 * arrived. Routes and recorders are set up before the action they concern, as they don't see
 * earlier requests.
 */
import type { Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  holdRequests,
  pressOn,
  recordRequests,
  startAsAdult,
  tab,
  test,
} from './guide';
import { sendNotification } from './sendNotification';
import { setBrowserTime } from './setBrowserTime';
import { expectBanner, press } from './steps/controls';

const { main, newcomer } = demoAccounts;

/**
 * The part after the hyphen may vary from build to build, so any word characters are accepted, as
 * in laterScreens-a1B2.js.
 */
const LATER_CHUNK = /laterScreens-\w+\.js$/;

const bell = (page: Page) => tab(page, 'Notifications');
const row = (page: Page, title: string) => page.getByRole('button', { name: title });

/** The keyboard reaches the button that a swipe reveals. */
const deleteRow = async (page: Page, title: string) => {
  // This picks the element two levels above the button with the title, which also contains the
  // delete button. Without it, the delete buttons of other rows would match as well.
  const swipeable = page.locator(`div:has(> div > [role=button]:has-text("${title}"))`);
  await pressOn(swipeable.getByRole('button', { name: 'Supprimer cette notification' }), 'Enter');
};

/**
 * The object doubles as the options of the CustomEvent, which takes detail from it and ignores the
 * name.
 */
const emitPush = (page: Page, event: string, detail: object) =>
  page.evaluate((push) => window.dispatchEvent(new CustomEvent(push.event, push)), { event, detail });

test('notifications lead to their subjects, and the badge goes after a visit', async ({ page, guide }) => {
  const gone = { notification_type: 'item_news', item_id: 999_999, item_type: 'places' };
  await sendNotification(guide, main, 'Un lieu disparu', gone);
  // Only the type differs from the notification above. The id is still one that leads to nothing.
  const ownItem = { ...gone, notification_type: 'status_change' };
  await sendNotification(guide, main, 'Une fiche supprimée', ownItem);
  await sendNotification(guide, main, 'Un compte disparu', {
    notification_type: 'match_request_received',
    item_id: '999',
  });
  const marks = recordRequests(page, 'account/read');
  await guide.startAs(page, main);
  await expect(bell(page)).toHaveAccessibleName(/\d non lues/);

  await goToTab(page, 'Notifications');
  await expect(page.getByRole('heading', { name: "Aujourd'hui" })).toBeVisible();
  await expectAccessible(page);
  await row(page, 'La tarte aux pralines').click();
  await expect(page.getByRole('heading', { name: 'Chez Marthe et Gustin' })).toBeVisible();
  await page.getByRole('button', { name: 'Retour' }).click();
  // A plain string must match the whole name, so this fails as long as an unread count follows it.
  await expect(bell(page)).toHaveAccessibleName('Notifications');

  await row(page, 'Aya aimerait vous rencontrer').click();
  await expect(page.getByRole('heading', { name: 'Aya Benali' })).toBeVisible();
  await page.getByRole('button', { name: 'Fermer' }).click();

  await row(page, 'Un lieu disparu').click();
  const isGone = page.getByText("Ce lieu ou cet événement n'est plus disponible.");
  await expect(isGone).toBeInViewport();
  await expectBanner(page, /n'est plus disponible/);
  // A server error has to read as a failed load, not as an item that no longer exists.
  await guide.fail({ path: 'not-published', status: 500, times: 2 });
  await row(page, 'Une fiche supprimée').click();
  await expect(page.getByText("n'a pas pu être chargé")).toBeVisible();
  // The retry is held so that the screen is left while its request is still open. Once the answer
  // is let through, a new visit must show the proper message.
  const loadOwnItems = await holdRequests(page, '**/not-published*');
  await press(page, 'Retenter', 'Retour');
  loadOwnItems();
  await row(page, 'Une fiche supprimée').click();
  await expect(isGone).toBeInViewport();
  await row(page, 'Un compte disparu').click();
  await expect(page.getByText('Ce profil n’existe plus.')).toBeInViewport();
  await expect(row(page, 'Un compte disparu')).toBeVisible();
  // The inbox was returned to several times, but only one request may have marked it as read.
  expect(marks).toHaveLength(1);
});

test('a deletion offline shows after the retries, and reaches the server later', async ({ page, guide }) => {
  // This asks the server directly, so it tells a deletion that has arrived from one that only the
  // page shows.
  const titles = async () =>
    JSON.stringify(
      await guide.callApi('system/push_web_notifications/account/get_notifications', { as: main }),
    );
  await guide.startAs(page, main);
  await goToTab(page, 'Notifications');
  await expect(row(page, 'Ce soir sur les quais')).toBeEnabled();

  await goOffline(page);
  await expect(row(page, 'Ce soir sur les quais')).toBeDisabled();
  // The row can't be pressed offline, but it must not look faded.
  await expect(row(page, 'Ce soir sur les quais')).toHaveCSS('opacity', '1');
  await deleteRow(page, 'Ce soir sur les quais');
  await expect(row(page, 'Ce soir sur les quais')).toBeHidden({ timeout: 20_000 });
  expect(await titles()).toContain('Ce soir sur les quais');

  await goOnline(page);
  await expect.poll(titles, { timeout: 20_000 }).not.toContain('Ce soir sur les quais');
  // The focus has moved on to the next row, of which only this could be pressed offline.
  await expect(page.getByRole('button', { name: 'Supprimer cette notification' }).first()).toBeFocused();
});

test('an inbox that fails to load says so once, blames the connection only offline, and can be retried', async ({
  page,
  guide,
}) => {
  await guide.signIn(page, main);
  await page.route('**/get_notifications*', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto('/');
  await goToTab(page, 'Notifications');
  // The array form requires exactly one alert, so a second report of the same failure would not
  // pass.
  await expect(page.getByRole('alert')).toHaveText(['Erreur inconnue.']);
  // A failed load must not pass for an empty inbox.
  await expect(page.getByText("Vous n'avez pas de notifications !")).toBeHidden();

  await page.unrouteAll({ behavior: 'wait' });
  // A late request of the launch can fill the list or fail once more, so the button may come and go.
  await expect(async () => {
    // An ordinary click would wait for a button that may already be gone. This presses the first
    // one there is, or none, and leaves the rest to the next attempt.
    await page
      .getByRole('button', { name: 'Retenter' })
      .evaluateAll((buttons: HTMLElement[]) => buttons[0]?.click());
    await expect(row(page, 'Ce soir sur les quais')).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 30_000 });

  await goToTab(page, 'Ulvara');
  await goOffline(page);
  const attempts = recordRequests(page, 'get_notifications');
  await goToTab(page, 'Notifications');
  await expect(page.getByRole('alert')).toContainText(/internet/i);
  // Offline the page must show the message without even trying a request.
  expect(attempts).toEqual([]);
});

test('a push opens the inbox on a cold start, and the next one updates it', async ({ page, guide }) => {
  await guide.signIn(page, newcomer);
  await page.addInitScript(() => {
    const detail = { title: 'Du nouveau', isAppInFocus: false };
    const open = () => window.dispatchEvent(new CustomEvent('push-opened', { detail }));
    // The push is sent only when the app announces that it listens, as an earlier one would be
    // lost. The script runs on each load, so the second visit below gets its push too.
    window.addEventListener('push-listening', open, { once: true });
  });
  await page.route(LATER_CHUNK, (route) => route.abort());
  await page.goto('/');
  // No screen lies below the inbox, so this goes through the splash screen, which must not wait for the push again.
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(tab(page, 'Ulvara')).toHaveAttribute('aria-selected', 'true');

  await page.unroute(LATER_CHUNK);
  await page.goto('/');
  await expect(page.getByText("Vous n'avez pas de notifications !")).toBeVisible();
  await expectAccessible(page);

  // The notification is on the server before the push is announced, so a list fetched in response
  // already contains it.
  await sendNotification(guide, newcomer, 'Bienvenue, Noé', { notification_type: 'welcome' });
  await emitPush(page, 'push-received', { title: 'Bienvenue, Noé' });
  await expect(row(page, 'Bienvenue, Noé')).toBeVisible();
});

test("a guest has the device's list, even after the app token has expired", async ({ page, guide, now }) => {
  await startAsAdult(page);
  await expect(bell(page)).toHaveAccessibleName('Notifications, 2 non lues');

  // 24 times 3,600,000 milliseconds is one day. The server and the browser are both moved on, so
  // that they agree on the time.
  const tomorrow = new Date(now().getTime() + 24 * 3_600_000);
  await guide.setClock(tomorrow);
  await setBrowserTime(page, tomorrow);
  const additionalData = { notification_type: 'message_sended', item_id: 1 };
  await emitPush(page, 'push-opened', { title: 'Un message', isAppInFocus: true, additionalData });
  await deleteRow(page, 'Dimanche, marché');
  await expect(row(page, 'Dimanche, marché')).toBeHidden();
  await expect(row(page, 'Bienvenue à Lyon')).toBeVisible();
  await goToTab(page, 'Ulvara');
  await expect(bell(page)).toHaveAccessibleName('Notifications');
});

test('a first launch that got no app token registers the device when the network returns', async ({
  page,
}) => {
  await page.route('**/system/clients/oauth', (route) => route.fulfill({ status: 503 }));
  await startAsAdult(page);
  await goOffline(page);
  // The route is lifted while the page is offline, so no request for a token can succeed until the
  // network returns.
  await page.unrouteAll();
  await goOnline(page);

  // An unread count can only come from a list, so it shows that the device got its token after
  // all.
  await expect(tab(page, 'Notifications')).toHaveAccessibleName(/non lue/);
  await goToTab(page, 'Notifications');
  await expect(row(page, 'Bienvenue à Lyon')).toBeVisible();
});
