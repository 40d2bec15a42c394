/*
 * These journeys take a professional account through the life of its places and events: creating,
 * publishing, concealing, editing, deleting and notifying followers. The page is driven through
 * the labels on its controls, while calls through `guide` stand in for the server's decisions or a
 * second device, and read back what was stored. Failures, lost responses and held requests are set
 * up before the press that they are meant to hit. The steps of a journey build on each other, so
 * an id, a status or an open tab from an earlier step is often needed much later.
 */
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
  inEnglish,
  loseResponseForGood,
  onDesktop,
  persistedText,
  pressOn,
  recordRequests,
  setPosition,
  skipLanding,
  startAsAdult,
  test,
} from './guide';
import {
  addPhotos,
  button,
  checkbox,
  expectBanner,
  field,
  heading,
  press,
  pressAgainAtOnce,
} from './steps/controls';
import { VENUE_NAME } from './steps/livelyVenue';
import { openOwnItems, pickDate } from './steps/proItems';

/**
 * No `as` goes with this call, unlike the owner's calls, so the result doesn't rest on the rights
 * of a named account. The text has to be encoded because it holds a space and accented letters.
 */
const searchAsGuest = (guide: Guide, text: string) =>
  guide.callApi(`v2/core/data/items?textSearch[fr]=${encodeURIComponent(text)}&v2=true`);

