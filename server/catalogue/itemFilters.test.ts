/*
 * Checks query filters against one place and one event. Each row gives a label, a query string and
 * whether the item should be found. The query passes through itemFilters, and the resulting tests
 * run on the item's facets. The event is a copy of the place with another type and category and
 * with dates, so the second table is only about days.
 */
import { nearestAddress } from '../demo/geography/streets';
import { addressRecord } from './demo/addressRecord';
import { attributes as a, section, templates } from './demo/attributes';
import { categoryOf } from './demo/categories';
import { tagID } from './demo/filters';
import { facetsOf } from './facets';
import type { Item } from './Item';
import { itemFilters } from './itemFilters';

/**
 * The rows lean on these values: 20 is tried as both the lower and the upper bound, and vegetarian
 * is false so that asking for it fails.
 */
const table = [
  a.cuisine.value(2, 4),
  a.menuPrice.value(20),
  a.terrace.value(true),
  a.vegetarian.value(false),
];

/**
 * The accents and the ligature are there for the text searches, and "Pancakes" stands only in the
 * English text, so a French search must miss it. Without dates, the place fails any day filter.
 */
const place: Item = {
  id: 1,
  item_type: 'places',
  slug: 'chez-zoe',
  owner_id: null,
  status: 'published',
  featured: false,
  featuring_rating: 0,
  category_id: null,
  categories: [{ id: categoryOf('bistros').id }],
  translations: [
    { locale: 'fr', name: 'Chez Zoé', description: 'Des crêpes aux œufs.' },
    { locale: 'en', name: 'Zoé’s', description: 'Pancakes.' },
  ],
  address: addressRecord(nearestAddress({ lat: 45.764, lng: 4.8357 })),
  sections: [
    section(1, templates.table, table),
    section(1, templates.contact, [a.phone.value(['04 65 71 00 01'])]),
  ],
  tags: [{ id: tagID('friends') }, { id: tagID('low') }],
  imagePaths: [],
  rating: { average: 0, count: 0 },
  created_at: '',
  updated_at: '',
};

/**
 * Months count from zero, so 2 is March. The times are built in local time and localDay reads them
 * back in the same zone, which gives 2030-01-31 and the range from 2030-03-30 to 2030-03-31.
 */
const event: Item = {
  ...place,
  item_type: 'events',
  categories: [{ id: categoryOf('concerts').id }],
  // The second one ends after midnight.
  dates: [
    {
      starting_at: new Date(2030, 0, 31, 20).toISOString(),
      ending_at: new Date(2030, 0, 31, 23).toISOString(),
    },
    {
      starting_at: new Date(2030, 2, 30, 23).toISOString(),
      ending_at: new Date(2030, 2, 31, 2).toISOString(),
    },
  ],
};

/**
 * An empty query yields no failing test, and every is true for an empty list, so the item is
 * found.
 */
const finds = (item: Item, query: string) =>
  itemFilters(new URLSearchParams(query)).every((test) => test(facetsOf(item)));

/**
 * The id 122 is the menu price. One row swaps it for 141, which the place has no number for, and
 * expects no match even from 0 to 99.
 */
const price = (min: string, max: string) =>
  `number_range_attributes[0][id]=122&number_range_attributes[0][min]=${min}&number_range_attributes[0][max]=${max}`;

// Tags of one filter are alternatives, but each filter asked for must be met: quiet or friends
// passes, friends with high doesn't. Booleans must all be true.
test.each([
  ['nothing asked', '', true],
  ['its subcategory', `category_id=${categoryOf('bistros').id}`, true],
  ['the category above', `category_id=${categoryOf('restaurants').id}`, true],
  ['a sister', `category_id=${categoryOf('bouchons').id}`, false],
  ['one of two tags of a filter', `tags[0]=${tagID('quiet')}&tags[1]=${tagID('friends')}`, true],
  ['a tag of each filter', `tags[0]=${tagID('friends')}&tags[1]=${tagID('low')}`, true],
  ['one filter met, one not', `tags[0]=${tagID('friends')}&tags[1]=${tagID('high')}`, false],
  ['one of two options', 'select_items[0]=12100&select_items[1]=12102', true],
  ['another option', 'select_items[0]=12100', false],
  ['what is true', 'boolean_attributes[0]=124', true],
  ['what is false', 'boolean_attributes[0]=124&boolean_attributes[1]=123', false],
  ['the price as lower bound', price('20', '30'), true],
  ['the price as upper bound', price('10', '20'), true],
  ['a price above', price('20.5', '30'), false],
  ['a range it says nothing about', price('0', '99').replace('122', '141'), false],
  ['its name, without accents or case', 'textSearch[fr]=CHEZ zoe&v2=true', true],
  ['its description, with a hyphen and no ligature', 'textSearch[fr]=aux-oeufs&v2=true', true],
  ['its phone', 'textSearch[fr]=71 00 01&v2=true', true],
  ['a tag by name', 'textSearch[fr]=entre amis&v2=true', true],
  ['the text of another language', 'textSearch[fr]=pancakes&v2=true', false],
  ['its district', 'textSearch[en]=PRESQU%27ILE&v2=true', true],
  ['any day', 'event_date=2030-01-31', false],
])('a place and %s', (_, query, expected) => expect(finds(place, query)).toBe(expected));

// A period matches if it shares a day with one of the ranges, ends included. From 2030-02-01 to
// 2030-03-29 lies in the gap between them, so it finds nothing.
test.each([
  ['the day itself', 'event_date=2030-01-31', true],
  ['the day after', 'event_date=2030-02-01', false],
  ['the morning it ends, when the clocks change', 'event_date=2030-03-31', true],
  ['one of several days', 'event_dates[0]=2030-02-01&event_dates[1]=2030-03-30', true],
  ['none of several days', 'event_dates[0]=2030-02-01&event_dates[1]=2030-02-02', false],
  ['a period around', 'event_date_from=2030-01-01&event_date_to=2030-12-31', true],
  ['a period that ends that day', 'event_date_from=2030-01-01&event_date_to=2030-01-31', true],
  ['a period between its dates', 'event_date_from=2030-02-01&event_date_to=2030-03-29', false],
])('an event and %s', (_, query, expected) => expect(finds(event, query)).toBe(expected));
