/*
 * Tests that the selectors resolve ids to localized models, sort the options and reuse earlier
 * results, and that the opening status filter has its texts. The helpers build [id, record] pairs,
 * which `Map` takes as entries.
 */
import { Map } from 'immutable';

import type { FilterRecord } from './filterRecord';
import { getFiltersFromIDs } from './filtersSelectors';
import { getFilterOpeningStatus } from './openingStatusFilter';
import { parseTag } from './tagRecord';

const tag = (id: number, name: string) =>
  [id, parseTag({ id, slug: '', translations: [{ locale: 'fr', name }] })] as const;

const filter = (fields: Omit<FilterRecord, 'translations'>) =>
  [fields.id, { ...fields, translations: Map({ fr: { title: 'Envies', content: 'Terrasse' } }) }] as const;

/**
 * Id 404 has no tag record, which tests that unknown ids are skipped. The names mix upper and
 * lower case to show how they are sorted.
 */
const state = {
  currentLocale: 'fr',
  filters: Map([
    filter({ id: 1, type: 'MULTI_TAGS_SELECTION', tags: [1, 404, 2, 3] }),
    filter({ id: 2, type: 'FILTER_TYPE_BOOLEAN', items: [] }),
  ]),
  tags: Map([tag(1, 'Zoo'), tag(2, 'apple'), tag(3, 'Bar')]),
  attributeValues: Map<number, never>(),
};

test('builds the filters in the requested order, with their options sorted by name', () => {
  const filters = getFiltersFromIDs(state, { filtersIDs: [2, 404, 1] });
  expect(filters.map(({ id, title }) => [id, title])).toEqual([
    [2, 'Terrasse'],
    [1, 'Envies'],
  ]);
  // Capital letters come before small ones, so "apple" is last although its tag precedes "Bar" in
  // the record.
  expect(filters[1]?.tags.map(({ name }) => name)).toEqual(['Bar', 'Zoo', 'apple']);
});

test('memoises the filters', () => {
  const props = { filtersIDs: [1] };
  // The copied objects are new, but their fields are the same references, and those are what the
  // selector compares.
  expect(getFiltersFromIDs({ ...state }, { ...props })).toBe(getFiltersFromIDs(state, props));
});

test('has a built-in filter for the opening status', () => {
  const { title, tags } = getFilterOpeningStatus('en');
  expect([title, ...tags.map(({ name }) => name)]).toEqual(['Status', 'All', 'Open Now', 'Closed']);
});
