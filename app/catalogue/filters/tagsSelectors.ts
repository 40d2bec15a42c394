/*
 * Resolves tag ids to localized `Tag` models. The selector runs again when the id array, the tag
 * records or the locale change.
 */
import { createSelector } from 'reselect';

import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale } from '@/localisation/localeSelectors';

import type { CategoriesSlices } from '../categories/categoriesReducers';
import { Tag } from './Tag';
import type { TagRecord } from './tagRecord';

export type TagsState = Pick<CategoriesSlices, 'tags'>;

const tagFromRecord = modelCache((record: TagRecord, locale: string | null) => Tag.fromJSON(record, locale));

/** Returns one entry per id, which is empty for an unknown tag. */
export const getTagsFromIDs = createSelector(
  [
    (_state: unknown, { tagsIDs }: { tagsIDs: readonly number[] }) => tagsIDs,
    (state: TagsState) => state.tags,
    getCurrentLocale,
  ],
  (ids, tags, locale) =>
    ids.map((id) => {
      // The gap for an unknown id is kept, so the result is as long as `ids`; callers that render
      // it must filter it.
      const record = tags.get(id);
      return record && tagFromRecord(record, locale);
    }),
);
