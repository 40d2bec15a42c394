/*
 * Runs the home screen in a real browser: categories, filters, search, and the moments at which
 * lists are fetched, kept or fetched again. Cards are read through their accessible names, and the
 * page's item requests are recorded, so that a list that was kept can be told from a new one.
 * Failures, delays and a lost network are staged by routes in the page or through the guide. Order
 * matters within a test: a recorder or a route has to be in place before the action whose requests
 * it should catch.
 */
import type { Locator, Page } from '@playwright/test';

import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import {
  confirmAge,
  expect,
  expectAccessible,
  focusOn,
  goBack,
  goOffline,
  goOnline,
  goToTab,
  holdRequests,
  inEnglish,
  onDesktop,
  persistedText,
  pressOn,
  recordRequests,
  returnAt,
  setPosition,
  setVisibility,
  skipLanding,
  startAsAdult,
  tab,
  test,
  untilLaunched,
} from './guide';
import { button, fill, press, pressAgainAtOnce } from './steps/controls';
import { search } from './steps/home';
import { VENUE_NAME } from './steps/livelyVenue';

/**
 * Has no leading slash and no query, so that it fits into a glob, into a plain text search of a
 * URL and into the path of a staged failure.
 */
const ITEMS = 'core/data/items';
const onTheSlopes = { latitude: 45.7712, longitude: 4.8321 };
/**
 * This point is 0.007 degrees of latitude north of the first one, a walk of about 780 metres,
 * while the suburbs lie some 10 km away. The tests expect a list to survive the walk, but not a
 * return in the suburbs.
 */
const beyondTheSlopes = { latitude: 45.7782, longitude: 4.8321 };
const inTheSuburbs = { latitude: 45.8, longitude: 4.955 };

/**
 * Without exact, a name would also match a longer group name that contains it.
 */
const carousel = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const chooseCategory = (page: Page, name: string) => button(page.getByRole('toolbar'), name).click();

/** A fault of the server could hit a list that is already on its way. This fails the next one that the page requests. */
const failNextList = (page: Page) =>
  page.route(`**/${ITEMS}?**`, (route) => route.fulfill({ status: 500 }), { times: 1 });

/** Only the active card of a carousel is a tab stop. */
const activeCard = (slides: Locator) => slides.locator('[role=button][tabindex="0"]').first();

/**
 * The scroll offset divided by the width of the first card gives the index of the card at the left
 * edge: 600 px at 300 px a card is 2. Two decimals allow a deviation of less than 0.005 of a card,
 * so a carousel that rests between two cards fails.
 */
const expectSettledOn = async (slides: Locator, index: number) => {
  await expect
    .poll(() =>
      slides.evaluate((node) => node.scrollLeft / (node.firstElementChild?.children[0]?.clientWidth ?? 1)),
    )
    .toBeCloseTo(index, 2);
  // The card becomes the active one only after the scroll has ended.
  await expect(activeCard(slides.locator('> * > *').nth(index))).toBeAttached();
};

/** Every card has one share button, which is named after its item. */
const cardNames = async (page: Page) => {
  // All labels are read in one call, so they belong to the same moment. Nothing is awaited here:
  // while no card is on the screen the result is an empty array, and callers have to poll.
  const labels = await page
    .getByRole('button', { name: /^(Partager|Share), / })
    .evaluateAll((buttons) => buttons.map((each) => each.ariaLabel));
  // Only the first word and its comma are cut, so "Partager, Chez A, B" becomes "Chez A, B" and a
  // comma within the name survives.
  return labels.map((label) => label?.replace(/^\w+, /, ''));
};

/**
 * Callers pass patterns that are anchored at the start, since CATÉGORIE would otherwise find
 * SOUS-CATÉGORIE too.
 */
const pick = async (page: Page, picker: RegExp, option: string) => {
  await page.getByRole('button', { name: picker }).click();
  await page.getByRole('radio', { name: option, exact: true }).check();
  await button(page, 'Ok').click();
};

/**
 * The change runs while the filters are open and must leave them open, because Apply is pressed
 * afterwards. Waiting until that button has gone keeps the caller from acting on the home screen
 * too early. Both languages are covered, as the calendar test runs in English.
 */
