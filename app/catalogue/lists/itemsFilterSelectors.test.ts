/*
 * Checks how the selector narrows items to a category and to the chosen filters, given either one
 * list or a list for each category. The factory turns fixture records into real models, so the
 * cases also run the model code that the filters read. A filter case starts from a selection with
 * nothing chosen and overrides one filter, then asks whether a list of one item survives. The
 * opening hours case sets the clock itself, and the cases with days depend on the local time zone
 * of the test run.
 */
import { Map, OrderedSet, Set } from 'immutable';

import { datesBetween } from '@/core/dates/dateRanges';

import { Category } from '../categories/Category';
import { ItemFactory, type ItemPropType } from '../items/ItemFactory';
import { eventRecord, placeRecord } from '../items/itemFixtures';
import type { ItemRecord } from '../items/itemRecord';
import type { AttributeRecord } from '../sections/sectionRecord';
import { getItemsForSelectedCategoryAndFilters } from './itemsFilterSelectors';

const category = (id: number, parent: Category | null = null, subcategories: number[] = []) =>
  new Category(id, '', '', null, undefined, undefined, null, id, 'LIST', true, parent, subcategories);

/**
 * The tree has three levels: 1 holds 11 and 12, and 12 holds 13. Category 2 stands alone, as a
 * main category without subcategories.
 */
const goingOut = category(1, null, [11, 12]);
const clubs = category(12, goingOut, [13]);
const categories = Map(
  [goingOut, category(11, goingOut), clubs, category(13, clubs), category(2)].map((each) => [each.id, each]),
);

const modelOf = (record: ItemRecord) => {
  const item = ItemFactory.fromSerialization(record, categories, Map(), 'fr');
  if (!item) throw new Error('The record has no model');
  return item;
};

/**
 * Each filter is empty here, so it sets no condition, and a test fails or passes only through what
 * it overrides.
 */
const noSelection = {
  selectedFilterTags: Map<number, Set<number>>(),
  selectedFilterAttributes: Map<number, Set<number>>(),
  selectedFilterBooleans: Set<number>(),
  selectedFilterNumberRange: Map<number, { id: number; min: number; max: number }>(),
  selectedFilterDates: Map<number, OrderedSet<string>>(),
  selectedFilterCityDistrict: {},
  selectedFilterOpeningStatus: 'STATUS_FILTER_ALL' as const,
};

type Choice = Partial<Parameters<typeof getItemsForSelectedCategoryAndFilters>[0]>;

/**
 * `items` is spread last, so a choice cannot replace the one record under test.
 */
const passes = (record: ItemRecord, choice: Choice) =>
  getItemsForSelectedCategoryAndFilters({ ...noSelection, ...choice, items: [modelOf(record)] }).length > 0;

const idsOf = (items: Iterable<ItemPropType>) => Array.from(items, ({ id }) => id);

/**
 * Each attribute gets a section of its own, so conditions on several attributes have to count
 * across sections.
 */
const withAttributes = (...attributes: Pick<AttributeRecord, 'attribute_id' | 'type' | 'value'>[]) =>
  placeRecord({
    sections: attributes.map((attribute, id) => ({
      id,
      slug: '',
      display_order: 1,
      display_collapsable: false,
      translations: {},
      attributes: [
        { id, display_label: true, display_order: 1, translations: {}, ...attribute } as AttributeRecord,
      ],
    })),
  });

const yes = (attribute_id: number, value = true) => ({ attribute_id, type: 'BOOLEAN' as const, value });
/**
 * The value is unknown so that cases can pass the strings and nulls that a server may send.
 */
const number = (attribute_id: number, value: unknown) => ({
  attribute_id,
  type: 'NUMBER_RANGE' as const,
  value: { value: value as number },
});
/**
 * The district name is the same for all addresses, so only the ids can tell two of them apart.
 */
const address = (city: number, district: number) => ({
  latitude: 0,
  longitude: 0,
  street: null,
  district: 'Nord',
  postal_code: null,
  district_object: { id: district, name: 'Nord' },
  city: { id: city, translations: {} },
  country: null,
});

/**
 * Filter 1 accepts 1 or 2, and filter 2 needs 7. Ids [2, 7] meet both, while [1, 2] meet the first
 * twice and still fail on the second.
 */
const tags = Map([
  [1, Set([1, 2])],
  [2, Set([7])],
]);
const range = (id: number, min: number, max: number): [number, { id: number; min: number; max: number }] => [
  id,
  { id, min, max },
];