test('a professional creates a place, publishes it, conceals it and deletes it', async ({
  page,
  otherPage,
  guide,
}) => {
  test.slow();
  await openOwnItems(page, guide, 'Mes lieux');
  await press(page, 'Nouveau lieu');
  await expect(button(page, 'Suivant')).toBeDisabled();
  const description = field(page, 'DESCRIPTION');
  // The repeated word makes 7 × 18 = 126 letters without a space, so it has to wrap inside the
  // field. A difference of 0 between the two heights then means that the field has grown with its
  // text and hides none of it.
  await description.fill(`Un comptoir, six tabourets. https://zinc.example/${'ardoise'.repeat(18)}`);
  await expect
    .poll(() => description.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight))
    .toBe(0);
  // A name of nothing but a space counts as empty, so the step stays closed although the
  // description is filled.
  await field(page, 'NOM DU LIEU').fill(' ');
  await expect(button(page, 'Suivant')).toBeDisabled();
  await field(page, 'NOM DU LIEU').fill('Le Zinc d’Hélène & Co');
  await expectAccessible(page);

  // Going back with a filled form asks first, and "Non" stays. The "Suivant" after it only works
  // if the form has kept its texts.
  await goBack(page);
  await press(page, 'Non');
  await press(page, 'Suivant');
  await press(page, 'Restaurants');
  await checkbox(page, 'Bistrots').click();
  await expectAccessible(page);
  await press(page, 'Suivant');

  // The recorder starts before the map is touched, so the count further down covers every lookup
  // of this step.
  const lookups = recordRequests(page, 'geocode');
  await expect(button(page, 'Suivant')).toBeDisabled();
  await expect(button(page, /^VILLE/)).toBeEnabled();
  await expect(page.getByRole('region', { name: 'Carte' })).toBeVisible();
  const street = '3 bis, impasse du Zinc';
  await field(page, 'RUE').fill(street);
  // The address of a point that is set without a connection follows later.
  await goOffline(page);
  // A press on a map that is partly out of view must not scroll it, or the pin would land beside the finger.
  await page.setViewportSize({ width: 390, height: 664 });
  const map = page.getByRole('region', { name: 'Carte' });
  // The box is measured after the window has shrunk, so that a difference can only come from the
  // tap. Measured earlier, it would show the effect of the resize as well.
  const position = await map.boundingBox();
  await page.touchscreen.tap(195, 455);
  // The latitude shows that the tap has set a point. Without this wait, the boxes could be
  // compared before the map has reacted at all.
  await expect(field(page, 'LATITUDE')).not.toBeEmpty();
  expect(await map.boundingBox()).toEqual(position);
  await page.setViewportSize({ width: 390, height: 844 });
  // The failure is set up while the page is still offline, so the lookup that follows the
  // reconnection can't get a good answer first. The town then has to come from another attempt.
  await guide.fail({ path: 'geocode', status: 500, body: '{}' });
  await goOnline(page);
  await expect(button(page, /^VILLE.*Lyon/)).toBeVisible();
  await expect(button(page, /^QUARTIER/)).not.toHaveAccessibleName(/Choisi|Sélection/);
  // Two lookups are enough for a failure and its repetition. A third would mean that the page asks
  // more often than it needs to.
  expect(lookups).toHaveLength(2);
  await expectAccessible(page);
  await field(page, "COMPLÉMENT D'ADRESSE").fill('Au fond de la cour');
  await expectAccessible(page);
  await press(page, 'Suivant');

  await addPhotos(page, button(page, 'Choisir des photos'), ['table', 'terrace']);
  await page.getByRole('radio').nth(1).click();
  await expectAccessible(page);
  await press(page, 'Suivant');
  // "Terminer" appears under the second press.
  await button(page, 'Suivant').dblclick();

  await checkbox(page, 'Entre amis').click();
  await expectAccessible(page);
  // This attempt fails outright, the next one reaches the server but loses its response, and the
  // third succeeds. The form has to keep its content through all of them.
  await guide.fail({ path: 'core/data/places', status: 500, body: '{}' });
  await press(page, 'Terminer');
  await expectBanner(page, /erreur/);
  // The server has the place of this attempt, which the next one replaces, because the form has changed meanwhile.
  await loseResponseForGood(page, /core\/data\/places$/);
  await press(page, 'Terminer');
  // Any text will do here, as it only matters that the page says something before the form is
  // changed.
  await expectBanner(page, /./);
  // This takes the first tag off again and the next line sets another one. The form now differs
  // from the attempt that the server has stored, yet still holds exactly one tag.
  await checkbox(page, 'Entre amis').click();
  await page.getByRole('checkbox').last().click();
  // The double press must not create a second place, which the list of drafts below would reveal.
  await button(page, 'Terminer').dblclick();
  await expectBanner(page, /ajouté/);
  await expect(heading(page, 'Le Zinc d’Hélène & Co')).toBeVisible();
  await expectAccessible(page);

  const drafts = await guide.callApi('account/places/not-published', { as: demoAccounts.professional });
  const created = drafts.filter(({ slug }: { slug: string }) => slug.startsWith('le_zinc'));
  // An array has to match in length too, so exactly one draft may remain after three attempts and
  // a double press. The two photos are split into one cover and one gallery image, and the single
  // tag is the one chosen last.
  expect(created).toMatchObject([
    {
      address: { address_street: street, complementary: 'Au fond de la cour' },
      cover_image: { path: expect.stringContaining('uploads/') },
      gallery: { images: [{}] },
      tags: [{}],
    },
  ]);

  await press(page, 'Aperçu');
  await expect(page.getByText('Un comptoir, six tabourets').first()).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  await press(page, /^(Retour|Fermer)$/);

  await press(page, "Demande d'approbation");
  await expect(button(page, 'Approbation demandée')).toBeDisabled();
  await expect(button(page, 'Approbation demandée')).toBeFocused();
  // The status changes without the page taking part, so "Publier" can only appear if the detail
  // reads its place again.
  await guide.callSwitch(`items/${created[0].id}/status`, { status: 'approved' });
  // The detail stays open in its tab, and must show the decision when the owner comes back to it.
  await goToTab(page, 'Notifications');
  await goToTab(page, 'Préférences');
  await expect(button(page, 'Publier')).toBeVisible();
  await press(page, 'Retour');
  await page.getByRole('tab', { name: 'Brouillon' }).click();
  await expect(button(page, /^Le Zinc/)).toContainText('Approuvé');
  await guide.callSwitch(`items/${created[0].id}/status`, { status: 'rejected' });
  await goToTab(page, 'Notifications');
  await goToTab(page, 'Préférences');
  await expect(button(page, /^Le Zinc/)).toContainText('Refusé');
  // The approval is restored because a rejected place offers no "Publier". The list may still say
  // "Refusé" at this point, but the detail has to go by the present status.
  await guide.callSwitch(`items/${created[0].id}/status`, { status: 'approved' });
  await expectAccessible(page);
  await press(page, /^Le Zinc/);
  await press(page, 'Publier');
  await expect(page.getByText('PUBLIÉ', { exact: true })).toBeVisible();
  // The button now hides the place.
  await pressAgainAtOnce(page);
  await press(page, 'Notifications', 'Créer');
  await expect(button(page, /^Qui peut voir/)).toContainText('Pas encore de fans');
  await press(page, 'Fermer', 'Retour');

  // A guest finds it by its link, on the map and by the search.
  await setPosition(otherPage, { latitude: created[0].address.lat, longitude: created[0].address.lng });
  await startAsAdult(otherPage, `/category/bistros/item/${encodeURIComponent(created[0].slug)}`);
  await expect(heading(otherPage, 'Le Zinc d’Hélène & Co')).toBeVisible();
  // The age confirmation must have reached the browser's storage before the next line loads the
  // page anew, since a load drops whatever is only held in memory.
  await expect.poll(() => persistedText(otherPage)).toContain('minimumAgeVerified true');
  await otherPage.goto('/');
  await skipLanding(otherPage);
  await press(otherPage, 'Afficher sur la carte');
  // The name matches as a part of the full one, and the marker only has to exist, wherever it lies
  // on the map.
  await expect(
    otherPage.getByRole('region', { name: 'Carte' }).getByRole('button', { name: 'Le Zinc' }),
  ).toBeAttached();
  await press(otherPage, /^Recherche,/);
  await otherPage.getByRole('searchbox').fill('zinc d’hélène');
  await otherPage.keyboard.press('Enter');
  await expect(button(otherPage, /Le Zinc D/i).first()).toBeVisible();

  // A publication has to make home fetch its items again. The recorder starts before the change of
  // tab, so that this request isn't missed.
  const homeRequests = recordRequests(page, 'v2/core/data/items');
  await goToTab(page, 'Ulvara');
  await expect.poll(() => homeRequests.length).toBeGreaterThan(0);
  await goToTab(page, 'Préférences');

  // Whoever goes back before the response finds home up to date, too.
  const respond = await holdRequests(page, /\/conceal/);
  // The response is still held during these presses, so the owner has already left the detail when
  // the outcome arrives.
  await press(page, 'Cacher', 'Confirmer', 'Retour');
  // The array is emptied in place because the recorder keeps adding to this same one. Requests
  // left over from the publication would otherwise satisfy the check below at once.
  homeRequests.length = 0;
  respond();
  await goToTab(page, 'Ulvara');
  await expect.poll(() => homeRequests.length).toBeGreaterThan(0);
  await goToTab(page, 'Préférences');
  // The place is published once more, so that the next concealment has something to hide.
  await press(page, /^Le Zinc/, 'Publier');

  await press(page, 'Cacher');
  await expectAccessible(page);
  await loseResponseForGood(page, /\/conceal/);
  await press(page, 'Confirmer');
  // The concealment has taken place on the server although its response is lost. Waiting for the
  // new button first matters, because the check for no alert would pass at once if it ran before
  // the page had reacted.
  await expect(button(page, 'Publier')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await searchAsGuest(guide, 'Zinc d’Hélène')).toEqual([]);
  homeRequests.length = 0;
  await goToTab(page, 'Ulvara');
  await expect.poll(() => homeRequests.length).toBeGreaterThan(0);
  // The detail reads its place again, and must not learn the next status before the press.
  await Promise.all([page.waitForResponse(/skipCache/), goToTab(page, 'Préférences')]);

  // A refusal also brings the status that was the reason for it.
  await guide.callSwitch(`items/${created[0].id}/status`, { status: 'rejected' });
  // The page still offers "Publier" from the approval that it read last, while the server already
  // has the rejection. The press therefore has to be refused.
  await press(page, 'Publier');
  await expectBanner(page, /statut/);
  await expect(button(page, "Demande d'approbation")).toBeVisible();

  await press(page, 'Retour');
  // The owner deletes it on another device too, and presses again here.
  const respondToDeletion = await holdRequests(page, /places\/\d+$/);
  // The locator takes the first bin in the list each time it is used, so the journey relies on the
  // new place standing at the top.
  const bin = button(page, 'Supprimer le lieu').first();
  await pressOn(bin, 'Enter');
  await press(page, 'Oui');
  // The first deletion is still unanswered, so this second press must do no harm.
  await pressOn(bin, 'Enter');
  await guide.callApi(`core/data/places/${created[0].id}`, {
    method: 'DELETE',
    as: demoAccounts.professional,
  });
  // The place is deleted from here and through the API, and the owner must still read that it is
  // gone, not that something failed.
  respondToDeletion();
  await expectBanner(page, /supprimé/);
  await expect(button(page, /^Le Zinc/)).toBeHidden();
});

