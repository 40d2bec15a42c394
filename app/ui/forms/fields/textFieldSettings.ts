import type { TextInputProps } from 'react-native';

import { isIOS } from '@/core/edition/layoutConstants';

import type { FormGroupInput } from '../FormGroupInput';

/** Which fields are typed in which way, by name. */
export type FieldNames = {
  noCapitalizationFields: readonly string[];
  /** Typed as hidden text, also without `secret`. */
  passwordFields: readonly string[];
  emailFields: readonly string[];
  numberFields: readonly string[];
  phoneFields: readonly string[];
};

const keyboardTypeFor = (name: string, names: FieldNames): TextInputProps['keyboardType'] => {
  if (names.emailFields.includes(name)) return 'email-address';
  if (names.numberFields.includes(name)) return isIOS ? 'numbers-and-punctuation' : 'decimal-pad';
  return names.phoneFields.includes(name) ? 'phone-pad' : 'default';
};

export const keyboardSettingsFor = (name: string, names: FieldNames) => ({
  keyboardType: keyboardTypeFor(name, names),
  secure: names.passwordFields.includes(name),
  autoCapitalize: names.noCapitalizationFields.includes(name) ? ('none' as const) : ('words' as const),
});

/** What the return key of a text field does: go to the next text, or send the form. */
export const returnKeyFor = (next: FormGroupInput | undefined) => {
  const leadsToText = next && (!next.type || next.type === 'text' || next.type === 'text-area');
  return leadsToText ? 'next' : 'go';
};
