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

/** The values of a form and what the checks say about them. */
export const useFormState = ({ inputs, locale, onChangeModel }: Options) => {
  const [form, setForm] = useState(() => withLiveValidation(initialFormState(inputs), inputs, locale));
  // Several fields may change before the next drawing: a browser fills in name and password at once.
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
    /** Back to the values of the inputs. The form can't be sent until something changes. */
    clearFields: () => store(initialFormState(inputs)),
    canSubmit: () => latest.current.valid,
    runSubmitValidation,
  };
};
