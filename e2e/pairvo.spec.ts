/*
 * Drives matches and chats in real browser pages against the demo server, at times with a second
 * page for the other side of the conversation. The steps on screen are crossed with events from
 * outside: `guide` makes the server deliver messages, fail a request or expire tokens, while page
 * helpers hold requests, lose responses, cut the network or hide the page. Such a disturbance is
 * set up before the step that it should hit. Waits for a request or response are likewise created
 * before the step that causes it and awaited afterwards, since they would miss one that has
 * already passed.
 */
import type { Page, WebSocketRoute } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  type Guide,
  holdRequests,
  inEnglish,
  loseResponse,
  loseResponseForGood,
  onDesktop,
  recordRequests,
  setVisibility,
  tab,
  test,
} from './guide';
import { addPhotos, button, expectBanner, press } from './steps/controls';
import { bubble, messageField, openChats, openMatchList, send } from './steps/pairvo';

const { main, friend } = demoAccounts;

/**
 * Returns only when the message field is on screen, so whatever a test breaks next, such as the
 * network, hits an open conversation and not the way to it.
 */
const startInChat = async (page: Page, guide: Guide, email: string, partner: RegExp) => {
  await guide.startAs(page, email);
  await openChats(page);
  await button(page, partner).click();
  await expect(messageField(page)).toBeVisible();
};

/**
 * Expects the menu with `entry` to be open already. The default label fits the dialogs that ask
 * for a plain yes, such as blocking or clearing. Deleting a message offers a choice between two
 * scopes, so those callers name the button.
 */
const choose = async (page: Page, entry: string, confirmation = 'Confirmer') => {
  await button(page, entry).click();
  await button(page, confirmation).click();
};

