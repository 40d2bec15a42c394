/*
 * Edits a plain text attribute in a text area, and reports the whole text under the attribute's
 * id.
 */
import { StyleSheet, View } from 'react-native';

import { FormTextArea } from '@/ui/forms/fields/FormTextArea';

import { stepPaddingHorizontal } from '../forms/stepStyles';
import type { AttributeEditorProps } from './AttributeEditorProps';

/**
 * The value may be of another type than text, so it is converted for display, and an edit reports
 * a string.
 */
export const RawTextAttribute = ({
  attribute,
  attributeValue,
  onChangeAttributeValue,
}: AttributeEditorProps) => (
  <View style={[stepPaddingHorizontal, styles.block]}>
    <FormTextArea
      label={attribute.label}
      labelVariant="subhead"
      value={String(attributeValue)}
      disableWriting
      onChangeText={(value) => onChangeAttributeValue({ [attribute.id]: { value } })}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
});
