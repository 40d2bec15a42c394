/*
 * Defines the stored form of a section and its attributes. Texts keep all their translations here,
 * so a change of language needs no new parsing, and the type of an attribute determines the shape
 * of its value.
 */
import type { LocalizedFields } from '@/localisation/localizedProperties';

import type { AttributeType } from './attributes/attributeTypes';
import type { DisplayType } from './attributes/displayTypes';

/** Times are "HH:mm:ss". */
export type TimeInterval = { from: string; to: string };

type TextValueRecord = { translations: LocalizedFields<'content'> };

type OptionRecord = { id: number; translations: LocalizedFields<'content'> };

export type NumberAffixes = {
  prefix?: string | null;
  suffix?: string | null;
  translations?: LocalizedFields<'prefix' | 'suffix'> | null;
};

export type NumberRangeValueRecord = NumberAffixes & { value: number };

/** Each attribute type stores its value in all languages. */
type AttributeValues = {
  RAW_TEXT: TextValueRecord;
  HTML: TextValueRecord;
  TIME_INTERVALS: TimeInterval[];
  /**
   * It is a list as well, with one interval or none, so both time types have the same shape.
   */
  ONE_TIME_INTERVAL: TimeInterval[];
  BOOLEAN: boolean;
  SELECT: OptionRecord[];
  NUMBER_RANGE: NumberRangeValueRecord;
};

/**
 * Builds a union with one member per attribute type, so checking the type narrows the value: after
 * a check for BOOLEAN, the value is a boolean.
 */
export type TypedValue = {
  [Type in AttributeType]: { type: Type; value: AttributeValues[Type] };
}[AttributeType];

export type AttributeRecord = TypedValue & {
  id: number;
  attribute_id: number;
  display_label: boolean;
  display_type?: DisplayType;
  display_alignment?: string | null;
  display_order: number;
  default_label?: string;
  translations: LocalizedFields<'label'>;
};

/** These records are persisted, so their fields can't be renamed without a migration. */
export type SectionRecord = {
  id: number;
  slug: string;
  display_order: number;
  display_collapsable: boolean;
  translations: LocalizedFields<'label'>;
  attributes: AttributeRecord[];
};
