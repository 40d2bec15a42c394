import type { AttributeTemplateRecord } from '@/catalogue/sections/sectionTemplateRecord';
import type { LocalizedFields } from '@/localisation/localizedProperties';

export const OPENING_HOURS_SECTION = 'openingHours';
export const COMMON_SECTION = 'commonSections';

/** Only the local time of day counts. It is an empty string until a time is chosen. */
type Time = Date | '';

export type TimeIntervals = { time_1_from?: Time; time_1_to?: Time; time_2_from?: Time; time_2_to?: Time };

/** The value of a select attribute is its option ids, joined by commas. */
export type AttributeFormValue = { value?: string | number | boolean | TimeIntervals | null };

/** These are the values of an item's sections while they are edited, keyed by attribute id. */
export type AdditionalInformationValues = {
  [OPENING_HOURS_SECTION]?: Record<number, TimeIntervals>;
  /** It holds the attributes of all other sections together. */
  [COMMON_SECTION]?: Record<number, AttributeFormValue>;
};

export type AttributeLayout = Pick<AttributeTemplateRecord, 'id' | 'type'> & {
  displayOptions: Pick<
    AttributeTemplateRecord,
    'display_label' | 'display_type' | 'display_alignment' | 'display_order'
  >;
};

/** This is the part of a section template that is sent back with the values. */
export type SectionLayout = {
  slug: string;
  displayOrder: number;
  displayCollapsable: boolean;
  translations: LocalizedFields<'label'>;
  isOpeningHoursSection: boolean;
  attributes: readonly AttributeLayout[];
};
