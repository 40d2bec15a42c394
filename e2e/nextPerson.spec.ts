/*
 * Lets one person use nearly the whole app on a page, signs her out, and then signs another person
 * in on the same page. Her texts carry markers, which are looked for in the document, the store,
 * the device's storage and the socket traffic. Data that can't carry a marker is caught by
 * comparing the store with that of a device nobody has signed in on. The steps build on each
 * other: the traces must first be found, or their absence after the logout would prove nothing.
 */
import type { Page, WebSocket } from '@playwright/test';

import { accountID } from '../server/accounts/demo/people';
import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import { findProp } from './findProp';
import { ageQuestion, expect, goToTab, tab, test } from './guide';
import { sendNotification } from './sendNotification';
import { button, expectBanner, field, fill, press } from './steps/controls';
import { entry, openPost, passGates, writePost } from './steps/fanWall';
import { openBySearch, search } from './steps/home';
import { standAway, untilAllTabs, VENUE_LINK, VENUE_NAME } from './steps/livelyVenue';
import { bubble, messageField, openChats, openMatchList, send } from './steps/pairvo';
import { boxOf, openTournament, scoreGame } from './steps/pronostics';

const { professional: marthe, friend: idris, newcomer: noe } = demoAccounts;

/** Each text that Marthe writes or receives has a marker of its own, so that a failure says what has leaked. */
const TRACE = new RegExp(`trace-[a-z]+|${marthe}|${idris}`, 'g');

/** The device stores a person's favourites under these names. */
const FAVORITES = /favorite-(places|events)/;

/** It includes hidden screens and what was typed into fields. */
const readDocument = (page: Page) =>
  page.evaluate(() => {
    // The markup holds attributes, while typed text lives in the value property, so the fields are
    // read separately.
    const fields = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
    return [document.documentElement.outerHTML, ...fields.map(({ value }) => value)].join();
  });

/**
 * The expression is built as text and runs inside the page. Only the finished JSON comes back, so
 * the store itself need not cross over.
 */
const readStore = (page: Page) => page.evaluate<string>(`JSON.stringify(${findProp('store')}.getState())`);

/** These slices hold what is the same for everybody, or what belongs to the device. */
const SHARED_SLICES = [
  ...['categories', 'parentCategoriesIDs', 'linkCategories', 'categoriesWithItems', 'sectionTemplates'],
  ...['filters', 'tags', 'attributeValues', 'citiesFilter', 'districtsFilter', 'itemsStore'],
  ...[
    'currentAppToken',
    'mapCenter',
    'referencePoint',
    'lastReferencePoint',
    // A check-in outlasts the logout, and this device watches it again when its user returns.
    'venuesCheckedInFromHere',
    'fanWallTermsAndConditionsAccepted',
    'pronosticsTermsAndConditionsAccepted',
  ],
];

/** This also shows what can't carry a marker, such as a bet, a filter or a privacy setting. */
const readOwnSlices = async (page: Page) => {
  const slices = Object.entries(JSON.parse(await readStore(page)));
  // Object() turns null into an empty object and wraps a number or a string, for which the in
  // operator would otherwise throw. Slices with a sending key are left out, since they could
  // differ between two devices by timing alone.
  const isRequestState = (slice: unknown) => 'sending' in Object(slice);
  return Object.fromEntries(
    slices.filter(([key, slice]) => !SHARED_SLICES.includes(key) && !isRequestState(slice)),
  );
};