const withFilters = async (page: Page, change: () => Promise<unknown>) => {
  await button(page, /^(Filtres|Filters)$/).click();
  await change();
  await button(page, /^(Appliquer|Apply)$/).click();
  await expect(button(page, /^(Appliquer|Apply)$/)).toBeHidden();
};

test('a person browses from the main categories down to a grid, and keeps a favourite', async ({
  page,
  guide,
}) => {
  // Position and recorder are in place before the launch, since the lists of the launch itself
  // have to carry this latitude.
  await setPosition(page, onTheSlopes);
  const requests = recordRequests(page, ITEMS);
  await guide.startAs(page, demoAccounts.main);
  await expect(button(page, 'Restaurants, Le top 10')).toBeVisible();
  await expect.poll(() => requests.at(-1)).toContain('referencePointLat=45.7712');
  await expectAccessible(page);

  await button(page, 'Restaurants, Le top 10').click();
  await expect(button(page.getByRole('toolbar'), 'Le top 10')).toHaveAttribute('aria-pressed', 'true');
  await chooseCategory(page, 'All');
  await expect(page.getByRole('heading', { name: 'Bouchons' })).toBeVisible();

  await chooseCategory(page, 'Bouchons');
  await page.getByRole('tab', { name: 'Voir tout' }).click();
  await expect.poll(() => cardNames(page)).toContain('La Mère Poupette');
  await expectAccessible(page);
  // Each attempt scrolls to whichever card is the last one by then, which makes the grid grow. A
  // single attempt could count the names before the next page has arrived.
  await expect(async () => {
    await page
      .getByRole('button', { name: /^Partager, / })
      .last()
      .scrollIntoViewIfNeeded();
    expect((await cardNames(page)).length).toBeGreaterThan(10);
  }).toPass();

  // The grid is still growing, so its last card is pinned by name before it is pressed.
  const lastHeart = page.getByRole('button', { name: /^Ajouter aux favoris, / }).last();
  // "Ajouter aux favoris, X" yields X. The press turns the label into "Retirer des favoris, X", so
  // a locator for the last heart to add would move on to another card, while the name still finds
  // this one.
  const name = (await lastHeart.getAttribute('aria-label'))?.replace('Ajouter aux favoris, ', '') ?? '';
  await button(page, `Ajouter aux favoris, ${name}`).click();
  await expect(button(page, `Retirer des favoris, ${name}`)).toBeVisible();
  await button(page, name).click({ position: { x: 20, y: 20 } });
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  await press(page, 'Retour');
  await expect(button(page, 'Toutes les catégories')).toBeVisible();
  await pressAgainAtOnce(page);

  await button(page, 'Toutes les catégories').click();
  await chooseCategory(page, 'Le journal');
  await expect(page.locator('iframe')).toHaveAttribute('src', /reader=\w+/);
});