test('two people match, chat with typing, ticks and a photo, delete, and one blocks the other', async ({
  page,
  otherPage: idris,
  guide,
}) => {
  // Triples the time limit, as two pages go through the whole life of a match in this one test.
  test.slow();
  await guide.startAs(page, demoAccounts.professional);
  // Marthe finds Idris through a notification, which leads to his profile.
  const { id: idrisID } = await guide.getSignedInUser(friend);
  // Idris's id is looked up on the server and travels as `item_id`, which ties the notification to
  // the profile where 'Match' is pressed next.
  await guide.callSwitch('notifications', {
    email: demoAccounts.professional,
    headings: { fr: 'Connaissez-vous Idris ?' },
    contents: { fr: 'Il aime votre table.' },
    data: { notification_type: 'match_request_suggested', item_id: idrisID },
  });
  await goToTab(page, 'Notifications');
  await button(page, /Connaissez-vous Idris/).click();
  await button(page, 'Match').click();
  await expect(button(page, 'En attente')).toBeVisible();

  await guide.startAs(idris, friend);
  // The badge's count is part of the button's name, so this also checks that exactly one request
  // is waiting: 'Demandes de Match 11' would fail at the `$`.
  await openMatchList(idris, /^Demandes de Match\s*1$/);
  await expect(button(idris, 'Accepter')).toBeVisible();
  await expectAccessible(idris);
  await button(idris, 'Accepter').click();
  await expect(idris.getByText('Pas de demande.')).toBeVisible();
  // The request was accepted on the other page. Hiding and showing this one stands for leaving the
  // app and coming back, after which the open profile must show the new state without a reload.
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(button(page, 'Matché')).toBeVisible();
  await idris.reload();
  await openMatchList(idris, /^Mes Matchs/);
  await button(idris, 'Écrire à Marthe Gustin').click();
  await expect(idris.getByText('Cette conversation est vide')).toBeVisible();

  await page.reload();
  await openChats(page);
  await expect(page.getByText('Pas de chat.')).toBeVisible();
  // While the POST is held, the message exists on Idris's side alone. He leaves the chat and
  // returns before it is delivered, and the bubble must still be there. Only `deliver` lets the
  // tick turn to 'Distribué'.
  const deliver = await holdRequests(idris, /pairvo\/messages$/);
  await send(idris, 'Bonjour Marthe');
  await expect(messageField(idris)).toBeFocused();
  await press(idris, 'Retour', 'Écrire à Marthe Gustin');
  await expect(bubble(idris, 'Bonjour Marthe')).toBeVisible();
  deliver();
  await expect(idris.getByRole('img', { name: 'Distribué' })).toBeVisible();
  await button(page, /Idris Montel.*Bonjour Marthe.*Non lu/).click();
  // Playwright matches names as case-insensitive substrings, so without `exact` a name such as
  // 'Non lu' would pass for 'Lu'.
  await expect(idris.getByRole('img', { name: 'Lu', exact: true })).toBeVisible();
  // The bubble shown before delivery and the message that the server has stored must end up as
  // one.
  await expect(bubble(idris, 'Bonjour Marthe')).toHaveCount(1);

  // The dots show for only a second after the last keystroke, which a busy machine can miss.
  await expect(async () => {
    // Emptying the field first makes each retry a change of text. Filling in the same words again
    // would leave the field as it was and might not count as typing.
    await messageField(page).clear();
    await messageField(page).fill('Le plat du jour');
    await expect(idris.getByRole('status', { name: 'Marthe écrit' })).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 30_000 });
  // The event fires during the click, so the wait has to exist before it. The chooser then
  // receives one of the app's own images from memory, and no file on disk is needed.
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Choisir des photos').click();
  const photo = await page.request.get('/images/table/1.png');
  await (await choosing).setFiles({ name: 'plat.png', mimeType: 'image/png', buffer: await photo.body() });
  await expect(button(page, 'Retirer la photo')).toBeVisible();

  // A failed send must leave the text in the field. The second press goes through without a reset
  // of the failure, but meets expired tokens, which the app has to get over without the user
  // noticing.
  await guide.fail({ path: 'pairvo/messages', method: 'POST', status: 500 });
  await button(page, 'Envoyer').click();
  await expect(page.getByRole('alert')).toContainText('L’un de vos messages n’a pas été envoyé');
  await expect(messageField(page)).toHaveValue('Le plat du jour');
  await guide.expireTokens();
  await button(page, 'Envoyer').click();
  await expect(button(idris, 'Photo 1 sur 1')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Lu', exact: true })).toBeVisible();
  await expectAccessible(idris);

  // The newest message comes first in the document, so the first menu belongs to what was just
  // sent.
  await button(page, 'Options du message').first().click();
  await choose(page, 'Effacer le message', 'Effacer pour tout le monde');
  await expect(bubble(idris, 'Le plat du jour')).toBeHidden();

  const messages = button(idris, 'Options du message');
  // Counted only after Marthe's deletion has shown on this page, or that one could account for the
  // missing message. The answer to Idris's own deletion is lost for good, and still his list must
  // shrink by one, for example from 2 menus to 1.
  const count = await messages.count();
  await loseResponseForGood(idris, /pairvo\/messages\/\d+$/);
  await messages.first().click();
  await choose(idris, 'Effacer le message', 'Effacer pour moi');
  await expect(messages).toHaveCount(count - 1);

  await button(idris, 'Plus d’options').click();
  // The `\?clear` in the pattern confines the loss to the clearing request, so other calls for
  // this chat still get their answers. Clearing empties the conversation for Idris alone, and
  // Marthe keeps her messages.
  await loseResponseForGood(idris, /pairvo\/chats\/\d+\?clear/);
  await choose(idris, 'Effacer la conversation');
  await expect(idris.getByText('Cette conversation est vide')).toBeVisible();
  await expect(bubble(page, 'Bonjour Marthe')).toBeVisible();

  await page.reload();
  await openChats(page);
  await button(page, /Idris Montel/).click();
  await button(page, 'Plus d’options').click();
  await choose(page, 'Bloquer cette personne');
  // One side blocks, but both lose the field, and Idris's page has to follow without a reload.
  await expect(messageField(page)).toBeHidden();
  await expect(messageField(idris)).toBeHidden();
  await button(page, 'Fermer').last().click();
  // Unblocking does not restore the match. Both sides stay unable to write until a new request has
  // been sent and accepted, which the steps after this do.
  await button(page, 'Plus d’options').click();
  await choose(page, 'Débloquer cette personne');
  await expectBanner(page, 'Idris Montel débloqué');
  await expect(page.getByText('Vous ne pouvez plus écrire dans cette conversation.')).toBeVisible();

  await expect(idris.getByText('Vous ne pouvez plus écrire dans cette conversation.')).toBeVisible();

  // `press` goes through its names in order: the partner's name in the chat opens the profile, and
  // the button for the match is there. Idris reaches 'Accepter' the same way.
  await press(page, 'Idris Montel', 'Match');
  await expectBanner(page, 'Demande envoyée');
  await press(page, 'Fermer');
  await press(idris, 'Marthe Gustin', 'Accepter');
  await expectBanner(idris, 'Demande acceptée');
  await press(idris, 'Fermer');
  await expect(messageField(page)).toBeVisible();
  await expect(messageField(idris)).toBeVisible();
  // Idris came to this conversation from his matches, so Back leads to them and not to a list of
  // chats.
  await button(idris, 'Retour').click();
  await expect(idris.getByRole('heading', { name: 'Mes Matchs' })).toBeVisible();
});

test('a message arrives once though its response is lost, and is marked as read though its sender joins late', async ({
  page,
  otherPage: idris,
  guide,
}) => {
  await startInChat(page, guide, main, /Idris Montel/);
  await guide.startAs(idris, friend);
  // The page asks `broadcasting` for leave to join a channel. The request made for the inbox must
  // be answered before the hold begins, so that the hold catches the one for the conversation
  // opened next.
  const joiningInbox = idris.waitForResponse(/broadcasting/);
  await openChats(idris);
  await joiningInbox;
  const joinConversation = await holdRequests(idris, /broadcasting/);
  await button(idris, /Camille Verdier/).click();

  // The server gets the message but the app never hears so, and sends it again. The counts of 1 at
  // the end show that the repeat added no second bubble on either page.
  await loseResponse(idris, /pairvo\/messages$/);
  for (const text of ['Une seule fois', 'Lue trop tôt']) {
    // Camille has the chat open, so her page reports each message as read. Waiting for that in
    // every round places the reading before Idris joins the conversation, when he cannot yet hear
    // of it live.
    const reading = page.waitForResponse(/mark-as-seen/);
    await send(idris, text);
    await reading;
  }
  // The first message is sent again after a second, and may have been read by then.
  const unreadTicks = idris.getByRole('img', { name: 'Distribué' });
  await expect(unreadTicks.last()).toBeVisible();
  // Both messages were read before this moment, so the ticks can only change if the page catches
  // up on what it missed while joining.
  joinConversation();
  await expect(unreadTicks).toHaveCount(0);
  await expect(bubble(idris, 'Une seule fois')).toHaveCount(1);
  await expect(bubble(page, 'Une seule fois')).toHaveCount(1);
});

test('a message notification leads to its conversation, and is gone once that is read', async ({
  page,
  guide,
}) => {
  // Each call sends the message again before it looks, so a poll repeats the text until the result
  // fits. Searching the serialised inbox works for any field, as long as the text holds nothing
  // that JSON escapes, such as a straight double quote or a line break.
  const isNotifiedOf = async (text: string) => {
    await guide.callSwitch('chat-messages', { from: friend, to: main, texts: [text] });
    const inbox = await guide.callApi('system/push_web_notifications/account/get_notifications', {
      as: main,
    });
    return JSON.stringify(inbox).includes(text);
  };
  /** Without the app's word, the server takes a chat for open for 40 seconds, which is longer than a poll lasts. */
  const expectNotified = (text: string, expected = true) =>
    expect.poll(() => isNotifiedOf(text)).toBe(expected);

  await guide.startAs(page, main);
  await goToTab(page, 'Notifications');
  await button(page, /Idris vous a écrit/).click();
  await expect(bubble(page, 'On se retrouve au concert ?')).toBeVisible();
  // A message for the chat on screen must not raise a notification. Once the page is hidden, the
  // next poll expects the opposite, for which the app has to tell the server that the chat is no
  // longer open.
  await expectNotified('Tu es là ?', false);
  await setVisibility(page, 'hidden');
  await expectNotified('Tu as fermé l’app ?');
  // The server would take the chat for open again if this heartbeat arrived after the next one.
  await Promise.all([page.waitForResponse(/heartbeat\?chat_id/), setVisibility(page, 'visible')]);
  // The profile now covers the chat, so messages count as unread again and are notified.
  await button(page, 'Idris Montel').click();
  await expectNotified('Tu lis mon profil ?');
  await tab(page, 'Pairvo').click();
  await expect(page.getByText('Total des Matchs : 4')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Fermer').click();
  await button(page, 'Retour').click();
  // Aya's entry shows that the list is there. Without it, the missing entry from Idris could just
  // mean that nothing has loaded yet.
  await expect(button(page, /Aya aimerait/)).toBeVisible();
  await expect(button(page, /Idris vous a écrit/)).toBeHidden();
  await expectNotified('Tu es partie ?');
});

test('what was not sent stays in its chat, after a late failure and while a push opens another one', async ({
  page,
  guide,
}) => {
  // Acts as a tapped push by sending the window event that the app listens for, here for chat 3
  // with Hugo Tavel. The data is built inside the callback because that runs in the browser, where
  // the test's variables do not exist.
  const openPush = async () => {
    await page.evaluate(() => {
      const additionalData = { notification_type: 'message_sended', item_id: 3, fullName: 'Hugo Tavel' };
      const detail = { title: 'Hugo vous a écrit', isAppInFocus: true, additionalData };
      window.dispatchEvent(new CustomEvent('push-opened', { detail }));
    });
    await expect(bubble(page, /Il nous manque un quatrième/)).toBeVisible();
  };

  await startInChat(page, guide, main, /Idris Montel/);
  await guide.fail({ path: 'pairvo/messages', method: 'POST', status: 500 });
  // The server is already set to fail the message, but the request waits here. The failure
  // therefore arrives only when `fail` is called, by which time the user is in Hugo's chat.
  const fail = await holdRequests(page, /pairvo\/messages$/);
  await addPhotos(page, button(page, 'Choisir des photos'), ['table']);
  await expect(button(page, 'Retirer la photo')).toBeVisible();
  await send(page, 'Ne me perds pas');
  await press(page, 'Retour');
  await openPush();
  fail();
  await expectBanner(page, 'L’un de vos messages n’a pas été envoyé');
  // The banner appeared over another conversation, but the unsent photo and text belong to Idris's
  // chat and must be found there.
  await press(page, 'Retour', /Idris Montel/);
  await expect(button(page, 'Retirer la photo')).toBeVisible();

  // This time the push arrives while the unsent text is on screen, and Back must return to it.
  await openPush();
  await press(page, 'Retour');
  await expect(messageField(page)).toHaveValue('Ne me perds pas');
  // The profile opens the same chat once more, on top of the first. Both have to show the same
  // unsent text, also after Back and 'Fermer' have uncovered the first one again.
  await press(page, 'Idris Montel', 'Écrire à Idris Montel');
  await expect(messageField(page)).toHaveValue('Ne me perds pas');
  await press(page, 'Retour', 'Fermer');
  await expect(messageField(page)).toHaveValue('Ne me perds pas');
  await press(page, 'Retour');
  await expect(button(page, /Hugo Tavel/)).toBeVisible();
});

test('somebody who has left the chat still reads that a message was not sent once the network is back', async ({
  page,
  guide,
}) => {
  await startInChat(page, guide, main, /Idris Montel/);
  await goOffline(page);
  await send(page, 'On se voit à 20 h ?');
  await press(page, 'Retour');
  const notice = page.getByRole('alert');
  await expect(notice).toContainText('L’un de vos messages n’a pas été envoyé');
  await goOnline(page);
  // The friend's message can only appear once the app is connected again. Checking the notice
  // after it shows that the notice outlives the reconnection, which an earlier check could not
  // tell.
  await guide.callSwitch('chat-messages', { from: friend, to: main, texts: ['Te revoilà'] });
  await expect(button(page, /Te revoilà/)).toBeVisible();
  await expect(notice).toContainText('L’un de vos messages n’a pas été envoyé');
});

test('chats that were opened offline load, and receive messages, once the network returns', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, main);
  await goToTab(page, 'Notifications');
  // Waits for the app to finish loading its notifications, so that the cut hits the chats, which
  // have not been opened yet.
  await expect(button(page, /Idris vous a écrit/)).toBeVisible();
  await goOffline(page);
  await openChats(page);
  await expect(button(page, 'Retenter')).toBeVisible();
  await goOnline(page);
  await expect(button(page, /Hugo Tavel/)).toBeVisible();
  // The list itself came through a retried request. A message that then appears without any action
  // shows that live delivery is back too.
  await guide.callSwitch('chat-messages', { from: friend, to: main, texts: ['Te revoilà'] });
  await expect(button(page, /Te revoilà/)).toBeVisible();

  // The same for a single conversation: Hugo's row is known by now, but his chat is opened for the
  // first time while offline.
  await goOffline(page);
  await button(page, /Hugo Tavel/).click();
  await expect(button(page, 'Retenter')).toBeVisible();
  await goOnline(page);
  await expect(bubble(page, /Il nous manque un quatrième/)).toBeVisible();
});

