import type { TextInputProps } from 'react-native';

import type { FieldValidator } from './validators';

type Input = {
  /** The name is the field's key in the form's model. */
  name: string;
  /** The label is shown above the field and names it in error messages. */
  label?: string;
  /** The field shows it until the user changes the field. */
  value?: unknown;
  /** When this is omitted, the field is required but shows no asterisk. */
  required?: boolean | null;
  /** These validations enable or disable the submit button while the user types. */
  onChangeValidations?: readonly FieldValidator[];
  /** These validations run on submit. */
  onSubmitValidations?: readonly FieldValidator[];
};

export type TextInputDescription = Input & {
  type?: 'text';
  /** The field is masked and gets a button that reveals the password. */
  secret?: boolean;
  /** This tells autofill and password managers what the field holds. */
  autoComplete?: TextInputProps['autoComplete'];
  placeholder?: string;
};

type TextAreaInputDescription = Input & {
  type: 'text-area';
  placeholder?: string;
  maxLength?: number;
};

type DateInputDescription = Input & { type: 'date'; maximumDate?: Date };

type SwitchInputDescription = Input & {
  type: 'switch';
  /** This link text replaces "{0}" in the label. */
  labelLink?: string;
  onLinkPress?: () => void;
};

/**
 * A selector shows the input's current `value` even after a choice, because the parent may change it after an address
 * search.
 */
type SelectorInputDescription = Input & {
  type: 'country-selector';
  value?: string | number | null;
  /** This is called after the form has stored the selection. */
  onChange: (value: string | number | undefined) => void;
  isCitySelector?: boolean;
  countryID?: string | number | null;
  /**
   * The city with this name is selected once the cities have loaded. The name must have gone through `normalizeText`.
   */
  cityName?: string;
  isDistrictSelector?: boolean;
  cityID?: string | number | null;
  districtName?: string;
};

export type FormGroupInput =
  | TextInputDescription
  | TextAreaInputDescription
  | DateInputDescription
  | SwitchInputDescription
  | SelectorInputDescription;