// Each failing record comes close to passing. For the booleans, 3 is true, 4 is false and 5 was
// not asked for, so one of two counts. For the ranges, '10' is parsed and lies on the upper end of
// 0 to 10, while null becomes NaN and must not pass as 0. The option filter must ignore matching
// ids that are only tags.
test.each<[string, Choice, passing: ItemRecord, failing: ItemRecord]>([
  [
    'a tag of each filter',
    { selectedFilterTags: tags },
    placeRecord({ tags: [2, 7] }),
    placeRecord({ tags: [1, 2] }),
  ],
  [
    'an option of each filter',
    { selectedFilterAttributes: tags },
    placeRecord({ attribute_values: [7, 1] }),
    placeRecord({ tags: [2, 7] }),
  ],
  [
    'all that must be true',
    { selectedFilterBooleans: Set([3, 4]) },
    withAttributes(yes(4), yes(3)),
    withAttributes(yes(3), yes(4, false), yes(5)),
  ],
  [
    'each range, with its ends',
    { selectedFilterNumberRange: Map([range(3, 0, 10), range(4, 5, 5)]) },
    withAttributes(number(3, '10'), number(4, 5)),
    withAttributes(number(3, null), number(4, 5)),
  ],
  [
    'the city, chosen as a text',
    { selectedFilterCityDistrict: { cityID: '12' as unknown as number } },
    placeRecord({ address: address(12, 1) }),
    placeRecord(),
  ],
  [
    'the district',
    { selectedFilterCityDistrict: { cityID: 12, districtID: 3 } },
    placeRecord({ address: address(12, 3) }),
    placeRecord({ address: address(12, 4) }),
  ],
])('filters by %s', (_what, choice, passing, failing) => {
  expect([passes(passing, choice), passes(failing, choice)]).toEqual([true, false]);
});

describe('with fake timers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('notices that a place has closed although nothing else has changed', () => {
    const evening = [
      { opening: { hours: 18, minutes: 0, seconds: 0 }, closing: { hours: 23, minutes: 0, seconds: 0 } },
    ];
    // The date used below, 29 March 2026, is a Sunday; months count from 0, so 2 is March.
    const bar = modelOf(placeRecord({ opening_schedule: { sunday: evening } }));
    // Both calls for a status get this same array, so a result memoized on the arguments alone
    // would still show the bar as open after 23:00. The event has no opening hours and is listed
    // as closed both times.
    const items = [bar, modelOf(eventRecord())];
    const shown = (selectedFilterOpeningStatus: 'STATUS_FILTER_OPEN_NOW' | 'STATUS_FILTER_CLOSED') =>
      idsOf(getItemsForSelectedCategoryAndFilters({ ...noSelection, items, selectedFilterOpeningStatus }));
    jest.setSystemTime(new Date(2026, 2, 29, 22, 59));
    expect([shown('STATUS_FILTER_OPEN_NOW'), shown('STATUS_FILTER_CLOSED')]).toEqual([[1], [2]]);
    jest.setSystemTime(new Date(2026, 2, 29, 23, 1));
    expect([shown('STATUS_FILTER_OPEN_NOW'), shown('STATUS_FILTER_CLOSED')]).toEqual([[], [1, 2]]);
  });
});