test('older chats load though the app was left meanwhile, and rows keep their places while people write', async ({
  page,
  guide,
}) => {
  const write = (name: string, text: string) =>
    guide.callSwitch('chat-messages', { from: `${name}@ulvara.example`, to: main, texts: [text] });
  // These 14 people write one after another, so their chats rise to the top, the last name highest
  // and Aya lowest. The list loads 15 chats at a time, which leaves one place on the first page
  // for an older chat and puts Malik Sauvage on the second.
  const recent =
    'aya.benali lucas.chavanne theo.marchetti jeanne.orsel chloe.vassy antoine.paget lea.colas samir.aumont ' +
    'margaux.blanc jules.fontan lina.mercier raphael.sarrazin ambre.vernay karim.lestrade';
  for (const name of recent.split(' ')) await write(name, 'Bonjour');
  await guide.startAs(page, main);
  await openChats(page);

  const deliver = await holdRequests(page, /pairvo\/chats\?.*page=2/);
  const loadingMore = page.waitForRequest(/pairvo\/chats\?.*page=2/);
  // The wheel acts on whatever lies under the pointer, so the pointer has to rest on the list
  // first.
  await button(page, /Idris Montel/).hover();
  await page.mouse.wheel(0, 5000);
  await loadingMore;
  await setVisibility(page, 'hidden');
  // Coming back reloads the first page, whose URL ends after `per_page=15` without a page number.
  // It overtakes the held second page, which must still be added when it arrives at last.
  await Promise.all([page.waitForResponse(/pairvo\/chats\?per_page=15$/), setVisibility(page, 'visible')]);
  deliver();
  await expect(button(page, /Malik Sauvage/)).toBeVisible();

  const placeOf = async (name: RegExp) => (await button(page, name).boundingBox())?.y;
  // Aya's row is the yardstick. Malik writes from below it and Lucas from next to it, and moving
  // either row to the top at once would shift hers. Waiting for Lucas's text makes sure that the
  // news is drawn before the places are compared.
  const place = await placeOf(/Aya Benali/);
  await write('malik.sauvage', 'Je suis plus bas');
  await write('lucas.chavanne', 'Je suis en vue');
  await expect(button(page, /Je suis en vue/)).toBeInViewport();
  expect(await placeOf(/Aya Benali/)).toBe(place);
  // Back at the top, the list may take its new order. Lucas wrote last, so his row comes before
  // Malik's and all the greetings.
  await page.mouse.wheel(0, -5000);
  await expect(page.getByRole('button', { name: /Bonjour|Je suis/ }).first()).toContainText('Je suis en vue');

  await page.mouse.wheel(0, 500);
  const newest = button(page, /Je suis en vue/);
  await expect(newest).not.toBeInViewport();
  // Lucas Chavanne's name contains an 'a', so his chat remains a result. It comes into view only
  // if the results start at their top and do not keep the old scroll position.
  await page.getByRole('searchbox').last().fill('a');
  await page.keyboard.press('Enter');
  await expect(newest).toBeInViewport();
});

