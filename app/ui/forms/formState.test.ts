/*
 * Runs live validation on a fresh form state and checks which values earn a check icon.
 */
import type { FormGroupInput } from './FormGroupInput';
import { initialFormState, withLiveValidation } from './formState';
import { MinLengthValidator } from './validators';

test.each([
  ['', true, false],
  ['', false, false],
  ['    ', false, false],
  ['cam', true, false],
  ['camille', true, true],
])('the value "%s" (required: %s) gets a check icon: %s', (value, required, isTicked) => {
  // "cam" is one character short. Four spaces would satisfy the length, but they count as no value
  // once trimmed.
  const inputs: FormGroupInput[] = [
    { name: 'username', value, required, onChangeValidations: [new MinLengthValidator(4)] },
  ];
  expect(withLiveValidation(initialFormState(inputs), inputs, 'en').validatedFields).toEqual({
    username: isTicked,
  });
});
