/*
 * Drives the component kit in a browser and checks where the focus goes, what scrolls, which
 * content is shown and whether pages pass the accessibility check. Journeys open gallery pages by
 * title and narrow their locators to a sample by its test id, so renaming a title or a sample
 * breaks the journeys that use it. They share helpers but no state. Within a journey the steps do
 * build on each other, because focus, scroll position and chosen values carry over from one step
 * to the next.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, expectAccessible, test } from './guide';

// These journeys exercise the component kit in its gallery, which is a separate build.
test.use({ webRoot: 'dist/gallery' });

/**
 * URLSearchParams encodes the title, so 'Popups and drawers' travels as page=Popups+and+drawers.
 * The locale is fixed because the journeys look up controls by their English labels, such as
 * 'Open' and 'Signup'.
 */
const openGalleryPage = (page: Page, title: string) =>
  page.goto(`/?${new URLSearchParams({ page: title, locale: 'en' })}`);

/**
 * Tab comes before the typing, so the focus must start one stop ahead of the first field, and it
 * ends in the last one. An empty text types nothing and simply passes a stop.
 */
const typeInto = async (page: Page, ...texts: string[]) => {
  for (const text of texts) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(text);
  }
};

test('a long form can be filled in, corrected and submitted with the keyboard alone', async ({ page }) => {
  await openGalleryPage(page, 'Forms');
  const form = page.getByTestId('To fill in');
  const submit = form.getByRole('button', { name: 'Signup' });
  await expect(submit).toBeDisabled();

  await typeInto(page, 'camille', 'camille@ulvara.example', 'bonjour-lyon');
  // This Tab passes a stop that gets no text. The next call then moves on to the confirmation and
  // deliberately types something other than the password.
  await page.keyboard.press('Tab');
  await typeInto(page, 'bonjour-rhone');
  await page.keyboard.press('Tab');
  await typeInto(page, '');
  // With the two Tabs before them, these three make five since the confirmation. The fifth lands
  // on the switch that Space turns on. Adding or removing a focusable control in the form shifts
  // this count.
  await typeInto(page, '', '', '');
  await page.keyboard.press('Space');
  await expect(form.getByRole('switch')).toBeChecked();
  await page.keyboard.press('Tab');
  await expect(submit).toBeFocused();
  await page.keyboard.press('Enter');

  const confirmation = form.getByRole('textbox', { name: 'CONFIRM' });
  await expect(confirmation).toHaveAttribute('aria-invalid', 'true');
  // Selecting everything first makes the typed text replace 'bonjour-rhone' instead of being added
  // to it.
  await confirmation.press('ControlOrMeta+a');
  await page.keyboard.type('bonjour-lyon');
  // Enter in the corrected field leads to the phone field, and a second Enter there submits. The
  // status then shows the name typed at the very start, so the refused attempt has not cleared the
  // other fields.
  await page.keyboard.press('Enter');
  await expect(form.getByRole('textbox', { name: 'PHONE' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(form.getByRole('status')).toHaveText('→ camille');
});

test('a confirmation dialog traps the focus and restores it when it closes', async ({ page }) => {
  await openGalleryPage(page, 'Popups and drawers');
  const opener = page.getByTestId('Confirmation').getByRole('button', { name: 'Open', exact: true });
  // Pressing a key on a locator focuses it first, which makes this button the element that must
  // get the focus back at the end.
  await opener.press('Enter');
  const popup = page.getByRole('dialog');
  await expect(popup).toBeVisible();
  for (let times = 0; times < 4; times++) {
    await page.keyboard.press('Tab');
    // The locator matches descendants of the dialog, so the count drops to 0 as soon as a Tab
    // moves the focus out to the page behind.
    await expect(popup.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(popup).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('a picker is operated with the arrow keys, and Escape keeps its value', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openGalleryPage(page, 'Pickers');
  const picker = page.getByTestId('Chosen').getByRole('button');
  const options = page.getByRole('radiogroup');
  // Opens the picker and moves from the chosen option to the one below it. It expects 'Givors' to
  // be the value, so its second use also proves that Escape did not keep 'Irigny'. Waiting for the
  // focus before ArrowDown matters, since an earlier key press would not reach the options.
  const focusNextOption = async () => {
    await picker.press('Enter');
    await expect(options.getByRole('radio', { name: 'Givors' })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await expect(options.getByRole('radio', { name: 'Irigny' })).toBeFocused();
  };

  await focusNextOption();
  // A dialog ignores Escape until it has faded in.
  await expect(async () => {
    await page.keyboard.press('Escape');
    // The short timeout lets a failed attempt end quickly, so that Escape is soon pressed again.
    await expect(options).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await expect(picker).toHaveText('Givors');

  await focusNextOption();
  // Beyond both buttons the focus returns to the options.
  for (let times = 0; times < 3; times++) await page.keyboard.press('Tab');
  // The third Tab ends on the group itself, not on a radio. One more Tab and Enter then apply
  // 'Irigny', which shows that the option survived the trip around the dialog.
  await expect(options).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(picker).toHaveText('Irigny');

  await page.getByTestId('Many options').getByRole('button').press('Enter');
  await expect(options.getByRole('radio', { name: 'Quartier 240' })).toBeFocused();
  // A ratio of 1 asks for the whole option to be in view, so a long list must scroll to its chosen
  // entry on opening, even in this low viewport.
  await expect(options.getByRole('radio', { name: 'Quartier 240' })).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Home');
  // Names match by substring unless exact is set, and 'Quartier 1' would also match a name such as
  // 'Quartier 10'.
  await expect(options.getByRole('radio', { name: 'Quartier 1', exact: true })).toBeFocused();
});

test('a line has room for accents and descenders, and a single one never wraps', async ({ page }) => {
  await openGalleryPage(page, 'Text');
  await expect(page.getByTestId('One line at most').getByText('Des lieux')).toHaveCSS('height', '22px');
  const variants = page.getByTestId('Variants').getByText('0123456789');
  // evaluateAll does not wait for elements. Without this check an empty page would give an empty
  // list of cut texts, and the test would pass without measuring anything.
  await expect(variants).not.toHaveCount(0);
  const cut = await variants.evaluateAll((texts) =>
    texts.filter((text) => {
      // A range around the contents measures the box of the letters rather than that of the
      // element. If the first line's box is 24px high and the line height is 22px, the text is
      // reported as cut; at 20px it is not. A text without any box is reported too.
      const letters = document.createRange();
      letters.selectNodeContents(text);
      const [firstLine] = letters.getClientRects();
      return !firstLine || firstLine.height > parseFloat(getComputedStyle(text).lineHeight);
    }),
  );
  expect(cut).toEqual([]);
});

test('a list loads its next page when scrolled to the end, or when it is too short to scroll', async ({
  page,
}) => {
  await openGalleryPage(page, 'Lists');
  const short = page.getByTestId('Pages too short to scroll');
  // Nothing has been scrolled yet, so this entry must arrive because the list fetches further
  // pages by itself.
  await expect(short.getByText('visiteur.3@')).toBeVisible();

  const long = page.getByTestId('Page by page');
  await expect(long.getByText('visiteur.1@')).toBeVisible();
  // Wheel events go to whatever lies under the pointer, so the pointer has to rest on this list
  // first.
  await long.getByText('visiteur.1@').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(long.getByText('visiteur.25@')).toBeVisible({ timeout: 500 });
  }).toPass();
});

/** Drags a finger from the middle of an element, and lifts it without a fling. */
const drag = async (element: Locator, { x = 0, y = 0 }) => {
  // The box is read once, before the gesture, because the element may move along with the finger.
  // Nothing here scrolls, so the middle of the element must already be in the viewport.
  const box = await element.evaluate((node) => node.getBoundingClientRect().toJSON() as DOMRect);
  const session = await element.page().context().newCDPSession(element.page());
  // Progress runs from 0 to 1 over the whole distance: with x = -260, a progress of 0.1 puts the
  // finger 26 pixels to the left of its start. The touch goes through the DevTools protocol, which
  // ties these journeys to Chromium.
  const touch = (type: 'touchStart' | 'touchMove', progress: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: box.x + box.width / 2 + x * progress, y: box.y + box.height / 2 + y * progress }],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
  // The browser takes the speed from the times of the events, so this time says that the finger has rested.
  const timestamp = Date.now() / 1000 + 0.2;
  // The protocol wants no touch points once the finger is lifted, and it counts time in seconds,
  // so the added 0.2 stands for 200 ms of rest.
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
};

test('tab pages switch by swipe and by keyboard, and only the active one can be reached', async ({
  page,
}) => {
  await openGalleryPage(page, 'Tab pages');
  const view = page.getByTestId('Swipeable and lazy');
  // The locator is resolved anew at every use and so follows the active page. If two panels were
  // exposed at once, it would match both and the strict actions on it would fail.
  const panel = view.getByRole('tabpanel');
  await view.scrollIntoViewIfNeeded();
  // The posts must be missing from the document until their tab is opened, not merely out of
  // sight.
  await expect(view.getByText('Message 1', { exact: true })).toHaveCount(0);

  await drag(panel, { x: -260 });
  await expect(view.getByRole('tab', { selected: true })).toHaveText('Mur');
  await panel.hover();
  await page.mouse.wheel(0, 400);
  const post = view.getByText('Message 6', { exact: true });
  await expect(post).toBeInViewport();

  await view.getByRole('tab', { name: 'Mur' }).press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(panel.getByText('Aucun avis')).toBeInViewport();
  await page.keyboard.press('Tab');
  await expect(panel).toBeFocused();
  // From the panel the next stop has to lie outside the view. Focus on anything inside it would
  // mean that an inactive page can still be reached.
  await page.keyboard.press('Tab');
  await expect(view.locator(':focus')).toHaveCount(0);

  await view.getByRole('tab', { name: 'Mur' }).tap();
  // The wheel brought this post into view earlier, so the page has kept its scroll position while
  // another tab was active.
  await expect(post).toBeInViewport();
  await expectAccessible(page);
});

test('a header and a long list in a tab scroll as one page, by finger and by wheel', async ({ page }) => {
  await openGalleryPage(page, 'Tab pages');
  const view = page.getByTestId('Under a header, with 500 posts');
  const title = view.getByText('Le Bouchon des Halles');
  const post = (number: number) => view.getByText(`Message ${number}`, { exact: true });

  await drag(post(1), { y: 200 });
  await expect(view.getByText('Actualisations : 1')).toBeAttached();

  // One gesture takes the header away and goes on in the list. The way back does not refresh.
  await drag(post(3), { y: -500 });
  await expect(post(1)).not.toBeInViewport();
  await expect(view.getByRole('tablist')).toBeInViewport();
  await drag(view.getByRole('tablist'), { y: 600 });
  await expect(title).toBeInViewport();
  await drag(post(1), { y: -100 });
  // The drag before this one scrolls up to 100 pixels away from the top, so this pull begins in
  // scrolled content. The counter must stay at 1 even though the finger travels 200 pixels down.
  await drag(post(1), { y: 200 });
  await expect(view.getByText('Actualisations : 1')).toBeAttached();

  await post(1).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    // Small wheel steps are repeated without a pause until the post exists. Afterwards post 20
    // must be gone, because the list drops rows that are far from the view.
    await expect(post(70)).toBeAttached({ timeout: 100 });
  }).toPass({ intervals: [0] });
  await expect(post(20)).toHaveCount(0);

  await view.getByRole('button', { name: 'Message 70 ' }).focus();
  await expect(post(70)).toBeInViewport();
  // A dispatched click neither scrolls nor moves the pointer, unlike a real one. The scroll
  // position stays untouched for the check below, and the pointer stays where the last wheel turn
  // needs it.
  await view.getByRole('tab', { name: 'À propos' }).dispatchEvent('click');
  await expect(view.getByText('Un bouchon lyonnais')).toBeVisible();
  await view.getByRole('tab', { name: 'Mur' }).dispatchEvent('click');
  await expect(post(70)).toBeInViewport();

  await page.mouse.wheel(0, -20_000);
  await expect(title).toBeInViewport();
  await expect(post(1)).toBeInViewport();
});

test('every page of the gallery meets WCAG level AA', async ({ page }) => {
  await page.goto('/');
  const links = page.getByRole('navigation').getByRole('button');
  // allInnerTexts returns at once, even with nothing found, so the loop would have no pages to
  // visit without this wait.
  await expect(links.first()).toBeVisible();
  await expectAccessible(page);
  for (const title of await links.allInnerTexts()) {
    // Each page brings its own time, so that the test keeps passing as the gallery grows.
    test.setTimeout(test.info().timeout + 60_000);
    await test.step(title, async () => {
      await openGalleryPage(page, title);
      // Waiting for a sample keeps the accessibility check from judging a page that has not
      // rendered yet.
      await expect(page.locator('[data-testid]').first()).toBeVisible();
      await expectAccessible(page);
    });
  }
});

test('open dialogs, lists and drawers meet WCAG level AA', async ({ page }) => {
  for (const [title, state] of [
    ['Popups and drawers', 'Confirmation'],
    ['Popups and drawers', 'Bottom drawer'],
    ['Popups and drawers', 'System alerts'],
    ['Popups and drawers', 'Drop-down'],
    ['Pickers', 'Chosen'],
    ['Fields', 'Date'],
  ] as const) {
    await test.step(state, async () => {
      // The page is loaded afresh for each state, which clears away the dialog or drawer that the
      // previous step left open.
      await openGalleryPage(page, title);
      await page.getByTestId(state).getByRole('button').first().click();
      await expectAccessible(page);
    });
  }
});

test('a form in outside HTML cannot break its rendering', async ({ page }) => {
  await openGalleryPage(page, 'Layout and widgets');
  await expect(page.getByTestId('Untrusted HTML')).toContainText('Horaires d’été');
});
