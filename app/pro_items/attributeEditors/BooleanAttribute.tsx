/*
 * Edits a yes-or-no attribute with a labelled switch, and reports the new value under the
 * attribute's id.
 */
import { StyleSheet, View } from 'react-native';

import { FormSwitch } from '@/ui/forms/fields/FormSwitch';
import { Typography } from '@/ui/text/Typography';

import { stepPaddingHorizontal } from '../forms/stepStyles';
import type { AttributeEditorProps } from './AttributeEditorProps';

/**
 * An attribute without a value arrives as an empty string and shows as off, just like false. No
 * value is reported until the switch is used.
 */
export const BooleanAttribute = ({
  attribute,
  attributeValue,
  onChangeAttributeValue,
}: AttributeEditorProps) => (
  <View style={[stepPaddingHorizontal, styles.row]}>
    <Typography variant="subhead" style={styles.label}>
      {attribute.label}
    </Typography>
    <FormSwitch
      accessibilityLabel={attribute.label}
      value={!!attributeValue}
      onValueChange={(value) => onChangeAttributeValue({ [attribute.id]: { value } })}
    />
  </View>
);

/**
 * The label takes the width that the switch leaves, so a long one wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 48, minHeight: 60 },
  label: { flex: 1 },
});
