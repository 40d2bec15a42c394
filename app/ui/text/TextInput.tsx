import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

import { announcePress } from '@/platform/anyPress';

type Props = TextInputProps & { ref?: Ref<NativeTextInput> };

/** Every text field builds on this. Whoever turns to one, or goes on typing, has done the same as with a press. */
export const TextInput = ({ onFocus, onChangeText, ...props }: Props) => (
  <NativeTextInput
    {...props}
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
