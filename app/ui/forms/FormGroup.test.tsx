/*
 * Tests the form through its fields, its submit button and its ref, with mocks in the place of the
 * parent's callbacks. Most tests share an email and a password field, whose validators run at
 * different moments: some decide whether the form can be submitted, others run for the submit
 * itself. The parent's part, such as passing errors, padding or new inputs back, is played by
 * rerendering.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';

import { InEnglish } from '@/localisation/localeFixtures';

import { FormGroup, type FormGroupHandle, type FormGroupProps } from './FormGroup';
import type { FormGroupInput } from './FormGroupInput';
import { EmailValidator, MinLengthValidator, NotEmptyValidator } from './validators';

const EMAIL: FormGroupInput = {
  name: 'email',
  label: 'EMAIL',
  onChangeValidations: [new NotEmptyValidator(), new EmailValidator()],
};
/**
 * The length is a submit validation, so a short password leaves the button enabled and fails when
 * the form is submitted.
 */
const PASSWORD: FormGroupInput = {
  name: 'password',
  label: 'PASSWORD',
  secret: true,
  onChangeValidations: [new NotEmptyValidator()],
  onSubmitValidations: [new MinLengthValidator(8)],
};

const setUp = async (props: FormGroupProps = {}) => {
  const owner = {
    onSubmit: jest.fn(),
    onSubmitError: jest.fn(),
    onChangeModel: jest.fn(),
    clearErrors: jest.fn(),
    scrollTo: jest.fn(),
  };
  const ref = createRef<FormGroupHandle>();
  // Later spreads win: a rerender's changes override the first props, which override the mocks.
  // Changes of an earlier rerender are not kept, so a test must repeat those it still needs.
  const form = (changed: FormGroupProps = {}) => (
    <FormGroup ref={ref} inputs={[EMAIL, PASSWORD]} {...owner} {...props} {...changed} />
  );
  await render(form(), { wrapper: InEnglish });
  return { ...owner, ref, rerender: (changed: FormGroupProps) => screen.rerender(form(changed)) };
};

const field = (label: string) => screen.getByLabelText(label);
const button = () => screen.getByRole('button', { name: 'Send' });

let user: ReturnType<typeof userEvent.setup>;
beforeEach(() => {
  jest.useFakeTimers();
  // The fake timers are installed first, because user-event waits between its events and would
  // otherwise do so in real time.
  user = userEvent.setup();
});

test('enables submit once the on-change validations pass, and reports each change with its submit errors', async () => {
  const { onChangeModel, onSubmit } = await setUp();
  expect(onChangeModel.mock.calls).toEqual([[{ email: '', password: '' }, true, {}]]);
  expect(button()).toBeDisabled();

  await user.type(field('PASSWORD'), 'secret');
  await user.type(field('EMAIL'), 'a@b.f');
  expect(button()).toBeDisabled();
  expect(onChangeModel).toHaveBeenLastCalledWith({ email: 'a@b.f', password: 'secret' }, true, {
    password: ['PASSWORD should be at least 8 characters long.'],
  });

  const messages = () => screen.queryAllByRole('alert').map((alert) => alert.props.children);
  expect(messages()).toEqual([
    'EMAIL is not a valid email address.',
    'PASSWORD should be at least 8 characters long.',
  ]);

  await user.type(field('EMAIL'), 'r ');
  await user.type(field('PASSWORD'), '12');
  expect(messages()).toEqual([]);
  expect(onChangeModel).toHaveBeenLastCalledWith({ email: 'a@b.fr', password: 'secret12' }, false, {});
  await user.press(button());
  expect(onSubmit.mock.calls).toEqual([[{ email: 'a@b.fr', password: 'secret12' }]]);
});

test('keeps the errors of a failed submit until another field is focused', async () => {
  const inputs = [
    { ...EMAIL, value: 'a@b.fr' },
    { ...PASSWORD, value: 'short' },
  ];
  const { onSubmitError, onSubmit, clearErrors, scrollTo, rerender } = await setUp({ inputs });
  await fireEvent(field('PASSWORD'), 'focus');
  await user.press(button());
  expect(onSubmit).not.toHaveBeenCalled();
  const [errors] = onSubmitError.mock.lastCall;
  // The form hands the errors to its parent, so they are passed back here as a parent would do.
  await rerender({ errors });
  expect(screen.getByRole('alert')).toHaveTextContent('PASSWORD should be at least 8 characters long.');

  // The first focus and the submit have each called clearErrors already, so the count starts again
  // before the blur.
  clearErrors.mockClear();
  await fireEvent(field('PASSWORD'), 'blur');
  expect(clearErrors).not.toHaveBeenCalled();
  await fireEvent(field('EMAIL'), 'focus');
  expect(clearErrors).toHaveBeenCalledTimes(1);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 0, animated: true });
});

test('scrolls to the field again when the parent adds padding for the keyboard', async () => {
  const { scrollTo, rerender } = await setUp({ marginOnScroll: 70 });
  await fireEvent(field('PASSWORD'), 'focus');
  await rerender({ marginOnScroll: 70, paddingOnScroll: 220 });
  // The password is the second field, so the target is 1 times 70. The second call comes from the
  // padding growing from 0 to 220 while the field still has the focus.
  expect(scrollTo.mock.calls).toEqual(Array(2).fill([{ y: 70, animated: true }]));
});

