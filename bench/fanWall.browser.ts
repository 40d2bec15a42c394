import type { Page } from '@playwright/test';

import { goToTab } from '../e2e/guide';
import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { inPage, timeUntil, withApp } from './harness/browser';
import { compareTimings } from './harness/compare';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

const LIKE = '[role=article] [aria-pressed]';
/** In milliseconds: long enough for a list to render its window. */
const SETTLE = 1500;

/** Replaces the wall's first page with `count` copies of its newest post, each with a photo of its own. */
const loadPosts = async (page: Page, count: number) => {
  await page.route(
    /\/posts\?/,
    async (route) => {
      const { data, meta } = await (await route.fetch()).json();
      const [post] = data;
      const posts = Array.from({ length: count }, (_, index) => ({
        ...post,
        id: index === 0 ? post.id : `copy-${index}`,
        images: [{ ...post.images[0], path: `coffee/${count}-${index}.png` }],
      }));
      await route.fulfill({ json: { data: posts, meta: { ...meta, total_records: count } } });
    },
    { times: 1 },
  );
  await page.getByRole('button', { name: 'Actualiser' }).press('Enter');
  await page.waitForTimeout(SETTLE);
};

export const measure = () =>
  withApp(async (page, guide) => {
    await guide.startAs(page, demoAccounts.main, `/category/bouchons/item/${LIVELY_VENUE.slug}`);
    await goToTab(page, 'Espace Fan');
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: 'Continuer' }).click();
    await page.locator(LIKE).first().waitFor();

    let thumbnails = 0;
    page.on('request', (request) => request.url().includes('/thumbnails/image/coffee/500-') && thumbnails++);
    await loadPosts(page, 500);
    reportCount('A wall of 500 posts: cards mounted', await page.getByRole('article').count(), 20);
    reportCount('thumbnails requested', thumbnails, 20);

    // A like changes its post twice: the thumb at the press, and the count at the response.
    const meta = { venueID: LIVELY_VENUE.id, postID: 'copy-1' };
    for (const phase of ['start', 'success']) {
      const like = inPage.dispatch({ type: 'FAN_WALL_LIKE_POST', phase, meta });
      const calls = await countCalls(page, ['FanWallEntry', 'PostCard'], () => page.evaluate(like));
      reportCount(`The ${phase} of a like: models built`, calls.FanWallEntry, 1);
      reportCount('cards rendered', calls.PostCard, 1);
    }

    const likeAmong = (count: number) => async () => {
      await loadPosts(page, count);
      const isLiked = await page.locator(LIKE).first().getAttribute('aria-pressed');
      const hasFlipped = `document.querySelector('${LIKE}').getAttribute('aria-pressed') !== '${isLiked}'`;
      return timeUntil(page, inPage.click(LIKE), hasFlipped);
    };
    await compareTimings(
      [
        { label: 'A like among 50 posts', run: likeAmong(50) },
        { label: 'among 500 posts', run: likeAmong(500), atMost: 2 },
      ],
      4,
    );

    await page
      .getByRole('button', { name: /^Ouvrir le post/ })
      .first()
      .press('Enter');
    await page.getByText('Garde-m’en une').waitFor();
    await page.waitForTimeout(SETTLE);
    const typing = await countCalls(page, ['CommentCell'], () =>
      page.getByRole('textbox').pressSequentially('Bravo'),
    );
    reportCount('Typing a comment: comment rows rendered', typing.CommentCell, 0);
  });
