/*
 * Checks the demo catalogue as a whole: unique ids, stable output, opening hours that fit the
 * events, the variety of cases, address formats and the pictures. The items are built once from
 * the test client's world and shared by the tests, which read them without changing them. Many
 * checks collect the offending entries and compare them with an empty list, so that a failure
 * shows what is wrong.
 */
import { CITY_CENTRE } from '../../demo/geography/centre';
import { metresBetween } from '../../demo/geography/distance';
import { Random } from '../../demo/Random';
import { scenes } from '../../images/scenes';
import { testClient } from '../../testClient';
import { World } from '../../world/World';
import { categories } from './categories';
import { demoItems } from './demoItems';
import { filters } from './filters';

const { world } = testClient();
const items = demoItems(world);

/**
 * Keeps each occurrence after the first, so [1, 2, 1] gives [1].
 */
const repeated = (ids: unknown[]) => ids.filter((id, index) => ids.indexOf(id) !== index);

test('gives every record of a kind a unique id', () => {
  // Several categories share an attribute, such as the entry price, so the set removes those
  // expected repeats. What remains to be found is an id used by two filters, or by a filter and an
  // attribute.
  const filterIDs = [
    ...Object.values(filters).map(({ id }) => id),
    ...new Set(categories.flatMap(({ filter_attributes }) => filter_attributes.map(({ id }) => id))),
  ];
  expect(repeated(items.map(({ id }) => id))).toEqual([]);
  expect(repeated(items.map(({ slug }) => slug))).toEqual([]);
  expect(repeated(categories.map(({ id }) => id))).toEqual([]);
  expect(repeated(filterIDs)).toEqual([]);
  // Section ids must be unique across all items, not just within one.
  expect(repeated(items.flatMap(({ sections }) => sections.map(({ id }) => id)))).toEqual([]);
});

test('is deterministic, with dates relative to today', () => {
  const later = new World();
  later.reset(new Date(2031, 0, 1, 9));
  // Leaves out fields that depend on the day, such as the creation dates and the opening hours.
  const lasting = (all: typeof items) =>
    all.map(({ id, slug, address, imagePaths }) => ({ id, slug, address, imagePaths }));
  expect(lasting(demoItems(later))).toEqual(lasting(items));

  for (const city of [world, later]) {
    // ISO strings in UTC have a fixed layout, so comparing them as text also compares them in
    // time.
    const now = city.now().toISOString();
    const ranges = demoItems(city).flatMap(({ dates = [] }) => dates);
    expect(ranges.some((range) => range.starting_at < now && range.ending_at > now)).toBe(true);
    expect(ranges.some((range) => range.ending_at < now)).toBe(true);
    const tonight = new Date(
      city.now().getFullYear(),
      city.now().getMonth(),
      city.now().getDate(),
      20,
    ).toISOString();
    expect(ranges.some((range) => range.starting_at === tonight)).toBe(true);
  }
});

/**
 * Gives undefined if the item has no opening hours or the day isn't listed; a closed day has an
 * entry whose first time is null.
 */
const hours = (item: (typeof items)[number], day: string) =>
  item.sections
    .find(({ slug }) => slug === 'opening_hours')
    ?.attribute_values.find(({ attribute }) => attribute.default_label === day)?.attributable;

test('opens every venue on the days of its events', () => {
  const closed = items.flatMap(({ slug, place_id, dates = [] }) => {
    const venue = items.find(({ id }) => id === place_id);
    // The weekday is taken in local time and written in lower-case English to match the
    // attribute's default label.
    const days = dates.map(({ starting_at }) =>
      new Date(starting_at).toLocaleDateString('en', { weekday: 'long' }).toLowerCase(),
    );
    // Items without a venue are skipped. A venue without hours passes too, because undefined isn't
    // null.
    return venue
      ? days.filter((day) => hours(venue, day)?.time_1_from === null).map((day) => [slug, day])
      : [];
  });
  expect(closed).toEqual([]);
});