test('keeps several changes made before the next render, as with browser autofill', async () => {
  const { onChangeModel, ref, onSubmit } = await setUp();
  // Both handlers come from the same render. If they built the new model from that render's
  // values, the password change would undo the email.
  const email = field('EMAIL').props.onChangeText;
  const password = field('PASSWORD').props.onChangeText;
  await act(() => {
    email('a@b.fr');
    password('long enough');
    ref.current?.submitForm();
  });
  expect(onChangeModel).toHaveBeenLastCalledWith({ email: 'a@b.fr', password: 'long enough' }, false, {});
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test.each<[string, FormGroupInput[], string[]]>([
  ['text, text', [EMAIL, PASSWORD], ['next', 'go']],
  ['text, text area', [EMAIL, { name: 'about', type: 'text-area' }], ['next']],
  ['text, switch', [EMAIL, { name: 'terms', label: 'TERMS', type: 'switch' }], ['go']],
  ['text, date, text', [EMAIL, { name: 'birth', type: 'date' }, PASSWORD], ['go', 'go']],
])('sets the return key by the next field: %s', async (_, inputs, keys) => {
  await setUp({ inputs });
  // The fields are matched by identity, so the table must use the shared EMAIL and PASSWORD
  // objects. The return keys of other fields are not checked.
  const texts = [EMAIL, PASSWORD].filter((input) => inputs.includes(input));
  expect(texts.map(({ label = '' }) => field(label).props.returnKeyType)).toEqual(keys);
});

test('submits on the last return key, unless the form is invalid', async () => {
  const { onSubmit } = await setUp();
  await user.type(field('EMAIL'), 'a@b.fr', { submitEditing: true });
  // The first return key is next and just moves the focus. This one is go, but the password is
  // still empty, which fails its on-change validation.
  await user.type(field('PASSWORD'), '', { submitEditing: true });
  expect(onSubmit).not.toHaveBeenCalled();
  await user.type(field('PASSWORD'), 'long enough', { submitEditing: true });
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test('clearFields resets the values without reporting them, and blocks submit until the next change', async () => {
  const { ref, onChangeModel, rerender, onSubmit } = await setUp({ withButton: false });
  await user.type(field('PASSWORD'), 'long enough');
  await rerender({
    inputs: [
      { ...EMAIL, value: 'new@b.fr' },
      { ...PASSWORD, value: 'given to it' },
    ],
  });
  // A new value in the inputs does not replace what the form holds until clearFields is called.
  expect(field('PASSWORD')).toHaveDisplayValue('long enough');

  onChangeModel.mockClear();
  await act(() => ref.current?.clearFields());
  expect(field('EMAIL')).toHaveDisplayValue('new@b.fr');
  expect(field('PASSWORD')).toHaveDisplayValue('given to it');
  // Both values would pass their validators, so it is the reset itself that blocks this submit.
  await act(() => ref.current?.submitForm());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(onChangeModel).not.toHaveBeenCalled();

  await user.type(field('PASSWORD'), '!');
  ref.current?.submitForm();
  // Changing one field is enough to unblock the form, and the untouched email is submitted with
  // its reset value.
  expect(onSubmit).toHaveBeenCalledWith({ email: 'new@b.fr', password: 'given to it!' });
});

test('can be neither edited nor resubmitted while sending', async () => {
  // The switch is on and the email is valid, so sending is the one thing that can block the
  // submit.
  const terms: FormGroupInput = { name: 'terms', label: 'TERMS', type: 'switch', value: true };
  const { ref, onSubmit, onChangeModel } = await setUp({
    inputs: [{ ...EMAIL, value: 'a@b.fr' }, terms],
    sending: true,
  });
  onChangeModel.mockClear();
  await user.type(field('EMAIL'), 'x', { submitEditing: true });
  await user.press(screen.getByRole('switch', { name: 'TERMS' }));
  ref.current?.submitForm();
  expect(onChangeModel).not.toHaveBeenCalled();
  expect(onSubmit).not.toHaveBeenCalled();
});

test('blocks submit while a required switch is off, without an error message', async () => {
  const terms: FormGroupInput = { name: 'terms', label: 'TERMS', type: 'switch', value: false };
  const { onChangeModel } = await setUp({ inputs: [terms] });
  // The switch has no validators: being off is enough to make the form invalid, and the errors
  // stay empty.
  expect(onChangeModel).toHaveBeenLastCalledWith({ terms: false }, true, {});
  await user.press(screen.getByRole('switch', { name: 'TERMS' }));
  expect(onChangeModel).toHaveBeenLastCalledWith({ terms: true }, false, {});
  expect(button()).toBeEnabled();
});

test('reports a date without the time of day that a phone’s picker adds', async () => {
  const { onChangeModel } = await setUp({ inputs: [{ name: 'birth', label: 'BIRTH', type: 'date' }] });
  await user.press(screen.getByRole('button', { name: /^BIRTH/ }));
  const dialog = jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
  const event = { nativeEvent: { timestamp: 0, utcOffset: 0 } };
  // Months count from zero, so this is 3 May 1990 at 14:23, and the form must report midnight of
  // that day.
  await act(() => dialog?.onValueChange?.(event, new Date(1990, 4, 3, 14, 23)));
  expect(onChangeModel).toHaveBeenLastCalledWith({ birth: new Date(1990, 4, 3) }, false, {});
});