// In June, Los Angeles is seven hours behind UTC, so an evening event falls on the next day in
// UTC. A conversion that is left out or done twice would shift the date visibly.
test.describe('west of UTC', () => {
  // On a touch screen the browser's own date picker would open, which a journey can't operate.
  test.use({ ...onDesktop, timezoneId: 'America/Los_Angeles' });

  test('an event at a place keeps its dates from one save to the next', async ({ page, guide }) => {
    await openOwnItems(page, guide, 'Mes lieux');
    await press(page, new RegExp(`^${VENUE_NAME}`));
    await press(page, 'Événements');
    await press(page, 'Nouvel événement');
    await expect(page.getByText('1 / 5')).toBeVisible();
    await checkbox(page, 'Concerts').click();
    await field(page, "NOM DE L'ÉVÉNEMENT").fill('Bal des canuts');
    await field(page, 'DESCRIPTION').fill('On pousse les tables.');
    await expectAccessible(page);
    await press(page, 'Suivant');

    await pickDate(page, 'DATE DE DÉBUT', 0, '2040-06-01T20:30');
    await pickDate(page, 'DATE DE FIN', 0, '2040-06-01T23:00');
    await press(page, 'Ajouter une autre date');
    // The first date ends at 23:00, so a start at 22:59 overlaps it by one minute and blocks the
    // step. A start at 23:00 exactly only touches it and is allowed.
    await pickDate(page, 'DATE DE DÉBUT', 1, '2040-06-01T22:59');
    await pickDate(page, 'DATE DE FIN', 1, '2040-06-02T02:00');
    await expect(button(page, 'Suivant')).toBeDisabled();
    await pickDate(page, 'DATE DE DÉBUT', 1, '2040-06-01T23:00');
    await expectAccessible(page);
    // The dates are step 2 of 5, so three presses lead to step 5, where "Terminer" takes the place
    // of "Suivant".
    for (const name of ['Suivant', 'Suivant', 'Suivant', 'Terminer']) await press(page, name);
    await expectBanner(page, /ajouté/);

    await press(page, "Date de l'événement");
    await expect(button(page, 'Sauvegarder')).toBeDisabled();
    // Only this end changes, from 02:00 to 03:00. The three other times have to come through
    // reading and saving untouched.
    await pickDate(page, 'DATE DE FIN', 1, '2040-06-02T03:00');
    await press(page, 'Retour');
    await press(page, 'Non');
    await guide.fail({ path: '_method=put', status: 500, body: '{}' });
    await press(page, 'Sauvegarder');
    await expectBanner(page, /erreur/);
    await press(page, 'Sauvegarder');
    await expectBanner(page, /mis à jour|modifié/);
    const events = await guide.callApi('account/events/not-published', { as: demoAccounts.professional });
    // The new event is expected at the end of the list. Its first start, 20:30 on 1 June, is 03:30
    // UTC on 2 June, and the changed end, 03:00 on 2 June, is 10:00 UTC. The end of the first date
    // and the start of the second remain the same instant.
    expect(events.at(-1).dates).toEqual([
      { starting_at: '2040-06-02T03:30:00.000Z', ending_at: '2040-06-02T06:00:00.000Z' },
      { starting_at: '2040-06-02T06:00:00.000Z', ending_at: '2040-06-02T10:00:00.000Z' },
    ]);

    // The event's detail lies above its place's, instead of replacing it.
    await press(page, 'Retour');
    await expect(heading(page, 'Événements')).toBeVisible();
    await press(page, 'Retour');
    await expect(heading(page, VENUE_NAME)).toBeVisible();
  });
});