/** Reads every record of every database, and all the other places where a page can keep something. */
const readDevice = (page: Page) =>
  page.evaluate(async () => {
    // IndexedDB answers through events. This turns a request into a promise, so that a failed read
    // fails the test instead of passing for an empty store.
    const resultOf = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    // A Storage object keeps its entries as properties of its own, so JSON.stringify below writes
    // them out with their keys.
    const records: unknown[] = [localStorage, sessionStorage, document.cookie, history.state];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await resultOf(indexedDB.open(name));
      for (const storeName of database.objectStoreNames) {
        const store = database.transaction(storeName).objectStore(storeName);
        // Both requests are made before the first wait, because a transaction with nothing left to
        // do commits itself. The keys are read too, as a trace could sit in them.
        const [keys, values] = await Promise.all([resultOf(store.getAllKeys()), resultOf(store.getAll())]);
        // A secret is encrypted, so it can only be recognised by its name.
        records.push(name === 'secretStore' ? keys.map((key) => key && 'trace-secret') : [keys, values]);
      }
      // A connection left open could block the page when it wants to upgrade or delete its
      // database.
      database.close();
    }
    return JSON.stringify(records);
  });

/**
 * A text without a match gives null, which makes an empty set and so an empty list. Repeats are
 * dropped and the rest is sorted: trace-sent, trace-post, trace-sent gives trace-post, trace-sent.
 */
const tracesIn = (text: string) => [...new Set(text.match(TRACE))].sort();

const findTraces = async (page: Page) => ({
  document: tracesIn(await readDocument(page)),
  store: tracesIn(await readStore(page)),
  device: tracesIn(await readDevice(page)),
});

/** Follows the page's sockets: what they receive, and which channels the open ones are subscribed to. */
const watchSockets = (page: Page) => {
  // A socket is in this map only while it is open, so its size is the number of open connections.
  const subscriptions = new Map<WebSocket, Set<string>>();
  const received: string[] = [];
  page.on('websocket', (socket) => {
    const channels = new Set<string>();
    subscriptions.set(socket, channels);
    socket.on('close', () => subscriptions.delete(socket));
    socket.on('framesent', ({ payload }) => {
      const { event, data } = JSON.parse(String(payload));
      // A channel is dropped as soon as the page asks to leave it, but added only when the server
      // confirms it. A subscription still under way is therefore not listed.
      if (event === 'pusher:unsubscribe') channels.delete(data.channel);
    });
    socket.on('framereceived', ({ payload }) => {
      received.push(String(payload));
      const { event, channel } = JSON.parse(String(payload));
      if (event === 'pusher_internal:subscription_succeeded') channels.add(channel);
    });
  });
  return {
    received,
    // These are functions because they must read the map at the time of the call, which lets a
    // poll follow the changes.
    countOpen: () => subscriptions.size,
    channels: () => [...subscriptions.values()].flatMap((channels) => [...channels]),
  };
};

