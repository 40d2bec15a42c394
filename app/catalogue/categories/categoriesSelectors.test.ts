/*
 * Checks the category selectors against a state that the real parser, actions and reducers have
 * built from server-shaped fixtures, so the whole chain is exercised. stateWith parses a list,
 * then sets its links and establishments. Most tests read one shared state, and the map test
 * passes item actions through the same reducer to get categories with items.
 */
import { combineReducers } from 'redux';

import { currentLocale } from '@/localisation/localeReducers';

import { setCategories, setLinkCategories } from './categoriesActions';
import { parseAllTypesCachedCategories, parseCategoriesResponse } from './CategoriesApi';
import { categoriesReducers } from './categoriesReducers';
import {
  getCategories,
  getCategoriesForFilters,
  getCategoriesForSelector,
  getCategoryBySlug,
  getMainEventCategoryID,
  getMapViewCategories,
} from './categoriesSelectors';
import { serverCategory } from './categoryFixtures';
import type { ServerCategory } from './categoryRecord';
import { getLinkCategories } from './linkCategoriesSelectors';

/**
 * The locale slice is included because the selectors read it to choose translations.
 */
const reducer = combineReducers({ ...categoriesReducers, currentLocale });

const stateWith = (...data: ServerCategory[]) => {
  const { establishments, links } = parseAllTypesCachedCategories(parseCategoriesResponse({ data }));
  const actions = [setLinkCategories(links), setCategories(establishments)];
  // The first call has an undefined state, so each slice starts from its initial value before the
  // two actions are applied.
  return actions.reduce(reducer, reducer(undefined, { type: 'START' }));
};

const filterSection = (id: number) => ({ id, filter_type: { slug: '' }, tags: [], translations: [] });

/** The fixture has bars and events with a subcategory each, a category without any, and a link. */
const state = stateWith(
  serverCategory(10, { slug: 'bars', descendants: [{ id: 11 }, { id: 404 }], has_items: false }),
  serverCategory(20, { slug: 'events', descendants: [{ id: 21 }] }),
  serverCategory(11, { parent_id: 10, filter_sections: [filterSection(4), filterSection(5)] }),
  serverCategory(30, { website_url: 'https://ulvara.com/#user.id#' }),
  serverCategory(21, { parent_id: 20, descendants: [{ id: 22 }] }),
  serverCategory(22, { parent_id: 21 }),
  serverCategory(5, { translations: [{ locale: 'en', name: 'Shops' }] }),
);

test('builds each model once, in the order of the server', () => {
  const categories = getCategories(state);
  // The keys follow the list, not the ids, so 5 comes last. Link 30 is missing because links have
  // their own slice, and 404 is only named as a descendant.
  expect([...categories.keys()]).toEqual([10, 20, 11, 21, 22, 5]);
  // This compares identity: the parent of 11 must be the very object that the map holds for 10.
  expect(categories.get(11)?.parent).toBe(categories.get(10));

  const inEnglish = getCategories({ ...state, currentLocale: 'en' });
  // Category 5 has only an English name, so it has none in the initial locale.
  expect([categories.get(5)?.name, inEnglish.get(5)?.name]).toEqual([null, 'Shops']);
});

test('finds the events category', () => {
  expect(getMainEventCategoryID(state)).toBe(20);
  const ofEvents = getCategories(state).filter(({ isAnEventsCategory }) => isAnEventsCategory);
  // The flag reaches down the tree: 21 is a child of 20, and 22 a child of 21.
  expect([...ofEvents.keys()]).toEqual([20, 21, 22]);
});

test('offers a professional the categories for a place or for an event', () => {
  const offered = (isForEvent: boolean) =>
    getCategoriesForSelector(state, { mainEventCategoryID: 20, isForEvent }).map(
      ({ value, subcategoriesIDs }) => [value, ...subcategoriesIDs.map(({ id }) => id)],
    );
  // An event gets only category 20. A place gets the others that have subcategories, so 11, 22 and
  // 5 are left out, and the unknown descendant 404 of 10 is dropped.
  expect(offered(true)).toEqual([[20, 21]]);
  expect(offered(false)).toEqual([
    [10, 11],
    [21, 22],
  ]);
});

test('lists the categories that have items for the map, under their parents', () => {
  expect(getMapViewCategories(state).size).toBe(0);
  const items = [{ category_id: [22] }, { category_id: [5] }];
  const fetched = reducer(state, { type: 'FETCH_ITEMS', phase: 'success', payload: { items } });
  const shown = getMapViewCategories(reducer(fetched, { type: 'SET_ITEM', payload: { category_id: [11] } }));
  // Items are in 22, 5 and 11. Their direct parents 21 and 10 are added, but not 20, which is a
  // grandparent.
  expect([...shown.keys()]).toEqual([10, 11, 21, 22, 5]);
  expect(shown.get(10)?.subcategoriesIDs).toEqual([11]);
  // The parent of 21 is 20, which isn't shown, so here 21 stands as a root.
  expect(shown.get(21)?.parent).toBeNull();
});

test('lists subcategories in the filters also when their parent has no items', () => {
  const { mainCategories, subCategories } = getCategoriesForFilters(state);
  // Category 10 has no items, so it isn't a main choice, yet its child 11 is still found under key
  // 10.
  expect(mainCategories.map(({ value }) => value)).toEqual([20, 5]);
  expect(subCategories[10]).toEqual([{ value: 11, label: 'Catégorie 11' }]);
});

test("joins a subcategory's filters with its parent's", () => {
  const [bars, pubs] = getCategories(
    stateWith(
      serverCategory(1, { filter_sections: [filterSection(5), filterSection(6)] }),
      serverCategory(2, { parent_id: 1, filter_sections: [filterSection(4), filterSection(5)] }),
    ),
  ).values();
  expect(bars?.ownAndParentFiltersIDs).toEqual([5, 6]);
  // The child has 4 and 5 and the parent 5 and 6, so the shared 5 must appear once.
  expect(pubs?.ownAndParentFiltersIDs).toEqual([4, 5, 6]);
});

test("fills the URL of a link with the user's fields", () => {
  const openURL = jest.fn();
  const link = getLinkCategories(state).get(30);
  link?.navigate(openURL, { user: { id: 'a&b' } });
  link?.navigate(undefined);
  // The ampersand is percent-encoded on its way into the URL. Navigating without openURL does
  // nothing, hence a single call.
  expect(openURL.mock.calls).toEqual([['https://ulvara.com/a%26b', 'Catégorie 30']]);
});

test('finds a category by its slug', () => {
  expect(getCategoryBySlug(state, { categorySlug: 'bars' })?.id).toBe(10);
  // The map holds models this time, and an unknown slug gives null rather than undefined.
  expect(getCategoryBySlug({ categories: getCategories(state) }, { categorySlug: 'none' })).toBeNull();
});
