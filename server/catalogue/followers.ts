import { findAccount } from '../accounts/accounts';
import { viewerOf } from '../accounts/viewer';
import { router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { linkedPageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { imageURL } from '../images/imageURL';
import type { World } from '../world/World';
import { activeCheckIn } from './checkIns';
import { favorites } from './favorites';
import { findItem } from './items';

export const followerCounts = (world: World): Map<number, number> => {
  const counts = new Map<number, number>();
  for (const [userID, liked] of Object.entries(favorites(world))) {
    if (!findAccount(world, userID)) continue;
    for (const { item_id } of liked) counts.set(item_id, (counts.get(item_id) ?? 0) + 1);
  }
  return counts;
};

export const followerRoutes = router().get('/core/data/:type{places|events}/:id/followers', (c) => {
  viewerOf(c);
  const { world } = c.var;
  const item = findItem(world, c.req.param('type'), c.req.param('id'));
  if (!item) throw notFound();

  const followers = Object.entries(favorites(world)).flatMap(([userID, liked]) => {
    const account = findAccount(world, userID);
    const favorite = liked.find(({ item_id }) => item_id === item.id);
    if (!account || !favorite) return [];
    const checkIn = activeCheckIn(world, userID);
    return {
      id: account.id,
      full_name: `${account.first_name} ${account.last_name}`,
      email: account.email,
      avatar: account.avatar && imageURL(c, account.avatar),
      created_at: favorite.created_at,
      username: account.username,
      check_ins: checkIn ? [{ venue_id: checkIn.venue_id, active: true }] : [],
    };
  });
  // Those who are there right now come first, or nobody would see them on a later page.
  const presence = ({ check_ins }: (typeof followers)[number]) => Number(check_ins[0]?.venue_id === item.id);
  followers.sort((a, b) => presence(b) - presence(a) || b.created_at.localeCompare(a.created_at));
  return c.json(linkedPageOf(c, followers, pageRequest(queryOf(c))));
});
