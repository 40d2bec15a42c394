/*
 * Converts the form values of one section to the field names and value shapes of the request body.
 * For each attribute, serializeSection first asks valueOf for the entered value, skips the
 * attribute when there is none, and otherwise lets serializeValue wrap the value according to the
 * attribute's type. The same path serves new sections and updates: `itemName` leads to a slug,
 * while `stored` supplies what an update has to preserve.
 */
import {
  BOOLEAN_ATTRIBUTE_TYPE,
  HTML_ATTRIBUTE_TYPE,
  NUMBER_RANGE_ATTRIBUTE_TYPE,
  ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
  RAW_TEXT_ATTRIBUTE_TYPE,
  SELECT_ATTRIBUTE_TYPE,
  TIME_INTERVALS_ATTRIBUTE_TYPE,
} from '@/catalogue/sections/attributes/attributeTypes';
import type { SectionRecord } from '@/catalogue/sections/sectionRecord';
import { dayjs } from '@/core/dates/dateLocale';
import type { ItemKind } from '@/core/itemKinds';

import { unchangedTranslations } from '../sections/sectionValues';
import type {
  AdditionalInformationValues,
  AttributeFormValue,
  AttributeLayout,
  SectionLayout,
  TimeIntervals,
} from './AdditionalInformationValues';
import { makeSlug } from './makeSlug';

/**
 * The whole input is passed on to the helpers, so that each can take the template, the entered
 * values or the stored section from it.
 */
export type ItemSectionInput = {
  section: SectionLayout;
  additionalInformation: AdditionalInformationValues;
  /** Changed texts are sent in this language. */
  locale: string;
  /** An update keeps this section's position, the languages of its unchanged texts, and what its template lacks. */
  stored?: SectionRecord;
  /** Only a new section has the next three. */
  itemName?: string;
  sectionableID?: number;
  sectionableType?: ItemKind;
};

/**
 * Null and undefined are excluded because valueOf has already filtered them out. An empty string,
 * 0 and false are still possible.
 */
type Value = NonNullable<AttributeFormValue['value']>;

/**
 * The opening hours editor uses this check as well, so the attributes it shows as days are the
 * ones valueOf looks up in `openingHours`.
 */
export const isTimeAttribute = ({ type }: AttributeLayout) =>
  type === TIME_INTERVALS_ATTRIBUTE_TYPE || type === ONE_TIME_INTERVAL_ATTRIBUTE_TYPE;

/** Returns undefined for an attribute that is left out. */
const valueOf = (attribute: AttributeLayout, { section, additionalInformation }: ItemSectionInput) => {
  // Only time attributes of the opening hours section are read from `openingHours`. A time
  // attribute in another section has its intervals in `commonSections`, like any other value.
  const { openingHours, commonSections } = additionalInformation;
  if (openingHours && section.isOpeningHoursSection && isTimeAttribute(attribute))
    return openingHours[attribute.id];
  // Null is turned into undefined here, because the caller leaves out an attribute only when it
  // gets undefined.
  const value = commonSections?.[attribute.id]?.value ?? undefined;
  // An object without keys is a set of intervals with no times, which counts as no value.
  return typeof value === 'object' && Object.keys(value).length === 0 ? undefined : value;
};

/**
 * The time is formatted in the zone dayjs uses for display, unlike the dates of an event, which
 * are sent in UTC. An empty or missing time becomes null.
 */
const serializeTime = (time?: Date | '') => (time ? dayjs(time).format('HH:mm:ss') : null);

/** The field type follows from the number of intervals, not from the attribute's type. */
const serializeIntervals = ({ time_1_from, time_1_to, time_2_from, time_2_to }: TimeIntervals) =>
  time_1_from && time_1_to && time_2_from && time_2_to
    ? {
        field_type: 'two_timeinterval_field',
        time_1_from: serializeTime(time_1_from),
        time_1_to: serializeTime(time_1_to),
        time_2_from: serializeTime(time_2_from),
        time_2_to: serializeTime(time_2_to),
      }
    : {
        field_type: 'timeinterval_field',
        time_to: serializeTime(time_1_to),
        time_from: serializeTime(time_1_from),
      };

/**
 * Returns the `attributable` part of an entry, or undefined for an empty text and for a type
 * without a case below.
 */
const serializeValue = (
  { id, type }: AttributeLayout,
  value: Value,
  { locale, stored }: ItemSectionInput,
) => {
  // Among the form values only time intervals are objects, so the type needs no check. The
  // remaining cases deal with strings, numbers and booleans.
  if (typeof value === 'object') return serializeIntervals(value);
  const text = (field_type: string) => {
    if (!value) return undefined;
    const storedText = stored?.attributes.find(({ attribute_id }) => attribute_id === id);
    // An unchanged text goes back with all its stored languages. Once it differs, only the edited
    // language is sent: with locale "fr", the new text "Bonjour" gives { fr: { content: "Bonjour"
    // } }.
    const translations = unchangedTranslations(storedText, value) ?? { [locale]: { content: value } };
    return { field_type, translations };
  };
  switch (type) {
    case RAW_TEXT_ATTRIBUTE_TYPE:
      return text('raw_text_field');
    case HTML_ATTRIBUTE_TYPE:
      return text('html_field');
    case BOOLEAN_ATTRIBUTE_TYPE:
      return { field_type: 'boolean_field', value: value ? 1 : 0 };
    case SELECT_ATTRIBUTE_TYPE:
      // The form joins the selected ids with commas, so "3,5" becomes ["3", "5"]. The empty case
      // is separate because splitting an empty string would give a list holding one empty string.
      return { field_type: 'select_field', value: value ? String(value).split(',') : [] };
    case NUMBER_RANGE_ATTRIBUTE_TYPE:
      return { field_type: 'number_range_field', value };
    default:
      return undefined;
  }
};

/** The template that the app has loaded may lack an attribute that was filled in elsewhere. */
const attributesBeyondTemplate = ({ section, stored }: ItemSectionInput): AttributeLayout[] =>
  (stored?.attributes ?? [])
    .filter(({ attribute_id }) => !section.attributes.some(({ id }) => id === attribute_id))
    .map(({ attribute_id, type, ...displayOptions }) => ({ id: attribute_id, type, displayOptions }));

/** Builds the body of a section request, which the body of a new item also nests. */
export const serializeSection = (input: ItemSectionInput) => {
  // The three fields for a new section are undefined in an update, and so is the slug, which is
  // made only when `itemName` is given.
  const { section, itemName, sectionableID, sectionableType, stored } = input;
  return {
    slug: itemName === undefined ? undefined : makeSlug([itemName, section.slug]),
    sectionable_id: sectionableID,
    sectionable_type: sectionableType,
    mobile_display_order: stored?.display_order ?? section.displayOrder,
    mobile_display_collapsable: section.displayCollapsable ? 1 : 0,
    translations: section.translations,
    attribute_values: [...section.attributes, ...attributesBeyondTemplate(input)].flatMap((attribute) => {
      // Returning an empty array makes flatMap drop the attribute, while a returned object becomes
      // one entry.
      const value = valueOf(attribute, input);
      if (value === undefined) return [];
      // The display settings come from the template, or from the stored attribute itself when the
      // template lacks it.
      const { display_label, display_type, display_alignment, display_order } = attribute.displayOptions;
      return {
        attribute_id: attribute.id,
        mobile_display_attribute_label: display_label ? 1 : 0,
        mobile_display_type: display_type?.toLowerCase(),
        mobile_display_alignment: display_alignment,
        mobile_display_order_in_section: display_order,
        attributable: serializeValue(attribute, value, input),
      };
    }),
  };
};
