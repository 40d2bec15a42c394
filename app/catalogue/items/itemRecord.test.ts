/*
 * Checks how server items become place and event records, and what happens to input that is
 * missing, malformed or unknown. Each test spreads its own fields over one small valid place, so a
 * failure points to those fields. Small builders supply sections and attribute values in the
 * server's shape, and the expectations compare the parsed record, or undefined when the whole item
 * is rejected. The last test also sends a record through the persistence encoding and back.
 */
import { createStateEncoding } from '@/core/store/persistence/stateEncoding';

import type { ServerSection } from '../sections/parseItemSection';
import { itemsParser, parseEvent, parsePlace, type ServerItem } from './itemRecord';

const bar: ServerItem = {
  id: 7,
  item_type: 'places',
  slug: 'le-zinc',
  translations: [{ locale: 'fr', name: ' Le Zinc ' }],
  rating: { average: 4, count: 2 },
};

type Value = Partial<ServerSection['attribute_values'][number]>;

/**
 * Each value is spread over the defaults, so a test overrides only what it needs. The spread is
 * shallow: an `attribute` from `valueOf` replaces the default one whole, and its id is then 1
 * instead of 100 plus the index.
 */
const section = (slug: string, ...values: Value[]): ServerSection => ({
  id: 1,
  slug,
  mobile_display_order: 1,
  translations: [],
  attribute_values: values.map((value, index) => ({
    id: index,
    attribute: { id: 100 + index },
    attributable: { value: 0 },
    mobile_display_order_in_section: index,
    ...value,
  })),
});

/**
 * The cast lets tests pass attributables that the server type forbids, such as null or an object
 * without its fields.
 */
const valueOf = (field: string, attributable: object | null, attribute: object = {}) =>
  ({
    attributable_type: `DataManagement\\Models\\${field}`,
    attributable,
    attribute: { id: 1, ...attribute },
  }) as Value;

/**
 * A second interval of the same day goes into `more` as `time_2_from` and `time_2_to`. Without any
 * times the day counts as closed, not as unknown.
 */
const opening = (default_label: string, time_1_from?: string, time_1_to?: string, more: object = {}) =>
  valueOf('TwoTimeIntervalField', { time_1_from, time_1_to, ...more }, { default_label });

const time = (hours: number, minutes = 0) => ({ hours, minutes, seconds: 0 });
const content = [{ locale: 'fr', content: 'Oui' }];

// Nine values go into the first section and six come out: the null interval, the select without
// items and the unknown type disappear without failing the item.
test('parses each attribute type, and drops unknown ones', () => {
  const range = { prefix: '', suffix: '€', translations: [{ locale: 'en', prefix: 'from', suffix: '€' }] };
  const place = parsePlace({
    ...bar,
    sections: [
      section(
        'practical',
        valueOf('RawTextField', { translations: content }),
        valueOf('HtmlField', { translations: content }),
        valueOf('BooleanField', { value: 1 }),
        valueOf('SelectField', { items: [{ id: 31, translations: content }] }),
        valueOf('NumberRangeField', { value: 12 }, { range }),
        valueOf('TimeIntervalField', { time_from: '10:00:00', time_to: '18:00:00' }),
        valueOf('TimeIntervalField', null),
        valueOf('SelectField', {}),
        valueOf('HologramField', { value: 1 }),
      ),
      section('more', valueOf('SelectField', { items: [{ id: 32, translations: content }] })),
    ],
  });
  const inFrench = { translations: { fr: { content: 'Oui' } } };
  expect(place?.sections[0]?.attributes.map(({ type, value }) => [type, value])).toEqual([
    ['RAW_TEXT', inFrench],
    ['HTML', inFrench],
    ['BOOLEAN', true],
    ['SELECT', [{ id: 31, ...inFrench }]],
    ['NUMBER_RANGE', { ...range, value: 12, translations: { en: { prefix: 'from', suffix: '€' } } }],
    ['ONE_TIME_INTERVAL', [{ from: '10:00:00', to: '18:00:00' }]],
  ]);
  // Option 31 comes from the first section and 32 from the second, so the ids are gathered across
  // sections.
  expect(place?.attribute_values).toEqual([31, 32]);
});

test('reads the opening schedule from the first section of opening hours', () => {
  // Tuesday's first interval has no closing time, so only its afternoon remains. A label that
  // names two days counts for just one of them, here sunday, and monday keeps its own ranges. The
  // label "holidays" names no weekday and is skipped.
  const hours = section(
    'bar_opening_hours',
    opening('monday', '10:00:00', '12:30:00', { time_2_from: '14:00:00', time_2_to: '18:00:00' }),
    opening('tuesday', '10:00:00', '', { time_2_from: '14:00:00', time_2_to: '18:00:00' }),
    opening('from sunday to monday'),
    opening('holidays', '10:00:00', '12:00:00'),
  );
  // Both of the last two slugs mark opening hours, but only the first such section is read, so
  // friday must not appear.
  const place = parsePlace({
    ...bar,
    sections: [section('menu'), hours, section('horaires', opening('friday'))],
  });
  const afternoon = { opening: time(14), closing: time(18) };
  expect(place?.opening_schedule).toEqual({
    monday: [{ opening: time(10), closing: time(12, 30) }, afternoon],
    tuesday: [afternoon],
    sunday: [],
  });
  // A section without values gives no schedule at all, because an empty object would be a schedule
  // in which each day is unknown.
  expect(parsePlace({ ...bar, sections: [section('horaires')] })?.opening_schedule).toBeUndefined();
});

