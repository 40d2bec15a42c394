/*
 * Drives the profile screens in a browser: the user's own photos and visits, other people's
 * profiles with their privacy, and what remains after logout. The tests reach other profiles
 * through notifications that are sent before sign-in, and then act on the page while the guide
 * sets server failures. Request recorders and the persisted text show what the screen alone can't:
 * whether something was fetched again or left in storage. Recorders, failures and held requests
 * take effect from the moment they are set, so their place between the steps matters.
 */
import type { Page } from '@playwright/test';

import { accountID } from '../server/accounts/demo/people';
import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  type Guide,
  holdRequests,
  inEnglish,
  persistedText,
  recordRequests,
  startAsAdult,
  tab,
  test,
} from './guide';
import { sendNotification } from './sendNotification';

const { main, friend, newcomer } = demoAccounts;

const panel = (page: Page, name: string) => page.getByRole('tabpanel', { name });
/**
 * A string name matches part of the accessible name, so the dash is enough to tell visit rows from
 * other buttons in the panel.
 */
const visitRows = (page: Page) => panel(page, 'Visites').getByRole('button', { name: ' - ' });
const firstPhoto = (page: Page) => page.getByRole('button', { name: /^Photo 1 sur/ });

/** Signs the main user in, on an inbox with one row per person that is titled with their e-mail address. */
const startWithLinksTo = async (page: Page, guide: Guide, emails: string[]) => {
  // The inbox is filled before sign-in, so the rows are there when the app first fetches it. The
  // e-mail address serves as the title, which lets the returned function find a row by it.
  for (const email of emails) {
    const data = { notification_type: 'match_request_received', item_id: accountID(email) };
    await sendNotification(guide, main, email, data);
  }
  await guide.startAs(page, main);
  await goToTab(page, 'Notifications');
  return (email: string) => page.getByRole('button', { name: email }).click();
};

test('a user browses their own photos and visits, also offline', async ({ page, guide }) => {
  // Recording starts before sign-in, so the counts below include requests made during the launch.
  const visitRequests = recordRequests(page, 'check_ins/?');
  await guide.startAs(page, main);
  // The photos fail on their first load, which brings up the retry button. Nobody presses it: the
  // return of the connection has to load them.
  await guide.fail({ path: 'last_photos', status: 500 });
  await goToTab(page, 'Mon Profil');
  await expect(page.getByRole('heading', { name: 'Camille Verdier' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Retenter' })).toBeVisible();
  await goOffline(page);
  await goOnline(page);
  await expect(firstPhoto(page)).toBeVisible();
  await expectAccessible(page);
  // Reconnecting repeats the failed photos but not the visits, which had loaded.
  expect(visitRequests).toHaveLength(1);

  await firstPhoto(page).click();
  await expect(page.getByRole('heading', { name: 'Galerie' })).toBeVisible();
  await page.getByRole('button', { name: /^(Fermer|Retour)$/ }).click();
  // Coming back from the gallery reads the visits again, which takes the count from 1 to 2. It is
  // polled because the request may start after the click has finished.
  await expect.poll(() => visitRequests.length).toBe(2);

  await goToTab(page, 'Visites');
  const visits = visitRows(page);
  // The next page is held back so that the progress bar stays long enough to be checked. This must
  // be in place before the scroll that triggers the request.
  const respond = await holdRequests(page, /olderThan=/);
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the list first.
  await visits.first().hover();
  await page.mouse.wheel(0, 2000);
  await expect(panel(page, 'Visites').getByRole('progressbar')).toBeInViewport();
  respond();
  // The list grows while it is scrolled, so each attempt scrolls again before counting. More than
  // 15 rows are needed because index 15, the sixteenth row, is used next.
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 2000);
      return visits.count();
    })
    .toBeGreaterThan(15);
  expect(visitRequests.at(-1)).toContain('olderThan=');
  await expectAccessible(page);

  // The list may still be growing, so its last row would not be the same from one step to the next.
  const olderVisit = visits.nth(15);
  const venue = (await olderVisit.innerText()).split('\n')[0];
  await olderVisit.click();
  await expect(page.getByRole('heading', { name: venue })).toBeVisible();
  // Listening starts before the click, so a quick response isn't missed. The connection is cut
  // only after this rereading, which must not shorten the list to its first page.
  const rereading = page.waitForResponse(/check_ins\/\?/);
  await page.getByRole('button', { name: 'Retour' }).click();
  await rereading;
  await goOffline(page);
  await goToTab(page, 'Photos');
  await goToTab(page, 'Visites');
  await expect(olderVisit).toBeAttached();
});

test('the photos of a deleted post leave the profile with it', async ({ page, guide }) => {
  await guide.startAs(page, main);
  await goToTab(page, 'Mon Profil');
  // The label ends with the total. If it reads "Photo 1 sur 12", the count is 12, and the post's
  // two photos leave "Photo 1 sur 10".
  const count = Number((await firstPhoto(page).getAttribute('aria-label'))?.split(' ').at(-1));
  await goToTab(page, 'Espace Fan');
  const post = panel(page, 'Espace Fan').getByRole('article').first();
  await post.getByRole('button', { name: /^Options/ }).click();
  await page.getByRole('button', { name: 'Supprimer mon post' }).click();
  await page.getByRole('button', { name: 'Oui' }).click();
  await expect(page.getByText('Votre post a été supprimé')).toBeVisible();
  await goToTab(page, 'Photos');
  await expect(page.getByRole('button', { name: `Photo 1 sur ${count - 2}` })).toBeVisible();
});

