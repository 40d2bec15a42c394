import type { FieldErrors } from '@/ui/forms/FieldErrors';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import { type FormModel, NotEmptyValidator } from '@/ui/forms/validators';

const notEmpty = new NotEmptyValidator();

/** Returns a message for each required field that is empty. A form without a submit button has nothing to disable. */
export const findMissingFields = (inputs: readonly FormGroupInput[], model: FormModel, locale: string) => {
  const errors: FieldErrors = {};
  for (const { name, label = name, required } of inputs)
    if (required) notEmpty.validate(name, String(model[name] ?? '').trim(), label, errors, model, locale);
  return errors;
};
