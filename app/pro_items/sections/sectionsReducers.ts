/*
 * Keeps the section templates by id, next to the request state of saving a section. The templates
 * are rebuilt from the parsed response whenever the categories are replaced.
 */
import { Map } from 'immutable';

import { replacedWithCategories } from '@/catalogue/categories/categoriesReducers';
import type { SectionTemplateRecord } from '@/catalogue/sections/sectionTemplateRecord';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

type Templates = Map<number, SectionTemplateRecord>;

/** The response repeats a template under each category that offers it, each time with that one category's id. */
const addTemplate = (templates: Templates, template: SectionTemplateRecord) =>
  templates.set(template.id, {
    ...template,
    category_ids: [...(templates.get(template.id)?.category_ids ?? []), ...template.category_ids],
  });

/**
 * Every rebuild starts from this empty map, so category ids do not pile up over several responses.
 * Template 7 listed with [3] and then with [5] ends as [3, 5], also after a second load.
 */
const noTemplates: Templates = Map();

export const sectionsReducers = {
  sectionTemplates: replacedWithCategories(noTemplates, (parsed) =>
    parsed.section_templates.reduce(addTemplate, noTemplates),
  ),
  saveItemSectionRequest: makeAsyncActionReducer(ProItemsActionTypes.SAVE_SECTION_REQUEST),
};

export type SectionsState = StateOf<typeof sectionsReducers>;
