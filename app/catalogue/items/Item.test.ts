/*
 * Exercises the behaviour that places and events share, mostly through ItemFactory, as the app's
 * lists would get their models. The fixtures form a small category tree and one Lyon address, and
 * modelOf fills in the lookups that a test doesn't care about. The same record and category map
 * are reused on purpose, since the factory's cache depends on them.
 */
import { Category } from '../categories/Category';
import { generateGroupDistances } from '../itemsStore/distanceBands';
import type { ItemAddressRecord } from './Address';
import { ItemFactory, type ItemPropType } from './ItemFactory';
import { eventRecord, placeRecord } from './itemFixtures';
import type { ItemRecord } from './itemRecord';

const category = (id: number, slug: string, parent: Category | null = null) =>
  new Category(id, slug, slug, null, undefined, undefined, null, id, 'LIST', true, parent);

const goingOut = category(1, 'going-out');
const bars = category(12, 'bars', goingOut);
const clubs = category(13, 'clubs', goingOut);
/**
 * One map serves all tests, because a new map would count as changed categories and give a new
 * model.
 */
const categories = new Map([goingOut, bars, clubs].map((each) => [each.id, each]));

const address: ItemAddressRecord = {
  street: '12 Rue Neuve',
  district: null,
  postal_code: '69001',
  city: { id: 1, translations: { fr: { name: 'Lyon' } } },
  country: { alpha_2: 'FR', translations: { fr: { name: 'France' } } },
  latitude: 45.764,
  longitude: 4.8357,
};

const modelOf = (record: ItemRecord, records = new Map<number, ItemRecord>(), locale = 'fr') =>
  ItemFactory.fromSerialization(record, categories, records, locale);

const shown = (item: ItemPropType | null) => {
  if (!item) throw new Error('The record has no model');
  return item;
};

/**
 * Category 99 isn't in the map, so it is left out and bars becomes the first category, which the
 * share link and the analytics use.
 */
const bar = placeRecord({ address, category_id: [99, 12], distance: 5 });

test('caches the model of a record, and builds none for a nameless or malformed one', () => {
  // A different records map doesn't matter here: the cache depends on the address of an event's
  // venue, and a place has no venue.
  expect(modelOf(bar)).toBe(modelOf(bar, new Map([[3, bar]])));
  expect(modelOf(bar, undefined, 'en')).not.toBe(modelOf(bar));

  expect(modelOf(placeRecord({ translations: { en: { name: 'Zinc' } } }))).toBeNull();
  // A name in another language is no substitute: the English entry exists but has no name, so
  // there is no model.
  expect(
    modelOf(placeRecord({ translations: { en: {}, fr: { name: 'Zinc' } } }), undefined, 'en'),
  ).toBeNull();
  expect(modelOf(placeRecord({ rating: undefined }))).toBeNull();
  // Without a type, the record reaches the factory's default case. The cast gets it past the
  // compiler.
  expect(modelOf({ id: 4, body: 'A post' } as never)).toBeNull();
});

test('gives an event the address of its place, also after the place moves', () => {
  const concert = eventRecord({ place_id: 1, address: { ...address, street: 'Quai 1' } });
  // The lookup is empty here, so the event falls back to its own address.
  expect(modelOf(concert)?.address).toBe('Quai 1, Lyon');
  expect(modelOf(concert, new Map([[1, bar]]))?.address).toBe('12 Rue Neuve, Lyon');
  const moved = placeRecord({ address: { ...address, street: '3 Rue Mercière' } });
  // The moved place has a new address object, so the cached event model isn't reused although the
  // event's record is the same.
  expect(modelOf(concert, new Map([[1, moved]]))?.address).toBe('3 Rue Mercière, Lyon');
  // The factory puts the venue's address into a copy, so the event's record keeps its own.
  expect(concert.address?.street).toBe('Quai 1');
});

