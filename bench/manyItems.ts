/*
 * Generates places in the server's format and passes them through the app's own parser, so that
 * benchmarks work on real records. Everything in a place is derived from its ID: the same ID gives
 * an equal record in each run, and different ranges of IDs give different places.
 */
import { itemsParser, type ServerItem } from '@/catalogue/items/itemRecord';

const inBoth = <Texts extends object>(texts: Texts) => ['fr', 'en'].map((locale) => ({ locale, ...texts }));

const WEEKDAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/**
 * The remainder lets places share their attribute definitions, while each value has its own ID.
 * For place 7, Monday is value 700 of attribute 0 and the phone is value 750 of attribute 50.
 */
const attribute = (id: number, type: string, label: string, attributable: unknown) => ({
  id,
  attributable_type: `DataManagement\\Models\\${type}`,
  mobile_display_attribute_label: true,
  mobile_display_type: 'split_col',
  mobile_display_alignment: 'left_right',
  mobile_display_order_in_section: id % 100,
  attribute: { id: id % 100, default_label: label, translations: inBoth({ label }) },
  attributable,
});

const section = (id: number, slug: string, attribute_values: ReturnType<typeof attribute>[]) => ({
  id,
  slug,
  mobile_display_order: 1,
  mobile_display_collapsable: false,
  translations: inBoth({ label: slug }),
  attribute_values,
});

/**
 * Place 7 uses the images 70 to 73, the first as its cover. The factor of ten keeps them apart
 * from those of place 8.
 */
const image = (id: number) => ({
  id,
  path: `terrace/${id}.png`,
  url: `https://city.test/images/terrace/${id}.png`,
});

/**
 * Place 120 gets category 0, tag 0 and the position 45.72, 4.843. As 100 and 77 share no factor, a
 * position repeats only after 7700 places, so 5000 of them have no two in the same spot.
 */
const place = (id: number) => ({
  id,
  item_type: 'places',
  slug: `place-${id}`,
  status: 'published',
  categories: [{ id: id % 40 }],
  address: { address_street: `${id} rue Neuve`, lat: 45.7 + (id % 100) / 1000, lng: 4.8 + (id % 77) / 1000 },
  sections: [
    section(
      id * 10,
      'opening_hours',
      WEEKDAYS.map((day, index) =>
        attribute(id * 100 + index, 'TwoTimeIntervalField', day, {
          time_1_from: '09:00:00',
          time_1_to: '23:00:00',
        }),
      ),
    ),
    section(
      id * 10 + 1,
      'practical_information',
      ['Phone', 'Site', 'Menu', 'Story'].map((label, index) =>
        attribute(id * 100 + 50 + index, 'RawTextField', label, {
          translations: inBoth({ content: `${label} of ${id}` }),
        }),
      ),
    ),
  ],
  cover_image: image(id * 10),
  gallery: { images: [1, 2, 3].map((index) => image(id * 10 + index)) },
  tags: [{ id: id % 30 }],
  translations: inBoth({ name: `Place ${id}`, description: 'A table by the window. '.repeat(10) }),
  rating: { average: 4, count: 12 },
  followers_count: 3,
  distance: id,
});

/** Returns parsed place records of 6 KB each, the size of those in the demo city. */
export const manyItems = (count: number, firstID = 1) =>
  Array.from({ length: count }, (_, index) => itemsParser(place(firstID + index) as ServerItem)).filter(
    (item) => item !== undefined,
  );
