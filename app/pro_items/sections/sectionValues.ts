import type { ItemRecord } from '@/catalogue/items/itemRecord';
import type { AttributeRecord, TimeInterval } from '@/catalogue/sections/sectionRecord';
import { mergeChanges } from '@/core/collections/mergeChanges';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import { timeOfDay } from '../attributeEditors/times/timeOfDay';
import type {
  AdditionalInformationValues,
  AttributeFormValue,
  TimeIntervals,
} from '../saving/AdditionalInformationValues';
import { editedLanguage } from '../saving/editedLanguage';
import { findStoredSection } from './findStoredSection';
import type { SectionTemplate } from './SectionTemplate';

type Value = AttributeFormValue['value'];

const parseTime = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return timeOfDay(hours, minutes);
};

const timeIntervalsFormValue = ([first, second]: readonly TimeInterval[]): TimeIntervals => ({
  ...(first && { time_1_from: parseTime(first.from), time_1_to: parseTime(first.to) }),
  ...(second && { time_2_from: parseTime(second.from), time_2_to: parseTime(second.to) }),
});

const formValue = ({ type, value }: AttributeRecord): Value => {
  switch (type) {
    case 'TIME_INTERVALS':
    case 'ONE_TIME_INTERVAL':
      return timeIntervalsFormValue(value);
    case 'SELECT':
      return [...new Set(value.map(({ id }) => id))].join(',');
    case 'NUMBER_RANGE':
      // The server may send the number as a string.
      return Number(value.value);
    case 'BOOLEAN':
      return value;
    case 'RAW_TEXT':
    case 'HTML':
      return getLocalizedProperty(
        value.translations,
        'content',
        editedLanguage(value.translations, 'content'),
      );
  }
};

/** Returns all languages of a stored text, or undefined when `value` is not what its editor started from. */
export const unchangedTranslations = (stored: AttributeRecord | undefined, value: Value) =>
  (stored?.type === 'RAW_TEXT' || stored?.type === 'HTML') && formValue(stored) === value
    ? stored.value.translations
    : undefined;

/** An emptied rich text may be stored as a lone line break. */
const isFilled = (value: Value) => {
  if (!value) return false;
  if (typeof value === 'object') return Object.keys(value).length > 0;
  return !['', '<br>'].includes(String(value).trim());
};

const keep = <Entry>(entries: Record<number, Entry> | undefined, isKept: (entry: Entry) => boolean) =>
  Object.fromEntries(Object.entries(entries ?? {}).filter(([, entry]) => isKept(entry)));

/** Blank texts, a space after a text, closed days, 0 and false are neither saved nor counted as changes. */
export const withoutEmptyValues = ({ openingHours, commonSections = {} }: AdditionalInformationValues) => {
  const trimmed = Object.entries(commonSections).map(([id, { value }]) => [
    id,
    { value: typeof value === 'string' ? value.trim() : value },
  ]);
  return {
    openingHours: keep(openingHours, isFilled),
    commonSections: keep<AttributeFormValue>(Object.fromEntries(trimmed), ({ value }) => isFilled(value)),
  };
};

/** Converts the attributes of one stored section to the values that its editor starts from. */
export const formValuesFromAttributes = (attributes: readonly AttributeRecord[], isOpeningHours: boolean) => {
  const values: Required<AdditionalInformationValues> = { openingHours: {}, commonSections: {} };
  for (const attribute of attributes) {
    const value = formValue(attribute);
    if (isOpeningHours && value && typeof value === 'object')
      values.openingHours[attribute.attribute_id] = value;
    else values.commonSections[attribute.attribute_id] = { value };
  }
  return withoutEmptyValues(values);
};

/** Finds the section of an item that belongs to a template. An item without it has no values for it. */
export const readSection = (
  item: ItemRecord | undefined,
  template: SectionTemplate,
  allTemplates: readonly SectionTemplate[],
) => {
  const stored = findStoredSection(item?.sections ?? [], template, allTemplates);
  const values = formValuesFromAttributes(stored?.attributes ?? [], template.isOpeningHoursSection);
  return { stored, values };
};

/** Carries over to `latest` what an editor has changed. */
export const mergeSectionValues = (
  opened: AdditionalInformationValues,
  entered: AdditionalInformationValues,
  latest: AdditionalInformationValues,
) => {
  const edited = { ...opened, ...entered };
  const hasLatestHours = Object.keys(latest.openingHours ?? {}).length > 0;
  return withoutEmptyValues({
    // Once the hours are deleted, a week with nothing but the changes would close the place on all other days.
    openingHours: hasLatestHours
      ? mergeChanges(opened.openingHours ?? {}, edited.openingHours ?? {}, latest.openingHours ?? {})
      : edited.openingHours,
    commonSections: mergeChanges(
      opened.commonSections ?? {},
      edited.commonSections ?? {},
      latest.commonSections ?? {},
    ),
  });
};

export const hasMissingTime = ({ openingHours = {}, commonSections = {} }: AdditionalInformationValues) =>
  [...Object.values(openingHours), ...Object.values(commonSections).map(({ value }) => value)].some(
    (value) => value && typeof value === 'object' && Object.values(value).includes(''),
  );
