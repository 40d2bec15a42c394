/*
 * Plays whole journeys on the fan wall of the demo venue, and on that of an event, in a real
 * browser. A journey acts through the page as a person would, while `guide` supplies what happens
 * elsewhere: other accounts' posts, edits from another device and server faults. Faults, held
 * requests and lost responses have to be set up before the press that they concern. The demo data
 * is reset before each test, but within a test the steps build on one another, so moving one
 * changes what the later ones find.
 */
import type { Locator, Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import {
  expect,
  expectAccessible,
  goBack,
  goOffline,
  goOnline,
  goToTab,
  type Guide,
  holdRequests,
  loseResponse,
  loseResponseForGood,
  pressOn,
  startAsAdult,
  tab,
  test,
} from './guide';
import { addPhotos, button, expectBanner } from './steps/controls';
import { entry, openPost, passGates, writePost } from './steps/fanWall';
import { VENUE_LINK } from './steps/livelyVenue';
import { openMatchList } from './steps/pairvo';

const { main, friend, newcomer, professional } = demoAccounts;
/**
 * Serves both as the address for API calls and as the `path` of a fault, so the two can't drift
 * apart.
 */
const WALL = `content_management/places/${LIVELY_VENUE.id}/posts`;

/**
 * Matches just the alerts with a close button. To rule out every kind of alert, a test has to
 * count the `alert` role itself.
 */
const banner = (page: Page) => page.getByRole('alert').filter({ has: button(page, 'Fermer') });
const answer = (page: Page, choice: 'Oui' | 'Non') => button(page, choice).click();

/**
 * The launch is over before the gates are passed, because `startAs` waits for its requests. A
 * request held or lost after this call therefore isn't one of the launch.
 */
const openWall = async (page: Page, guide: Guide, email: string) => {
  await guide.startAs(page, email, VENUE_LINK);
  await passGates(page);
};

/**
 * The scope narrows down the options button but not the menu, which is looked up in the whole page
 * because it opens outside the entry. With several options buttons in scope the first one wins, so
 * passing the page itself suits a screen whose first button is the wanted one.
 */
const chooseInMenu = async (page: Page, scope: Page | Locator, row: string) => {
  await button(scope, /^Options/)
    .first()
    .click();
  await button(page.getByRole('dialog', { name: 'Menu' }), row).click();
};

/**
 * Posts through the API, without a browser. The result is the server's answer, from which a test
 * can take the new post's `id`.
 */
const publish = (guide: Guide, as: string, body: string) => guide.callApi(WALL, { as, body: { body } });

test('a guest is sent to sign in', async ({ page }) => {
  // For a path other than `/` this returns right after the age question, without waiting for the
  // launch. The click on the tab does its own waiting.
  await startAsAdult(page, VENUE_LINK);
  await goToTab(page, 'Espace Fan');
  await page.getByRole('tabpanel').getByRole('button', { name: 'Se connecter' }).click();
  // This is the button by which `skipLanding` recognises the landing screen.
  await expect(button(page, 'Passer')).toBeVisible();
});

test('a newcomer passes the gates, posts photos, edits the post and hears of the replies', async ({
  page,
  otherPage,
  guide,
}) => {
  // `openWall` would pass the gates by itself. Here they are the subject, so the journey ticks the
  // box and joins by hand.
  await guide.startAs(page, newcomer, VENUE_LINK);
  await goToTab(page, 'Espace Fan');
  const join = button(page.getByRole('tabpanel'), 'Ajouter aux favoris');
  await expect(join).toBeDisabled();
  await expectAccessible(page);
  await page.getByRole('checkbox').click();
  await join.click();
  await expect(entry(page, 'La tarte aux pralines')).toBeVisible();
  await expectAccessible(page);

  await addPhotos(page, button(page, 'Choisir des photos'), ['pizza', 'coffee', 'beers']);
  // Three photos are picked and one is taken back, so the post must end up with 3 - 1 = 2,
  // labelled "Photo 1 sur 2" and "Photo 2 sur 2".
  await button(page, 'Retirer la photo').last().click();
  const text = page.getByRole('textbox', { name: 'Écrire quelque chose...' });
  await text.fill('Mon premier bouchon');
  await expectAccessible(page);
  // For the page, `pressCalmly` puts the second click 100 ms after the first, whereas separate
  // presses are at least a second apart. This is the one place here where the app meets a real
  // double press.
  await button(page, 'Publier').dblclick();
  const post = entry(page, 'Mon premier bouchon');
  await expect(button(post, /^Photo \d sur 2$/)).toHaveCount(2);
  await expect(post.locator('img[src^="blob:"]')).toHaveCount(2);

  await chooseInMenu(page, post, 'Modifier mon post');
  // `keyboard.type` writes to whatever has the focus, so the focus has to be there first. As the
  // typed word must land after "bouchon", this also shows that the cursor starts at the end of the
  // text.
  await expect(text).toBeFocused();
  await expect(button(page, 'Sauvegarder')).toBeDisabled();
  await page.keyboard.type(' lyonnais');
  await expect(text).toHaveValue('Mon premier bouchon lyonnais');
  await button(page, 'Retirer la photo').first().click();
  // One of two photos is left, so one button matches. The focus must move to it instead of
  // vanishing with the button that was pressed.
  await expect(button(page, 'Retirer la photo')).toBeFocused();
  await button(page, 'Sauvegarder').click();
  await expect(post).toContainText('(modifié)');
  await expect(button(post, /^Photo/)).toHaveCount(1);

  // The text is changed on another device while the photo is removed here.
  await chooseInMenu(page, post, 'Modifier mon post');
  await button(page, 'Retirer la photo').click();
  // Takes the first post of the list, which is the newcomer's, since nobody has posted after it.
  const [{ id }] = await guide.callApi(WALL, { as: newcomer });
  const body = 'Mon premier bouchon lyonnais !';
  // The open form still holds the text without " !". Saving must send the removal of the photo
  // without putting that old text back.
  await guide.callApi(`${WALL}/${id}`, { as: newcomer, body: { body } });
  await button(page, 'Sauvegarder').click();
  await expect(post).toContainText(body);
  await expect(button(post, /^Photo/)).toHaveCount(0);

  // The server has an edit whose response is lost, so nothing is left to save or to lose.
  await chooseInMenu(page, post, 'Modifier mon post');
  await text.fill(`${body} Un régal.`);
  await loseResponseForGood(page, /\/posts\/\w+$/);
  // Registered before the press, or a quick response could be missed. The lost edit reaches the
  // browser as a 502, which `ok()` skips, so this resolves with a later, successful response for
  // the post.
  const latest = page.waitForResponse((response) => response.ok() && /\/posts\/\w+$/.test(response.url()));
  await button(page, 'Sauvegarder').click();
  await latest;
  await expect(button(page, 'Sauvegarder')).toBeDisabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await button(page, 'Fermer').click();
  await expect(post).toContainText('Un régal.');

  // With a new photo, the form can only send such an edit again. Whoever leaves it sees what the server has.
  await chooseInMenu(page, post, 'Modifier mon post');
  await addPhotos(page, button(page, 'Choisir des photos'), ['pizza']);
  await loseResponseForGood(page, /\/posts\/\w+$/);
  await button(page, 'Sauvegarder').click();
  await expectBanner(page, /./);
  await button(page, 'Fermer').click();
  await answer(page, 'Oui');
  // The post had no photo left and one was added. The server handled that request before its
  // response was lost, so the count is 1 although the form reported a failure.
  await expect(button(post, /^Photo/)).toHaveCount(1);

  await openWall(otherPage, guide, friend);
  // The like does reach the server. The reader must therefore see it counted, with no banner about
  // the 502.
  await loseResponseForGood(otherPage, /\/like$/);
  await button(entry(otherPage, 'bouchon lyonnais'), "J'aime").click();
  await expect(button(entry(otherPage, 'bouchon lyonnais'), "1 J'aime")).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await expect(banner(otherPage)).toBeHidden();
  await openPost(otherPage, 'bouchon lyonnais');
  await otherPage.getByRole('textbox').fill('Bienvenue, Noé !');
  await button(otherPage, 'Envoyer').click();
  await expect(entry(otherPage, 'Bienvenue, Noé !')).toBeVisible();
  await expectAccessible(otherPage);

  await page.goto('/');
  await goToTab(page, 'Préférences');
  const updates = button(page, /Espace Fan/);
  // The friend's like and comment make 2. The same number stands in the venue's accessible name
  // until the post has been opened and closed again.
  await expect(updates).toContainText('2');
  await updates.click();
  const venueName = button(post, /^Chez Marthe et Gustin/);
  await expect(venueName).toHaveAccessibleName(/Gustin 2 /);
  await button(post, 'Voir plus').click();
  await expect(post).toContainText('1 commentaire');
  await expectAccessible(page);
  await openPost(page, 'bouchon lyonnais');
  await expect(entry(page, 'Bienvenue, Noé !')).toBeVisible();
  await button(page, 'Fermer').click();
  await expect(venueName).not.toHaveAccessibleName(/Gustin 2 /);

  // Deletion is tried twice: "Non" must leave the post in place, so that the second round still
  // finds its menu.
  await chooseInMenu(page, post, 'Supprimer mon post');
  await answer(page, 'Non');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await chooseInMenu(page, post, 'Supprimer mon post');
  await answer(page, 'Oui');
  await expect(banner(page)).toContainText('Votre post a été supprimé');
  await expect(post).toHaveCount(0);

  // The reader's screen closes once, and leaves the venue open.
  await pressOn(button(otherPage, 'Actualiser'), 'Enter');
  await expect(banner(otherPage)).toContainText("Ce post n'existe plus");
  await expect(entry(otherPage, 'La tarte aux pralines')).toBeVisible();
  await expect(entry(otherPage, 'bouchon lyonnais')).toHaveCount(0);
});

test('older pages load without doubles, and reports and blocks clear the wall', async ({ page, guide }) => {
  await openWall(page, guide, main);
  await expect(entry(page, 'La tarte aux pralines')).toBeVisible();
  // These arrive after the wall has loaded its first page and push the older posts down, so the
  // next page may overlap with what is on screen. The counts of 1 below catch a post shown twice.
  // Awaiting each call keeps the order, which makes number 11 the newest.
  for (let number = 1; number <= 11; number++) await publish(guide, professional, `Publicité ${number}`);
  await entry(page, 'Qui vient voir le match').scrollIntoViewIfNeeded();
  await expect(entry(page, 'trouvé ma cantine')).toHaveCount(1);
  await expect(entry(page, 'Qui vient voir le match')).toHaveCount(1);

  // The menu is opened by hand because the journey first checks that it has no row for blocking
  // this author, which `chooseInMenu` can't do.
  await button(entry(page, 'De passage pour deux jours'), /^Options/).click();
  await expect(button(page, 'Bloquer cet utilisateur')).toHaveCount(0);
  await button(page, 'Signaler ce post').click();
  const drawer = page.getByRole('dialog', { name: 'Signaler le Post' });
  await expect(page.getByRole('dialog', { name: 'Menu' })).toHaveCount(0);
  await expect(drawer.getByRole('textbox')).toBeFocused();
  // A lone space must count as no reason at all.
  await page.keyboard.type(' ');
  await button(drawer, 'Envoyer').click();
  await expect(banner(page)).toContainText('Indiquez un motif');
  await expectAccessible(page);
  // Depth 2 stands for the venue and the drawer above it. Going back before the history has both
  // entries would close the wrong thing.
  await goBack(page, 2);
  await answer(page, 'Non');
  await drawer.getByRole('textbox').fill('Hors sujet');
  // With the report held, "Annuler" comes while it is still under way and raises a question. Once
  // the response arrives there is nothing left to decide, so the question must go away unanswered.
  const respond = await holdRequests(page, /\/report$/);
  await button(drawer, 'Envoyer').click();
  await button(drawer, 'Annuler').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  respond();
  await expect(banner(page)).toContainText('Nous avons reçu votre signalement');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(entry(page, 'De passage pour deux jours')).toHaveCount(0);
  // Closed here so that the same words further down can come from nothing but the block.
  await button(banner(page), 'Fermer').click();

  // The first page now holds nothing but one author's posts.
  await pressOn(button(page, 'Actualiser'), 'Enter');
  await chooseInMenu(page, entry(page, 'Publicité 11'), 'Bloquer cet utilisateur');
  await page.getByRole('textbox').fill('Publicité');
  await button(page, 'Envoyer').click();
  // Blocking empties the first page, so the wall has to go on to older posts instead of looking
  // empty.
  await expect(entry(page, 'La tarte aux pralines')).toBeVisible();
  await expect(entry(page, 'Publicité')).toHaveCount(0);

  await expectBanner(page, 'Nous avons reçu votre signalement');
  await button(page, 'Retour').click();
  await openMatchList(page, /^Personnes bloquées/);
  await button(page, /^Marthe Gustin/).click();
  await tab(page, 'Espace Fan').click();
  await expect(page.getByRole('tabpanel', { name: 'Espace Fan' })).toContainText('est bloquée');
  await button(page, 'Bloqué').click();
  await button(page, 'Confirmer').click();
  // Unblocking must bring the hidden posts back.
  await expect(entry(page, 'Publicité 11')).toBeVisible();
});

test('nothing typed or picked is lost to a failure or to Back', async ({ page, guide }) => {
  await openWall(page, guide, main);
  await button(page, 'Écrire un post...').click();
  const text = page.getByRole('textbox');
  await expect(text).toBeFocused();
  await text.fill('Écrit dans le métro');
  await addPhotos(page, button(page, '+ Ajouter des photos'), ['market']);
  await expect(button(page, 'Retirer la photo')).toBeVisible();
  await goBack(page, 2);
  await answer(page, 'Non');
  await goOffline(page);
  await button(page, 'Publier').click();
  // The failure gets up to 20 s to show, since it may come only after the client has given up on
  // the request.
  await expect(banner(page)).toContainText('Votre post n’a pas pu être envoyé', { timeout: 20_000 });
  await goOnline(page);
  await button(banner(page), 'Fermer').click();
  const respond = await holdRequests(page, /\/posts$/);
  // Playwright asks the newest matching route first. So the first request goes to this one, which
  // lets the server store the post and then drops the connection, and the client's repeat falls
  // through to the held route above. The form is thus still sending a post that the server already
  // has.
  await loseResponse(page, /\/posts$/);
  await button(page, 'Publier').click();
  await expect(button(page, 'Publier')).toBeDisabled();
  await button(page, 'Fermer').click();
  await answer(page, 'Non');
  respond();

  // A thumbnail opens the photo above its post.
  await button(entry(page, 'Écrit dans le métro'), 'Photo 1 sur 1').click();
  await expect(page.getByRole('heading', { name: 'Camille Verdier' })).toBeVisible();
  await button(page, 'Fermer').click();
  await text.fill('Ligne D');
  await button(page, 'Envoyer').click();
  await expect(entry(page, 'Ligne D')).toBeVisible();
  // Left unsent on purpose. Editing a comment uses the same field, and the draft must be back
  // after the edit, even once the post has been closed and reopened.
  await text.fill('Et toi ?');
  await chooseInMenu(page, entry(page, 'Ligne D'), 'Modifier mon commentaire');
  await expect(text).toBeFocused();
  await text.fill('Ligne A');
  // The trailing slash aims the fault at a single existing comment. The later one for `/comments`
  // with `POST` aims at sending a new one. A fault is used up by one request, so pressing again
  // succeeds.
  await guide.fail({ path: '/comments/', status: 500 });
  const save = button(page, 'Sauvegarder');
  await save.click();
  await expect(banner(page)).toContainText('n’a pas été enregistrée');
  await save.click();
  await expect(entry(page, 'Ligne A')).toContainText('(modifié)');
  // A banner may still be open with a "Fermer" of its own, hence `first()`.
  await button(page, 'Fermer').first().click();
  await openPost(page, 'Écrit dans le métro');
  await expect(text).toHaveValue('Et toi ?');
  await guide.fail({ path: '/comments', method: 'POST', status: 403 });
  await button(page, 'Envoyer').click();
  await expect(banner(page)).toContainText('n’a pas été envoyé, car ce lieu n’est pas dans vos favoris');
  await goOffline(page);
  // The draft is sent three times without being typed again: refused with 403, then offline, then
  // with success. Each failure has to leave it in the field.
  await button(page, 'Envoyer').click();
  await expect(banner(page)).toContainText('Il est conservé sous le post');
  await goOnline(page);
  await button(page, 'Envoyer').click();

  // One comment is saved while the user edits another.
  const respondToEdit = await holdRequests(page, /\/comments\/\d+$/);
  await chooseInMenu(page, entry(page, 'Ligne A'), 'Modifier mon commentaire');
  await text.fill('Ligne B');
  await save.click();
  await chooseInMenu(page, entry(page, 'Et toi ?'), 'Modifier mon commentaire');
  // The first save completes while the second comment is in the field. It must not end that edit
  // or overwrite its text, which the next lines go on to change and save.
  respondToEdit();
  await expect(entry(page, 'Ligne B')).toBeVisible();
  await text.fill('Et vous ?');
  await loseResponseForGood(page, /\/comments\/\d+$/);
  await save.click();
  await expect(entry(page, 'Et vous ?')).toBeVisible();
  await expect(banner(page)).toBeHidden();
  await button(page, 'Annuler').click();

  const respondToDeletion = await holdRequests(page, /\/comments\/\d+$/);
  await chooseInMenu(page, entry(page, 'Ligne B'), 'Supprimer mon commentaire');
  await answer(page, 'Oui');
  await expect(button(page, 'Supprimer mon commentaire')).toBeDisabled();
  // Whoever closes the menu and deletes the comment again is asked no second time, and waits for the same deletion.
  await page.keyboard.press('Escape');
  await chooseInMenu(page, entry(page, 'Ligne B'), 'Supprimer mon commentaire');
  await expect(button(page, 'Supprimer mon commentaire')).toBeDisabled();
  respondToDeletion();
  await expect(entry(page, 'Ligne B')).toHaveCount(0);
  await loseResponseForGood(page, /\/comments\/\d+$/);
  await chooseInMenu(page, entry(page, 'Et vous ?'), 'Supprimer mon commentaire');
  await answer(page, 'Oui');
  // The post had two comments: "Ligne D", which became A and then B, and "Et toi ?", which became
  // "Et vous ?". With both deleted, the empty text is right, although the last response was lost.
  await expect(page.getByText('Pas encore de commentaire')).toBeVisible();

  await button(banner(page), 'Fermer').click();
  // The whole page can be the scope, because no comments are left and the first options button is
  // the post's.
  await chooseInMenu(page, page, 'Supprimer mon post');
  await answer(page, 'Oui');
  await expect(entry(page, 'La tarte aux pralines')).toBeVisible();
  await expect(entry(page, 'Écrit dans le métro')).toHaveCount(0);

  const respondTooLate = await holdRequests(page, /\/posts$/);
  await writePost(page, 'Écrit trop vite');
  await button(page, 'Fermer').click();
  await answer(page, 'Oui');
  // The request is still held when the form closes, so the app can't tell whether the post has
  // arrived, and the banner has to say just that.
  await expect(banner(page)).toContainText('S’il était déjà arrivé, il est publié');
  respondTooLate();
});

test('a failed load is not shown as an empty list, and older comments follow', async ({ page, guide }) => {
  // Set before the wall opens, so that its very first load meets the fault.
  await guide.fail({ path: WALL, status: 500 });
  await openWall(page, guide, main);
  await expect(page.getByText('Erreur inconnue.')).toBeVisible();
  await guide.fail({ path: '/comments', status: 500 });
  await button(page, 'Retenter').click();
  await openPost(page, 'Nous refaisons l’ardoise');
  await expect(button(page, 'Retenter')).toBeVisible();
  await expect(page.getByText('Pas encore de commentaire')).toHaveCount(0);

  await pressOn(button(page, 'Actualiser'), 'Enter');
  // Older comments load as the end of the list comes into view, and each load moves that end. So
  // every pass scrolls to the article that is last by then, and the short timeout soon gives way
  // to the next pass.
  await expect(async () => {
    await page.getByRole('article').last().scrollIntoViewIfNeeded();
    await expect(entry(page, 'La quenelle, évidemment.')).toHaveCount(1, { timeout: 1000 });
  }).toPass();
  await expect(entry(page, 'Touchez au saucisson')).toHaveCount(1);

  await expect(page.getByText('24 commentaires', { exact: true })).toBeVisible();
  await chooseInMenu(page, entry(page, 'Le débat est clos'), 'Bloquer cet utilisateur');
  await page.getByRole('dialog').getByRole('textbox').fill('Menaces');
  // The new count fails to load, and follows when the network returns.
  const post = /\/posts\/\d+$/;
  // Unlike a fault for one request, this route answers 500 until it is removed, so repeats by the
  // client fail too.
  await page.route(post, (route) => route.fulfill({ status: 500 }));
  const failure = page.waitForResponse(post);
  await button(page.getByRole('dialog'), 'Envoyer').click();
  await failure;
  // Going offline before the route is removed keeps a repeat from slipping through in between. The
  // count can then change from 24 to 23 only after the network's return.
  await goOffline(page);
  await page.unroute(post);
  await goOnline(page);
  await expect(page.getByText('23 commentaires', { exact: true })).toBeVisible();
  await goBack(page, 2);
  await expect(entry(page, 'Qui vient voir le match')).toContainText('Voir le commentaire');

  await goOffline(page);
  await openPost(page, 'Qui vient voir le match');
  await expect(banner(page)).toContainText('plus connecté à Internet');
  await goOnline(page);
  await expect(banner(page)).toHaveCount(0);
});

test('a comment on a post whose comments failed to load brings the others', async ({ page, guide }) => {
  await openWall(page, guide, main);
  // The sent comment alone would make a list that looks complete. Sending it must therefore also
  // fetch those that failed to load.
  await guide.fail({ path: '/comments', status: 500 });
  await openPost(page, 'Nous refaisons l’ardoise');
  await expect(button(page, 'Retenter')).toBeVisible();
  await page.getByRole('textbox').fill('Le clafoutis');
  await button(page, 'Envoyer').click();
  await expect(entry(page, 'Le clafoutis')).toBeVisible();
  await expect(entry(page, 'Merci à tous !')).toBeVisible();
});

test('an event has a wall too, and the form closes once the event is withdrawn', async ({ page, guide }) => {
  // The venue's data lists its events, and a second call gets the slug for the link.
  const { events } = await guide.callApi(`core/data/places/${LIVELY_VENUE.id}`, { as: newcomer });
  const event = await guide.callApi(`core/data/events/${events[0].id}`, { as: newcomer });
  await guide.startAs(page, newcomer, `/category/events/item/${event.slug}`);
  // This tab arrives late, and moves the wall's tab aside.
  await expect(tab(page, 'Lieu')).toBeVisible();
  await passGates(page);
  await writePost(page, 'Qui a une place en trop ?');
  await openPost(page, 'une place en trop');
  await page.getByRole('textbox').fill('Trouvée !');
  await button(page, 'Envoyer').click();
  await button(entry(page, 'Trouvée !'), "J'aime").click();
  await expect(button(entry(page, 'Trouvée !'), "1 J'aime")).toBeVisible();
  await button(page, 'Fermer').click();

  // With this status the event counts as no longer published. The form must close when it tries to
  // post, while the posts already there stay readable.
  await guide.callSwitch(`items/${event.id}/status`, { status: 'approved' });
  await writePost(page, 'À ce soir');
  await expect(banner(page)).toContainText('Ce lieu n’est plus publié');
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await expect(entry(page, 'une place en trop')).toBeVisible();
});

test('hostile texts stay text, and only web addresses open', async ({ page, guide }) => {
  // Mixes markup, addresses with schemes other than the web's and a template placeholder. All of
  // it must appear letter for letter.
  const hostile = '<img src=x onerror=alert(1)> javascript:alert(2) file:///etc/passwd {{count}}';
  await guide.callApi('account/edit_profile', {
    as: friend,
    body: { first_name: '<script>alert(3)</script>' },
  });
  // The post ends with one web address, which has to become its single link. The comment below
  // gets the same text without it, and so must have no link.
  const { id } = await publish(guide, friend, `${hostile} ${guide.url}/pages/about`);
  await guide.callApi(`${WALL}/${id}/comments`, { as: friend, body: { body: hostile } });
  const dialogs: string[] = [];
  // A script that ran would call `alert`, which ends up in this list. The listener has to be in
  // place before the wall shows the texts.
  page.on('dialog', (dialog) => dialogs.push(dialog.message()));

  await openWall(page, guide, main);
  const post = entry(page, hostile);
  await expect(post).toContainText('<script>alert(3)</script>');
  // The wait starts before the click, or the new page could open unnoticed.
  const opened = page.context().waitForEvent('page');
  await post.getByRole('link').click();
  await expect(await opened).toHaveURL(`${guide.url}/pages/about`);
  await expect(tab(page, 'Espace Fan')).toBeVisible();

  // Aims at a point near the left edge instead of the centre, to open the post rather than press
  // something inside it.
  await post.click({ position: { x: 8, y: 70 } });
  await expect(page.getByRole('textbox')).toBeVisible();
  await expect(entry(page, hostile)).toHaveCount(1);
  await expect(entry(page, hostile).getByRole('link')).toHaveCount(0);
  expect(dialogs).toEqual([]);
});
