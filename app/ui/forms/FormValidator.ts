import type { FieldErrors } from './FieldErrors';
import type { FieldValidator, FormModel } from './validators';

export type ValidationRule = {
  field: string;
  /** Error messages refer to the field by this name, which is its label. */
  name: string;
  validations: readonly FieldValidator[];
  /** The field is required when this is omitted. */
  required?: boolean | null;
};

export class FormValidator {
  /** Each call of `validate` replaces these errors. */
  errors: FieldErrors = {};

  constructor(
    readonly model: FormModel,
    readonly rules: readonly ValidationRule[],
    readonly currentLocale = 'en',
  ) {}

  /** All rules run even after one has failed, so that the user sees every error at once. */
  validate() {
    this.errors = {};
    return this.rules.map((rule) => this.__validateModelField(this.model, rule)).every(Boolean);
  }

  __validateModelField(model: FormModel, { field, name, validations, required = true }: ValidationRule) {
    const value = model[field];
    // An empty required field blocks submitting but adds no error, because the user may not have typed yet.
    if (!value) return !required;
    return validations
      .map((validator) => validator.validate(field, value, name, this.errors, model, this.currentLocale))
      .every(Boolean);
  }
}
