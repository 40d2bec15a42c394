import { modelCache } from '@/core/store/modelCache';

import type { Category } from '../categories/Category';
import type { ItemAddressRecord } from './Address';
import { Event } from './Event';
import type { ItemRecord } from './itemRecord';
import { Place } from './Place';

type Lookup<Value> = { get(id: number): Value | undefined };
type Locale = string | null | undefined;

/** Item components take this type. `isAnEvent` discriminates it. */
export type ItemPropType = Place | Event;

const modelOf = modelCache(
  (
    record: ItemRecord,
    categories: Lookup<Category>,
    venueAddress: ItemAddressRecord | undefined,
    locale: Locale,
  ): ItemPropType | null => {
    const getCategories = () =>
      record.category_id.map((id) => categories.get(id)).filter((category) => !!category);
    switch (record.type) {
      case 'place':
        return Place.fromJSON(record, getCategories(), locale);
      case 'event': {
        const address = venueAddress ?? record.address;
        return Event.fromJSON({ ...record, address }, getCategories(), locale);
      }
      default:
        // Posts and visits may refer to things other than items.
        return null;
    }
  },
);

export class ItemFactory {
  /**
   * Returns the model of a record, or null when it can't be displayed. It is cached until the record, the categories
   * or the locale change, so calling this is cheap.
   * @param records An event's place is looked up here, because the event takes its address.
   */
  static fromSerialization(
    record: ItemRecord,
    categories: Lookup<Category>,
    records: Lookup<ItemRecord>,
    locale: Locale,
  ) {
    const venue = record.type === 'event' && record.place_id ? records.get(record.place_id) : undefined;
    return modelOf(record, categories, venue?.address, locale);
  }
}
