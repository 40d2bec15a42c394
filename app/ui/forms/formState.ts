import { isDeepEqual } from '@/core/collections/isDeepEqual';

import type { FieldErrors } from './FieldErrors';
import type { FormGroupInput } from './FormGroupInput';
import { FormValidator, type ValidationRule } from './FormValidator';
import type { FieldValidator, FormModel } from './validators';

type FormState = {
  model: FormModel;
  /** The form can be submitted once all on-change validations pass. */
  valid: boolean;
  /** A field is true here when it has a value in which the on-change validations found no error. */
  validatedFields: Record<string, boolean>;
};

const ruleFrom = (
  { name, label = '', required }: FormGroupInput,
  validations: readonly FieldValidator[] = [],
): ValidationRule => ({ field: name, name: label, validations, required });

export const onChangeValidationRules = (inputs: readonly FormGroupInput[]) =>
  inputs.map((input) => ruleFrom(input, input.onChangeValidations));

export const onSubmitValidationRules = (inputs: readonly FormGroupInput[]) =>
  inputs.map((input) => ruleFrom(input, input.onSubmitValidations));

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

/**
 * Returns what is wrong with the values that the person has entered. A value that the form started with may be older
 * than its rules, and an empty field says by its label that something is missing.
 */
export const findFieldErrors = (
  inputs: readonly FormGroupInput[],
  model: FormModel,
  locale: string,
): FieldErrors => {
  const rules = inputs
    .filter(({ name, value }) => !isDeepEqual(model[name], value ?? ''))
    .map((input) =>
      ruleFrom(input, [...(input.onChangeValidations ?? []), ...(input.onSubmitValidations ?? [])]),
    );
  const validator = new FormValidator(model, rules, locale);
  validator.validate();
  return validator.errors;
};
