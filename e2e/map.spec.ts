/*
 * Drives the map in a browser: pins, the card carousel, Back, categories, filters, search, and
 * what happens when the position or the tiles are missing. The small locators at the top find
 * things by accessible name or pressed state, mostly in French and English, because the last group
 * runs in English. Tests usually set a position, start the app, open the map and wait until it has
 * settled on the user. That waiting matters, since pins and buttons change while the map moves,
 * and a measurement or a drag made too early would meet a moving target.
 */
import type { Locator, Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import {
  expect,
  expectAccessible,
  goBack,
  goToTab,
  inEnglish,
  onDesktop,
  pressOn,
  recordRequests,
  setPosition,
  startAsAdult,
  test,
} from './guide';
import { button } from './steps/controls';

const LYON = { latitude: 45.764, longitude: 4.8357 };
const IN_MONPLAISIR = { latitude: 45.737, longitude: 4.87 };
const NEW_YORK = { latitude: 40.713, longitude: -74.006 };
/**
 * Matches a distance at the end of a text, such as "Monplaisir | 350m" or "Monplaisir | 2km", but
 * not a district that stands alone.
 */
const DISTANCE = / \| \d+k?m$/;
/** This place has its address to itself, so its pin bears its name alone. */
const PLACE = 'Orsel et Fille';

const map = (page: Page) => page.getByRole('region', { name: /^(Carte|Map)$/ });
const pins = (page: Page) => map(page).getByRole('button');
const pin = (page: Page, name: string) => map(page).getByRole('button', { name });
/**
 * Selection is read from the pressed state, so a count of 0 means that no pin is selected.
 */
const selectedPin = (page: Page) => map(page).getByRole('button', { pressed: true });
const carousel = (page: Page) => page.getByRole('group', { name: /de la carte$|on the map$/ });
/**
 * A card and its pin can share a name, so the search is confined to the carousel, as the one for
 * pins is confined to the map.
 */
const card = (page: Page, name: string) => carousel(page).getByRole('button', { name });
const searchButton = (page: Page) => button(page, /^(Rechercher dans cette zone|Search this area)$/);
/** The location button has this name once the map has settled on the user. */
const showEverything = (page: Page) =>
  button(page, /^(Tout afficher sur la carte|Show everything on the map)$/);

const openMap = async (page: Page) => {
  // The button has one name or the other depending on the language of the test, and the pattern is
  // anchored so that no longer name matches.
  await button(page, /^(Afficher sur la carte|Show on Map)$/).click();
  // A pin only has to exist here, because the map may still be moving. Tests that need it in view
  // check that themselves.
  await expect(pins(page).first()).toBeAttached();
};

const waitUntilCentered = async (page: Page) => {
  // The marker alone proves little, because it can be on the map while the map looks elsewhere.
  // The button's name is what tells that the map has arrived.
  await expect(map(page).getByRole('img', { name: /^(Ma|My) position$/ })).toBeVisible();
  await expect(showEverything(page)).toBeVisible();
};

const centerOf = async (locator: Locator) => {
  // An element without a box counts as a point at 0, 0. A box at 100, 40 that is 30 wide and 20
  // high has its centre at 115, 50.
  const { x = 0, y = 0, width = 0, height = 0 } = (await locator.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
};

const drag = async (page: Page, from: { x: number; y: number }, byX: number, byY = 0) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  // The steps send intermediate moves, as a real hand would: a drag by -200 arrives in eight hops
  // of 25 pixels.
  await page.mouse.move(from.x + byX, from.y + byY, { steps: 8 });
  await page.mouse.up();
};

test('a pin brings up its card, which grows into the place, and Back undoes it step by step', async ({
  page,
  guide,
}) => {
  await setPosition(page, LYON);
  await guide.startAs(page, demoAccounts.newcomer);
  await openMap(page);
  await waitUntilCentered(page);
  await expect(map(page).locator('canvas.leaflet-tile-loaded').first()).toBeVisible();

  await pin(page, PLACE).tap();
  await expect(selectedPin(page)).toHaveAccessibleName(PLACE);
  // The ratio of 1 requires the whole card to be in view, not just the edge of a neighbour in the
  // carousel.
  await expect(card(page, PLACE)).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);

  // The favourite button is not inside the card's own button but beside it, hence the step up to
  // the parent.
  await card(page, PLACE).locator('..').getByRole('button', { name: 'Ajouter aux favoris' }).tap();
  await expect(button(page, 'Retirer des favoris')).toHaveCount(1);

  // The map has moved to the pin, but the person has not.
  const location = await card(page, PLACE)
    .getByText(/\| \d+m$/)
    .innerText();
  // The favourites must show the very same text as the card. If the card measured from the centre
  // of the map, which is now at the pin, the two would differ.
  await goToTab(page, 'Favoris');
  await button(page, new RegExp(PLACE)).last().click();
  await expect(page.getByText(location).last()).toBeInViewport();
  await button(page, 'Retour').click();
  await goToTab(page, 'Ulvara');

  await card(page, PLACE).tap();
  await expect(page.getByRole('heading', { name: PLACE })).toBeVisible();
  await expect(button(page, 'Afficher la liste')).toBeHidden();
  await expectAccessible(page);

  // Another tab leaves the overlay alone.
  await goToTab(page, 'Notifications');
  await goToTab(page, 'Ulvara');
  await expect(page.getByRole('heading', { name: PLACE })).toBeVisible();

  // The first Back closes only the place and leaves the pin's card as it was. The second closes
  // the card and clears the selection with it.
  await goBack(page);
  await expect(page.getByRole('heading', { name: PLACE })).toBeHidden();
  await expect(button(page, 'Afficher la liste')).toBeVisible();
  await expect(card(page, PLACE)).toBeInViewport({ ratio: 1 });

  await goBack(page);
  await expect(carousel(page)).toBeHidden();
  await expect(selectedPin(page)).toHaveCount(0);
});

