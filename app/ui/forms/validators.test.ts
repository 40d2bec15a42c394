/*
 * Pins down the messages and edge values of the field validators, then the way FormValidator runs
 * them over a whole model. The first group calls validators directly through a helper that starts
 * with an empty error list, so nothing leaks from one check to the next. The second group builds
 * forms around a shared username description and looks at both the returned boolean and the
 * collected errors, since a form can fail without any message.
 */
import { FormValidator } from './FormValidator';
import {
  BirthDateValidator,
  EmailValidator,
  type FieldValidator,
  LatitudeValidator,
  LongitudeValidator,
  MaxLengthValidator,
  MinLengthValidator,
  NotBlankValidator,
  NotEmptyValidator,
  PasswordConfirmationValidator,
  PhoneValidator,
} from './validators';

describe('validators', () => {
  // Month 5 is June, so the clock stands at 15 June 2021, 10:00 local time. The birth date rows
  // depend on it: 15 June 2003 is exactly 18 years earlier and passes, while 16 June 2003 is one
  // day short and fails.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2021, 5, 15, 10) }));
  afterEach(() => jest.useRealTimers());

  // Returns the message, or undefined when the value passes. It also checks that the boolean and
  // the error list agree, and the join would expose a second message as extra text after a comma.
  const messageOf = (validator: FieldValidator, value: unknown, model = {}) => {
    const errors: Record<string, string[]> = {};
    const passes = validator.validate('field', value, 'NAME', errors, model, 'en');
    expect(passes).toBe(errors.field === undefined);
    return errors.field?.join();
  };

  // A row holds the message, the validator, a value that passes and one that fails; the message
  // doubles as the test title through %s. The row with a minimum of 0 shows that a Date is still
  // refused there, because it counts as having no length.
  test.each<[string, FieldValidator, unknown, unknown]>([
    ['NAME is not a valid email address.', new EmailValidator(), 'a@b.fr', 'a@b'],
    ['NAME is not a valid phone number.', new PhoneValidator(), '+33 1', 'one'],
    ['NAME must not be empty.', new NotEmptyValidator(), ' ', ''],
    ['NAME must not be empty.', new NotBlankValidator(), ' a', ' \n'],
    ['NAME should be at least 4 characters long.', new MinLengthValidator(4), 'four', 'abc'],
    ['NAME should be at least 0 characters long.', new MinLengthValidator(0), 'a', new Date()],
    ['NAME should not be more than 3 characters long.', new MaxLengthValidator(3), 'abc', 'four'],
    ['NAME is not a valid date.', new BirthDateValidator(), new Date(2003, 5, 15), new Date(2003, 5, 16)],
    ['NAME is not a valid date.', new BirthDateValidator(), new Date(1950, 0, 1), new Date(2031, 0, 1)],
    ['Latitude should be a value between -90 and 90', new LatitudeValidator(), '-90', '90.0000000001'],
    ['Longitude should be a value between -180 and 180', new LongitudeValidator(), '-180', '180.5'],
  ])('accepts a valid value and rejects an invalid one: %s', (message, validator, good, bad) => {
    expect(messageOf(validator, good)).toBeUndefined();
    expect(messageOf(validator, bad)).toBe(message);
  });

  test('compares a password with its confirmation case-sensitively', () => {
    const validator = new PasswordConfirmationValidator('newPassword', 'NEW PASSWORD');
    expect(messageOf(validator, 'Secret', { newPassword: 'Secret' })).toBeUndefined();
    expect(messageOf(validator, 'secret', { newPassword: 'Secret' })).toBe(
      'NEW PASSWORD and NAME do not match.',
    );
  });
});

describe('FormValidator', () => {
  const username = {
    field: 'username',
    name: 'NOM',
    validations: [new MinLengthValidator(4), new EmailValidator()],
  };

  test('collects all messages of a field, in the given language, and drops those of the previous run', () => {
    const form = new FormValidator({ username: 'ab' }, [username], 'fr');
    form.validate();
    // The value 'ab' breaks both rules, so a run yields two messages. Validating twice proves the
    // reset: without it the list would hold four.
    expect(form.validate()).toBe(false);
    expect(form.errors).toEqual({
      username: ['NOM doit comporter au moins 4 caractères.', "NOM n'est pas une adresse email valide."],
    });
  });

  // An undefined `required` behaves like true, and an unticked false counts as empty. A required
  // empty field therefore blocks the form silently, while an optional one skips its validators.
  test.each([
    ['', undefined, false],
    [false, true, false],
    ['', false, true],
    [undefined, null, true],
  ])('adds no error for the empty value %p (required: %p) and returns %p', (value, required, passes) => {
    const form = new FormValidator({ username: value }, [{ ...username, required }]);
    expect(form.validate()).toBe(passes);
    expect(form.errors).toEqual({});
  });
});
