/*
 * Times how long an item's screen takes to open for the first and for the second time after a
 * reload, then counts the renders of the app's shell. The item is first visited through its link
 * and so is at hand for the timings. Both timed runs start with their own reload, and they leave
 * the item's screen open. The counts at the end therefore need one more reload.
 */
import { goToTab, skipLanding, startAsAdult } from '../e2e/guide';
import { inPage, timeUntil, withApp } from './harness/browser';
import { compareTimings } from './harness/compare';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

const ITEM = { name: 'Le Clos Barnabé', slug: 'le-clos-barnabe' };
/** In milliseconds: long enough for the later chunk to load and for a transition to end. */
const SETTLE = 1200;

export const measure = () =>
  withApp(async (page) => {
    const heading = page.getByRole('heading', { name: ITEM.name });
    const open = inPage.navigate('itemFullInformation', {
      itemID: -1,
      itemType: 'places',
      itemSlug: ITEM.slug,
    });
    const isOpen = inPage.hasHeading(ITEM.name);

    const relaunch = async () => {
      await page.goto('/');
      await skipLanding(page);
      await page.waitForTimeout(SETTLE);
    };
    const openFirst = async () => {
      await relaunch();
      return timeUntil(page, open, isOpen);
    };
    // Only the second opening is timed. The first one and the way back home are preparation,
    // repeated after a reload in each run.
    const openAgain = async () => {
      await openFirst();
      await page.waitForTimeout(SETTLE);
      await page.evaluate(inPage.navigate('home'));
      // Without this wait the old heading could still satisfy `isOpen`, and the timing would end
      // at once.
      await page.waitForFunction(`!${isOpen}`);
      return timeUntil(page, open, isOpen);
    };

    // The link persists the item, so no opening waits for a response.
    await startAsAdult(page, `/category/bouchons/item/${ITEM.slug}`);
    await heading.waitFor();
    await page.waitForTimeout(SETTLE);
    await compareTimings(
      [
        { label: 'A later screen, opened for the second time', run: openAgain },
        { label: 'for the first time', run: openFirst, atMost: 1.5 },
      ],
      5,
    );

    // The pause in `relaunch` also keeps late renders of the launch out of the count.
    await relaunch();
    const tabChange = await countCalls(page, ['App', 'TabBarButton'], () => goToTab(page, 'Notifications'));
    reportCount('A change of tab: renders of the shell', tabChange.App, 0);
    reportCount('of tab buttons', tabChange.TabBarButton);
    const unrelated = await countCalls(page, ['App'], () =>
      page.evaluate(inPage.dispatch({ type: 'UNRELATED' })),
    );
    reportCount('An unrelated action: renders of the shell', unrelated.App, 0);
  });
