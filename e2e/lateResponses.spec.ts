/*
 * Puts answers in a chosen order to check that the screens cope with late and overtaken ones. The
 * tests hold back requests that match a pattern, act on the page in the meantime, and then call
 * the returned function to let the answers through. A hold has to be in place before the action
 * that sends the request. What counts is the state between two releases, so the order of the steps
 * is the substance of these tests.
 */
import { demoAccounts } from '../server/demo/accounts';
import { expect, goBack, goToTab, holdRequests, startAsAdult, tab, test, untilLaunched } from './guide';
import { button, fill, press } from './steps/controls';
import { openPost, passGates } from './steps/fanWall';
import { VENUE_LINK } from './steps/livelyVenue';
import { openMatchList } from './steps/pairvo';
import { openTournament } from './steps/pronostics';

test('a like that is on its way stays on when the post is opened, and counts once', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.main, VENUE_LINK);
  await passGates(page);
  // The locator is resolved at each use, so after the post is opened it means the first such
  // button on that screen.
  const thumb = button(page, /J'aime$/).first();
  await expect(thumb).toHaveText("9 J'aime");
  // The post starts out liked, so the click sends an unlike. The opened post must show it as off
  // while the request is held, and the count must go from 9 to 8, not to 7.
  const deliverLike = await holdRequests(page, /\/unlike$/);
  await thumb.click();

  await openPost(page, 'La tarte aux pralines');
  // Once the progress bar is gone, the post's own data has arrived, and the next check shows that
  // this data did not undo the click.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(thumb).toHaveAttribute('aria-pressed', 'false');
  deliverLike();
  await expect(thumb).toHaveText("8 J'aime");
});

test('a heart that is pressed while the favourites load stays on', async ({ page, guide }) => {
  await guide.signIn(page, demoAccounts.newcomer);
  const loadFavourites = await holdRequests(page, /account\/favorites$/);
  // The release function is dropped on purpose: this request stays unanswered, so the heart can
  // owe its state only to the press and not to a confirmation.
  await holdRequests(page, /favorites\/add/);
  await page.goto(VENUE_LINK);
  await button(page, 'Ajouter aux favoris').first().click();
  loadFavourites();
  await untilLaunched(page);
  await expect(button(page, 'Retirer des favoris').first()).toBeVisible();
});

test('lists that are still loading do not claim to be empty', async ({ page, guide }) => {
  await guide.signIn(page, demoAccounts.main);
  const showFavourites = await holdRequests(page, /account\/favorites$/);
  const showRanking = await holdRequests(page, /\/ranking\?/);
  await page.goto('/');
  await goToTab(page, 'Favoris');
  // The waiting state is checked first, because the check for a hidden text would also pass on a
  // screen that has not appeared yet.
  await expect(page.getByRole('status')).toBeVisible();
  await expect(page.getByText("Vous n'avez pas encore de favoris !")).toBeHidden();
  showFavourites();
  await press(page, /^Chez Marthe et Gustin/);
  await openTournament(page);
  await tab(page, 'Classement').click();
  // The ranking is still held here, so the table must be there before its rows are.
  await expect(page.getByRole('table', { name: 'Classement' })).toBeVisible();
  showRanking();
  await expect(page.getByText('Élise Thévenet')).toBeVisible();
});

test('a list whose first read was overtaken does not claim to be empty', async ({ page, guide }) => {
  await guide.startAs(page, demoAccounts.professional);
  await goToTab(page, 'Préférences');
  const respondFirst = await holdRequests(page, /account\/places/);
  await press(page, 'Mes lieux');
  await goToTab(page, 'Notifications');
  // The first visit's reads are already held by the earlier call. This second hold is for those of
  // the coming visit, so that the two can be released separately.
  const respondAgain = await holdRequests(page, /account\/places/);
  await goToTab(page, 'Préférences');
  // The listeners start before the release, since a response that came earlier would be missed.
  // One visit reads two lists, and both have to arrive.
  const responses = ['published', 'not-published'].map((list) => page.waitForResponse(`**/places/${list}?*`));
  respondFirst();
  for (const response of await Promise.all(responses)) await response.finished();
  // requestAnimationFrame receives the promise's resolve function as its callback, so this waits
  // for the next frame. The page gets time to handle the old answers, and the check for a hidden
  // text cannot pass merely by being too early.
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await expect(page.getByText("Vous n'avez pas encore de lieu publié.")).toBeHidden();
  respondAgain();
  await expect(button(page, /^Chez Marthe et Gustin/)).toBeVisible();
});

