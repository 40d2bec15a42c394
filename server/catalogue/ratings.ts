/*
 * Stores one rating per user and item, and works out the average an item shows. The seeded average
 * and count on the item are never altered: ratingOf adds the stored ratings on each call, so a
 * changed rating needs no correction of an earlier total.
 */
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { invalidFields, notFound } from '../http/HttpError';
import { readBody } from '../http/readBody';
import { slice, type World } from '../world/World';
import { seedRatings } from './demo/activity';
import type { Item } from './Item';
import { findItem } from './items';

/** Ratings are keyed by item id, then by user id. */
const ratings = slice<Record<string, Record<string, number>>>('ratings', seedRatings);

/** Combines the item's seeded rating with those that users have added. */
export const ratingOf = (world: World, item: Item) => {
  const given = Object.values(ratings(world)[item.id] ?? {});
  if (given.length === 0) return item.rating;
  const count = item.rating.count + given.length;
  // The average times the count restores the seeded sum. An average of 4 from 3 ratings and a new
  // 5 give 17 / 4 = 4.25.
  const sum = item.rating.average * item.rating.count + given.reduce((total, rating) => total + rating, 0);
  return { average: Math.round((sum / count) * 100) / 100, count };
};

export const ratingBy = (world: World, item: Item, userID: string | undefined): number | undefined =>
  userID === undefined ? undefined : ratings(world)[item.id]?.[userID];

export const ratingRoutes = router().post('/core/data/:type{places|events}/:id/rate', async (c) => {
  const user = signedInUser(c);
  const { world } = c.var;
  const item = findItem(world, c.req.param('type'), c.req.param('id'));
  if (!item) throw notFound();
  const rating = Number((await readBody(c)).rating);
  if (!Number.isInteger(rating) || rating < 1 || rating > 5)
    throw invalidFields({ rating: ['From 1 to 5.'] });
  // Keying by user makes a second rating replace the first.
  (ratings(world)[item.id] ??= {})[user.id] = rating;
  return c.json({ data: {} });
});