test('chats and matches can be searched, and a list that failed can be retried', async ({ page, guide }) => {
  const search = async (text: string) => {
    await page.getByRole('searchbox').last().fill(text);
    await page.keyboard.press('Enter');
  };
  await guide.startAs(page, main);
  await openChats(page);
  await expect(button(page, /Hugo Tavel/)).toBeVisible();
  // Only requests with a search text fail, so the full list is untouched. After the route is
  // removed, 'Retenter' must repeat the search and not load everything, which is why Hugo has to
  // disappear. The search also has to find 'Inès' for 'ines'.
  await page.route(/search_text/, (route) => route.fulfill({ status: 500 }));
  await search('ines');
  await expect(button(page, 'Retenter')).toBeVisible();
  await page.unrouteAll();
  await button(page, 'Retenter').click();
  await expect(button(page, /Hugo Tavel/)).toBeHidden();
  await expect(button(page, /Inès Roussel/)).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(button(page, /Hugo Tavel/)).toBeVisible();
  await button(page, 'Fermer').click();

  await goToTab(page, 'Mon Profil');
  await tab(page, 'Pairvo').click();
  await expect(button(page, /^Mes Matchs\s*1$/)).toBeVisible();
  // The `$` limits the failure to URLs that end here. One with further parameters after
  // `my_matches` still gets through.
  await page.route(/types=my_matches$/, (route) => route.fulfill({ status: 500 }));
  await button(page, /^Mes Matchs/).click();
  await expect(button(page, 'Retenter')).toBeVisible();
  // The server did answer, if with an error, so the message must not blame the connection.
  await expect(page.getByRole('alert')).not.toContainText('Internet');
  await page.unrouteAll();
  await button(page, 'Retenter').click();
  await expect(page.getByText('Total des Matchs : 18')).toBeVisible();
  await search('idris mon');
  // Without `exact`, the earlier 'Total des Matchs : 18' would match too, as it contains this
  // text, and the check could pass before the search has finished.
  await expect(page.getByText('Total des Matchs : 1', { exact: true })).toBeVisible();
  await button(page, 'Annuler').click();
  await expect(page.getByText('Total des Matchs : 18')).toBeVisible();
  await expect(page.getByRole('searchbox')).toHaveValue('');
  // The refresh button would show above the field if it had the focus.
  await page.getByRole('searchbox').click();
});

