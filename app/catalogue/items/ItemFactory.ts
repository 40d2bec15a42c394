import { modelCache } from '@/core/store/modelCache';

import type { Category } from '../categories/Category';
import type { ItemAddressRecord } from './Address';
import { Event } from './Event';
import type { ItemRecord } from './itemRecord';
import { Place } from './Place';

type Lookup<Value> = { get(id: number): Value | undefined };
type Locale = string | null | undefined;

/** What views of an item take. `isAnEvent` tells the two apart. */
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
        // Posts and visits may belong to other things.
        return null;
    }
  },
);

export class ItemFactory {
  /**
   * The model of a record, or null when it can't be shown. It is built once, and again when the record, the
   * categories or the locale are others; so ask for it wherever you need it.
   * @param records Where the place of an event is found: the event takes its address.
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