// A `categories` list wins over `category_id` even when it is empty; the single id counts only
// when the list is missing.
test.each<[Partial<ServerItem>, number[]]>([
  [{ categories: [], category_id: 7 }, []],
  [{ category_id: 7 }, [7]],
  [{ categories: [{ id: 3 }, { id: 4 }], category_id: 7 }, [3, 4]],
  [{}, []],
])('finds the categories in %j', (given, ids) => {
  expect(itemsParser({ ...bar, ...given })?.category_id).toEqual(ids);
});

test('treats the string NULL in an address as missing', () => {
  const address = {
    address_street: 'NULL',
    district: 'NULL',
    district_object: { id: 3, name: 'Presqu’île' },
    city: { id: 1, translations: [{ locale: 'fr', name: 'Lyon' }] },
    lat: 'abc',
    lng: '4.83',
  };
  // A district given as NULL also discards the valid `district_object`. The unreadable latitude
  // becomes 0, while the longitude is parsed from its string.
  expect(parsePlace({ ...bar, address })?.address).toEqual({
    street: null,
    district: null,
    district_object: null,
    postal_code: null,
    city: { id: 1, translations: { fr: { name: 'Lyon' } } },
    country: null,
    latitude: 0,
    longitude: 4.83,
  });
});

test('returns undefined for a malformed item', () => {
  // Each of these makes a parsing step throw. In the last one the boolean is a valid attribute,
  // but it can't be read as the opening hours of monday.
  const broken: object[] = [
    { categories: 'bars' },
    { gallery: {} },
    { address: { city: { id: 1 } } },
    { sections: [{ ...section('menu'), translations: undefined }] },
    { sections: [section('menu', valueOf('RawTextField', null))] },
    { sections: [section('menu', valueOf('NumberRangeField', { value: 1 }))] },
    {
      sections: [section('horaires', valueOf('BooleanField', { value: 1 }, { default_label: 'monday' }))],
    },
  ];
  // One bad field costs the whole item, and the error doesn't reach the caller.
  expect(broken.map((fields) => parsePlace({ ...bar, ...fields }))).toEqual(broken.map(() => undefined));
});

test('drops malformed optional fields that would throw while rendering', () => {
  const price = valueOf(
    'NumberRangeField',
    { value: 1 },
    { range: { prefix: 5, suffix: {}, translations: [] } },
  );
  const dates = [{ starting_at: '2026-03-05T18:00:00.000Z' }];
  // The `object` type hides the wrong field types from the compiler, so that they reach the
  // parser.
  const fields: object = {
    dates: [null, ...dates],
    sections: [section('menu', { ...price, ...({ mobile_display_alignment: 3 } as object) })],
  };
  // Here the item survives: the null date is filtered out, and the alignment, prefix and suffix of
  // the wrong type become undefined.
  expect(parseEvent({ ...bar, ...fields })).toMatchObject({
    dates,
    sections: [
      { attributes: [{ display_alignment: undefined, value: { prefix: undefined, suffix: undefined } }] },
    ],
  });
  // A string has no `filter` method, so dates that aren't a list reject the event instead of being
  // dropped.
  expect(parseEvent({ ...bar, ...({ dates: 'soon' } as object) })).toBeUndefined();
});

test('treats an untyped item as an event, whose record survives persistence', () => {
  const [cover, inside] = [1, 2].map((id) => ({ id, path: `${id}.png`, url: `https://pictures/${id}.png` }));
  const dates = [{ starting_at: '2026-03-05T18:00:00.000Z' }];
  // The explicit undefined overrides the type "places" that comes from `bar`.
  const event = itemsParser({
    ...bar,
    item_type: undefined,
    cover_image: cover,
    gallery: { images: inside ? [inside] : [] },
    dates,
    place_id: 5,
  });
  expect(event).toMatchObject({
    type: 'event',
    dates,
    place_id: 5,
    translations: { fr: { name: 'Le Zinc' } },
  });
  expect(event?.images.map(({ id }) => id)).toEqual([1, 2]);

  const encoding = createStateEncoding([], () => undefined);
  // The strict comparison tells a key that holds undefined from a missing key, so the encoding has
  // to keep the optional fields that the server left out.
  expect(encoding.fromText(encoding.toText(event))).toStrictEqual(event);
  expect(parseEvent(bar, true)?.incomplete).toBe(true);
});