test('gives each list its own distances', () => {
  const item = shown(modelOf(bar));
  const [north, far] = [
    { latitude: 45.774, longitude: 4.8357 },
    { latitude: 46, longitude: 4.8357 },
  ];
  // Moving 0.01° of latitude north gives about 1112 m, and 0.236° gives about 26242 m. The
  // original keeps the server's 5 m, because a view is a copy.
  const [nearView, farView] = [item.seenFrom(north), item.seenFrom(far)];
  expect([item, nearView, farView].map(({ distance }) => Math.round(distance ?? 0))).toEqual([
    5, 1112, 26242,
  ]);
  expect([item, nearView, farView].map(({ distanceRangeIndex }) => distanceRangeIndex)).toEqual([0, 0, 3]);
  // The view shares the item's prototype, so getters such as address still work on it.
  expect(nearView).toMatchObject({ name: 'Le Zinc', isAnEvent: false, address: '12 Rue Neuve, Lyon' });
  // The identity is stable, so its rows don't re-render.
  expect(item.seenFrom(north)).toBe(nearView);
});

// Bands are 3000 m wide and include their lower bound. From 9000 m on, and when the distance is
// unknown, an item lies in the last band.
test.each([
  [2999.99, 0],
  [3000, 1],
  [8999, 2],
  [9000, 3],
  [undefined, 3],
])('a distance of %d m lies in band %i', (distance, band) => {
  expect(modelOf(placeRecord({ distance }))?.distanceRangeIndex).toBe(band);
});

test('requests the same distance bands from the server', () => {
  expect(generateGroupDistances()).toBe('0:3000,3000:6000,6000:9000');
});

test('belongs to its categories and their parents', () => {
  const item = shown(modelOf(bar));
  // No category means no filter, so undefined matches. A parent matches through its child, but a
  // sibling doesn't.
  expect([undefined, bars, goingOut, clubs].map((each) => item.matchCategory(each))).toEqual([
    true,
    true,
    true,
    false,
  ]);
  expect(item.getCategoryById('12')).toBe(bars);
});

test('parses numbers that the server sends as strings', () => {
  const rating = { average: '4.5', count: '12' };
  // Text that isn't a number counts as 0.
  expect(modelOf(placeRecord({ rating, followers_count: 'abc' }))).toMatchObject({
    averageRating: 4.5,
    rateCount: 12,
    followersCount: 0,
  });
});

test('is found by its name, its address and its country', () => {
  const item = shown(modelOf(bar));
  // Case and surrounding spaces are ignored. The country is searched although the displayed
  // address omits it.
  expect(['ZINC', ' rue neuve ', 'france', 'paris'].map((text) => item.matchesSearch(text))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

test('can be shared, an event with its next date', () => {
  // The clock stands before the concert, as only an upcoming range gets into the shared text.
  jest.useFakeTimers({ now: new Date('2026-03-05T12:00:00Z') });
  const dates = [{ starting_at: '2026-03-05T18:00:00Z', ending_at: '2026-03-05T22:00:00Z' }];
  const concert = modelOf(eventRecord({ address, category_id: [12], dates }));
  // Blank lines separate the parts: the title comes first, then a text about the app, which is
  // skipped, then the link.
  const [title, , link] = concert?.getShareText('en').split('\n\n') ?? [];
  expect(title).toBe('Le Zinc,\n5th March, from 19:00 to 23:00,\n12 Rue Neuve, Lyon');
  expect(link).toMatch(/\/category\/bars\/item\/le-zinc\?locale=en$/);
  jest.useRealTimers();
});

test('reports its category and the parent category for analytics', () => {
  expect(modelOf(bar)?.paramsForAnalytics).toMatchObject({
    item_type: 'PLACE',
    sub_category_id: 12,
    primary_category_id: 1,
  });
  // A main category is its own primary category, and the sub_category fields are left out
  // altogether.
  const main = modelOf(placeRecord({ category_id: [1] }))?.paramsForAnalytics;
  expect(main).toMatchObject({ primary_category_slug: 'going-out' });
  expect(main).not.toHaveProperty('sub_category_id');
});