test.describe('in English, in a desktop window', () => {
  test.use({ ...inEnglish, ...onDesktop });

  test('each editor leaves at once when unchanged, asks when changed, and survives a failed save', async ({
    page,
    guide,
  }) => {
    test.slow();
    await openOwnItems(page, guide, 'My places', 'Preferences');
    await press(page, new RegExp(`^${VENUE_NAME}`));
    await expectAccessible(page);

    // The locator is evaluated anew on each pass, so every click shrinks the set until none is
    // left. The wait before the loop is needed because `count` doesn't wait: with the tags not yet
    // shown, the loop would end without changing anything.
    const removeAllTags = async () => {
      const chosen = page.getByRole('checkbox', { checked: true });
      await expect(chosen).not.toHaveCount(0);
      while (await chosen.count()) await chosen.first().click();
    };
    // The description changes on the server while the editor is already open, and only the name is
    // changed in the form. Saving must not write the old description back, which the stored texts
    // are compared for later.
    const renameWhileDescriptionChangesElsewhere = async () => {
      const { id } = LIVELY_VENUE;
      const texts = { name: VENUE_NAME, description: 'Une seule table, et la cuisinière.' };
      const body = { translations: { fr: texts } };
      await guide.callApi(`core/data/places/${id}?_method=put`, { as: demoAccounts.professional, body });
      await field(page, 'NAME OF PLACE').fill('Chez Marthe');
    };
    // The wheel acts where the pointer is, hence the hover. Turned over the map, it has to scroll
    // the page, so the address search leaves the view.
    const changeStreetBelowMap = async () => {
      await page.getByRole('region', { name: 'Map' }).hover();
      await page.mouse.wheel(0, 300);
      await expect(page.getByLabel('Search an address')).not.toBeInViewport();
      await field(page, 'STREET').fill('3 rue Neuve');
    };
    // Each entry names the presses that lead to an editor, the label that closes it if that isn't
    // "Back", and a change that makes it worth saving. The order counts: the photos come last and
    // leave "Basic Information" open for the checks after the loop.
    const editors: { path: string[]; close?: string; change: () => Promise<unknown> }[] = [
      { path: ['Address'], change: changeStreetBelowMap },
      { path: ['Tags'], change: removeAllTags },
      { path: ['Basic Information'], change: renameWhileDescriptionChangesElsewhere },
      {
        path: ['Basic Information', 'Edit Photos'],
        close: 'Close',
        change: async () => {
          await button(page, 'Remove photo').first().click();
          await expect(button(page, 'Remove photo').first()).toBeFocused();
        },
      },
    ];
    // The second half of a double press lands on the map, where it chooses no other address. The map closes as it zooms.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    // The listener goes back in the very moment of the double click, which a call from the test
    // would be too late for. It runs once and leaves later double clicks alone.
    await page.evaluate(() => addEventListener('dblclick', () => history.back(), { once: true }));
    await press(page, 'Address');
    await expect(button(page, /^CITY/)).toBeVisible();
    await pressAgainAtOnce(page);
    // Had the second press chosen another address, the question about unsaved changes would have
    // kept the editor open.
    await expect(button(page, /^CITY/)).toHaveCount(0);
    await page.emulateMedia({ reducedMotion: null });

    for (const { path, close = 'Back', change } of editors) {
      for (const name of path) await press(page, name);
      await expect(button(page, 'Save')).toBeDisabled();
      await expectAccessible(page);
      await press(page, close);

      // Closing goes back a single level, so the last name is enough to open the editor again. For
      // the photos that is "Edit Photos", with "Basic Information" still open beneath.
      await press(page, path.at(-1) ?? '');
      await change();
      await press(page, close);
      await press(page, 'No');
      await guide.fail({ path: '_method=put', status: 500, body: '{}' });
      await press(page, 'Save');
      await expectBanner(page, 'There was an error updating the place.');
      const respond = await holdRequests(page, /_method=put/);
      await press(page, 'Save');
      // While the save is unanswered, going back still counts as leaving with unsaved changes. The
      // success that follows has to settle the question by itself.
      await page.goBack();
      await expect(page.getByRole('alertdialog')).toBeVisible();
      respond();
      // The question about unsaved changes would cover the banner.
      await expectBanner(page, 'Your place has been successfully updated.');
    }

    // The form shows the French texts that it saves, although the app is in English.
    await expect(field(page, 'NAME OF PLACE')).toHaveValue('Chez Marthe');
    const [place] = await guide.callApi('account/places/published', { as: demoAccounts.professional });
    const texts = { name: 'Chez Marthe', description: 'Une seule table, et la cuisinière.' };
    // Both languages are expected with the same texts, French first. The description is the one
    // set through the API, so the renaming has not overwritten it.
    expect(place.translations).toEqual(['fr', 'en'].map((locale) => ({ locale, ...texts })));
    expect(place.address).toMatchObject({ address_street: '3 rue Neuve', district: expect.any(String) });
    expect(place.gallery.images).toHaveLength(5);
    expect(place.tags).toEqual([]);
    expect(place.sections).not.toEqual([]);

    await press(page, /^Restaurants/);
    await checkbox(page, 'Bistros').click();
    // "Cancel" takes the new choice back, so the box is clear again and nothing is left to save.
    await press(page, 'Cancel');
    await expect(checkbox(page, 'Bistros')).not.toBeChecked();
    await expect(button(page, 'Save')).toBeDisabled();

    // Saving removes the sections, so it must not get ahead of the delayed warning.
    const updates = recordRequests(page, '_method=put');
    await checkbox(page, 'Bistros').click();
    // `dispatchEvent` sends the click without the usual wait for a button that is visible, enabled
    // and uncovered. It can thus arrive before the warning opens, where an ordinary click might be
    // held up.
    await button(page, 'Save').dispatchEvent('click');
    await expect(button(page, 'Confirm')).toBeVisible();
    expect(updates).toEqual([]);
    await press(page, 'Confirm');
    await expectBanner(page, 'Your place has been successfully updated.');

    // The server has a change whose response is lost, so nothing is left to save or to lose.
    await press(page, 'Basic Information');
    await field(page, 'DESCRIPTION').fill('Deux tables.');
    await loseResponseForGood(page, /_method=put/);
    await press(page, 'Save');
    await expect(button(page, 'Save')).toBeDisabled();
    await expect(page.getByRole('alert')).toHaveCount(0);

    // A new photo can still be saved, since the one that the server has may be another device's.
    await press(page, 'Edit Photos');
    await addPhotos(page, button(page, 'Choose photos'), ['pizza']);
    await loseResponseForGood(page, /_method=put/);
    await press(page, 'Save');
    await expectBanner(page, 'There was an error updating the place.');
    await press(page, 'Save');
    await expectBanner(page, 'Your place has been successfully updated.');
    await press(page, 'Back');

    // The place is deleted on another device meanwhile.
    await press(page, 'Basic Information');
    await field(page, 'NAME OF PLACE').fill('Chez Gustin');
    await guide.callApi(`core/data/places/${place.id}`, { method: 'DELETE', as: demoAccounts.professional });
    await press(page, 'Save');
    await expectBanner(page, 'This place or event is no longer available.');
    await expect(heading(page, 'My Places')).toBeVisible();
    // The pattern covers the stored name, "Chez Marthe", as well as the unsaved one, "Chez
    // Gustin".
    await expect(button(page, /^Chez/)).toBeHidden();
  });
});

