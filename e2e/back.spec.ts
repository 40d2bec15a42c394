/*
 * Checks how screens, drawers and popups map to the browser's history: what Back closes, which
 * address is shown and how many entries remain. Two tests use the popups fixture, which serves the
 * gallery from a server of its own, and the others run the app. A new page starts at about:blank,
 * so arriving there after a number of Backs proves that no extra entry was left behind.
 */
import type { Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { startServer } from '../server/index';
import {
  test as base,
  expect,
  expectDepth,
  goBack,
  goToTab,
  persistedText,
  startAsAdult,
  tab,
} from './guide';
import { button, heading } from './steps/controls';
import { VENUE_LINK } from './steps/livelyVenue';
import { openTournament } from './steps/pronostics';

const ITEM_LINK = '/category/bouchons/item/le-clos-barnabe';

const test = base.extend<{ popups: Page }>({
  /** The gallery's page of popups and drawers, where no navigator has added to the history. */
  popups: async ({ page }, use) => {
    // Port 0 lets the system pick a free port, so servers of tests running side by side do not
    // collide. What follows use is the cleanup, which closes the page first so that it does not
    // call a stopped server.
    const { url, close } = await startServer({ port: 0, webRoot: 'dist/gallery', fresh: true });
    await page.goto(`${url}/?${new URLSearchParams({ page: 'Popups and drawers', locale: 'en' })}`);
    await use(page);
    await page.close();
    await close();
  },
});

const openConfirmation = (page: Page) =>
  page.getByTestId('Confirmation').getByRole('button', { name: 'Open', exact: true }).click();

test('Back closes a drawer or a popup, and leaves the page at once when all are closed', async ({
  popups: page,
}) => {
  // Two ways to open and three to close make six rounds on one page. Back follows Escape on
  // purpose: a popup closed by the key must take its history entry along, or the depth would not
  // return to 0.
  for (const open of [() => button(page, 'Open the drawer').click(), () => openConfirmation(page)]) {
    for (const close of [() => page.goBack(), () => page.keyboard.press('Escape'), () => page.goBack()]) {
      await open();
      await expectDepth(page, 1);
      await close();
      await expect(page.locator('[aria-modal]')).toHaveCount(0);
      await expectDepth(page, 0);
    }
  }
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('Back closes an alert on the first screen of the app', async ({ page, guide }) => {
  // Version 9.0.0 is meant to be above the app's own, which makes the alert open. The guide's fail
  // serves here to replace an answer, with status 200 and this body.
  const versions = { ios_minimum_version: '9.0.0', android_minimum_version: '9.0.0' };
  await guide.fail({ path: 'min_version', status: 200, body: JSON.stringify({ data: versions }) });
  await page.goto('/');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expectDepth(page, 1);
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(button(page, 'Oui')).toBeVisible();
});

test('an item link survives reloads, and leaves no extra entries in the history', async ({ page }) => {
  const heading = page.getByRole('heading', { name: 'Le Clos Barnabé' });
  await page.goto(ITEM_LINK);
  // A refusal is not remembered: after the reload the question comes again and can be answered
  // with yes.
  await button(page, 'Non').click();
  await expect(button(page, 'Continuer')).toBeVisible();
  await page.reload();
  await button(page, 'Oui').click();
  await expect(heading).toBeVisible();
  await expect(page).toHaveURL(new RegExp(ITEM_LINK));

  // The answer must be stored before the next reload, or the age question would stand in front of
  // the item again.
  await expect.poll(() => persistedText(page)).toContain('minimumAgeVerified true');
  await button(page, /^Photo 1/).click();
  // The item adds one step and the photo another. The reload closes the photo, and its step has to
  // go too, so that a single Back then leaves the item.
  await expectDepth(page, 2);
  await page.reload();
  await expect(heading).toBeVisible();
  await expectDepth(page, 1);
  await page.goBack();
  await expect(heading).toHaveCount(0);
  await expect(page).toHaveURL('/');
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('an item link that arrives again opens the item once, and Forward reopens it', async ({ page }) => {
  const headings = page.getByRole('heading', { name: 'Le Clos Barnabé', includeHidden: true });
  // The first one is the title of the bar, which only shows once the item has been scrolled.
  const heading = headings.last();
  await startAsAdult(page, ITEM_LINK);
  await expect(heading).toBeVisible();
  await expectDepth(page, 1);
  // A page cannot receive a link as a phone does, but a step forward in the history delivers one the same way.
  await page.evaluate(() => {
    // pushState fires no popstate of its own, so the event is dispatched by hand. Depth 2 is one
    // more than the current 1, which makes it look like a step forward. The app has to return to
    // depth 1 without opening the item twice.
    history.pushState({ depth: 2 }, '');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await expectDepth(page, 1);
  await page.goBack();
  // Hidden headings count as well, so a second copy of the item beneath the first would be
  // noticed.
  await expect(headings).toHaveCount(0);
  await page.goForward();
  await expect(heading).toBeVisible();
});

test('Back returns from the profile of a friend of a player to each screen on the way, as it was', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.main, VENUE_LINK);
  await openTournament(page);
  await goToTab(page, 'Classement');
  await page.getByRole('button', { name: /Idris Montel/ }).click();
  await goToTab(page, 'Pairvo');
  const friends = page.getByRole('tabpanel', { name: 'Pairvo' });
  await friends.getByText('Hugo Tavel').click();
  await expect(heading(page, 'Hugo Tavel')).toBeVisible();
  // The number falls by one for each screen left: 4 on the profile of Idris, 3 on the tournament.
  // Each must still show the tab that was open, Pairvo and then Classement.
  await goBack(page, 4);
  await expect(heading(page, 'Idris Montel')).toBeVisible();
  await expect(friends).toContainText('Total des Matchs : 4');
  await goBack(page, 3);
  await expect(tab(page, 'Classement')).toHaveAttribute('aria-selected', 'true');
});

test('a reset link stays in the address bar until the new-password screen is left', async ({
  page,
  guide,
}) => {
  const link = await guide.requestResetLink(demoAccounts.friend);
  await page.goto(link);
  await button(page, 'Oui').click();
  // Without exact, the label would also match a longer one that contains it, such as that of the
  // confirmation.
  await page.getByLabel('MOT DE PASSE', { exact: true }).fill('nouveau');
  await expect(page).toHaveURL(link);
  await button(page, 'Retour').click();
  await expect(page).toHaveURL('/');
});

test.describe('in a desktop window', () => {
  test.use({ viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

  test('drawers, popups and the app stay in a phone-wide column', async ({ popups: page }) => {
    // The column is centred: (1440 - 390) / 2 = 525. toMatchObject compares only x and width, so
    // the boxes may differ in height and vertical position.
    const column = { x: 525, width: 390 };
    await button(page, 'Open the drawer').click();
    await expect.poll(() => page.getByTestId('drawer').boundingBox()).toMatchObject(column);
    await button(page, 'Hide').click();
    await openConfirmation(page);
    await expect.poll(() => page.getByRole('dialog').boundingBox()).toMatchObject(column);

    // The same page now leaves the gallery for the app, whose tab bar must keep to the same
    // column.
    await startAsAdult(page);
    await expect.poll(() => page.getByRole('tablist').boundingBox()).toMatchObject(column);
  });
});
