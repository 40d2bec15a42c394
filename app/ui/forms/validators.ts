/*
 * Decides whether a form value is acceptable and, if not, records a translated message under its
 * field. The base class owns that sequence: it asks the subclass to accept the value, and on
 * refusal merges the subclass's placeholders with the field name and locale before appending the
 * text. Subclasses supply just the test, the message key and any extra placeholders. Values arrive
 * as unknown, so the tests narrow the type themselves and refuse what they cannot measure or
 * compare.
 */
import { isLegal } from '@/core/dates/age';
import { MAX_LATITUDE, MAX_LONGITUDE, MIN_LATITUDE, MIN_LONGITUDE } from '@/core/location/coordinateBounds';
import { isEmail, isMapLocation, isPhoneNumber } from '@/core/texts/formatValidators';
import { i18n } from '@/localisation/i18n';
import type { TextKey } from '@/localisation/Translate';

import { addErrorToErrorsList, type FieldErrors } from './FieldErrors';

/** A model maps field names to their values. */
export type FormModel = Record<string, unknown>;

export interface FieldValidator {
  /** A failing validator returns false and appends one message to the field's errors. */
  validate(
    field: string,
    value: unknown,
    name: string,
    errors: FieldErrors,
    model: FormModel,
    locale: string,
  ): boolean;
}

/** Validators are stateless, so forms can share an instance. */
abstract class MessageValidator implements FieldValidator {
  /**
   * Read when a message is built, not during construction, so a subclass may provide it as a field
   * or as a getter.
   */
  protected abstract readonly messageKey: TextKey;

  protected abstract accepts(value: unknown, model: FormModel): boolean;

  protected placeholders(): Record<string, unknown> {
    return {};
  }

  validate(
    field: string,
    value: unknown,
    name: string,
    errors: FieldErrors,
    model: FormModel,
    locale: string,
  ) {
    if (this.accepts(value, model)) return true;
    // `name` and `locale` come after the spread, so a placeholder with one of those keys cannot
    // replace them.
    const message = i18n.t(this.messageKey, { ...this.placeholders(), name, locale });
    addErrorToErrorsList(field, message, errors);
    return false;
  }
}

export class EmailValidator extends MessageValidator {
  protected readonly messageKey = 'invalid_email_message';
  /**
   * The imported check is stored as an instance field that fulfils the abstract method; `validate`
   * calls it with the value and the model.
   */
  protected readonly accepts = isEmail;
}

export class PhoneValidator extends MessageValidator {
  protected readonly messageKey = 'invalid_phone_message';
  protected readonly accepts = isPhoneNumber;
}

/** A value without a length, such as a date, counts as empty. */
const lengthOf = (value: unknown) => (typeof value === 'string' || Array.isArray(value) ? value.length : 0);

export class NotEmptyValidator extends MessageValidator {
  protected readonly messageKey = 'not_empty_message';

  /**
   * A single space passes, since its length is 1. Numbers, booleans, null and undefined have
   * length 0 here and fail.
   */
  protected accepts(value: unknown) {
    return lengthOf(value) > 0;
  }
}

/** The server trims names and texts, so blanks alone would be refused there. */
export class NotBlankValidator extends NotEmptyValidator {
  protected accepts(value: unknown) {
    // Trimming turns ' \n' into '', which the parent refuses. Arrays go through untouched, so a
    // list holding one blank string still passes.
    return super.accepts(typeof value === 'string' ? value.trim() : value);
  }
}

abstract class LengthValidator extends MessageValidator {
  constructor(readonly length: number) {
    super();
  }

  protected placeholders() {
    return { length: this.length };
  }
}

export class MinLengthValidator extends LengthValidator {
  protected readonly messageKey = 'invalid_min_length_message';

  protected accepts(value: unknown) {
    // The first condition matters when the minimum is 0: without it, 0 >= 0 would accept an empty
    // text or a Date.
    return lengthOf(value) > 0 && lengthOf(value) >= this.length;
  }
}

export class MaxLengthValidator extends LengthValidator {
  protected readonly messageKey = 'invalid_max_length_message';

  protected accepts(value: unknown) {
    // Empty values fail here too, although they are shorter than the maximum. With a maximum of 3,
    // 'abc' passes and both '' and 'four' fail.
    return lengthOf(value) > 0 && lengthOf(value) <= this.length;
  }
}

export class PasswordConfirmationValidator extends MessageValidator {
  protected readonly messageKey = 'password_confirmation_does_not_match_message';

  /**
   * `passwordField` is the key looked up in the model, whereas `passwordFieldName` is the label
   * shown in the message.
   */
  constructor(
    readonly passwordField = 'password',
    readonly passwordFieldName = 'PASSWORD',
  ) {
    super();
  }

  protected accepts(value: unknown, model: FormModel) {
    // Strict equality makes the comparison case-sensitive: 'secret' does not match 'Secret'.
    return value === model[this.passwordField];
  }

  protected placeholders() {
    return { passwordFieldName: this.passwordFieldName };
  }
}

/** The birth date must belong to someone of legal age. */
export class BirthDateValidator extends MessageValidator {
  protected readonly messageKey = 'invalid_date_message';

  protected accepts(value: unknown) {
    // The type check must come first, because `getTime` exists just on dates. An invalid date has
    // the time NaN, which is never less than now, so it is refused before the age is computed.
    return value instanceof Date && value.getTime() < Date.now() && isLegal(value);
  }
}

class RangeValidator extends MessageValidator {
  constructor(
    readonly minValue: number,
    readonly maxValue: number,
    readonly errorLocKey: TextKey,
  ) {
    super();
  }

  /**
   * A getter, because the key differs per instance and is known once the constructor has run.
   */
  protected get messageKey() {
    return this.errorLocKey;
  }

  protected accepts(value: unknown) {
    // The format is checked before the conversion, so Number never decides alone: Number('') would
    // be 0 and fall within the range. Both bounds are inclusive: '-90' passes as a latitude and
    // '90.0000000001' does not.
    return isMapLocation(value) && Number(value) >= this.minValue && Number(value) <= this.maxValue;
  }
}

export class LatitudeValidator extends RangeValidator {
  constructor() {
    super(MIN_LATITUDE, MAX_LATITUDE, 'invalid_latitude');
  }
}

export class LongitudeValidator extends RangeValidator {
  constructor() {
    super(MIN_LONGITUDE, MAX_LONGITUDE, 'invalid_longitude');
  }
}

export { MAX_LATITUDE, MAX_LONGITUDE, MIN_LATITUDE, MIN_LONGITUDE };
