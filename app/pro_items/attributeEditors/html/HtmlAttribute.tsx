/*
 * Edits a formatted text attribute by putting its label above the HTML editor and reporting the
 * edited HTML under the attribute's id.
 */
import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/text/Typography';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import type { AttributeEditorProps } from '../AttributeEditorProps';
import { HtmlTextEditor } from './HtmlTextEditor';

/**
 * The label is passed on as well, because the editor names its toolbar and its input with it. The
 * editor loads only the first value.
 */
export const HtmlAttribute = ({
  attribute,
  attributeValue,
  onChangeAttributeValue,
}: AttributeEditorProps) => (
  <>
    <Typography variant="subhead" style={[stepPaddingHorizontal, styles.label]}>
      {attribute.label}
    </Typography>
    <HtmlTextEditor
      label={attribute.label}
      value={String(attributeValue)}
      onValueChange={(value) => onChangeAttributeValue({ [attribute.id]: { value } })}
    />
  </>
);

const styles = StyleSheet.create({
  label: { paddingTop: 20, paddingBottom: 8 },
});