test('the browser asks before a changed form is lost with its tab, but not for a phone link', async ({
  page,
  guide,
}) => {
  await openOwnItems(page, guide, 'Mes lieux');
  await press(page, new RegExp(`^${VENUE_NAME}`), 'Informations générales');
  await field(page, 'NOM DU LIEU').fill('Chez Marthe');
  let questions = 0;
  // Once a listener exists, it has to answer each dialog itself, or the page would stay blocked.
  // Dismissing means staying on the page.
  page.on('dialog', (dialog) => {
    questions++;
    return dialog.dismiss();
  });

  await goToTab(page, 'Ulvara');
  await press(page, 'Le Sillage');
  await page.getByRole('link', { name: /^04/ }).click();
  expect(questions).toBe(0);
  // With `runBeforeUnload` the call doesn't wait for the page to close, so the question is polled
  // for. Exactly one is expected.
  await page.close({ runBeforeUnload: true });
  await expect.poll(() => questions).toBe(1);
});

test('an owner sees her place in English when it has no French texts', async ({ page, guide }) => {
  const as = demoAccounts.professional;
  const [place] = await guide.callApi('account/places/published', { as });
  // The category and the position are borrowed from a place that exists already, so only the
  // missing French texts set this one apart.
  const body = {
    slug: 'the_zinc',
    category_ids: [place.categories[0].id],
    translations: { en: { name: 'The Zinc', description: 'A counter, six stools.' } },
    address: { city_id: 1, latitude: place.address.lat, longitude: place.address.lng },
  };
  const { id } = await guide.callApi('core/data/places', { as, body });
  await guide.callSwitch(`items/${id}/status`, { status: 'published' });

  await openOwnItems(page, guide, 'Mes lieux');
  await press(page, /^The Zinc/);
  await expect(heading(page, 'The Zinc')).toBeVisible();
  // The wait begins before the press, since a quick response could otherwise arrive unnoticed. The
  // body is awaited as well, so the checks below come after the newest data has arrived.
  const latest = page.waitForResponse(new RegExp(`core/data/places/${id}`));
  await press(page, 'Aperçu');
  await (await latest).finished();
  await page.getByRole('tab', { name: 'Avis' }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(heading(page, 'The Zinc')).toBeVisible();
});

test('a notification to one chosen follower reaches only that one', async ({ page, guide }) => {
  await openOwnItems(page, guide, 'Mes lieux');
  await press(page, new RegExp(`^${VENUE_NAME}`));
  await press(page, 'Notifications');
  await expect(button(page, /^Mâchon samedi/).first()).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Créer');
  await field(page, 'TITRE').fill('Votre table vous attend');
  // With the title filled, only the content can hold the button back: 71 letters are too many,
  // while the 35 characters that replace them are accepted.
  await field(page, 'CONTENU').fill('a'.repeat(71));
  await expect(button(page, 'Envoyer')).toBeDisabled();
  await field(page, 'CONTENU').fill('Ce soir à 20 h, près de la fenêtre.');
  await expectAccessible(page);

  await press(page, /^Qui peut voir/);
  const camille = checkbox(page, /camille@/);
  // Scrolling to the last box is repeated until the wanted one has appeared in the list. The short
  // timeout makes a failed attempt give way to the next scroll quickly.
  await expect(async () => {
    await page.getByRole('checkbox').last().scrollIntoViewIfNeeded();
    await expect(camille).toBeChecked({ timeout: 500 });
  }).toPass();
  // The box starts out checked, so this click takes the follower off the recipients.
  await camille.click();
  await expectAccessible(page);
  await press(page, 'Sauvegarder');
  // Only the list of sent notifications fails, not the sending. "Retenter" thus has to load the
  // list and must not send the message again.
  await guide.fail({ path: 'getSentNotifications', status: 500, body: '{}' });
  await press(page, 'Envoyer');
  await expectBanner(page, /envoyée/);
  await press(page, 'Retenter');
  await expect(heading(page, 'Votre table vous attend')).toBeVisible();
  // An array demands exactly one element with an "@", so a second recipient would fail here.
  await expect(page.getByText('@')).toHaveText([demoAccounts.main]);
  await expectAccessible(page);

  const inboxOf = async (as: string) =>
    JSON.stringify(await guide.callApi('system/push_web_notifications/account/get_notifications', { as }));
  expect(await inboxOf(demoAccounts.main)).toContain('Votre table vous attend');
  expect(await inboxOf(demoAccounts.friend)).not.toContain('Votre table vous attend');
});
