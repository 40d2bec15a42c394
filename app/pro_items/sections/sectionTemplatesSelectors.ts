import { createSelector } from 'reselect';

import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { SectionsState } from './sectionsReducers';
import { SectionTemplate } from './SectionTemplate';

export type TemplatesState = Pick<SectionsState, 'sectionTemplates'> & LocaleState;

/** A template without any editable attribute is not offered. */
export const getSectionsTemplates = createSelector(
  [(state: TemplatesState) => state.sectionTemplates, getCurrentLocale],
  (records, locale) =>
    [...records.values()]
      .map((record) => SectionTemplate.fromJSON(record, locale))
      .filter(({ attributes }) => attributes.length > 0)
      .sort((a, b) => a.id - b.id),
);

export const getSectionTemplate = (state: TemplatesState, { sectionID }: { sectionID: number }) =>
  getSectionsTemplates(state).find(({ id }) => id === sectionID);

/** A template that several of the categories offer is listed once, with the first of them. */
export const getSectionsTemplatesForCategory = createSelector(
  [
    getSectionsTemplates,
    (_state: TemplatesState, { categoryID }: { categoryID: readonly number[] }) => categoryID,
  ],
  (templates, categoryID) => [
    ...new Set(categoryID.flatMap((id) => templates.filter(({ categoryIDs }) => categoryIDs.includes(id)))),
  ],
);
