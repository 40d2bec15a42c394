import type { FormGroupInput } from './FormGroupInput';
import { FormValidator, type ValidationRule } from './FormValidator';
import type { FormModel } from './validators';

type FormState = {
  model: FormModel;
  /** The form can be submitted once all on-change validations pass. */
  valid: boolean;
  /** A field is true here when it has a value in which the on-change validations found no error. */
  validatedFields: Record<string, boolean>;
};

const rulesFrom = (
  inputs: readonly FormGroupInput[],
  validations: 'onChangeValidations' | 'onSubmitValidations',
): ValidationRule[] =>
  inputs.map((input) => ({
    field: input.name,
    name: input.label ?? '',
    validations: input[validations] ?? [],
    required: input.required,
  }));

export const onChangeValidationRules = (inputs: readonly FormGroupInput[]) =>
  rulesFrom(inputs, 'onChangeValidations');

export const onSubmitValidationRules = (inputs: readonly FormGroupInput[]) =>
  rulesFrom(inputs, 'onSubmitValidations');

/** Nothing has been validated yet, so the form cannot be submitted. */
export const initialFormState = (inputs: readonly FormGroupInput[]): FormState => ({
  model: Object.fromEntries(inputs.map(({ name, value }) => [name, value ?? ''])),
  valid: false,
  validatedFields: Object.fromEntries(inputs.map(({ name }) => [name, false])),
});

/** Validators report no error for an empty field, even a required one, so it would otherwise get a check icon. */
const hasValue = (value: unknown) => String(value ?? '').trim() !== '';

export const withLiveValidation = (
  form: FormState,
  inputs: readonly FormGroupInput[],
  locale: string,
): FormState => {
  const validator = new FormValidator(form.model, onChangeValidationRules(inputs), locale);
  const valid = validator.validate();
  const names = Object.keys(form.validatedFields);
  return {
    ...form,
    valid,
    validatedFields: Object.fromEntries(
      names.map((name) => [name, hasValue(form.model[name]) && !validator.errors[name]]),
    ),
  };
};
