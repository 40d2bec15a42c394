/*
 * Checks how items become markers: which ones share a marker, how it is selected, when the result
 * is reused and which colour wins. The helpers build partial records, cast to the full types, with
 * just the fields that the markers read.
 */
import type { Category } from '@/catalogue/categories/Category';
import type { Item } from '@/catalogue/items/Item';

import { getMarkersFromItems } from './getMarkersFromItems';

const category = (id: number, color?: string, isTop10 = false) =>
  ({ id, color, icon: `icon-${id}`, isTop10 }) as Category;
const [bars, cafes, colourless, topTen] = [
  category(12, 'red'),
  category(7, 'brown'),
  category(3),
  category(1, 'gold', true),
];

/**
 * Items get the same position unless a test passes another latitude.
 */
const item = (id: number, categories: Category[], latitude = 45.76) =>
  ({
    id,
    name: `Lieu ${id}`,
    category: categories,
    coordinates: { latitude, longitude: 4.83 },
  }) as unknown as Item;

test('only items at exactly the same coordinates share a marker, which is selected with any of them', () => {
  const homeless = { ...item(4, [bars]), coordinates: undefined } as unknown as Item;
  // Item 2 lies about a metre from the others, yet gets its own pin. Its top ten comes first but
  // is skipped, so the cafés give the colour and icon.
  const items = [item(1, [bars]), item(2, [topTen, cafes], 45.76001), item(3, [bars]), homeless];
  const markers = getMarkersFromItems({ items });

  expect(markers).toMatchObject([
    { id: 1, text: '2', itemsIDs: [1, 3] },
    { id: 2, color: 'brown', icon: 'icon-7' },
  ]);
  expect(markers.map((marker) => marker.isSelected?.(3))).toEqual([true, false]);
  // The argument is a new object, but `items` is the same array, so the memoised result comes
  // back.
  expect(getMarkersFromItems({ items })).toBe(markers);
  expect(getMarkersFromItems({})).toEqual([]);
});

test.each<[string, Category[][], Category | undefined, string | undefined]>([
  ['a group takes the selected category', [[bars], [bars]], cafes, 'brown'],
  ['a single item ignores the selected category', [[bars]], cafes, 'red'],
  [
    'a group takes the shared category with the lowest id',
    [
      [bars, cafes],
      [cafes, bars],
    ],
    colourless,
    'brown',
  ],
  [
    'a group that shares only a top ten is black',
    [
      [topTen, bars],
      [topTen, cafes],
    ],
    undefined,
    'black',
  ],
  ['an item that is only in a top ten has no colour', [[topTen]], undefined, undefined],
])('%s', (_title, categoriesPerItem, selectedCategory, color) => {
  // All items take the default latitude and so form one group, which is why a single colour is
  // expected.
  const items = categoriesPerItem.map((categories, index) => item(index + 1, categories));
  expect(getMarkersFromItems({ items, selectedCategory }).map((marker) => marker.color)).toEqual([color]);
});