test('after one person has used everything and signed out, the next finds nothing of her', async ({
  page,
  otherPage: unusedDevice,
  guide,
}) => {
  // That is eight minutes, since a single test has to carry both people through all the steps.
  test.setTimeout(480_000);
  await standAway(page, guide, 10);
  // Playwright reports a socket when it opens, so the watching has to begin before the app starts.
  const sockets = watchSockets(page);
  const { addGoal, box, validate, validated } = boxOf(page, scoreGame);
  const message = (to: string, text: string) =>
    guide.callSwitch('chat-messages', { from: idris, to, texts: [text] });

  await guide.callApi('account/edit_profile', { as: marthe, body: { last_name: 'trace-name' } });
  // A switch has no room for a marker, so only the comparison with the unused device can show this
  // one.
  await guide.callApi('account/settings', { as: marthe, body: { account_display_age: false } });
  await guide.callApi('pairvo/requests', { as: idris, body: { receiver_user_id: accountID(marthe) } });
  await sendNotification(guide, marthe, 'trace-notification', { notification_type: 'welcome' });

  // The page is never reloaded, since that would also wipe what has leaked in memory.
  await guide.startAs(page, marthe, VENUE_LINK);

  await test.step('Marthe rates, checks in, bets, posts and comments', async () => {
    await press(page, 'Autoriser');
    await untilAllTabs(page);
    await goToTab(page, 'Avis');
    await press(page, 'Donner 4 étoiles');
    await expect(page.getByText(/^Vous avez noté/)).toBeVisible();
    await expect(button(page, 'Partir')).toBeVisible();
    await openTournament(page);
    await addGoal(0);
    await validate.click();
    await expect(validated).toBeVisible();
    // This second goal is never validated. It leaves a changed bet behind, besides the one that
    // was saved.
    await addGoal(0);
    await press(page, 'Fermer');
    await passGates(page);
    await writePost(page, 'trace-post');
    await press(entry(page, 'trace-post'), "J'aime");
    await openPost(page, 'trace-post');
    await fill(page, { 'Écrire un commentaire...': 'trace-comment' });
    await press(page, 'Envoyer');
    await expect(entry(page, 'trace-comment')).toBeVisible();
    await press(page, 'Fermer', 'Retour');
  });

  await test.step('she matches, chats, and leaves a message unsent', async () => {
    await openMatchList(page, /^Demandes de Match/);
    await press(page, 'Accepter');
    await expectBanner(page, 'Demande acceptée');
    await press(page, 'Retour', /^Mes Matchs/, 'Écrire à Idris Montel');
    await send(page, 'trace-sent');
    // The message from Idris must wait for this subscription, or it might be sent before the page
    // can receive it over the socket.
    await expect.poll(sockets.channels).toContainEqual(expect.stringMatching(/^presence-chat/));
    await message(marthe, 'trace-received');
    await expect(bubble(page, 'trace-received')).toBeVisible();
    // This text is typed but not sent, so the server can't be where a later trace of it comes
    // from.
    await messageField(page).fill('trace-unsent');
    await press(page, 'Retour', 'Retour');
  });

  await test.step('she searches, and narrows the home screen to a category', async () => {
    await goToTab(page, 'Ulvara');
    await press(page.getByRole('toolbar'), 'Restaurants');
    await search(page, 'croix');
    await expect(button(page, 'Croix-Rousse, Lyon, France')).toBeVisible();
    await press(page, 'Fermer');
  });

  await test.step('she opens all her tabs, and renames a draft', async () => {
    // Each visit makes a tab load and keep her data, which gives the logout something to clear.
    for (const name of [
      'Mon Profil',
      'Photos',
      'Visites',
      'Espace Fan',
      'Pronostics',
      'Favoris',
      'Notifications',
    ])
      await goToTab(page, name);
    await expect(button(page, /trace-notification/)).toBeVisible();
    await goToTab(page, 'Préférences');
    await press(page, 'Mes lieux');
    await tab(page, 'Brouillon').click();
    await press(page, /^La Cave de Gustin/i, 'Informations générales');
    await field(page, 'NOM DU LIEU').fill('trace-draft');
    await press(page, 'Sauvegarder');
    await expectBanner(page, /mis à jour/);
    await press(page, 'Retour', 'Retour');
  });

  await test.step('her traces are everywhere, so the checks below can fail', async () => {
    // Other traces may be present too, such as her address. Only the named ones are required.
    const including = (...traces: string[]) => expect.arrayContaining(traces);
    await expect
      .poll(() => findTraces(page))
      .toEqual({
        document: including('trace-name', 'trace-notification'),
        store: including('trace-post', 'trace-comment', 'trace-sent', 'trace-received', 'trace-draft'),
        device: including('trace-name', 'trace-notification', 'trace-draft', 'trace-secret'),
      });
    // The same log is later expected to hold no trace, so this shows that it does record her
    // messages.
    expect(tracesIn(sockets.received.join())).toContain('trace-received');
    expect(await readDevice(page)).toMatch(FAVORITES);
  });

  await test.step('she signs out', async () => {
    // The wait is set up before the press, since a quick response could otherwise pass unnoticed.
    const release = page.waitForResponse(/auth\/dissociate$/);
    await press(page, 'Se déconnecter');
    expect((await release).status()).toBe(200);
    await expect(button(page, 'Passer')).toBeVisible();
    await expect.poll(() => findTraces(page)).toEqual({ document: [], store: [], device: [] });
    expect(await readDevice(page)).not.toMatch(FAVORITES);
    await expect.poll(sockets.countOpen).toBe(0);
    // The array is emptied in place because the listeners keep adding to this same one. From here
    // on it holds only what comes after her logout.
    sockets.received.length = 0;

    await unusedDevice.goto('/');
    await press(ageQuestion(unusedDevice), 'Oui');
    await expect(button(unusedDevice, 'Passer')).toBeVisible();
    // The landing screen doesn't wait for the requests of the launch.
    await expect(async () => {
      // Both stores are read again on each attempt, so either device may be the one that finishes
      // its requests last.
      expect(await readOwnSlices(page)).toEqual(await readOwnSlices(unusedDevice));
    }).toPass({ timeout: 20_000 });
    await unusedDevice.close();
  });

  await test.step('Noé signs in, and receives his own messages only', async () => {
    await press(page, 'Se connecter');
    await fill(page, { EMAIL: noe, 'MOT DE PASSE': DEMO_PASSWORD });
    await page.keyboard.press('Enter');
    await goToTab(page, 'Notifications');
    await expect(page.getByText("Vous n'avez pas de notifications !")).toBeVisible();
    await openChats(page);
    await expect(page.getByText('Pas de chat.')).toBeVisible();
    // The list must match exactly: a channel of hers that was still open would fail here, even if
    // nothing came through it.
    await expect.poll(sockets.channels).toEqual([`private-messages.${accountID(noe)}`]);
    // A socket keeps the order, so once his message is there, hers would have come too.
    await message(marthe, 'trace-late');
    await message(noe, 'Bienvenue, Noé');
    await expect(button(page, /Bienvenue, Noé/)).toBeVisible();
    expect(sockets.received.join()).not.toContain('trace-');
    await press(page, 'Fermer');
  });

  await test.step('his own tabs are empty', async () => {
    await goToTab(page, 'Favoris');
    await expect(page.getByText("Vous n'avez pas encore de favoris !")).toBeVisible();
    await goToTab(page, 'Mon Profil');
    const emptyTexts = {
      Photos: "Vous n'avez pas encore de photos.",
      Visites: 'Vous ne vous êtes encore enregistré dans aucun lieu.',
      'Espace Fan': "Vous n'avez pas encore de posts.",
      Pronostics: "Vous n'avez pas encore de paris.",
    };
    for (const [name, text] of Object.entries(emptyTexts)) {
      await goToTab(page, name);
      // The text is looked for in the panel of that name, so that another tab's content can't
      // satisfy the check.
      await expect(page.getByRole('tabpanel', { name })).toContainText(text);
    }
    await goToTab(page, 'Préférences');
    await expect(button(page, 'Mon compte')).toBeVisible();
    // Marthe used this entry to rename her draft. Noé must not be offered it.
    await expect(button(page, 'Mes lieux')).toBeHidden();
    // The secret is his own token by now.
    expect(await findTraces(page)).toEqual({ document: [], store: [], device: ['trace-secret'] });
  });

  await test.step('the place does not take him for her', async () => {
    await goToTab(page, 'Ulvara');
    await openBySearch(page, VENUE_NAME);
    await press(page, 'Refuser');
    await untilAllTabs(page);
    // Marthe saw Partir here after her check-in. Her check-in still stands, but it must not count
    // as his.
    await expect(button(page, "S'enregistrer")).toBeVisible();
    await expect(button(page, 'Ajouter aux favoris')).toBeVisible();
    await goToTab(page, 'Avis');
    await expect(page.getByText('Notez votre expérience')).toBeVisible();
    // The accepted terms belong to the device.
    await goToTab(page, 'Pronostics');
    await press(page, /Trophée des Gones/);
    // Both scores are back at 0 and the bet can still be validated, so neither her saved goal nor
    // the one she left unsaved has stayed.
    await expect(box).toHaveText(/0NUL0.*Valider/);
  });
});
