/*
 * Puts a caption above a popup picker and passes the picker's own props through, so the parent
 * keeps the value and hears of changes directly. One label serves both as the visible caption and
 * as the button's accessibility label.
 */
import { View } from 'react-native';

import { Spacer } from '../../layout/Spacer';
import { FieldCaption } from '../fields/FieldCaption';
import { PopupPicker, type PopupPickerProps } from './PopupPicker';

type Props<Value> = Pick<
  PopupPickerProps<Value>,
  | 'value'
  | 'items'
  | 'onValueChange'
  | 'noOptionsText'
  | 'onRetry'
  | 'locale'
  | 'disabled'
  | 'alternativeDesign'
> & {
  label?: string;
  placeHolder?: string;
  /** The asterisk shows by default, unlike in the other fields. */
  showRequiredCharacter?: boolean;
};

export const PickerFormField = <Value,>({
  label,
  placeHolder = '',
  showRequiredCharacter = true,
  ...picker
}: Props<Value>) => (
  <View>
    <Spacer size="small" />
    <FieldCaption label={label} showRequiredCharacter={showRequiredCharacter} style={{ marginBottom: 8 }} />
    <PopupPicker {...picker} placeHolderText={placeHolder} accessibilityLabel={label} />
  </View>
);
