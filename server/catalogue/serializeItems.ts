import { crc32 } from 'node:zlib';

import type { Account } from '../accounts/Account';
import { CITY_CENTRE } from '../demo/geography/centre';
import { metresBetween } from '../demo/geography/distance';
import type { Point } from '../demo/geography/quarters';
import type { Context } from '../http/Context';
import { serializeImage } from '../images/imageURL';
import type { Section } from './demo/attributes';
import { followerCounts } from './followers';
import type { Item } from './Item';
import { allItems } from './items';
import { ratingBy, ratingOf } from './ratings';

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** A collapsed section shows only its first row, so opening hours start with today. */
const withTodayFirst = (section: Section, today: number): Section => {
  // The slug of a section that a professional has created only contains the template's slug.
  if (!section.slug.includes('opening_hours')) return section;
  const values = section.attribute_values.map((value) => {
    const weekday = WEEKDAYS.indexOf(value.attribute.default_label ?? '');
    return { ...value, mobile_display_order_in_section: ((weekday - today + 7) % 7) + 1 };
  });
  values.sort((a, b) => a.mobile_display_order_in_section - b.mobile_display_order_in_section);
  return { ...section, attribute_values: values };
};

/** The id is derived from the path, so that it survives a change of the images' order. */
export const imageID = (path: string) => crc32(path);

/** Always serialises the complete item, because the app replaces its stored record with it. */
export const serializeItems = (
  c: Context,
  items: Item[],
  viewer?: Account,
  reference: Point = CITY_CENTRE,
) => {
  const { world } = c.var;
  const today = world.now().getDay();
  const followers = followerCounts(world);
  const hosted = allItems(world).filter(({ place_id, status }) => place_id && status === 'published');
  return items.map((stored) => {
    const { imagePaths, ...item } = stored;
    const [cover, ...images] = imagePaths.map((path) => serializeImage(c, imageID(path), path));
    const rating = ratingBy(world, stored, viewer?.id);
    return {
      ...item,
      sections: item.sections.map((section) => withTodayFirst(section, today)),
      ...(item.item_type === 'places' && {
        events: hosted.filter(({ place_id }) => place_id === item.id).map(({ id }) => ({ id })),
      }),
      cover_image: cover ?? null,
      gallery: { images },
      rating: ratingOf(world, stored),
      user_rating: rating === undefined ? null : { rating },
      followers_count: followers.get(item.id) ?? 0,
      distance: metresBetween(reference, item.address),
    };
  });
};
