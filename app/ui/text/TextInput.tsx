import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

import { announcePress } from '@/platform/anyPress';
import { keyboard } from '@/platform/keyboard';

type Props = TextInputProps & { ref?: Ref<NativeTextInput> };

/**
 * Every text field builds on this. Whoever turns to one, or goes on typing, has done the same as with a press. Only an
 * on-screen keyboard has to be closed after Enter: on a computer the person goes on from the field.
 */
export const TextInput = ({ onFocus, onChangeText, blurOnSubmit, ...props }: Props) => (
  <NativeTextInput
    {...props}
    blurOnSubmit={keyboard.isOnScreen() && (blurOnSubmit ?? !props.multiline)}
    onFocus={(event) => {
      announcePress();
      onFocus?.(event);
    }}
    onChangeText={(text) => {
      announcePress();
      onChangeText?.(text);
    }}
  />
);
