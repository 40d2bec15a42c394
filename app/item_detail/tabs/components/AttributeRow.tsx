/*
 * Lays out one attribute as an optional label and its value, stacked or side by side in two
 * halves. The attribute's alignment text is first split into one alignment for the label and one
 * for the value. The value itself is drawn by AttributeValueView, which also receives the user,
 * item and locale.
 */
import { StyleSheet, View } from 'react-native';

import type { AttributeValue } from '@/catalogue/sections/attributes/AttributeValue';
import { SPLIT_COL_DISPLAY_TYPE } from '@/catalogue/sections/attributes/displayTypes';
import { AttributeValueView } from '@/catalogue/sections/components/AttributeValueView';
import type { ValueAlignment, ValueViewProps } from '@/catalogue/sections/components/ValueViewProps';
import { capitalize } from '@/core/texts/textHelpers';
import { Typography } from '@/ui/text/Typography';

/**
 * A missing or unknown name falls back to left.
 */
const alignment = (name: string | undefined): ValueAlignment =>
  name === 'right' || name === 'center' ? name : 'left';

/** "left_right" aligns first the label, then the value. Without a label, the second has nothing to stand against. */
const alignmentsOf = ({ displayAlignment, displayLabel }: AttributeValue) => {
  // "left_right" gives "left" and "right", "center" gives only the first, and no alignment gives
  // neither.
  const [first, second] = displayAlignment?.split('_') ?? [];
  // A single name applies to both, so "center" centres the label and the value. With no name at
  // all, both go left.
  if (second === undefined) return { label: alignment(first), value: alignment(first) };
  // With a label, "right_center" puts the label right and the value in the centre. Without one,
  // the same text gives left, whatever the names were.
  return displayLabel
    ? { label: alignment(first), value: alignment(second) }
    : { label: alignment('left'), value: alignment('left') };
};

/** A value's view may depend on its reader and on the item that it describes. */
export type AttributeContext = Pick<ValueViewProps<unknown>, 'currentUser' | 'item' | 'currentLocale'>;

type Props = AttributeContext & { attribute: AttributeValue };

export const AttributeRow = ({ attribute, ...context }: Props) => {
  const { displayLabel, displayType, label } = attribute;
  const align = alignmentsOf(attribute);
  // Outside the split layout the style becomes false, which React Native ignores, so the inner
  // views keep their natural size.
  const isSplit = displayType === SPLIT_COL_DISPLAY_TYPE;
  return (
    <View style={isSplit ? styles.split : styles.full}>
      {displayLabel && (
        <View style={isSplit && styles.half}>
          <Typography variant="subhead" align={align.label} adjustsFontSizeToFit>
            {capitalize(label ?? '')}
          </Typography>
        </View>
      )}
      <View style={isSplit && styles.half}>
        <AttributeValueView {...context} attribute={attribute} align={align.value} />
      </View>
    </View>
  );
};

/**
 * Both halves grow equally. When a split row has no label, the value is the only child and takes
 * the full width.
 */
const styles = StyleSheet.create({
  full: { gap: 4, marginBottom: 10 },
  split: { flexDirection: 'row', marginBottom: 10 },
  half: { flex: 1 },
});
