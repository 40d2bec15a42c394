/*
 * Compares the time to open an item from the favourites with that of an empty modal screen, which
 * shows what the item's own content costs. Then it leaves the item open and counts how many of its
 * parts render when a different item changes.
 */
import { goToTab } from '../e2e/guide';
import { demoAccounts } from '../server/demo/accounts';
import { inPage, timeUntil, withApp } from './harness/browser';
import { compareTimings } from './harness/compare';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

/** In milliseconds: long enough for a transition to end and for the responses to arrive. */
const SETTLE = 900;

/**
 * Returns an expression as text for the page to evaluate, which is why a `!` can be put before it.
 */
const { hasHeading } = inPage;

export const measure = () =>
  withApp(async (page, guide) => {
    await guide.startAs(page, demoAccounts.main);
    await goToTab(page, 'Favoris');
    const row = page.getByRole('button', { name: /Chez Marthe et Gustin/ });
    // The click runs inside the page and finds its target by a CSS selector, so the row gets an
    // attribute to be found by.
    await row.evaluate((element) => element.setAttribute('data-bench', 'row'));
    const openItem = inPage.click('[data-bench=row]');

    // The clock stops at the heading; settling and going back are not timed. The heading must be
    // gone before the next round, or that round would end at once.
    const timeOpening = async (open: string, title: string) => {
      const time = await timeUntil(page, open, hasHeading(title));
      await page.waitForTimeout(SETTLE);
      await page.goBack();
      await page.waitForFunction(`!${hasHeading(title)}`);
      return time;
    };
    const openEmptyScreen = inPage.navigate('fullScreenGalleryView', { title: 'Empty', images: [] });
    await compareTimings([
      { label: 'An empty screen of the modal stack', run: () => timeOpening(openEmptyScreen, 'Empty') },
      {
        label: 'an item, from the press to its name',
        run: () => timeOpening(openItem, 'Chez Marthe et Gustin'),
        atMost: 3,
      },
    ]);

    // This opening stays on screen, and the wait keeps its own renders out of the count.
    await page.evaluate(openItem);
    await page.waitForTimeout(2 * SETTLE);
    const parts = [
      'OpenedItem',
      'ItemHeader',
      'ItemSocialBar',
      'FollowersButton',
      'AboutTabContent',
      'ReviewsTabContent',
    ] as const;
    const otherItemLiked = { type: 'MARK_ITEM_AS_FAVORITE', phase: 'success', meta: { itemID: 1202 } };
    const renders = await countCalls(page, [...parts], () => page.evaluate(inPage.dispatch(otherItemLiked)));
    reportCount(
      'A change to another item: renders in the open one',
      parts.reduce((sum, part) => sum + renders[part], 0),
      0,
    );
  });
