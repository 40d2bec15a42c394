import type { TextInput } from 'react-native';

/** In a browser the reference leads to the page's own input, which has another name for this. */
export const selectText = (input: TextInput | HTMLInputElement | null, start: number, end: number) => {
  if (!input) return;
  if ('setSelectionRange' in input) input.setSelectionRange(start, end);
  else input.setSelection(start, end);
};
