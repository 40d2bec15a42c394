import type { Account } from '../accounts/Account';
import { findAccount } from '../accounts/accounts';
import { avatarURLOf, fullNameOf } from '../accounts/serializePerson';
import { viewerOf } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { linkedPageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { translate } from '../http/translate';
import { maySee } from '../profiles/privacy';
import type { World } from '../world/World';
import { activeCheckIn } from './checkIns';
import { favorites } from './favorites';
import type { Item } from './Item';
import { findItem } from './items';

export const followerCounts = (world: World): Map<number, number> => {
  const counts = new Map<number, number>();
  for (const [userID, liked] of Object.entries(favorites(world))) {
    if (!findAccount(world, userID)) continue;
    for (const { item_id } of liked) counts.set(item_id, (counts.get(item_id) ?? 0) + 1);
  }
  return counts;
};

/** The app doesn't link to the profile of a follower with this username. */
const anonymousFollower = (c: Context, id: string) => ({
  id,
  full_name: translate(c, 'Anonyme', 'Anonymous'),
  avatar: null,
  username: 'anonymous',
  check_ins: [],
});

const serializeFollower = (c: Context, account: Account, item: Item, position: number) => {
  const viewer = viewerOf(c);
  const shows = (setting: 'favorites_privacy_display' | 'checkins_privacy_display') =>
    viewer ? maySee(c, account, setting) : account.settings[setting] === 'public';
  // The item's owner has to know the followers, in order to choose who gets a notification.
  const isOwner = !!viewer && viewer.id === item.owner_id;
  // Someone who hides their favourites still counts, under an id that doesn't lead to their profile.
  if (!isOwner && !shows('favorites_privacy_display'))
    return anonymousFollower(c, `anonymous-${item.id}-${position}`);

  const isHere = activeCheckIn(c.var.world, account.id)?.venue_id === item.id;
  return {
    id: account.id,
    full_name: fullNameOf(account),
    ...(viewer && account.settings.account_display_email && { email: account.email }),
    avatar: avatarURLOf(c, account),
    username: account.username,
    check_ins: isHere && shows('checkins_privacy_display') ? [{ venue_id: item.id, active: true }] : [],
  };
};

export const followerRoutes = router().get('/core/data/:type{places|events}/:id/followers', (c) => {
  const { world } = c.var;
  const item = findItem(world, c.req.param('type'), c.req.param('id'));
  if (!item) throw notFound();

  const followers = Object.entries(favorites(world))
    .flatMap(([userID, liked]) => {
      const account = findAccount(world, userID);
      const favorite = liked.find(({ item_id }) => item_id === item.id);
      return account && favorite ? { account, created_at: favorite.created_at } : [];
    })
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .map(({ account, created_at }, position) => ({
      ...serializeFollower(c, account, item, position),
      created_at,
    }))
    // Those who are there right now come first, or nobody would see them on a later page.
    .sort((a, b) => b.check_ins.length - a.check_ins.length);
  return c.json(linkedPageOf(c, followers, pageRequest(queryOf(c))));
});