test.describe('in a desktop window', () => {
  test.use(onDesktop);

  test('a carousel snaps by mouse, wheel and keys, and loads its next page halfway', async ({ page }) => {
    await startAsAdult(page);
    const restaurants = carousel(page, 'Restaurants');
    await restaurants.hover();
    const secondPages = recordRequests(page, 'page=2');

    // The hover has left the pointer on the carousel, so the drag begins there. Five steps send
    // several move events, as a hand would, instead of one jump.
    await page.mouse.down();
    await page.mouse.move(600, 380, { steps: 5 });
    await page.mouse.up();
    await expectSettledOn(restaurants, 1);

    await restaurants.hover();
    // The wheel has to wait until snapping is in force, as that is what carries a scroll of 200 px
    // on to the edge of a card.
    await expect(restaurants).toHaveCSS('scroll-snap-type', 'x mandatory');
    await page.mouse.wheel(200, 0);
    await expectSettledOn(restaurants, 2);

    await focusOn(activeCard(restaurants));
    for (let index = 3; index <= 12; index++) {
      // Two pages hold 20 cards, so a page has ten and index 4, its fifth card, is halfway. This
      // check comes before the key press that goes there: up to index 3 no second page may have
      // been requested.
      if (index === 4) expect(secondPages).toEqual([]);
      await page.keyboard.press('ArrowRight');
      await expectSettledOn(restaurants, index);
      if (index === 4) await expect.poll(() => secondPages).toHaveLength(1);
    }
    // Of the 20 cards, only the active one and six on each side are mounted.
    await expect(restaurants.locator('img')).toHaveCount(13);

    // The name is kept to recognise the card after the visit: going back has to restore the active
    // card as well as the scroll offset.
    const name = (await activeCard(restaurants).getAttribute('aria-label')) ?? '';
    await page.keyboard.press('Enter');
    await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
    await goBack(page);
    await expect(activeCard(restaurants)).toHaveAccessibleName(name);
    await expectSettledOn(restaurants, 12);
  });

  test('whoever clears the search can type the next one at once', async ({ page }) => {
    await startAsAdult(page);
    await search(page, 'croix');
    // The key is pressed on the button itself, so the focus has to move from there to the search
    // box.
    await pressOn(button(page, 'Effacer la recherche'), 'Enter');
    await expect(page.getByRole('searchbox')).toBeFocused();
  });

  test('every kind of filter narrows the list, and a reset clears them', async ({ page, guide }) => {
    await startAsAdult(page);
    const showBouchons = async () => {
      await pick(page, /^CATÉGORIE/, 'Restaurants');
      await pick(page, /^SOUS-CATÉGORIE/, 'Bouchons');
    };
    await withFilters(page, showBouchons);
    await pressOn(page.getByRole('tab', { name: 'Voir tout' }), 'Space');
    // Ten names are awaited first, because a sample taken from a half-filled grid would later
    // differ from the full one without any filter.
    await expect.poll(async () => (await cardNames(page)).length).toBeGreaterThanOrEqual(10);
    const unfiltered = (await cardNames(page)).slice(0, 10);
    const firstTen = async () => (await cardNames(page)).slice(0, 10);

    const chip = (name: string) => page.getByRole('checkbox', { name, exact: true });
    const highestPrice = page.getByRole('slider', { name: 'Le menu, maximum' });
    // The price that belongs to x = 630 depends on the layout, so any value from 20 to 29 is
    // accepted. The wait also makes sure that the slider has taken the drag before the filters are
    // applied.
    const dragPriceDown = async () => {
      await highestPrice.hover();
      await page.mouse.down();
      await page.mouse.move(630, 500, { steps: 4 });
      await page.mouse.up();
      await expect(highestPrice).toHaveAttribute('aria-valuenow', /^2\d$/);
    };
    const changes = [
      async () => {
        // The two chips exclude each other: choosing the second has to clear the first.
        await chip('Pour une occasion').click();
        await chip('Petit budget').click();
        await expect(chip('Pour une occasion')).not.toBeChecked();
        await expectAccessible(page);
      },
      () => chip('Chinoise').click(),
      () => page.getByRole('switch', { name: 'Terrasse' }).click(),
      dragPriceDown,
      // The same range can be chosen again after a reset.
      dragPriceDown,
      async () => {
        // Choosing the town is what requests its quarters, so the failure is staged before that.
        // It happens once, which leaves the repeat to succeed.
        await guide.fail({ path: '/districts', status: 500, times: 1 });
        await pick(page, /^VILLE/, 'Lyon');
        await button(page, 'QUARTIER, Retenter').click();
        await pick(page, /^QUARTIER/, 'Vieux-Lyon');
      },
    ];
    // Each round applies one change to the same starting point. The first ten names must differ
    // from the unfiltered ones, and must equal them again once the subcategory is picked anew,
    // which drops the other filters. No round therefore builds on the filter of an earlier one.
    for (const change of changes) {
      await withFilters(page, change);
      await expect.poll(firstTen).not.toEqual(unfiltered);
      await withFilters(page, () => pick(page, /^SOUS-CATÉGORIE/, 'Bouchons'));
      await expect.poll(firstTen).toEqual(unfiltered);
    }

    await withFilters(page, () => chip('Ouvert maintenant').click());
    const open = await cardNames(page);
    await withFilters(page, () => chip('Fermé').click());
    // A place can't be open and closed at once, so the two lists may have no name in common.
    expect((await cardNames(page)).filter((name) => open.includes(name))).toEqual([]);

    await withFilters(page, async () => {
      await button(page, 'Réinitialiser').click();
      // The chip disappears while the filters are still open, so the reset takes effect there,
      // before it is applied to the lists.
      await expect(chip('Fermé')).toBeHidden();
    });
    await expect(button(page, 'Restaurants, Le top 10')).toBeVisible();

    // The selections of a category that is not applied would empty the lists of all others.
    await button(page, 'Filtres').click();
    await pick(page, /^CATÉGORIE/, 'Bars');
    await chip('Entre amis').click();
    await button(page, 'Fermer').click();
    // Événements is not the category that was picked and then abandoned, so its cards show that
    // the chip left no trace.
    await expect(activeCard(carousel(page, 'Événements'))).toBeVisible();
  });
});