test('covers every case that the app must display', () => {
  const places = items.filter(({ item_type }) => item_type === 'places');
  const spots = places.map(({ address }) => `${address.lat} ${address.lng}`);
  const distances = places.map(({ address }) => metresBetween(CITY_CENTRE, address));
  // Hours are read for Wednesday, while buildPlace closes every eleventh place on the weekday of
  // the demo day. The label closedToday therefore fits only if the test world's day is a
  // Wednesday.
  const examples = {
    closedToday: places.some((place) => hours(place, 'wednesday')?.time_1_from === null),
    allDay: places.some((place) => hours(place, 'wednesday')?.time_1_to === '00:00:00'),
    twice: places.some((place) => hours(place, 'wednesday')?.time_2_from === '19:00:00'),
    pastMidnight: places.some((place) => hours(place, 'wednesday')?.time_1_to === '01:00:00'),
    withoutHours: places.some((place) => !hours(place, 'wednesday')),
    withoutPictures: places.some(({ imagePaths }) => imagePaths.length === 0),
    manyPictures: places.some(({ imagePaths }) => imagePaths.length > 5),
    unrated: places.some(({ rating }) => rating.count === 0),
    frenchOnly: places.some(({ translations }) => translations.length === 1),
    shareASpot: repeated(spots).length > 0,
    nearEnoughToCheckIn: distances.some((distance) => distance < 50),
    inEachBand: [0, 3000, 6000, 9000].every((from) =>
      distances.some((one) => one >= from && one < from + 3000),
    ),
  };
  // Lists the names of the cases that no place covers.
  expect(Object.entries(examples).filter(([, isThere]) => !isThere)).toEqual([]);
});

test('gives free events no price, and formats every address', () => {
  // Looks the value up by the label of the first translation, which is why the labels below are
  // French.
  const valueOf = (item: (typeof items)[number], label: string) =>
    item.sections
      .flatMap((section) => section.attribute_values)
      .find(({ attribute }) => attribute.translations[0]?.label === label)?.attributable.value;
  const free = items.filter((item) => valueOf(item, 'Entrée libre') === true);
  // Without a minimum, the next check would also pass if no free event were found.
  expect(free.length).toBeGreaterThan(10);
  expect(free.filter((item) => valueOf(item, 'Entrée') !== 0)).toEqual([]);
  const streets = items.map(({ address }) => address.address_street ?? '');
  // Expects a number, a lower-case word and a space, as in "12 rue ".
  expect(streets.filter((street) => !/^\d+ \p{Ll}+ /u.test(street))).toEqual([]);
});

test('gives no two neighbours in a home screen row the same scene', async () => {
  const { fetchJSON } = testClient();
  // Covers main categories only, which have no parent.
  for (const { id } of categories.filter(({ parent_id }) => !parent_id)) {
    const { body } = await fetchJSON(
      `api/v2/core/data/items?category_id=${id}&per_page=10&group_distances=0:3000,3000:6000,6000:9000`,
    );
    const row: { cover_image: { path: string } | null }[] = body.data;
    const covers = row.map(({ cover_image }) => cover_image?.path.split('/')[0]);
    // Items without a cover don't count as equal, and the first one has no predecessor to match.
    const sameAsPrevious = covers.filter((scene, index) => scene && scene === covers[index - 1]);
    // Climbing halls have only one scene, so their covers differ in the shot.
    expect(sameAsPrevious.filter((scene) => scene !== 'climbing')).toEqual([]);
  }
});

test('renders every scene, and varies it with the seed', () => {
  for (const [name, draw] of Object.entries(scenes)) {
    const images = ['one', 'two', 'three', 'four'].map((seed) => draw(new Random(seed)));
    // Gradient ids come from a counter, so they differ even between equal images.
    const variants = new Set(images.map((svg) => svg.replace(/(id="|url\(#)\w+/g, '')));
    // The name is part of the comparison so that a failure tells which scene didn't vary.
    expect([name, variants.size > 1]).toEqual([name, true]);
    // Either word in the SVG means that a missing value or a failed calculation ended up in the
    // drawing.
    expect(images.join('')).not.toMatch(/undefined|NaN/);
  }
});