describe('with selected days', () => {
  const daysFrom = (from: Date, to = from) =>
    OrderedSet(datesBetween(from, to).map((day) => day.toISOString()));
  // Each argument becomes a separate filter with its index as the id, so days in one argument are
  // alternatives and two arguments must both match.
  const on = (...filters: OrderedSet<string>[]) => ({
    selectedFilterDates: Map(filters.map((days, id) => [id, days])),
  });
  const eventOn = (starting_at: string, ending_at: string) =>
    eventRecord({ dates: [{ starting_at, ending_at }] });

  // Days are built in local time, and the expected results fit a zone at +01:00 in winter and
  // +02:00 in summer. There, 20:00 at -05:00 on 31 March is 03:00 on 1 April, so the event belongs
  // to April only. The time of a chosen day does not matter: 23:59 stands for all of 31 March, but
  // not for the minute after. Clock changes rule out steps of 24 hours: from midnight on 25
  // October 2026 such a step ends at 23:00 on the same day and misses the 26th.
  test.each<[string, ItemRecord, days: Date[], boolean]>([
    [
      'ends at midnight',
      eventOn('2026-03-30T20:00:00+02:00', '2026-03-31T00:00:00+02:00'),
      [new Date(2026, 2, 31)],
      true,
    ],
    [
      'begins a minute later',
      eventOn('2026-04-01T00:00:00+02:00', '2026-04-01T02:00:00+02:00'),
      [new Date(2026, 2, 31, 23, 59)],
      false,
    ],
    [
      'lies across the end of a month',
      eventOn('2026-02-28T22:00:00+01:00', '2026-03-01T03:00:00+01:00'),
      [new Date(2026, 2, 1)],
      true,
    ],
    [
      'is on the next day here',
      eventOn('2026-03-31T20:00:00-05:00', '2026-03-31T22:00:00-05:00'),
      [new Date(2026, 3, 1)],
      true,
    ],
    [
      'is only there on that day',
      eventOn('2026-03-31T20:00:00-05:00', '2026-03-31T22:00:00-05:00'),
      [new Date(2026, 2, 31)],
      false,
    ],
    [
      'is on the day after the clocks went back',
      eventOn('2026-10-26T00:30:00+01:00', '2026-10-26T01:00:00+01:00'),
      [new Date(2026, 9, 24), new Date(2026, 9, 26)],
      true,
    ],
    [
      'is on the day after the clocks went forward',
      eventOn('2026-03-30T00:30:00+02:00', '2026-03-30T01:00:00+02:00'),
      [new Date(2026, 2, 28), new Date(2026, 2, 30)],
      true,
    ],
    ['has no dates', eventRecord(), [new Date(2026, 2, 30)], false],
    ['is a place', placeRecord(), [new Date(2026, 2, 30)], false],
  ])('an event that %s', (_what, record, [from = new Date(), to], isShown) => {
    // Without a second date `to` is undefined, so `daysFrom` falls back to a single day.
    expect(passes(record, on(daysFrom(from, to)))).toBe(isShown);
  });

  test('needs a day of each filter', () => {
    const fair = eventOn('2026-03-30T20:00:00+02:00', '2026-04-02T00:00:00+02:00');
    // Month 4 is May and month 3 is April. The fair covers 1 April but no day in May, so adding
    // the second filter excludes it.
    const [may, april] = [daysFrom(new Date(2026, 4, 1)), daysFrom(new Date(2026, 3, 1))];
    expect([passes(fair, on(april)), passes(fair, on(april, may))]).toEqual([true, false]);
  });
});

test('narrows a list or the lists of the categories to the selected category', () => {
  const [bar, club, pool] = [
    modelOf(placeRecord({ id: 1, category_id: [11, 12] })),
    modelOf(placeRecord({ id: 2, category_id: [12], tags: [1, 7] })),
    modelOf(placeRecord({ id: 3, category_id: [2] })),
  ];
  const jazzClub = modelOf(placeRecord({ id: 4, category_id: [13] }));
  const list = [pool, bar, club, jazzClub];
  // Category 13 has no list here, and the bar appears in two lists because it has two categories.
  const lists = Map([
    [2, [pool]],
    [11, [bar]],
    [12, [bar, club]],
  ]);
  const subcategory = categories.get(12);
  const select = getItemsForSelectedCategoryAndFilters;

  // With nothing to narrow, the very same list comes back, which `toBe` checks by identity.
  expect(select({ ...noSelection, items: list })).toBe(list);
  // The jazz club is only in 13, two levels below the selected category, so descendants at any
  // depth must count.
  expect(select({ ...noSelection, items: list, selectedCategory: goingOut })).toEqual([bar, club, jazzClub]);
  expect(select({ ...noSelection, items: list, selectedCategory: categories.get(11) })).toEqual([bar]);
  expect(select({ ...noSelection, items: list, selectedCategory: categories.get(2) })).toEqual([pool]);

  expect(select({ ...noSelection, items: lists })).toBe(lists);
  expect(select({ ...noSelection, items: lists, selectedCategory: subcategory })).toEqual([bar, club]);
  // A category whose list has not been loaded gives an empty array, not undefined.
  expect(select({ ...noSelection, items: lists.clear(), selectedCategory: subcategory })).toEqual([]);
  // A main category keeps the lists of its subcategories apart. List 2 is dropped as foreign, and
  // 11 stays although its only item is filtered out. The club passes with tags 1 and 7.
  expect(
    select({ ...noSelection, items: lists, selectedCategory: goingOut, selectedFilterTags: tags }),
  ).toEqual(
    Map([
      [11, []],
      [12, [club]],
    ]),
  );
});
