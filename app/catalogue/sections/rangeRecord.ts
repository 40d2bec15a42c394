/*
 * Converts the server's description of a number attribute into numeric bounds and localized
 * affixes. The affixes are parsed separately because a number value needs them without the bounds.
 */
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import {
  type LocalizedFields,
  parseTranslations,
  type TranslationRecord,
} from '@/localisation/localizedProperties';

type Affix = 'prefix' | 'suffix';

export type ServerRange = {
  /** The server may send the numbers as strings. */
  min_value?: number | string | null;
  max_value?: number | string | null;
  step_value?: number | string | null;
  prefix?: string | null;
  suffix?: string | null;
  translations: TranslationRecord<Affix>[];
};

/** A range holds the bounds of a number attribute, and its prefix and suffix. */
export type RangeRecord = {
  min_value: number;
  max_value: number;
  step_value: number;
  prefix?: string | null;
  suffix?: string | null;
  translations: LocalizedFields<Affix>;
};

/**
 * Missing, null or non-numeric input parses to NaN, which is falsy and gives way to the fallback.
 * "2.5" becomes 2.5, and a step of 0 becomes 1 because 0 is falsy too.
 */
const numberOr = (fallback: number, value: number | string | null | undefined) =>
  parseFloat(String(value)) || fallback;

export const parseAffixes = ({ prefix, suffix, translations }: ServerRange) => ({
  prefix: parseOptionalString(prefix),
  suffix: parseOptionalString(suffix),
  translations: parseTranslations(translations, ['prefix', 'suffix']),
});

/**
 * The spread of the raw range must come first, so that the parsed fields replace the server's.
 */
export const parseRange = (range: ServerRange | null | undefined): RangeRecord | undefined =>
  range
    ? {
        ...range,
        min_value: numberOr(0, range.min_value),
        max_value: numberOr(1, range.max_value),
        step_value: numberOr(1, range.step_value),
        ...parseAffixes(range),
      }
    : undefined;
