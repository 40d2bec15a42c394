import { useState } from 'react';

import type { FieldErrors } from './FieldErrors';
import type { FormGroupInput } from './FormGroupInput';
import { findFieldErrors } from './formState';
import type { FormModel } from './validators';

/**
 * Says what is wrong with a value once the person has left its field, and until the value passes. Earlier, every
 * half-typed value would be wrong.
 */
export const useFieldMessages = (inputs: readonly FormGroupInput[], model: FormModel, locale: string) => {
  const [leftFields, setLeftFields] = useState<ReadonlySet<string>>(() => new Set());
  const errors = findFieldErrors(inputs, model, locale);
  const messages: FieldErrors = Object.fromEntries(
    Object.entries(errors).filter(([name]) => leftFields.has(name)),
  );

  return {
    messages,
    onFieldFocus: (name: string) =>
      setLeftFields((left) => (errors[name] ? left : new Set([...left].filter((other) => other !== name)))),
    onFieldBlur: (name: string) => setLeftFields((left) => new Set(left).add(name)),
    showAllMessages: () => setLeftFields(new Set(inputs.map(({ name }) => name))),
  };
};
