/*
 * Checks in a real browser that the app can be used by keyboard and meets accessibility rules. The
 * first tests follow the focus through entry, tab switches, a search, the loader and a covering
 * screen, and one examines the age notice and a form in a low window. The last part prunes the
 * legs of the shared tour to chosen screens and presses Tab on each until no visible control is
 * left unreached. Locators are resolved anew at each use, so one can be declared before its screen
 * is left and still serve on return.
 */
import type { Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import {
  ageQuestion,
  confirmAge,
  expect,
  expectAccessible,
  focusOn,
  goBack,
  goToTab,
  holdRequests,
  onDesktop,
  pressOn,
  skipLanding,
  startAsAdult,
  tab,
  test,
} from './guide';
import { legs } from './tour/legs';
import type { Stop } from './tour/Stop';
import { Tour } from './tour/Tour';

const ITEM_LINK = '/category/bouchons/item/le-clos-barnabe';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

test('the app can be entered and its tabs switched with the keyboard alone', async ({ page }) => {
  // Safari has this method only since 17.4.
  await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'checkVisibility'));
  await page.goto('/');
  // The keys below go to whatever has the focus, so it must have arrived at the question before
  // the first Tab.
  await expect(ageQuestion(page)).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await skipLanding(page);
  // The loader holds the focus until the categories have arrived, and then hands it to the screen.
  await expect(page.getByRole('toolbar').getByRole('button', { name: 'Restaurants' })).toBeVisible();
  await expect(heading(page, 'Ulvara')).toBeFocused();
  // The subcategories replace the pressed button, and the person goes on with the first.
  await pressOn(page.getByRole('toolbar').getByRole('button', { name: 'Restaurants' }), 'Enter');
  await expect(page.getByRole('toolbar').getByRole('button', { name: 'All' })).toBeFocused();

  // Arrow keys move the focus along the tabs, and Space selects the one reached. Two steps left of
  // Ulvara, past Notifications, is Favoris.
  await pressOn(tab(page, 'Ulvara'), 'ArrowLeft');
  // The number of unread notifications is part of the name, so the pattern allows any number,
  // singular or plural.
  await expect(page.getByRole('tab', { name: /^Notifications, \d+ non lues?$/ })).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Space');
  await expect(tab(page, 'Favoris')).toHaveAttribute('aria-selected', 'true');
  await expect(heading(page, 'Favoris')).toBeFocused();
});

test('the focus returns to where it was on a screen', async ({ page }) => {
  await startAsAdult(page);
  await goToTab(page, 'Préférences');
  const row = page.getByRole('button', { name: 'Langue' });
  // The row is focused but not pressed, so the screen stays as it is and only the focus has to be
  // restored.
  await focusOn(row);
  await goToTab(page, 'Favoris');
  await expect(heading(page, 'Favoris')).toBeFocused();
  await goToTab(page, 'Préférences');
  await expect(row).toBeFocused();

  await goToTab(page, 'Ulvara');
  const search = page.getByRole('button', { name: /^Recherche,/ });
  await search.click();
  await page.getByRole('searchbox').click();
  await page.keyboard.type('bar');
  await goBack(page);
  await expect(search).toBeFocused();
  // The browser takes whoever has typed for somebody who moves by keyboard.
  await expect(search).toHaveCSS('outline-style', 'none');
  // One Tab makes the browser treat the person as a keyboard user again, so the outline must come
  // back. This shows that it was not simply switched off everywhere.
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'auto');
});

test('nothing can be reached behind the loader, or behind a screen that covers the tabs', async ({
  page,
}) => {
  // A role locator skips elements that are hidden from assistive technology. Without
  // includeHidden, evaluate would wait in vain for a tab that is hidden this way.
  const homeTab = page.getByRole('tab', { name: 'Ulvara', includeHidden: true });
  const tabThrough = async () => {
    for (let step = 0; step < 8; step++) {
      await page.keyboard.press('Tab');
      // This is checked after each press, because the focus could pass over the tab and be
      // elsewhere by the end.
      expect(await homeTab.evaluate((element) => element.matches(':focus'))).toBe(false);
    }
  };
  // The response is held rather than delayed, so that the loader stays however slow the machine is.
  const respond = await holdRequests(page, '**/core/data/categories*');
  // The hold has to be in place before the page opens, or the categories could arrive first and
  // the loader would be gone.
  await confirmAge(page, ITEM_LINK);
  // The screens behind the loader have spinners too.
  await expect(page.locator(':focus')).toHaveRole('progressbar');
  await tabThrough();
  respond();

  // The heading shows that the item has replaced the loader, so the second round of Tab presses
  // tests the covering screen.
  await expect(heading(page, 'Le Clos Barnabé')).toBeVisible();
  await expect(page.locator(':focus')).toContainText('Le Clos Barnabé');
  await tabThrough();
  await expectAccessible(page);
});

