/*
 * Describes the text and date fields of the account form, filled with the user's saved values.
 * `FormGroup` shows them, and on saving their rules and `required` flags decide which messages
 * appear. Country and city are absent, because selectors of their own show them.
 */
import { getMaximumLegalBirthDate } from '@/core/dates/age';
import type { User } from '@/core/user/User';
import type { Translate } from '@/localisation/Translate';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import { BirthDateValidator } from '@/ui/forms/validators';

import { fieldRules } from '../forms/fieldRules';

/**
 * Each name has to be a key of `AccountValues`: the form's model is spread over those values, and
 * `editFromValues` would ignore any other key. A user with a username can't save an empty one,
 * while a user without one may leave the field empty.
 */
export const editAccountInputs = (t: Translate, user: User): FormGroupInput[] => [
  {
    name: 'firstName',
    label: t('edit_account_first_name_field_label'),
    value: user.firstName,
    required: true,
    autoComplete: 'given-name',
    onChangeValidations: fieldRules.notEmpty,
  },
  {
    name: 'lastName',
    label: t('edit_account_last_name_field_label'),
    value: user.lastName,
    required: true,
    autoComplete: 'family-name',
    onChangeValidations: fieldRules.notEmpty,
  },
  {
    name: 'email',
    label: t('edit_account_email_field_label'),
    value: user.email,
    required: true,
    autoComplete: 'email',
    onChangeValidations: fieldRules.email,
  },
  {
    name: 'username',
    label: t('edit_account_username_field_label'),
    value: user.username,
    // An account that was created through Facebook or Apple has none.
    required: Boolean(user.username),
    autoComplete: 'nickname',
    onChangeValidations: fieldRules.username,
  },
  {
    name: 'phone',
    label: t('edit_account_phone_field_label'),
    value: user.phone,
    required: false,
    autoComplete: 'tel',
    onChangeValidations: fieldRules.phone,
  },
  {
    name: 'birthDate',
    type: 'date',
    label: t('edit_account_birth_date_field_label'),
    value: user.birthDate,
    required: false,
    maximumDate: getMaximumLegalBirthDate(),
    onChangeValidations: [new BirthDateValidator()],
  },
];