test('a visitor sees as much of each profile as its owner allows', async ({ page, guide }) => {
  const openProfile = await startWithLinksTo(page, guide, [friend, demoAccounts.private]);
  await openProfile(friend);
  await expect(page.getByRole('heading', { name: 'Idris Montel' })).toBeVisible();
  await expect(firstPhoto(page)).toBeVisible();
  await goToTab(page, 'Visites');
  await expect(visitRows(page).first()).toBeVisible();

  // Idris shares his visits with his matches.
  for (const name of ['Matché', 'Annuler le match', 'Confirmer'])
    await page.getByRole('button', { name, exact: true }).click();
  // The steps above cancel the match, so the visits that were visible a moment ago must give way
  // to the private notice.
  await expect(panel(page, 'Visites')).toContainText('Le contenu ici est privé.');
  await page.getByRole('alert').getByRole('button').click();
  // The alert has to be gone before the profile is closed, since its own button may have the same
  // name and a click needs a single match.
  await expect(page.getByRole('alert')).toBeHidden();
  await page.getByRole('button', { name: 'Fermer' }).click();

  // These recorders start after the first profile was viewed, so its requests don't count. They
  // must stay empty: the app doesn't even ask for content that the owner keeps private.
  const contentRequests = [recordRequests(page, 'last_photos'), recordRequests(page, 'check_ins/?')];
  await openProfile(demoAccounts.private);
  await expect(page.getByRole('heading', { name: 'Solène Faure' })).toBeVisible();
  await expect(panel(page, 'Photos')).toHaveText('Le contenu ici est privé.');
  await expect(page.getByText(/^\d+ ans$/)).toBeHidden();
  await expectAccessible(page);
  expect(contentRequests.flat()).toEqual([]);

  await goOffline(page);
  await tab(page, 'Visites').click();
  await expect(page.getByText('plus connecté à Internet')).toBeInViewport();
  // Without a connection the press is answered with a message, and the selection stays where it
  // was.
  await expect(tab(page, 'Photos')).toHaveAttribute('aria-selected', 'true');
});

test('a profile that fails to load closes, and the next try opens it', async ({ page, guide }) => {
  const openProfile = await startWithLinksTo(page, guide, [friend]);
  // Set after the inbox has loaded, the failure meets the first attempt to open the profile, and
  // the second attempt gets through.
  await guide.fail({ path: 'account/settings?user_id', status: 500 });
  await openProfile(friend);
  await expect(page.getByText('la récupération des données de profil')).toBeInViewport();
  await openProfile(friend);
  await expect(page.getByRole('heading', { name: 'Idris Montel' })).toBeVisible();
});

test('the next person sees nothing of the one who logged out, and none of it is stored', async ({
  page,
  guide,
}) => {
  // These stand for a notification, a photo and a visit.
  const traces = ['Ce soir sur les quais', '/visit-', 'venue_type'];
  // Returns the traces found in storage in their original order, so equality with `traces` means
  // that all are stored, and an empty list that none is.
  const storedTraces = async () => {
    const stored = await persistedText(page);
    return traces.filter((trace) => stored.includes(trace));
  };
  await guide.startAs(page, main);
  await goToTab(page, 'Notifications');
  await goToTab(page, 'Mon Profil');
  // Storage is written some time after the screens load. Seeing all traces here first gives the
  // empty result after logout its meaning.
  await expect.poll(storedTraces).toEqual(traces);

  await goToTab(page, 'Préférences');
  await page.getByRole('button', { name: 'Se déconnecter' }).click();
  await expect.poll(storedTraces).toEqual([]);
  await expect(page.getByRole('button', { name: 'Passer' })).toBeVisible();
  await page.getByRole('button', { name: 'Se connecter' }).click();
  await page.getByLabel('EMAIL').fill(newcomer);
  await page.getByLabel('MOT DE PASSE', { exact: true }).fill(DEMO_PASSWORD);
  await page.keyboard.press('Enter');

  await goToTab(page, 'Notifications');
  await expect(page.getByText("Vous n'avez pas de notifications !")).toBeVisible();
  await goToTab(page, 'Mon Profil');
  await expect(page.getByText("Vous n'avez pas encore de photos.")).toBeVisible();
  // Checked again after the newcomer's screens have loaded, in case one of them had brought the
  // old data back.
  expect(await storedTraces()).toEqual([]);
});

test.describe(() => {
  test.use(inEnglish);

  test('a guest is asked to sign in, and a newcomer is told what is still empty', async ({ page, guide }) => {
    await startAsAdult(page);
    await goToTab(page, 'My Profile');
    await expect(
      page.getByText('Please log in or create an account to have access to your profile.'),
    ).toBeVisible();

    await guide.startAs(page, newcomer);
    await goToTab(page, 'My Profile');
    // The message must be in view without scrolling, which a check for mere visibility would not
    // prove.
    await expect(page.getByText('You have no photos yet.')).toBeInViewport();
    await goToTab(page, 'Visits');
    await expect(page.getByText('You haven’t checked in to any venues yet.')).toBeInViewport();
    await expectAccessible(page);
  });
});
