import type { TextInput } from 'react-native';

/** On the web the ref is the DOM input, whose method has a different name. */
export const selectText = (input: TextInput | HTMLInputElement | null, start: number, end: number) => {
  if (!input) return;
  if ('setSelectionRange' in input) input.setSelectionRange(start, end);
  else input.setSelection(start, end);
};
