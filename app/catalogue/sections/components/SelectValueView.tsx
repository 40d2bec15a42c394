/*
 * Shows the contents of the selected options in list order, joined with commas, and renders
 * nothing for a missing or empty list.
 */
import type { SelectedOption } from '../attributes/AttributeValue';
import { ValueText } from './ValueText';
import type { ValueViewProps } from './ValueViewProps';

export const SelectValueView = ({
  value,
  align,
}: ValueViewProps<readonly SelectedOption[] | null | undefined>) =>
  value && value.length > 0 ? (
    <ValueText align={align}>{value.map(({ content }) => content).join(', ')}</ValueText>
  ) : null;
