import type { FieldErrors } from './FieldErrors';
import type { FieldValidator, FormModel } from './validators';

export type ValidationRule = {
  field: string;
  /** What the messages call the field: its label. */
  name: string;
  validations: readonly FieldValidator[];
  /** Left out, the field is required. */
  required?: boolean | null;
};

/** Runs the rules of a form over its values. */
export class FormValidator {
  /** The messages of the last run. */
  errors: FieldErrors = {};

  constructor(
    readonly model: FormModel,
    readonly rules: readonly ValidationRule[],
    readonly currentLocale = 'en',
  ) {}

  /** Every rule runs, also after one has failed, so that all messages come at once. */
  validate() {
    this.errors = {};
    return this.rules.map((rule) => this.__validateModelField(this.model, rule)).every(Boolean);
  }

  __validateModelField(model: FormModel, { field, name, validations, required = true }: ValidationRule) {
    const value = model[field];
    // An empty required field keeps the form from being sent, but nobody is told off before they have typed.
    if (!value) return !required;
    return validations
      .map((validator) => validator.validate(field, value, name, this.errors, model, this.currentLocale))
      .every(Boolean);
  }
}