test('a filter that matches nothing on the first pages finds its items on later ones', async ({ page }) => {
  // The resolver is taken out of the promise so that the test decides when the third page is
  // answered. Until then the app can be observed in the middle of its search.
  let sendThirdPage = () => {};
  const isThirdPageReady = new Promise<void>((resolve) => (sendThirdPage = resolve));
  // Every page holds the first one's items, and only the third keeps the tags that the filter looks for.
  await page.route(
    ({ href }) => href.includes(ITEMS),
    async (route) => {
      const url = new URL(route.request().url());
      const current_page = Number(url.searchParams.get('page'));
      // The server is asked for page 1 whatever the app wants, while the answer further down
      // claims to be the page that was requested.
      url.searchParams.set('page', '1');
      if (current_page === 3) await isThirdPageReady;
      const json = await (await route.fetch({ url: url.href })).json();
      // The offset keeps the IDs of different pages apart: item 12 is 100012 on page 1, 200012 on
      // page 2 and plain 12 on page 3. Without tags, the first two pages can't match the filter
      // for a small budget.
      const data = json.data.map((item: { id: number }) =>
        current_page === 3 ? item : { ...item, id: item.id + 100_000 * current_page, tags: [] },
      );
      await route.fulfill({ json: { data, meta: { ...json.meta, current_page, total_pages: 3 } } });
    },
  );
  await startAsAdult(page);
  await chooseCategory(page, 'Restaurants');
  await expect(activeCard(carousel(page, 'Bouchons'))).toBeVisible();
  // The stored list stays after a failure, which must not hold back its next pages.
  await failNextList(page);
  // The response is awaited together with the click, so the failure has arrived before the filter
  // is set and can't hit one of the later pages.
  await Promise.all([page.waitForResponse(`**/${ITEMS}?**`), chooseCategory(page, 'Bouchons')]);
  await expect(activeCard(carousel(page, 'Bouchons'))).toBeVisible();
  const thirdPages = recordRequests(page, 'page=3');
  await withFilters(page, () => page.getByRole('checkbox', { name: 'Petit budget' }).click());
  await expect.poll(() => thirdPages).toHaveLength(1);
  // The third page is still held back here. The list has to show that it goes on looking, and must
  // not claim yet that nothing matches.
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByText(/pas de suggestion/)).toBeHidden();
  sendThirdPage();
  await expect(activeCard(carousel(page, 'Bouchons'))).toBeVisible();
});

test('filters outlast a visit to another tab, and a sign-in begins without any', async ({ page }) => {
  await startAsAdult(page);
  const terrace = page.getByRole('switch', { name: 'Terrasse' });
  await chooseCategory(page, 'Restaurants');
  await withFilters(page, () => terrace.click());
  await goToTab(page, 'Favoris');
  await goToTab(page, 'Ulvara');
  // The change is only a check this time: the switch has to be on when the filters are opened
  // again.
  await withFilters(page, () => expect(terrace).toBeChecked());

  await goToTab(page, 'Favoris');
  await press(page, 'Se connecter', 'Se connecter');
  await fill(page, { EMAIL: demoAccounts.main, 'MOT DE PASSE': DEMO_PASSWORD });
  await page.keyboard.press('Enter');
  // These cards belong to another category than the filtered one, so they appear only if both the
  // category and its filter are gone.
  await expect(activeCard(carousel(page, 'Événements'))).toBeVisible();
});

