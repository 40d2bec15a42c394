/*
 * Adapts the day editor to a single attribute: a value that is not an object counts as a closed
 * day, and changes are reported under the attribute's id.
 */
import type { AttributeEditorProps } from '../AttributeEditorProps';
import { OpeningDayEditor } from './OpeningDayEditor';

export const TimeIntervalsAttribute = ({
  attribute,
  attributeValue,
  onChangeAttributeValue,
}: AttributeEditorProps) => (
  <OpeningDayEditor
    label={attribute.label}
    openingHours={typeof attributeValue === 'object' ? attributeValue : undefined}
    onChangeOpeningHours={(value) => onChangeAttributeValue({ [attribute.id]: { value } })}
  />
);
