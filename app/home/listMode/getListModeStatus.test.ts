/*
 * Checks which of loading, offline, failed and ready `getListModeStatus` returns for a store state
 * and list mode's own request. The actions run through the real reducers, so a case is a history:
 * what has arrived, whether the reference point moved, and how the last request stands. Each state
 * starts with the categories in place, so no case reaches the branch for an empty catalogue. The
 * last test asks `getHasListsOfThisArea` directly.
 */
import { combineReducers } from 'redux';

import { parseAllTypesCachedCategories } from '@/catalogue/categories/CategoriesApi';
import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import { getCategories } from '@/catalogue/categories/categoriesSelectors';
import { serverCategory } from '@/catalogue/categories/categoryFixtures';
import { filtersReducers } from '@/catalogue/filters/filtersReducers';
import { placeRecord } from '@/catalogue/items/itemFixtures';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { referencePointReducers } from '@/catalogue/referencePoint/referencePointReducer';
import { defaultMapCenter } from '@/core/edition/appConfig';
import { transportFailure } from '@/core/http/transportFailure';

import { getListModeStatus } from './getListModeStatus';
import { getHasListsOfThisArea } from './listModeSelectors';

const [goingOut, bars, wineBars] = [1, 12, 13] as const;
/**
 * Three levels, because 12 needs both a parent and a child of its own for the test of a
 * subcategory.
 */
const categories = [
  serverCategory(goingOut, { descendants: [{ id: bars }] }),
  serverCategory(bars, { parent_id: goingOut, descendants: [{ id: wineBars }] }),
  serverCategory(wineBars, { parent_id: bars }),
];

const reducer = combineReducers({
  ...categoriesReducers,
  ...filtersReducers,
  ...itemsReducers,
  ...referencePointReducers,
  currentLocale: () => 'fr',
});

const address = { street: null, district: null, postal_code: null, city: null, country: null };
/**
 * The bar lies exactly on the default centre but carries a distance of 40. Measured from there the
 * gap is 40 - 0, which passes as this area. From the point of `movedAway` it does not.
 */
const bar = placeRecord({ address: { ...address, ...defaultMapCenter }, distance: 40, category_id: [bars] });

const received = (type: string, payload: unknown) => ({
  type,
  phase: 'success',
  payload,
  meta: { reset: true },
});
const categoriesCame = received('FETCH_CATEGORIES', parseAllTypesCachedCategories(categories));
/**
 * The empty pagination holds no `point`, so the area is judged by the bar's distance.
 */
const listsCame = received(
  'FETCH_CATEGORIES_ITEMS',
  [goingOut, bars].map((categoryID) => ({ categoryID, items: [bar], pagination: {} })),
);
const movedAway = { type: 'SET_REFERENCE_POINT', payload: { latitude: 45.8, longitude: 4.8357 } };
const requestSent = { type: 'FETCH_CATEGORIES_ITEMS', phase: 'start', meta: { reset: true } };
/**
 * Without `categoriesIDs` the failure counts against the main categories. With them it leaves
 * their status as it was.
 */
const requestFailed = (error: unknown, categoriesIDs?: readonly number[]) => ({
  type: 'FETCH_CATEGORIES_ITEMS',
  phase: 'failure',
  payload: error,
  meta: { reset: true, categoriesIDs },
});
const unreachable = transportFailure('offline');
const refused = { status: 500 };

/**
 * The array is never empty, so the part after `??` only settles the type, since `reduce` starts
 * from undefined.
 */
const stateAfter = (actions: object[]) =>
  [categoriesCame, ...actions].reduce<ReturnType<typeof reducer> | undefined>(
    (state, action) => reducer(state, action as typeof categoriesCame),
    undefined,
  ) ?? reducer(undefined, categoriesCame);

test.each([
  ['nothing is stored', [requestSent], 'loading'],
  ['the stored lists are of this area', [listsCame, requestSent], 'ready'],
  ['the stored lists are of another area', [listsCame, movedAway, requestSent], 'loading'],
  ['the response has come', [movedAway, listsCame], 'ready'],
  ['the server is unreachable and nothing is stored', [requestFailed(unreachable)], 'offline'],
  ['the server is unreachable', [listsCame, movedAway, requestFailed(unreachable)], 'ready'],
  ['the server refuses', [listsCame, requestFailed(refused)], 'failed'],
  ['the server refuses those of a selected one', [listsCame, requestFailed(refused, [bars])], 'ready'],
])('the main categories when %s', (_, actions, expected) => {
  const own = { selectedCategory: undefined, ownRequest: { isSending: false }, isOffline: false };
  expect(getListModeStatus(stateAfter(actions), own)).toBe(expected);
});

test('lists that are fetched again where the person no longer is stay meanwhile', () => {
  const own = { selectedCategory: undefined, ownRequest: { isSending: false }, isOffline: false };
  // The same history gives 'loading' in the table above. Here `itemsPoint` replaces the moved
  // reference point, and the gap is 40 again.
  const state = stateAfter([listsCame, movedAway, requestSent]);
  expect(getListModeStatus(state, { ...own, itemsPoint: defaultMapCenter })).toBe('ready');
});

// Only a request in flight makes the area matter: 'answered' is ready even after the move, because
// `isSending` is false and a list is stored.
test.each([
  ['sending, in this area', [listsCame], { isSending: true }, 'ready'],
  ['sending, in another area', [listsCame, movedAway], { isSending: true }, 'loading'],
  ['answered', [listsCame, movedAway], { isSending: false }, 'ready'],
  ['unanswered', [listsCame], { isSending: false, error: unreachable }, 'ready'],
  ['unanswered, with nothing stored', [], { isSending: false, error: unreachable }, 'offline'],
  ['refused', [listsCame], { isSending: false, error: refused }, 'failed'],
])('a selected category whose request is %s', (_, actions, ownRequest, expected) => {
  const state = stateAfter(actions);
  const selectedCategory = getCategories(state).get(goingOut);
  expect(getListModeStatus(state, { selectedCategory, ownRequest, isOffline: false })).toBe(expected);
});

test('a subcategory is one list, even with subcategories of its own', () => {
  const state = stateAfter([listsCame, movedAway]);
  // Category 12 is `isOneList`, so its stored list is ready before `isSending` or the area is
  // looked at. Category 1 with the same history is 'loading'.
  const selectedCategory = getCategories(state).get(bars);
  expect(
    getListModeStatus(state, { selectedCategory, ownRequest: { isSending: true }, isOffline: false }),
  ).toBe('ready');
});

test('one list is of the area that it was fetched in, although the map has measured its items from another', () => {
  const pagination = { point: defaultMapCenter };
  const listCame = received('FETCH_CATEGORIES_ITEMS', [{ categoryID: bars, items: [bar], pagination }]);
  // Puts a new distance on the stored bar. The answer must still come from the list's `point`,
  // which the selector compares before it reads any distance.
  const mapCame = received('FETCH_ITEMS', { items: [{ ...bar, distance: 4000 }] });
  const isOfThisArea = (actions: object[]) => {
    const state = stateAfter(actions);
    return getHasListsOfThisArea(state, getCategories(state).get(bars));
  };
  expect(isOfThisArea([listCame])).toBe(true);
  expect(isOfThisArea([listCame, movedAway, mapCame])).toBe(false);
});
