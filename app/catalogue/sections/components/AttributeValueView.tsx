/*
 * Draws the value of any attribute with the view that the attribute names itself. The model holds
 * only that name, and the record type of the table makes the compiler demand a component for each
 * possible one.
 */
import type { ComponentType } from 'react';

import type { AttributeValue, ValueViewName } from '../attributes/AttributeValue';
import { BooleanValueView } from './BooleanValueView';
import { HtmlValueView } from './HtmlValueView';
import { NumberRangeValueView } from './NumberRangeValueView';
import { RawTextValueView } from './RawTextValueView';
import { SelectValueView } from './SelectValueView';
import { TimeIntervalsValueView } from './TimeIntervalsValueView';
import type { ValueViewProps } from './ValueViewProps';

// Each attribute type has its own value type, and names the view that accepts it.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
const valueViews: Record<ValueViewName, ComponentType<ValueViewProps<any>>> = {
  BooleanValueView,
  HtmlValueView,
  NumberRangeValueView,
  RawTextValueView,
  SelectValueView,
  TimeIntervalsValueView,
};

type Props = Omit<ValueViewProps<unknown>, 'value'> & { attribute: AttributeValue };

export const AttributeValueView = ({ attribute, ...context }: Props) => {
  // The remaining props, such as the item and the locale, pass through unchanged. The value is
  // always the attribute's own, since `Props` leaves it out.
  const ValueView = valueViews[attribute.valueViewComponent];
  return <ValueView {...context} value={attribute.value} />;
};