test('a message push opens its conversation on a cold start, and an unmatch closes it', async ({
  page,
  guide,
}) => {
  const { id: userId } = await guide.getSignedInUser(friend);
  await guide.signIn(page, main);
  // The script runs before the app's own code, so its listener is ready when the app announces
  // `push-listening`. An event sent earlier would find nobody to receive it. `once` keeps a second
  // announcement from opening the chat again. The data is passed as an argument because the
  // callback runs in the browser.
  await page.addInitScript(
    (additionalData) => {
      const detail = { title: 'Idris vous a écrit', isAppInFocus: false, additionalData };
      const open = () => window.dispatchEvent(new CustomEvent('push-opened', { detail }));
      window.addEventListener('push-listening', open, { once: true });
    },
    { notification_type: 'message_sended', item_id: 1, userId, fullName: 'Idris Montel' },
  );
  await page.goto('/');
  await expect(bubble(page, 'On se retrouve au concert ?')).toBeVisible();
  await send(page, 'Avec plaisir');
  await expect(page.getByRole('img', { name: 'Distribué' })).toBeVisible();

  await button(page, 'Idris Montel').click();
  await button(page, 'Matché').click();
  await choose(page, 'Annuler le match');
  await page.getByRole('alert').getByRole('button').click();
  await expect(page.getByRole('alert')).toBeHidden();
  await button(page, 'Fermer').click();
  // The end of the match closes the conversation for writing, though it was opened before that and
  // stayed beneath the profile.
  await expect(page.getByText('Vous ne pouvez plus écrire dans cette conversation.')).toBeVisible();
  // The push made this chat the first screen of the launch, so Back has no chat list to return to
  // and must still arrive at the tabs.
  await button(page, 'Retour').click();
  await expect(tab(page, 'Notifications')).toBeVisible();
});