test.describe('west of Greenwich', () => {
  // New York is behind UTC: midnight UTC on 5 March is still the evening of the 4th there. A day
  // that is converted in the wrong zone would be off by one and show up in this test.
  test.use({ ...inEnglish, timezoneId: 'America/New_York' });

  test('a calendar keeps the chosen days, and shows only their events', async ({ page, guide }) => {
    await guide.resetAt(page, new Date('2026-03-04T15:00:00Z'));
    await startAsAdult(page);
    await chooseCategory(page, 'Events');
    await chooseCategory(page, 'Concerts');
    await page.getByRole('tab', { name: 'See All' }).click();
    const dates = page.getByText(/^(Mar|Apr) \d\d/);
    // A card shows the event's next date, which may lie before the chosen period but never after it.
    const latestDate = async () =>
      Math.max(...(await dates.allTextContents()).map((text) => Date.parse(`${text.slice(0, 6)} 2026 UTC`)));
    // The unfiltered list has to reach beyond 7 March, or the limit found later would prove
    // nothing about the period.
    await expect.poll(latestDate).toBeGreaterThan(Date.UTC(2026, 2, 7));

    const period = carousel(page, 'When?');
    await withFilters(page, async () => {
      // The click sets the first day, two arrow keys move from the 5th to the 7th, and Enter sets
      // the last day.
      await button(period, 'Thursday 5 March 2026').click();
      await page.keyboard.press('ArrowRight');
      await page.keyboard.press('ArrowRight');
      await page.keyboard.press('Enter');
      await expectAccessible(page);
    });
    await expect.poll(latestDate).toBe(Date.UTC(2026, 2, 7));

    await withFilters(page, async () => {
      const chosen = period.getByRole('button', { pressed: true });
      // A list of texts demands exactly these buttons in this order, so the day in between has to
      // be marked too, and no other.
      await expect(chosen).toHaveText(['5', '6', '7']);
    });
  });
});