test('a category narrows the pins, and the map returns where it was left', async ({ page }) => {
  await setPosition(page, LYON);
  await startAsAdult(page);
  await openMap(page);
  await waitUntilCentered(page);
  await pressOn(pin(page, PLACE), 'Enter');
  await expect(carousel(page)).toBeVisible();
  // The end of any move brings up the search button, so this move has to end before the one that is measured begins.
  await expect(button(page, 'Centrer sur ma position')).toBeVisible();

  // The selected place is not among the bars, so the choice of this category must also close its
  // card.
  await page.getByRole('toolbar').getByRole('button', { name: 'Bars' }).tap();
  await expect(carousel(page)).toBeHidden();
  await expect(pin(page, 'Mademoiselle Vertigo')).toBeInViewport();
  await expect(pin(page, PLACE)).toHaveCount(0);
  // The button marks the end of the move to the bars, so the pin's position measured next is
  // final.
  await expect(searchButton(page)).toBeVisible();

  const before = await centerOf(pin(page, 'Mademoiselle Vertigo'));
  await button(page, 'Afficher la liste').tap();
  await openMap(page);
  await expect(map(page).getByRole('img', { name: 'Ma position' })).toBeVisible();
  const after = await centerOf(pin(page, 'Mademoiselle Vertigo'));
  // This is the distance in pixels between the two centres. A shift of 2 by 2 gives about 2.8 and
  // passes, while 2 by 3 gives about 3.6 and fails.
  expect(Math.hypot(after.x - before.x, after.y - before.y)).toBeLessThan(3);

  // None of the next pins lies in the region of the selected one, to which the map would return.
  await pressOn(pin(page, 'Mademoiselle Vertigo'), 'Enter');
  await expect(carousel(page)).toBeVisible();
  await button(page, 'Afficher la liste').tap();
  await button(page, 'Toutes les catégories').tap();
  await page.getByRole('toolbar').getByRole('button', { name: 'Fontaines' }).tap();
  await openMap(page);
  await expect(pin(page, 'Fontaine du Vieux Saule')).toBeInViewport();
});

