import type { FieldValidator } from './validators';

type Input = {
  /** The field's key in the form's values. */
  name: string;
  /** Stands above the field and names it in messages. */
  label?: string;
  /** Where the field starts. */
  value?: unknown;
  /** Left out, the field is required but has no star. */
  required?: boolean | null;
  /** Decide while typing whether the form can be sent. Their messages aren't shown. */
  onChangeValidations?: readonly FieldValidator[];
  /** Run when the form is sent. */
  onSubmitValidations?: readonly FieldValidator[];
};

export type TextInputDescription = Input & {
  type?: 'text';
  /** A password, with a button that shows it. */
  secret?: boolean;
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
  /** Takes the place of "{0}" in the label. */
  labelLink?: string;
  onLinkPress?: () => void;
};

/** Shows the description's current `value`, since its owner may change it (after an address search). */
type SelectorInputDescription = Input & {
  type: 'country-selector';
  value?: string | number | null;
  /** Called after the form has taken the choice. */
  onChange: (value: string | number | undefined) => void;
  isCitySelector?: boolean;
  countryID?: string | number | null;
  /** Selects the city of this name, as `normalizeText` writes it, once the cities are there. */
  cityName?: string;
  isDistrictSelector?: boolean;
  cityID?: string | number | null;
  districtName?: string;
};

/** One field of a `FormGroup`. */
export type FormGroupInput =
  | TextInputDescription
  | TextAreaInputDescription
  | DateInputDescription
  | SwitchInputDescription
  | SelectorInputDescription;