test('the search finds an item and a quarter, and a failed one can be repeated', async ({ page, guide }) => {
  await startAsAdult(page);
  await button(page, 'Recherche, Presqu’île').click();
  await expect(page.getByRole('heading', { name: 'Mieux noté' })).toBeVisible();
  // Within this test it hides the imported helper of the same name. It types into a search box
  // that is already on the screen and does not open one.
  const search = async (term: string) => {
    await page.getByRole('searchbox').fill(term);
    await page.keyboard.press('Enter');
  };

  await search('barnabé');
  await page
    .getByRole('button', { name: /Le Clos Barnabé/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toBeVisible();
  await goBack(page, 2);
  await expect(page.getByRole('searchbox')).toHaveValue('barnabé');
  await expect(page.getByText('Nous ne trouvons pas')).toBeHidden();

  await search('xylophone');
  await expect(page.getByText('Nous ne trouvons pas xylophone')).toBeVisible();

  await guide.fail({ path: 'autocomplete', status: 500 });
  await search('croix');
  // The two names differ in their ending. The results that end in "Lyon" still arrive, while the
  // quarter, which ends in "France", needs the autocomplete that has just failed.
  await expect(button(page, /Croix-Rousse, Lyon$/).first()).toBeVisible();
  await expect(button(page, 'Croix-Rousse, Lyon, France')).toBeHidden();
  // The same term again has to send a new request instead of keeping the failed answer.
  await search('croix');
  await expect(button(page, 'Croix-Rousse, Lyon, France')).toBeVisible();
  await expectAccessible(page);

  const requests = recordRequests(page, ITEMS);
  await button(page, 'Croix-Rousse, Lyon, France').click();
  await button(page, 'Recherche, Croix-Rousse').click();
  await expect(page.getByRole('searchbox')).toHaveValue('croix');
  expect(requests.at(-1)).toContain('referencePointLat=45.780349');

  // The test has set no position so far, so this choice ends in a message and the quarter stays
  // the area of the lists. The next button is found by that name.
  await button(page, 'Position actuelle').click();
  await expect(page.getByText(/Votre position est introuvable/)).toBeVisible();
  await setPosition(page, onTheSlopes);
  await button(page, 'Recherche, Croix-Rousse').click();
  await button(page, 'Position actuelle').click();
  await button(page, 'Recherche, Position actuelle').click();

  // The lists of a launch without a position are those of the last area, and so is the name above them.
  await button(page, 'Croix-Rousse, Lyon, France').click();
  // The reload has to wait until the area is stored, or the new launch would have nothing to fall
  // back on.
  await expect.poll(() => persistedText(page)).toMatch(/lastReferencePoint .*Croix-Rousse/);
  // Without the permission the launch gets no position, and the stored area takes its place.
  await page.context().clearPermissions();
  await page.reload();
  await skipLanding(page);
  await expect(button(page, 'Recherche, Croix-Rousse')).toBeVisible();
});

test('the lists come despite an unanswered prompt, a failed launch, slow responses and no network', async ({
  page,
  guide,
}) => {
  // An init script runs before the page's own code. The replaced function calls neither of its
  // callbacks, like a prompt that nobody answers, so the launch must not wait for it.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => {};
  });
  await page.route('**/api/**', (route) => route.abort());
  await confirmAge(page);
  await skipLanding(page);
  await expect(button(page, 'Retenter')).toBeVisible();
  await page.unroute('**/api/**');
  await button(page, 'Retenter').click();
  await expect(button(page, 'Restaurants, Le top 10')).toBeVisible();
  await expect(button(page, 'Recherche, Presqu’île')).toBeVisible();

  // All four lists fail, since a late one would use up the delay of the next request.
  await page.route(`**/${ITEMS}?**`, (route) => route.fulfill({ status: 500 }));
  await chooseCategory(page, 'Bars');
  await expect(button(page, 'Retenter')).toBeVisible();
  await page.unroute(`**/${ITEMS}?**`);

  // The second subcategory is opened while the first one's page is still in flight.
  await guide.fail({ path: ITEMS, delay: 1500 });
  await chooseCategory(page, 'Bars à vin');
  await chooseCategory(page, 'Cocktails');
  // The delayed page of the first subcategory is still due, and the second one must neither wait
  // for it nor be replaced by it.
  await expect(activeCard(carousel(page, 'Cocktails'))).toBeVisible();

  await goOffline(page);
  // Offline, no list can be fetched, so these cards come from the page that was in flight when its
  // subcategory was left. The message about the network appears beside them.
  await chooseCategory(page, 'Bars à vin');
  await expect(page.getByText(/plus connecté à Internet/)).toBeVisible();
  await expect(activeCard(carousel(page, 'Bars à vin'))).toBeVisible();
  await chooseCategory(page, 'Bières artisanales');
  await expect(button(page, 'Retenter')).toBeVisible();
  await goOnline(page);
  // The list that failed offline arrives once the network is back, without a press on Retenter.
  await expect(activeCard(carousel(page, 'Bières artisanales'))).toBeVisible();
});

test('the next return fetches lists again that have failed, but not one of this area', async ({ page }) => {
  const leaveAndReturn = async () => {
    await goToTab(page, 'Favoris');
    await goToTab(page, 'Ulvara');
  };
  await startAsAdult(page);
  await page.route(`**/${ITEMS}?**`, (route) => route.abort());
  await search(page, 'croix');
  await press(page, 'Croix-Rousse, Lyon, France');
  await expect(page.getByText(/plus connecté à Internet/)).toBeVisible();
  await page.unroute(`**/${ITEMS}?**`);
  // The recorder starts after the requests that failed, so the latitude it finds belongs to a
  // request that the return has caused.
  const requests = recordRequests(page, ITEMS);
  await leaveAndReturn();
  await expect.poll(() => requests.at(-1)).toContain('referencePointLat=45.780349');

  // This time the server answers with an error, while the lists above got no answer at all. The
  // return has to repeat both.
  await failNextList(page);
  await chooseCategory(page, 'Bars');
  await expect(button(page, 'Retenter')).toBeVisible();
  await leaveAndReturn();
  await expect(activeCard(carousel(page, 'Cocktails'))).toBeVisible();

  // A list of this area stays, since a new one would lack its further pages.
  await failNextList(page);
  await Promise.all([page.waitForResponse(`**/${ITEMS}?**`), chooseCategory(page, 'Cocktails')]);
  const later = recordRequests(page, ITEMS);
  await leaveAndReturn();
  // Shows without a fixed pause that nothing was sent: another subcategory provokes a request, and
  // if that is the only one recorded, the return before it has caused none. The waiter is created
  // before the click, so it can't miss the request.
  const next = page.waitForRequest(`**/${ITEMS}?**`);
  await chooseCategory(page, 'Bières artisanales');
  expect(later).toEqual([(await next).url()]);
});