test.describe('on a desktop', () => {
  // Holds for the tests of this block only. The labels below are therefore English, while the demo
  // messages stay French.
  test.use({ ...onDesktop, ...inEnglish });

  test('a list goes on while the wheel turns, though the browser has no idle time', async ({
    page,
    guide,
  }) => {
    // The replacement never runs its callback, as if the browser were busy without end. A list
    // that waited for idle time before drawing more rows would stop short of Victor Nakache. It
    // must be in place before the app loads.
    await page.addInitScript(() => (window.requestIdleCallback = () => 0));
    await guide.startAs(page, main);
    await goToTab(page, 'My Profile');
    await tab(page, 'Pairvo').click();
    await button(page, /^My Matches/).click();
    await button(page, 'Write to Lucas Chavanne').hover();
    await page.mouse.wheel(0, 5000);
    await expect(page.getByText('Victor Nakache')).toBeVisible();
  });

  test('messages that came while the socket was cut are there once and in order, and count as read once seen', async ({
    page,
    guide,
  }) => {
    let socket: WebSocketRoute | undefined;
    let isCut = false;
    // Has to be registered before the app starts, since it only catches sockets opened later.
    // `socket` keeps the latest connection so that the test can close it, and while `isCut` is
    // true each attempt to reconnect is closed at once.
    await page.routeWebSocket(/\/app\//, (route) => {
      if (isCut) return route.close();
      socket = route;
      route.connectToServer();
    });
    await startInChat(page, guide, main, /Idris Montel/);
    await messageField(page).pressSequentially('Yes');
    // Shift+Enter breaks the line, so 'Yes' becomes 'Yes\n', while Enter alone sends and empties
    // the field.
    await messageField(page).press('Shift+Enter');
    await expect(messageField(page)).toHaveValue('Yes\n');
    await messageField(page).press('Enter');
    await expect(messageField(page)).toHaveValue('');
    await expect(page.getByRole('img', { name: 'Delivered' })).toBeVisible();

    // The flag is set before the socket closes, or a quick reconnection could slip through. The 20
    // messages then arrive unheard, and the expired tokens make sure that the return also works
    // when the app has to renew them.
    isCut = true;
    await socket?.close();
    const texts = Array.from({ length: 20 }, (_, index) => `Missed ${index + 1}`);
    await guide.callSwitch('chat-messages', { from: friend, to: main, texts });
    await guide.expireTokens();
    isCut = false;
    await expect(bubble(page, 'Missed 20')).toBeVisible({ timeout: 30_000 });
    // Sent after the page has caught up, so it must join the 20 missed messages without a gap or a
    // repeat.
    await guide.callSwitch('chat-messages', { from: friend, to: main, texts: ['Missed 21'] });

    // Goes up 400 pixels per attempt and looks for the bubble for 200 ms each time. Small steps
    // leave the list time to load and draw older rows, which one long jump could outrun.
    const scrollUpTo = (text: string | RegExp) =>
      expect(async () => {
        await page.mouse.wheel(0, -400);
        await expect(bubble(page, text)).toBeInViewport({ timeout: 200 });
      }).toPass({ intervals: [50] });
    await bubble(page, 'Missed 21').hover();
    await scrollUpTo('Missed 1');
    // Recording starts only now, because reading the missed messages causes such requests too.
    // With the list scrolled far up, 'Unseen' is in the document but not on screen, so it must not
    // be reported.
    const marks = recordRequests(page, 'mark-as-seen');
    await guide.callSwitch('chat-messages', { from: friend, to: main, texts: ['Unseen'] });
    await expect(bubble(page, 'Unseen')).toBeAttached();
    // The list unmounts rows that are far from the screen.
    await expect(bubble(page, /^Missed/)).toHaveText([...texts, 'Missed 21'].reverse());
    // Scrolling on to an older message also gives a wrong report time to turn up before the count
    // is checked.
    await scrollUpTo(/^Salut Camille/);
    expect(marks).toHaveLength(0);
    const reading = page.waitForRequest(/mark-as-seen/);
    await page.mouse.wheel(0, 20_000);
    await reading;
    await expect(bubble(page, 'Unseen')).toBeInViewport();

    await addPhotos(page, button(page, 'Choose photos'), ['table']);
    await press(page, 'Send');
    // Pressing the button must not cost the field its focus, so that one can type on at once.
    await expect(messageField(page)).toBeFocused();
  });
});