test('the age notice, and a form that has to be scrolled, meet WCAG level AA', async ({ page, guide }) => {
  await page.goto('/');
  await ageQuestion(page).getByRole('button', { name: 'Non' }).click();
  // This waits for the notice, or the check could still examine the question before it.
  await expect(page.getByRole('button', { name: 'Continuer' })).toBeVisible();
  await expectAccessible(page);

  // The window is so low that the form's button starts out of view.
  await page.setViewportSize({ width: 390, height: 320 });
  await startAsAdult(page, await guide.requestResetLink(demoAccounts.friend));
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the form
  // first.
  await page.getByLabel('MOT DE PASSE', { exact: true }).hover();
  // A ratio of 1 asks for the whole button, so one that is partly cut off counts as out of view.
  // This makes sure that there is something to scroll.
  await expect(page.getByRole('button').last()).not.toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, 1000);
  await expect(page.getByRole('button').last()).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 390, height: 844 });
  await expectAccessible(page);
});

/** Fails unless Tab gets to each control on screen. */
const expectReachableByTab = async (page: Page) => {
  // The set stays in the page and only a handle comes back, since elements can't be copied out of
  // the browser. The listener sits on the document because focusin bubbles, while focus does not.
  const reached = await page.evaluateHandle(() => {
    const elements = new Set<unknown>();
    document.addEventListener('focusin', ({ target }) => elements.add(target));
    return elements;
  });
  // It returns labels rather than elements, so a failure names the controls that Tab missed.
  const listUnreached = () =>
    reached.evaluate((elements) =>
      [...document.querySelectorAll<HTMLElement>('*')]
        .filter((element) => element.tabIndex >= 0 && !elements.has(element))
        .filter((element) => !element.matches(':disabled, [inert] *') && element.checkVisibility())
        .map((element) => element.ariaLabel ?? element.textContent),
    );
  // Returns the list from before its presses. With three controls missing it presses Tab three
  // times and still reports three, and the next round shows what remains. Success therefore takes
  // a round that begins with nothing missing.
  const pressTab = async () => {
    const unreached = await listUnreached();
    for (let presses = 0; presses < unreached.length; presses++) await page.keyboard.press('Tab');
    return unreached;
  };
  // The rounds follow each other without a pause until one is empty or the time for polling runs
  // out. Listing anew each time also takes in controls that appear meanwhile.
  await expect.poll(pressTab, { intervals: [0] }).toEqual([]);
};

test.describe('in a desktop window', () => {
  test.use(onDesktop);

  // These are names of stops in the tour. A name that matches no stop is passed over silently, so
  // a renamed stop has to be renamed here too.
  const walked = [
    ...['home', 'home-map', 'filters', 'item', 'item-wall'],
    ...['myChats', 'chatConversation', 'matchRequests', 'section-hours'],
  ];

  /** Leaves out the stops that lead to none of these. */
  const onTheWay = (stops: Stop[] = []): Stop[] =>
    stops
      .map((stop) => ({ ...stop, stops: onTheWay(stop.stops) }))
      .filter(({ name, isGate, stops: further }) => isGate || further.length > 0 || walked.includes(name));

  for (const leg of legs) {
    const stops = onTheWay(leg.stops);
    // A leg with no gate and no chosen stop has nothing left after pruning, and gets no test.
    if (stops.length === 0) continue;

    test(`Tab reaches each control of the leg "${leg.name}"`, async ({ page, guide }) => {
      const tour = new Tour(page);
      await (leg.as ? guide.startAs(page, leg.as) : startAsAdult(page));
      await tour.walk(stops, {
        visit: async ({ name }) => {
          // Gates and stops that merely lead further are visited too, but not examined.
          if (walked.includes(name)) await expectReachableByTab(page);
        },
      });
    });
  }
});
