import {
  type AttributeValue,
  attributeValueRecord,
  type Definition,
  findDefinition,
  optionsOf,
  type Section,
  weekdays,
} from '../catalogue/demo/attributes';
import { invalidFields } from '../http/HttpError';
import { type Body, textField } from '../http/readBody';
import { isStoredText } from './isStoredText';
import { fieldsOf, listOf, numberOf } from './nestedFields';

type StoredValues = Section['attribute_values'];

/** Translations arrive as an object by language, and are stored as a list. */
const readTranslations = <Field extends string>(translations: unknown, field: Field) =>
  Object.entries(fieldsOf(translations))
    .map(([locale, texts]) => ({ locale, [field]: textField(fieldsOf(texts), field) }))
    .filter((entry) => entry[field]) as ({ locale: string } & Record<Field, string>)[];

const readIntervals = (definition: Definition, sent: Body): AttributeValue | undefined => {
  const time = (name: string) => /^\d\d:\d\d:\d\d$/.exec(textField(sent, name))?.[0] ?? null;
  const from = time('time_from') ?? time('time_1_from');
  const to = time('time_to') ?? time('time_1_to');
  // A weekday without times is closed. Any other attribute without times is empty.
  if (!(from && to) && !definition.defaultLabel) return undefined;
  if (definition.type === 'timeinterval_field' && !time('time_2_from'))
    return { definition, attributable: { time_from: from, time_to: to } };
  return {
    definition: { ...definition, type: 'two_timeinterval_field' },
    attributable: {
      time_1_from: from,
      time_1_to: to,
      time_2_from: time('time_2_from'),
      time_2_to: time('time_2_to'),
    },
  };
};

/**
 * A changed text arrives in one language only, and loses the others, since they would go on showing the former text.
 * An unchanged text keeps them, even when it arrives in one language.
 */
const readText = (sent: Body, stored: AttributeValue['attributable'] = {}) => {
  const translations = readTranslations(sent.translations, 'content');
  const former = listOf(stored.translations).map(fieldsOf);
  if (translations.length === 0) return undefined;
  return isStoredText('content', translations, former) ? stored : { translations };
};

/** Returns undefined for an empty value, because the app can't display an item that has one. */
const readValue = (definition: Definition, sent: Body, stored: StoredValues): AttributeValue | undefined => {
  if (!sent.field_type) return undefined;
  switch (definition.type) {
    case 'raw_text_field':
    case 'html_field': {
      const former = stored.find(({ attribute }) => attribute.id === definition.id);
      const attributable = readText(sent, former?.attributable);
      return attributable && { definition, attributable };
    }
    case 'boolean_field':
      return { definition, attributable: { value: numberOf(sent.value) === 1 } };
    case 'select_field': {
      const options = optionsOf(definition) ?? [];
      const items = listOf(sent.value).flatMap((id) => options.find((one) => one.id === numberOf(id)) ?? []);
      return items.length > 0 ? { definition, attributable: { items } } : undefined;
    }
    case 'number_range_field': {
      const value = numberOf(sent.value);
      const { min = -Infinity, max = Infinity } = definition.range ?? {};
      if (value < min || value > max) throw invalidFields({ attribute_values: [`From ${min} to ${max}.`] });
      return Number.isNaN(value) ? undefined : { definition, attributable: { value } };
    }
    default:
      return readIntervals(definition, sent);
  }
};

/** The editor shows a day without hours as closed, but doesn't send it. To readers, a missing day is unknown. */
const withClosedDays = (itemID: number, values: StoredValues) => {
  const missing = weekdays.filter(
    ({ definition }) => !values.some(({ attribute }) => attribute.id === definition.id),
  );
  if (missing.length === weekdays.length) return values;
  return [
    ...values,
    ...missing.map((day, index) => attributeValueRecord(itemID, day.value([]), values.length + index)),
  ];
};

/** Converts a section as the app sends it, in JSON or nested in a form, into the form in which it is served. */
export const readSection = (
  body: Body,
  itemID: number,
  { id, slug, attribute_values: stored = [] }: Pick<Section, 'id' | 'slug'> & Partial<Section>,
): Section => {
  if (!slug) throw invalidFields({ slug: ['This field is required.'] });
  const values = listOf(body.attribute_values)
    .map(fieldsOf)
    .flatMap((sent, index) => {
      const definition = findDefinition(numberOf(sent.attribute_id));
      if (!definition) throw invalidFields({ attribute_values: ['There is no such attribute.'] });
      const value = readValue(definition, fieldsOf(sent.attributable), stored);
      const position = numberOf(sent.mobile_display_order_in_section) || index + 1;
      return value ? attributeValueRecord(itemID, value, position - 1) : [];
    });
  return {
    id,
    slug,
    mobile_display_order: numberOf(body.mobile_display_order) || 1,
    mobile_display_collapsable: numberOf(body.mobile_display_collapsable) === 1,
    translations: readTranslations(body.translations, 'label'),
    attribute_values: withClosedDays(itemID, values),
  };
};
