import type { Account } from '../accounts/Account';
import { CITY_CENTRE } from '../demo/geography/centre';
import { metresBetween } from '../demo/geography/distance';
import type { Point } from '../demo/geography/quarters';
import type { Context } from '../http/Context';
import { serializeImage } from '../images/imageURL';
import { followerCounts } from './followers';
import type { Item } from './Item';
import { ratingBy, ratingOf } from './ratings';

/** Always serialises the complete item, because the app replaces its stored record with it. */
export const serializeItems = (
  c: Context,
  items: Item[],
  viewer?: Account,
  reference: Point = CITY_CENTRE,
) => {
  const { world } = c.var;
  const followers = followerCounts(world);
  return items.map((stored) => {
    const { imagePaths, ...item } = stored;
    const [cover, ...images] = imagePaths.map((path, index) =>
      serializeImage(c, item.id * 100 + index, path),
    );
    const rating = ratingBy(world, stored, viewer?.id);
    return {
      ...item,
      cover_image: cover ?? null,
      gallery: { images },
      rating: ratingOf(world, stored),
      user_rating: rating === undefined ? null : { rating },
      followers_count: followers.get(item.id) ?? 0,
      distance: metresBetween(reference, item.address),
    };
  });
};
