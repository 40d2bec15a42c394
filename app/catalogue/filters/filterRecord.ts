import { Map } from 'immutable';

import type { TranslationRecord } from '@/localisation/localizedProperties';

import { parseRange, type RangeRecord, type ServerRange } from '../sections/rangeRecord';
import { filterTypeOfFieldType } from './fieldTypeFilterTypes';
import { type FilterType, parseFilterType } from './filterTypes';
import type { ServerTag, TextsByLocale } from './tagRecord';

/** A filter by day or by tag. */
export type ServerFilterSection = {
  id: number;
  filter_type: { slug: string };
  tags: ServerTag[];
  translations: TranslationRecord<'title'>[];
};

type ServerOption = { id: number; translations: TranslationRecord<'content'>[] };

/** A filter over one attribute of the items, with that attribute's id. */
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
  /** Ids of tags. Only filters by day or by tag have them. */
  tags?: number[];
  /** Ids of value options. Only filters over an attribute have them. */
  items?: number[];
  range?: RangeRecord;
  /** The name is the "title", and the "content" in filters over an attribute. */
  translations: TextsByLocale<'title' | 'content'>;
};

/** One of the values that a select filter offers. */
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
