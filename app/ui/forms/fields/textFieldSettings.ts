import type { TextInputProps } from 'react-native';

import { isIOS } from '@/core/edition/layoutConstants';

import type { FormGroupInput } from '../FormGroupInput';

/** These lists choose a field's keyboard and capitalisation by its name. */
export type FieldNames = {
  noCapitalizationFields: readonly string[];
  /** These fields are masked even without `secret`. */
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

/** The return key moves on when the next input is a text field, and submits the form otherwise. */
export const returnKeyFor = (next: FormGroupInput | undefined) => {
  const leadsToText = next && (!next.type || next.type === 'text' || next.type === 'text-area');
  return leadsToText ? 'next' : 'go';
};
