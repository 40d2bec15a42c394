/*
 * Turns a section of an item, as the server sends it, into the record that the app stores. Each
 * attribute value names its type on the server, which selects a parser from a map; the parser
 * returns the type constant together with the value, and the display settings and labels are added
 * around that pair. An attribute whose parser returns nothing disappears from the list, while an
 * exception from a parser leaves the whole section unparsed.
 */
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import { parseTranslations, type TranslationRecord } from '@/localisation/localizedProperties';

import {
  BOOLEAN_ATTRIBUTE_TYPE,
  HTML_ATTRIBUTE_TYPE,
  NUMBER_RANGE_ATTRIBUTE_TYPE,
  ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
  RAW_TEXT_ATTRIBUTE_TYPE,
  SELECT_ATTRIBUTE_TYPE,
  TIME_INTERVALS_ATTRIBUTE_TYPE,
} from './attributes/attributeTypes';
import { DISPLAY_TYPES_MAP } from './attributes/displayTypes';
import { parseAffixes, type ServerRange } from './rangeRecord';
import type { AttributeRecord, SectionRecord, TypedValue } from './sectionRecord';

type Time = string | null;

type Content = TranslationRecord<'content'>[];

/** Each value type uses a subset of these fields. */
type ServerValue = {
  /** A boolean arrives as any truthy or falsy value. */
  value: number;
  translations?: Content | null;
  items?: { id: number; translations: Content }[] | null;
  time_from?: Time;
  time_to?: Time;
  time_1_from?: Time;
  time_1_to?: Time;
  time_2_from?: Time;
  time_2_to?: Time;
};

type ServerAttribute = {
  id: number;
  default_label?: string | null;
  translations?: TranslationRecord<'label'>[] | null;
  /** Only number ranges have it. */
  range?: ServerRange | null;
};

/**
 * The attribute holds what is common to all its uses, such as its labels and range, while the
 * attributable holds the value given here.
 */
type ServerAttributeValue = {
  id: number;
  attribute: ServerAttribute;
  attributable_type?: string | null;
  /** It is optional for time intervals. */
  attributable: ServerValue;
  mobile_display_attribute_label?: unknown;
  mobile_display_type?: string | null;
  mobile_display_alignment?: string | null;
  mobile_display_order_in_section: number;
};

export type ServerSection = {
  id: number;
  slug: string;
  mobile_display_order: number;
  mobile_display_collapsable?: unknown;
  translations: TranslationRecord<'label'>[];
  attribute_values: ServerAttributeValue[];
};

const parseContent = (translations: Content) => parseTranslations(translations, ['content']);

/**
 * Returns a list of one interval or none, so that callers can spread it. Both ends are required:
 * "08:00:00" with null gives an empty list. Midnight as "00:00:00" is a non-empty string and
 * therefore counts as present.
 */
const parseInterval = (from?: Time, to?: Time) => (from && to ? [{ from, to }] : []);

/**
 * A falsy result means that there is no value to show. An empty list is truthy, so a select
 * without chosen options or a time value without complete intervals still becomes a record.
 */
type ParseValue = (value: ServerValue, attribute: ServerAttribute) => TypedValue | null | undefined;

/** The keys are the server's names. */
const valueParsers = new Map<string, ParseValue>([
  [
    'RawTextField',
    ({ translations }) =>
      translations && {
        type: RAW_TEXT_ATTRIBUTE_TYPE,
        value: { translations: parseContent(translations) },
      },
  ],
  [
    'HtmlField',
    ({ translations }) =>
      translations && { type: HTML_ATTRIBUTE_TYPE, value: { translations: parseContent(translations) } },
  ],
  ['BooleanField', ({ value }) => ({ type: BOOLEAN_ATTRIBUTE_TYPE, value: !!value })],
  [
    'SelectField',
    ({ items }) =>
      items && {
        type: SELECT_ATTRIBUTE_TYPE,
        value: items.map((option) => ({ ...option, translations: parseContent(option.translations) })),
      },
  ],
  [
    'NumberRangeField',
    ({ value }, { range }) => {
      // The affixes come from the range, so a number can't be turned into a record without one.
      // The error passes through parseAttribute and parseItemSection to the caller.
      if (!range) throw new TypeError('A number range without its range');
      return {
        type: NUMBER_RANGE_ATTRIBUTE_TYPE,
        value: { ...parseAffixes(range), value },
      };
    },
  ],
  [
    'TimeIntervalField',
    (times: ServerValue | null | undefined) =>
      times && {
        type: ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
        value: parseInterval(times.time_from, times.time_to),
      },
  ],
  [
    'TwoTimeIntervalField',
    (times: ServerValue | null | undefined) =>
      times && {
        type: TIME_INTERVALS_ATTRIBUTE_TYPE,
        value: [
          ...parseInterval(times.time_1_from, times.time_1_to),
          ...parseInterval(times.time_2_from, times.time_2_to),
        ],
      },
  ],
]);

/** Skips an attribute without a value, or of a type that this version doesn't know. */
const parseAttribute = (given: ServerAttributeValue): AttributeRecord[] => {
  const { attribute, attributable, attributable_type } = given;
  // The server sends a class name with its namespace, so "DataManagement\Models\BooleanField" is
  // looked up as "BooleanField". A missing type matches no key.
  const parseValue = valueParsers.get(attributable_type?.replace('DataManagement\\Models\\', '') ?? '');
  // An unknown type has no parser, and the optional call then gives undefined. The time parsers
  // accept a missing attributable; the other parsers destructure it and would throw.
  const typedValue = parseValue?.(attributable, attribute);
  // This tests the pair of type and value, not the value itself, so a boolean attribute that is
  // false is kept.
  if (!typedValue) return [];
  return [
    {
      id: given.id,
      attribute_id: attribute.id,
      ...typedValue,
      display_label: !!given.mobile_display_attribute_label,
      display_type: DISPLAY_TYPES_MAP[given.mobile_display_type ?? ''],
      display_alignment: parseOptionalString(given.mobile_display_alignment),
      display_order: given.mobile_display_order_in_section,
      ...(attribute.default_label && { default_label: attribute.default_label }),
      translations: parseTranslations(attribute.translations ?? [], ['label']),
    },
  ];
};

/** Converts a section from the server to its record, and throws when it is malformed. */
export const parseItemSection = (section: ServerSection): SectionRecord => ({
  id: section.id,
  slug: section.slug,
  display_order: section.mobile_display_order,
  display_collapsable: !!section.mobile_display_collapsable,
  translations: parseTranslations(section.translations, ['label']),
  attributes: section.attribute_values.flatMap(parseAttribute),
});
