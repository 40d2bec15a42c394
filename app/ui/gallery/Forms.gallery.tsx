/*
 * Shows a complete sign-up form in two states, ready to fill in and sending. A hook describes the
 * inputs and their validators, and the form component passes them to FormGroup together with the
 * errors it keeps on the group's behalf. Failed submissions come back through one callback and
 * fill those errors; a successful one prints the username under the form. Nothing here sends the
 * values anywhere.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { contentWidth } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';

import type { FieldErrors } from '../forms/FieldErrors';
import { FormGroup, type FormGroupHandle } from '../forms/FormGroup';
import type { FormGroupInput } from '../forms/FormGroupInput';
import {
  BirthDateValidator,
  EmailValidator,
  MinLengthValidator,
  NotEmptyValidator,
  PasswordConfirmationValidator,
  PhoneValidator,
} from '../forms/validators';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

/**
 * Calls a translation hook, so it must itself be called like one. The list is rebuilt on each
 * render, which keeps the labels in step with the current language.
 */
const useSignUpInputs = (): FormGroupInput[] => {
  const { t } = useTranslation();
  const password = t('create_an_account_password_field_label');
  const notEmpty = [new NotEmptyValidator()];
  // The two rules complement each other: '+33 1' is a valid phone format but has 5 characters, so
  // the length refuses it. An empty text would fail the minimum too, so leaving the phone blank
  // relies on `required: false`.
  const optionalPhone = [new MinLengthValidator(8), new PhoneValidator()];
  // Used on submission, not while typing: 'secret' passes the check for emptiness at first, and
  // its 6 characters are refused on submitting. One instance serves both password fields, since
  // validators hold no state.
  const eightCharacters = new MinLengthValidator(8);
  // The confirmation looks up the key 'password' in the model, so that argument must stay equal to
  // the name of the password input. The translated label beside it is for the message.
  return [
    {
      name: 'username',
      label: t('create_an_account_username_field_label'),
      required: true,
      onChangeValidations: [new MinLengthValidator(4)],
    },
    {
      name: 'email',
      label: t('create_an_account_email_field_label'),
      required: true,
      onChangeValidations: [new EmailValidator()],
    },
    {
      name: 'password',
      label: password,
      secret: true,
      onChangeValidations: notEmpty,
      onSubmitValidations: [eightCharacters],
    },
    {
      name: 'confirmPassword',
      label: t('create_an_account_confirm_password_field_label'),
      secret: true,
      onChangeValidations: notEmpty,
      onSubmitValidations: [eightCharacters, new PasswordConfirmationValidator('password', password)],
    },
    {
      name: 'phone',
      label: t('create_an_account_phone_field_label'),
      required: false,
      onChangeValidations: optionalPhone,
    },
    {
      name: 'birthDate',
      type: 'date',
      label: t('edit_account_birth_date_field_label'),
      required: false,
      onChangeValidations: [new BirthDateValidator()],
    },
    {
      name: 'termsAndConditions',
      type: 'switch',
      label: t('create_an_account_text_accept_terms_n_conditions_link'),
      labelLink: t('create_an_account_text_accept_terms_n_conditions_value'),
      value: false,
    },
  ];
};

const SignUpForm = ({ sending }: { sending?: boolean }) => {
  const { t, locale } = useTranslation();
  // FormGroup does not own the errors: it receives them from here, replaces them through
  // `onSubmitError` and empties them through `clearErrors`.
  const [errors, setErrors] = useState<FieldErrors>({});
  // The empty string means that nothing was submitted yet and hides the status line.
  const [sent, setSent] = useState('');
  const form = useRef<FormGroupHandle>(null);
  // The ref is null during the first render and set by the time effects run, hence the animation
  // starts here. `void` marks the result as deliberately not awaited.
  useEffect(() => {
    void form.current?.animateIn();
  }, []);
  // The inputs hook is called inside the JSX, which is allowed because this return is reached on
  // every render; putting it behind a condition would break the order of hooks.
  return (
    <View style={{ width: contentWidth }}>
      <FormGroup
        ref={form}
        inputs={useSignUpInputs()}
        errors={errors}
        clearErrors={() => setErrors({})}
        onSubmit={({ username }) => setSent(String(username))}
        onSubmitError={setErrors}
        buttonText={t('create_an_account_signup_button_label')}
        emptyDateFieldText={t('edit_account_birth_date_empty_text')}
        currentLocale={locale}
        showRequiredCharacter
        sending={sending}
      />
      {sent !== '' && <Typography role="status">{`→ ${sent}`}</Typography>}
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Forms',
  states: [
    { name: 'To fill in', render: () => <SignUpForm /> },
    { name: 'Sending', render: () => <SignUpForm sending /> },
  ],
};
