/*
 * Builds the inputs of the sign-up form, with labels from the given translator. Seven inputs are
 * always present, and two edition flags can each append a switch after them. Rules are split by
 * moment: some run on each change, and the stricter password rules run on submit.
 */
import {
  showAcceptReceiveInfoSwitchInAccountCreationScreen,
  showAcceptTermsNConditionsInAccountCreationScreen,
} from '@/core/edition/appConfig';
import type { Translate } from '@/localisation/Translate';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import { PasswordConfirmationValidator } from '@/ui/forms/validators';

import { fieldRules } from '../forms/fieldRules';

/**
 * Each call builds a new array, so the pushes below can't add a switch twice to a list that is
 * already in use.
 */
export const signUpInputs = (t: Translate, onTermsPress: () => void): FormGroupInput[] => {
  // The password input and the validator of its confirmation share this label, so both call the
  // field by the same text.
  const passwordLabel = t('create_an_account_password_field_label');
  // The validator of the confirmation finds the other input by the name 'password', so renaming
  // that input means changing both places. While the user types, the two password inputs are
  // checked only for emptiness, which spares them complaints about a half-typed password.
  const inputs: FormGroupInput[] = [
    {
      name: 'firstName',
      label: t('create_an_account_first_name_field_label'),
      autoComplete: 'given-name',
      onChangeValidations: fieldRules.notEmpty,
    },
    {
      name: 'lastName',
      label: t('create_an_account_last_name_field_label'),
      autoComplete: 'family-name',
      onChangeValidations: fieldRules.notEmpty,
    },
    {
      name: 'username',
      label: t('create_an_account_username_field_label'),
      // People sign in with their e-mail address, so a password manager must not save this as their username.
      autoComplete: 'nickname',
      onChangeValidations: fieldRules.username,
    },
    {
      name: 'email',
      label: t('create_an_account_email_field_label'),
      autoComplete: 'username',
      onChangeValidations: fieldRules.email,
    },
    {
      name: 'password',
      label: passwordLabel,
      secret: true,
      autoComplete: 'new-password',
      onChangeValidations: fieldRules.notEmpty,
      onSubmitValidations: fieldRules.password,
    },
    {
      name: 'confirmPassword',
      label: t('create_an_account_confirm_password_field_label'),
      secret: true,
      autoComplete: 'new-password',
      onChangeValidations: fieldRules.notEmpty,
      onSubmitValidations: [
        ...fieldRules.password,
        new PasswordConfirmationValidator('password', passwordLabel),
      ],
    },
    {
      name: 'phone',
      label: t('create_an_account_phone_field_label'),
      required: false,
      autoComplete: 'tel',
      onChangeValidations: fieldRules.phone,
    },
  ];
  // The switch starts at false and is optional, so consent takes an act of the user and refusing
  // it doesn't block the form.
  if (showAcceptReceiveInfoSwitchInAccountCreationScreen) {
    inputs.push({
      name: 'acceptReceiveInfo',
      type: 'switch',
      label: t('create_an_account_text_accept_informations'),
      value: false,
      required: false,
    });
  }
  // Unlike the switch above, this one isn't marked as optional. Its value stays in the form:
  // createAccount has no field for it and doesn't send it.
  if (showAcceptTermsNConditionsInAccountCreationScreen) {
    inputs.push({
      name: 'termsAndConditions',
      type: 'switch',
      label: t('create_an_account_text_accept_terms_n_conditions_link'),
      labelLink: t('create_an_account_text_accept_terms_n_conditions_value'),
      onLinkPress: onTermsPress,
      value: false,
    });
  }
  return inputs;
};
