import { Map } from 'immutable';

import type { TranslationRecord } from '@/localisation/localizedProperties';

import { parseRange, type RangeRecord, type ServerRange } from '../sections/rangeRecord';
import { filterTypeOfFieldType } from './fieldTypeFilterTypes';
import { type FilterType, parseFilterType } from './filterTypes';
import type { ServerTag, TextsByLocale } from './tagRecord';

/** This is a date filter or a tag filter. */
export type ServerFilterSection = {
  id: number;
  filter_type: { slug: string };
  tags: ServerTag[];
  translations: TranslationRecord<'title'>[];
};

type ServerOption = { id: number; translations: TranslationRecord<'content'>[] };

/** An attribute filter has the id of its attribute. */
export type ServerFilterAttribute = {
  id: number;
  field_type_id: number;
  items: ServerOption[];
  translations: TranslationRecord<'label'>[];
  range?: ServerRange | null;
};

export type FilterRecord = {
  id: number;
  type: FilterType;
  /** Only date and tag filters have tag ids. */
  tags?: number[];
  /** Only attribute filters have option ids. */
  items?: number[];
  range?: RangeRecord;
  /** The name is in "title", or in "content" for an attribute filter. */
  translations: TextsByLocale<'title' | 'content'>;
};

/** This is an option of a select filter. */
export type AttributeValueOptionRecord = { id: number; translations: TextsByLocale<'content'> };

export const parseFilterSection = (section: ServerFilterSection): FilterRecord => ({
  id: section.id,
  type: parseFilterType(section.filter_type.slug),
  tags: section.tags.map(({ id }) => id),
  translations: Map(section.translations.map(({ locale, title }) => [locale, { title }])),
});

export const parseFilterAttribute = (attribute: ServerFilterAttribute): FilterRecord => ({
  id: attribute.id,
  type: filterTypeOfFieldType(attribute.field_type_id),
  items: attribute.items.map(({ id }) => id),
  range: parseRange(attribute.range),
  translations: Map(attribute.translations.map(({ locale, label }) => [locale, { content: label }])),
});

export const parseValueOption = ({ id, translations }: ServerOption): AttributeValueOptionRecord => ({
  id,
  translations: Map(translations.map(({ locale, content }) => [locale, { content }])),
});
