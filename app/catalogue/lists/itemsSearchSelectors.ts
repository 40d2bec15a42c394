import { createSelector } from 'reselect';

import { textMatchesSearch } from '@/core/texts/textMatchesSearch';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { Category } from '../categories/Category';
import { getTagsFromIDs, type TagsState } from '../filters/tagsSelectors';
import type { ItemPropType } from '../items/ItemFactory';
import type { ReferencePointState } from '../referencePoint/referencePointReducer';
import { distanceKey, qualityKeys, sortedByKeys } from './itemOrder';

type Search = {
  items: readonly ItemPropType[];
  searchText: string;
  /** A main category includes its subcategories. Without one, all items are searched. */
  category?: Category | null;
};

const getSearchText = (_state: unknown, { searchText }: Search) => searchText;

/** Tags are matched first, since there are fewer tags than items and each name is then read once. */
const getMatchingTagIDs = createSelector(
  [(state: TagsState) => state.tags, getCurrentLocale, getSearchText],
  (tags, currentLocale, searchText) => {
    const tagsIDs = [...tags.keys()];
    const found = getTagsFromIDs({ tags, currentLocale }, { tagsIDs });
    return new Set(tagsIDs.filter((_id, index) => textMatchesSearch(found[index]?.name, searchText)));
  },
);

/**
 * The result keeps the order of the given items. A text that nothing in the category matches is looked for in all of
 * them, since the search would otherwise deny that a place exists.
 */
export const getItemsMatchingSearch = createSelector(
  [
    (_state: TagsState & LocaleState, { items }: Search) => items,
    (_state: TagsState & LocaleState, { category }: Search) => category,
    getSearchText,
    getMatchingTagIDs,
  ],
  (items, category, searchText, tagIDs) => {
    const found = items.filter(
      (item) => item.tags.some((id) => tagIDs.has(id)) || item.matchesSearch(searchText),
    );
    const ofCategory = found.filter((item) => item.matchCategory(category));
    return ofCategory.length > 0 || searchText === '' ? ofCategory : found;
  },
);

const SUGGESTIONS = 3;

/**
 * Returns the search results in sections, keyed by the translation key of their title. An empty text gives
 * suggestions, which name the nearest items only when it is known from where.
 */
export const getSearchSectioned = createSelector(
  [getItemsMatchingSearch, getSearchText, (state: ReferencePointState) => state.referencePoint],
  (matching, searchText, referencePoint) => {
    if (searchText !== '') return [{ title: 'search_event_places_title', data: matching }];
    const items = referencePoint ? matching.map((item) => item.seenFrom(referencePoint)) : matching;
    const byRating = sortedByKeys(items, (item) => [...qualityKeys(item), distanceKey(item)]);
    const bestRated = { title: 'search_best_rated_title', data: byRating.slice(0, SUGGESTIONS) };
    if (!referencePoint) return [bestRated];
    const byDistance = sortedByKeys(byRating.slice(SUGGESTIONS), (item) => [distanceKey(item)]);
    return [bestRated, { title: 'search_nearest_title', data: byDistance.slice(0, SUGGESTIONS) }];
  },
);