test('a list that somebody reads outlasts a walk, but neither a refresh nor a return from elsewhere', async ({
  page,
}) => {
  await setPosition(page, onTheSlopes);
  await startAsAdult(page);
  await chooseCategory(page, 'Restaurants');
  await chooseCategory(page, 'Bouchons');
  await goToTab(page, 'Voir tout');
  const distance = page.getByText(/^Presqu’île \| \d+k?m$/).first();
  const before = await distance.innerText();
  const requests = recordRequests(page, ITEMS);
  // Compares the latitudes of all requests since the recorder started, in order. A request too
  // many fails like a missing one, and a later call has to name the earlier points again.
  const expectRequestsAround = (...points: { latitude: number }[]) =>
    expect
      .poll(() => requests.map((url) => Number(new URL(url).searchParams.get('referencePointLat'))))
      .toEqual(points.map(({ latitude }) => latitude));

  await setPosition(page, beyondTheSlopes);
  await expect(button(page, 'Recherche, Les Pentes')).toBeVisible();
  await expect(distance).not.toHaveText(before);
  await pressOn(button(page, 'Actualiser'), 'Enter');
  await expect(button(page, 'Recherche, Position actuelle')).toBeVisible();
  // Exactly one request is expected, the one of the refresh. Had the walk fetched the list as
  // well, its latitude would stand here twice.
  await expectRequestsAround(beyondTheSlopes);
  await expect(tab(page, 'Voir tout')).toHaveAttribute('aria-selected', 'true');

  await goToTab(page, 'Suggestions');
  // The position changes while the app is hidden, so that the new request comes from the return
  // and not from a walk in front of the screen.
  await setVisibility(page, 'hidden');
  await setPosition(page, inTheSuburbs);
  await setVisibility(page, 'visible');
  await expectRequestsAround(beyondTheSlopes, inTheSuburbs);
});

test('a launch shows the lists of this area at once, but never those of another one', async ({ page }) => {
  await setPosition(page, onTheSlopes);
  await startAsAdult(page);
  // The reload has to wait until the lists are stored, as the next launch can show at once only
  // what it finds there.
  await expect.poll(() => persistedText(page)).toMatch(/listShownItemIDs .*OrderedSet/);
  // The requests are held before the page reloads, so whatever cards appear before the release
  // come from the stored state. The caller has to call the returned function to let the lists
  // through.
  const relaunch = async () => {
    const release = await holdRequests(page, `**/${ITEMS}?**`);
    await page.reload();
    await skipLanding(page);
    return release;
  };
  const restaurants = activeCard(carousel(page, 'Restaurants'));

  const release = await relaunch();
  await expect(restaurants).toBeVisible();
  release();
  await untilLaunched(page);

  await setPosition(page, inTheSuburbs);
  const releaseSuburbs = await relaunch();
  // The stored cards belong to an area some 10 km away, so progress is shown in their place until
  // the new lists are released.
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(restaurants).toBeHidden();
  releaseSuburbs();
  await expect(restaurants).toBeVisible();
});

test('a list that was left for an hour is fetched again, as soon as there is a network', async ({
  page,
  guide,
  now,
}) => {
  await startAsAdult(page);
  await chooseCategory(page, 'Restaurants');
  const card = button(page, `Partager, ${VENUE_NAME}`);
  await expect(card.first()).toBeVisible();
  // After this call a fresh list no longer holds the venue, as the last check expects. Its card
  // therefore tells the old list from a new one.
  await guide.callSwitch(`items/${LIVELY_VENUE.id}/status`, { status: 'approved' });
  await goOffline(page);
  // The app counts the hour from the moment when it was hidden, so the time must not be taken before.
  await setVisibility(page, 'hidden');
  await returnAt(page, new Date(now().getTime() + 3_600_000));
  await expect(page.getByText(/plus connecté à Internet/)).toBeVisible();
  // The hour is over, but without a network the old list stays on the screen and does not give way
  // to an error.
  await expect(card.first()).toBeVisible();
  await goOnline(page);
  await expect(card).toHaveCount(0);
});
