/*
 * Shows a number attribute by passing the whole record, its number and the locale to the
 * formatter, whose result becomes the text.
 */
import { formatNumberRangeValue } from '../attributes/numberRange';
import type { NumberRangeValueRecord } from '../sectionRecord';
import { ValueText } from './ValueText';
import type { ValueViewProps } from './ValueViewProps';

export const NumberRangeValueView = ({
  value,
  align,
  currentLocale,
}: ValueViewProps<NumberRangeValueRecord>) => (
  <ValueText align={align}>{formatNumberRangeValue(value, value.value, currentLocale)}</ValueText>
);
