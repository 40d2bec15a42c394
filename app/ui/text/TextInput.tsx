import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

import { announcePress } from '@/platform/anyPress';
import { keyboard } from '@/platform/keyboard';

type Props = TextInputProps & { ref?: Ref<NativeTextInput> };

/** In milliseconds. Whoever types without such a pause looks at the text, and not at what has appeared elsewhere. */
const PAUSE = 1000;

const typing = { since: -Infinity, last: -Infinity };

const announceTyping = () => {
  const now = performance.now();
  if (now - typing.last >= PAUSE) typing.since = now;
  typing.last = now;
  announcePress(typing.since);
};

/**
 * Every text field builds on this. Whoever turns to one, types or submits has done the same as with a press. Only an
 * on-screen keyboard has to be closed after Enter: on a computer the person goes on from the field.
 */
export const TextInput = ({ onFocus, onChangeText, onSubmitEditing, blurOnSubmit, ...props }: Props) => (
  <NativeTextInput
    {...props}
    blurOnSubmit={keyboard.isOnScreen() && (blurOnSubmit ?? !props.multiline)}
    onFocus={(event) => {
      announcePress();
      onFocus?.(event);
    }}
    onChangeText={(text) => {
      announceTyping();
      onChangeText?.(text);
    }}
    onSubmitEditing={(event) => {
      announcePress();
      onSubmitEditing?.(event);
    }}
  />
);