test("in a category, Back closes a pin's card first, then leads to all categories", async ({ page }) => {
  await startAsAdult(page);
  await openMap(page);
  await page.getByRole('toolbar').getByRole('button', { name: 'Bars' }).tap();
  await pressOn(pin(page, 'Mademoiselle Vertigo'), 'Enter');
  await expect(carousel(page)).toBeVisible();
  // On the return from another screen, all that Back can close subscribes anew.
  await goToTab(page, 'Notifications');
  await goToTab(page, 'Ulvara');

  await goBack(page, 2);
  await expect(carousel(page)).toBeHidden();
  await expect(button(page, 'Toutes les catégories')).toBeVisible();
  // With the card closed, the category is what Back undoes next, and the map itself has to stay
  // open.
  await goBack(page);
  await expect(button(page, 'Toutes les catégories')).toBeHidden();
  await expect(map(page)).toBeVisible();
});

test('a filter fetches the pins again, and a quarter from the search moves the map', async ({ page }) => {
  await setPosition(page, LYON);
  await startAsAdult(page);
  await openMap(page);
  await waitUntilCentered(page);
  await page.getByRole('toolbar').getByRole('button', { name: 'Restaurants' }).tap();
  await expect(pin(page, 'Le Bon Sommeil')).toHaveCount(0);
  await expect(pin(page, PLACE)).toBeVisible();

  await button(page, /^Filtres/).tap();
  await page.getByText('Petit budget').tap();
  await button(page, 'Appliquer').tap();
  await expect(pin(page, 'Tacos Mi Barrio')).toBeVisible();
  await expect(pin(page, PLACE)).toHaveCount(0);

  await button(page, /^Filtres/).tap();
  // A second press on the option unsets it. The dialog is then left with Fermer instead of
  // Appliquer, and the wider choice must come back all the same.
  await page.getByText('Petit budget').tap();
  await button(page, 'Fermer').tap();
  await expect(pin(page, PLACE)).toBeVisible();

  // The map starts from the user's position again, so that the marker's absence from view below
  // can only come from the search.
  await button(page, 'Centrer sur ma position').tap();
  await waitUntilCentered(page);
  await button(page, /^Recherche,/).tap();
  await page.getByRole('searchbox').fill('Monplaisir');
  await page.keyboard.press('Enter');
  await button(page, /^Monplaisir/)
    .first()
    .tap();
  await expect(button(page, /^Recherche, Monplaisir/)).toBeVisible();
  await expect(map(page).getByRole('img', { name: 'Ma position' })).not.toBeInViewport();

  await button(page, /^Filtres/).tap();
  await button(page, /^VILLE/).tap();
  await page.getByRole('radio', { name: 'Grenoble' }).check();
  await button(page, 'Ok').tap();
  await button(page, 'Appliquer').tap();
  await expect(page.getByText(/^Désolé, nous n'avons pas de suggestion/)).toBeVisible();
});

test('without a position and without tiles, all the pins still show, and the tiles come later', async ({
  page,
}) => {
  // The route has to be in place before the app starts, or the first tiles would get through.
  await page.route('**/tiles/**', (route) => route.abort());
  await startAsAdult(page);
  await openMap(page);
  // The list of pins is a snapshot, so the whole check is repeated until one pass finds them all
  // in view. The short timeout lets a pass fail quickly while the map is still fitting itself to
  // the pins.
  await expect(async () => {
    for (const each of await pins(page).all()) await expect(each).toBeInViewport({ timeout: 1000 });
  }).toPass();

  await page.unroute('**/tiles/**');
  // The page is not reloaded and the map is not touched, so the map has to ask for its failed
  // tiles again by itself.
  await expect(map(page).locator('canvas.leaflet-tile-loaded').first()).toBeVisible();

  await showEverything(page).tap();
  await expect(page.getByRole('alert')).toHaveText(/^Votre position est introuvable/);
  await setPosition(page, LYON);
  await expect(map(page).getByRole('img', { name: 'Ma position' })).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('pins show while the position is unknown, and no place claims a distance', async ({ page }) => {
  // The replacement calls neither the success nor the error callback, so the request for a
  // position stays open. The script runs before the page's own, which therefore never sees the
  // real method.
  await page.addInitScript(() => Object.assign(navigator.geolocation, { getCurrentPosition() {} }));
  await startAsAdult(page);
  // A place's district has to be there first, otherwise the count of 0 below would also hold for a
  // list that hasn't loaded.
  await expect(page.getByText('Presqu’île', { exact: true }).first()).toBeAttached();
  await expect(page.getByText(DISTANCE)).toHaveCount(0);
  await openMap(page);
  await pressOn(pin(page, PLACE), 'Enter');
  await expect(selectedPin(page)).toBeInViewport();
});

test('lists and distances follow the person, but not a look at a far pin', async ({ page }) => {
  await setPosition(page, LYON);
  await startAsAdult(page);
  const requests = recordRequests(page, 'core/data/items');
  await openMap(page);
  await waitUntilCentered(page);
  await pressOn(pin(page, PLACE), 'Enter');
  await expect(button(page, 'Centrer sur ma position')).toBeVisible();
  await button(page, 'Afficher la liste').tap();
  // The map has moved to the pin by now, yet the list must still be requested for the coordinates
  // of LYON.
  await expect.poll(() => requests.at(-1)).toContain('referencePointLat=45.764&referencePointLng=4.8357');

  await setPosition(page, IN_MONPLAISIR);
  await expect(page.getByText(/^Monplaisir \| \d+m$/).first()).toBeAttached();
  expect(requests.at(-1)).toContain('referencePointLat=45.737&referencePointLng=4.87');
  // The log is emptied so that it shows only what the next, small move causes.
  requests.length = 0;
  const distance = page.getByText(/^Monplaisir \| \d+m$/).first();
  const before = await distance.innerText();
  // A thousandth of a degree of latitude is about 111 metres. That changes the distance shown, but
  // must not fetch the list again.
  await setPosition(page, { ...IN_MONPLAISIR, latitude: 45.738 });
  await expect(distance).not.toHaveText(before);
  expect(requests).toEqual([]);
});

test.describe('on a desktop in New York', () => {
  test.use({ ...onDesktop, ...inEnglish });

  test('the visitor stands in Lyon, browses the cards by mouse and keyboard, and searches another area', async ({
    page,
  }) => {
    await setPosition(page, NEW_YORK);
    await startAsAdult(page);
    await openMap(page);
    await waitUntilCentered(page);
    // The position is an ocean away, yet the marker and a pin in Lyon are both in view.
    await expect(pin(page, 'Chez Marthe et Gustin')).toBeInViewport();

    await pressOn(pin(page, PLACE), 'Enter');
    await expect(card(page, PLACE)).toBeFocused();
    // The arrow key works because the selection by keyboard has moved the focus to the card. It
    // goes to the previous card, and the pin's selection follows.
    await page.keyboard.press('ArrowLeft');
    await expect(selectedPin(page)).toHaveAccessibleName(/Chez Marthe et Gustin/);
    // A drag to the left brings the next card, which undoes the step made by the arrow key.
    await drag(page, await centerOf(carousel(page)), -200);
    await expect(selectedPin(page)).toHaveAccessibleName(PLACE);

    // The second map gets the position although the first one is still watching it.
    await pressOn(card(page, PLACE), 'Enter');
    await button(page, /^Directions/).click();
    await expect(page.getByText(/by car$/)).toBeVisible();
    await button(page, 'Close').first().click();
    await button(page, 'Back').click();
    await expect(card(page, PLACE)).toBeFocused();

    // A drag that begins on a pin moves the map and selects nothing.
    await button(page, 'Show List').click();
    await openMap(page);
    // The map fetches its items again, and a response after the drag would take the search button away.
    await expect(searchButton(page)).toBeHidden();
    await drag(page, await centerOf(pin(page, PLACE)), -150, 100);
    await expect(page.getByText('Moving...')).toBeVisible();
    await expect(carousel(page)).toBeHidden();

    // Recording starts after the drag, so the single request expected below belongs to the search
    // button.
    const searches = recordRequests(page, 'core/data/items');
    await searchButton(page).click();
    await expect(searchButton(page)).toBeHidden();
    await expect(page.getByText('Moving...')).toBeHidden();
    expect(searches).toHaveLength(1);

    await button(page, 'Centre on my position').click();
    await waitUntilCentered(page);
    await expect(page.getByText('Current location')).toBeVisible();
  });
});
