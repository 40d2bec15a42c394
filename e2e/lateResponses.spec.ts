import { demoAccounts } from '../server/demo/accounts';
import { expect, holdRequests, test, untilLaunched } from './guide';
import { button } from './steps/controls';
import { openPost, passGates } from './steps/fanWall';
import { VENUE_LINK } from './steps/livelyVenue';

test('a like that is on its way stays on when the post is opened, and counts once', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.main, VENUE_LINK);
  await passGates(page);
  const thumb = button(page, /J'aime$/).first();
  await expect(thumb).toHaveText("9 J'aime");
  const deliverLike = await holdRequests(page, /\/unlike$/);
  await thumb.click();

  await openPost(page, 'La tarte aux pralines');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(thumb).toHaveAttribute('aria-pressed', 'false');
  deliverLike();
  await expect(thumb).toHaveText("8 J'aime");
});

test('a heart that is pressed while the favourites load stays on', async ({ page, guide }) => {
  await guide.signIn(page, demoAccounts.newcomer);
  const loadFavourites = await holdRequests(page, /account\/favorites$/);
  await holdRequests(page, /favorites\/add/);
  await page.goto(VENUE_LINK);
  await button(page, 'Ajouter aux favoris').first().click();
  loadFavourites();
  await untilLaunched(page);
  await expect(button(page, 'Retirer des favoris').first()).toBeVisible();
});