test('a forgotten password ends the login, and its mail is sent although the person goes back at once', async ({
  page,
  guide,
}) => {
  await startAsAdult(page);
  await goToTab(page, 'Préférences');
  await press(page, 'Se connecter', 'Se connecter');
  const refuseLogin = await holdRequests(page, /oauth\/login$/);
  await fill(page, { EMAIL: demoAccounts.main, 'MOT DE PASSE': 'another-secret' });
  // The request is awaited together with the key press, so the login is certainly under way when
  // the person leaves the form.
  await Promise.all([page.waitForRequest(/oauth\/login$/), page.keyboard.press('Enter')]);
  await press(page, 'Mot de passe oublié ?');
  await expect(page.getByRole('heading', { name: 'Mot de passe oublié' })).toBeVisible();

  const sendMail = await holdRequests(page, /send_reset_email$/);
  await fill(page, { EMAIL: demoAccounts.main });
  // The wrong password is refused only now, while another screen is open. The last check of this
  // test makes sure that no alert comes of it.
  refuseLogin();
  await Promise.all([page.waitForRequest(/send_reset_email$/), page.keyboard.press('Enter')]);
  await press(page, 'Retour');
  await expect(page.getByRole('heading', { name: 'Connexion' })).toBeVisible();
  sendMail();
  // The page shows no sign of the mail, so the test polls the guide for it.
  await expect.poll(guide.lastMail).toMatchObject({ to: demoAccounts.main });
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('the answer for a profile that was left does not end the wait for the next one', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.main);
  await openMatchList(page, /^Mes Matchs/);
  // Opens a profile and returns once its request is out but unanswered. Calling the result lets
  // the answer through and waits for it to arrive. The id is part of the pattern, so profiles 7
  // and 2 can be released independently.
  const openSlowly = async (name: RegExp, id: number) => {
    const url = new RegExp(`account/profile/${id}$`);
    const [deliver] = await Promise.all([
      holdRequests(page, url),
      page.waitForRequest(url),
      press(page, name),
    ]);
    return () => Promise.all([page.waitForResponse(url), deliver()]);
  };
  const deliverLucas = await openSlowly(/^Lucas Chavanne/, 7);
  await goBack(page, 2);
  const deliverIdris = await openSlowly(/^Idris Montel/, 2);

  await deliverLucas();
  // Lucas's answer has arrived at this point, but the open profile is that of Idris, whose request
  // is still held.
  await expect(page.getByRole('progressbar')).toBeVisible();
  await deliverIdris();
  await expect(page.getByText('idris@ulvara.example')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a save that was left does not end the wait for the next one', async ({ page, guide }) => {
  await guide.startAs(page, demoAccounts.main);
  await goToTab(page, 'Préférences');
  await press(page, 'Mon compte');
  // Both saves use the same address, so each call sets its own hold and returns the function that
  // releases it.
  const saveSlowly = async (name: string) => {
    await press(page, 'Modifier mes informations');
    await fill(page, { PRÉNOM: name });
    const url = /edit_profile$/;
    const [deliver] = await Promise.all([
      holdRequests(page, url),
      page.waitForRequest(url),
      press(page, 'Enregistrer'),
    ]);
    return deliver;
  };
  const deliverFirst = await saveSlowly('Camomille');
  await goBack(page);
  const deliverSecond = await saveSlowly('Capucine');
  const saving = page.getByText('Sauvegarde des informations...');

  deliverFirst();
  // This message proves that the first answer has been handled. Only then does the visible saving
  // text show that the second save is still being waited for.
  await expect(page.getByText('Votre compte a été enregistré.')).toBeVisible();
  await expect(saving).toBeVisible();
  deliverSecond();
  await expect(saving).toBeHidden();
});
