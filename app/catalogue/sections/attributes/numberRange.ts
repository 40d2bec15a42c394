/*
 * Formats numbers with two decimals, a comma and grouped thousands, whatever the locale. The
 * locale only decides which prefix and suffix go around the number.
 */
import { numberFrom, round } from '@/core/numbers/mathUtils';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { NumberAffixes } from '../sectionRecord';

export const THOUSAND_SEPARATOR = ' ';
export const DECIMAL_SEPARATOR = ',';
const PRECISION = 2;
const NO_BREAK_SPACE = '\u00a0';

/**
 * A translated affix wins over the range's own. With `||`, an empty text also falls through to the
 * next choice, and in the end to null.
 */
export const getPrefixAndSuffixFromRange = (range: NumberAffixes, locale?: string | null) => {
  const translations = range.translations ?? {};
  return {
    prefix: getLocalizedProperty(translations, 'prefix', locale) || range.prefix || null,
    suffix: getLocalizedProperty(translations, 'suffix', locale) || range.suffix || null,
  };
};

export const formatNumber = (value: number) => {
  const [whole = '', decimals] = round(value, PRECISION).toFixed(PRECISION).split('.');
  // `\B` allows no separator at the start of the digits, so 999 stays whole and -100 gets none
  // after its minus, while 1250 becomes "1 250,00".
  return whole.replace(/\B(?=(\d{3})+$)/g, THOUSAND_SEPARATOR) + DECIMAL_SEPARATOR + decimals;
};

/** Formats a value as "dès 1 250,00 €". The spaces are added here, because the server trims its affixes. */
export const formatNumberRangeValue = (
  range: NumberAffixes,
  value: number | string | null | undefined,
  locale?: string | null,
) => {
  const { prefix, suffix } = getPrefixAndSuffixFromRange(range, locale);
  return [prefix?.trim(), formatNumber(numberFrom(value)), suffix?.trim()]
    .filter(Boolean)
    .join(NO_BREAK_SPACE);
};
