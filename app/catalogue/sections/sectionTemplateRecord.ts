/*
 * Converts the section templates of the categories into records that tell which attributes a
 * section can have, how they are displayed, and which options or range they offer. A template
 * carries no values, unlike the section of an item. Parsing also has a side effect: the field type
 * of each attribute is registered with the filters on the way.
 */
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import {
  type LocalizedFields,
  parseTranslations,
  type TranslationRecord,
} from '@/localisation/localizedProperties';

import { registerFieldType } from '../filters/fieldTypeFilterTypes';
import {
  type AttributeType,
  BOOLEAN_ATTRIBUTE_TYPE,
  HTML_ATTRIBUTE_TYPE,
  NUMBER_RANGE_ATTRIBUTE_TYPE,
  ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
  RAW_TEXT_ATTRIBUTE_TYPE,
  SELECT_ATTRIBUTE_TYPE,
  TIME_INTERVALS_ATTRIBUTE_TYPE,
} from './attributes/attributeTypes';
import { DISPLAY_TYPES_MAP, type DisplayType } from './attributes/displayTypes';
import { parseRange, type RangeRecord, type ServerRange } from './rangeRecord';

type ServerOption = {
  id: number;
  attribute_id: number;
  content: string;
  translations: TranslationRecord<'content'>[];
};

/**
 * The pivot holds the display settings of the attribute within this template, apart from the
 * attribute's own labels, options and range.
 */
type ServerAttribute = {
  id: number;
  field_type: { id: number; slug: string };
  pivot: {
    mobile_display_attribute_label?: boolean | number | null;
    mobile_display_type?: string | null;
    mobile_display_alignment?: string | null;
    mobile_display_order_in_section?: number | null;
  };
  translations: TranslationRecord<'label'>[];
  items?: ServerOption[] | null;
  range?: ServerRange | null;
};

export type ServerSectionTemplate = {
  id: number;
  slug: string;
  mobile_display_collapsable?: boolean | number | null;
  /** A template that several categories share is repeated under each. */
  pivot: { category_id: number };
  translations: TranslationRecord<'label'>[];
  attributes: ServerAttribute[];
};

/**
 * Replaces the list of translations by the localized form and keeps the other fields as the server
 * sends them.
 */
type OptionTemplateRecord = Omit<ServerOption, 'translations'> & { translations: LocalizedFields<'content'> };

export type AttributeTemplateRecord = {
  id: number;
  /** An attribute type that this version doesn't know is left unset. */
  type?: AttributeType;
  display_label: boolean;
  display_type?: DisplayType;
  display_alignment?: string | null;
  display_order?: number | null;
  translations: LocalizedFields<'label'>;
  items?: OptionTemplateRecord[];
  range?: RangeRecord;
};

/** A template describes a section that the items of a category can have. */
export type SectionTemplateRecord = {
  id: number;
  slug: string;
  display_order: number;
  display_collapsable: boolean;
  category_ids: number[];
  translations: LocalizedFields<'label'>;
  attributes: AttributeTemplateRecord[];
};

/**
 * The keys are the slugs of field types, which differ from the class names that come with the
 * values of an item. Both sets of names must lead to the same constants, or a template and its
 * values would disagree about the type.
 */
const attributeTypes = new Map<string, AttributeType>([
  ['raw_text_field', RAW_TEXT_ATTRIBUTE_TYPE],
  ['boolean_field', BOOLEAN_ATTRIBUTE_TYPE],
  ['html_field', HTML_ATTRIBUTE_TYPE],
  ['select_field', SELECT_ATTRIBUTE_TYPE],
  ['two_timeinterval_field', TIME_INTERVALS_ATTRIBUTE_TYPE],
  ['timeinterval_field', ONE_TIME_INTERVAL_ATTRIBUTE_TYPE],
  ['number_range_field', NUMBER_RANGE_ATTRIBUTE_TYPE],
]);

/**
 * Options and range stay undefined when the server sends none, so their presence depends on the
 * data and not on the type.
 */
const parseAttribute = ({
  id,
  field_type,
  pivot,
  translations,
  items,
  range,
}: ServerAttribute): AttributeTemplateRecord => {
  // This runs for each attribute, even when its slug is missing from the map above and the record
  // gets no type.
  registerFieldType(field_type);
  return {
    id,
    type: attributeTypes.get(field_type.slug),
    display_label: !!pivot.mobile_display_attribute_label,
    display_type: DISPLAY_TYPES_MAP[pivot.mobile_display_type ?? ''],
    display_alignment: parseOptionalString(pivot.mobile_display_alignment),
    display_order: pivot.mobile_display_order_in_section,
    translations: parseTranslations(translations, ['label']),
    items: items?.map((option) => ({
      ...option,
      translations: parseTranslations(option.translations, ['content']),
    })),
    range: parseRange(range),
  };
};

/**
 * A missing order counts as 0, so the orders 3, null and 1 are sorted as null, 1, 3. Attributes
 * with equal orders keep the server's sequence, because the sort is stable.
 */
const byDisplayOrder = (a: AttributeTemplateRecord, b: AttributeTemplateRecord) =>
  (a.display_order ?? 0) - (b.display_order ?? 0);

/**
 * Returns one record per given template, in the given order, each with a single category id. A
 * template with id 7 that is repeated under the categories 2 and 5 gives two records with id 7,
 * whose category lists are [2] and [5]; they aren't merged here. Sorting in place leaves the
 * server's data alone, since it works on the new array from map.
 */
export const parseSections = (templates: ServerSectionTemplate[]): SectionTemplateRecord[] =>
  templates.map((template) => ({
    id: template.id,
    slug: template.slug,
    display_order: 1,
    display_collapsable: !!template.mobile_display_collapsable,
    category_ids: [template.pivot.category_id],
    translations: parseTranslations(template.translations, ['label']),
    attributes: template.attributes.map(parseAttribute).sort(byDisplayOrder),
  }));
