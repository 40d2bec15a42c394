import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { useEdits } from '@/core/react/useEdits';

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

/** This hook holds what the user has changed in a form, and the form's validation state. */
export const useFormState = ({ inputs, locale, onChangeModel }: Options) => {
  const initial = initialFormState(inputs);
  const { record, values: model, setValues, reset } = useEdits(initial.model);
  const [isCleared, setIsCleared] = useState(false);
  // Several fields can change before the next render, for example when the browser autofills username and password.
  const latest = useRef({ model, isCleared });
  useLayoutEffect(() => {
    latest.current = { model, isCleared };
  });

  const validate = (current: typeof latest.current) => {
    const form = { ...initial, model: current.model };
    return current.isCleared ? form : withLiveValidation(form, inputs, locale);
  };

  const runSubmitValidation = () => {
    const validator = new FormValidator(latest.current.model, onSubmitValidationRules(inputs), locale);
    const passes = validator.validate();
    return { model: latest.current.model, passes, errors: validator.errors };
  };

  const reported = useRef<FormModel>(undefined);
  const reportModel = () => {
    const { passes, errors } = runSubmitValidation();
    reported.current = latest.current.model;
    onChangeModel?.(latest.current.model, !passes, errors);
  };

  const onNewRecord = useEffectEvent(() => {
    if (!isDeepEqual(reported.current, model)) reportModel();
  });
  useEffect(() => onNewRecord(), [record]);

  return {
    ...validate({ model, isCleared }),
    changeField: (name: string, value: unknown) => {
      latest.current = { model: { ...latest.current.model, [name]: value }, isCleared: false };
      setValues(latest.current.model);
      setIsCleared(false);
      reportModel();
    },
    /** This resets the values to those of the inputs. The form cannot be submitted until something changes. */
    clearFields: () => {
      reset();
      setIsCleared(true);
    },
    canSubmit: () => validate(latest.current).valid,
    runSubmitValidation,
  };
};
