import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { FieldErrors } from './FieldErrors';
import type { FormGroupInput } from './FormGroupInput';
import { initialFormState, onSubmitValidationRules, withLiveValidation } from './formState';
import { FormValidator } from './FormValidator';
import type { FormModel } from './validators';

type Options = {
  inputs: readonly FormGroupInput[];
  locale: string;
  onChangeModel?: (model: FormModel, hasErrors: boolean, errors: FieldErrors) => void;
};

/** This hook holds a form's values and their validation state. */
export const useFormState = ({ inputs, locale, onChangeModel }: Options) => {
  const [form, setForm] = useState(() => withLiveValidation(initialFormState(inputs), inputs, locale));
  // Several fields can change before the next render, for example when the browser autofills username and password.
  const latest = useRef(form);

  const store = (next: typeof form) => {
    latest.current = next;
    setForm(next);
  };

  const runSubmitValidation = () => {
    const { model } = latest.current;
    const validator = new FormValidator(model, onSubmitValidationRules(inputs), locale);
    const passes = validator.validate();
    return { model, passes, errors: validator.errors };
  };

  const reportModel = () => {
    const { model, passes, errors } = runSubmitValidation();
    onChangeModel?.(model, !passes, errors);
  };

  const onMount = useEffectEvent(reportModel);
  useEffect(() => onMount(), []);

  return {
    ...form,
    changeField: (name: string, value: unknown) => {
      const { current } = latest;
      store(withLiveValidation({ ...current, model: { ...current.model, [name]: value } }, inputs, locale));
      reportModel();
    },
    /** This resets the values to those of the inputs. The form cannot be submitted until something changes. */
    clearFields: () => store(initialFormState(inputs)),
    canSubmit: () => latest.current.valid,
    runSubmitValidation,
  };
};
