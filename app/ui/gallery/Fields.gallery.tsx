/*
 * Shows the form fields with live state, so they can be typed in, picked from and switched. The
 * fields are controlled: small wrappers hold the value, hand it down and store what the change
 * callback returns. The gallery entries mount a wrapper directly when it needs no props, or
 * through an arrow function that supplies the starting value and flags. Labels come from the
 * translations, while the sample values are fixed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { DatePickerField } from '../forms/dates/DatePickerField';
import { BaseTextField, type BaseTextFieldProps } from '../forms/fields/BaseTextField';
import { FormSwitch } from '../forms/fields/FormSwitch';
import { FormTextArea } from '../forms/fields/FormTextArea';
import { SecureTextField } from '../forms/fields/SecureTextField';
import { formGroupStyles } from '../forms/formGroupStyles';
import type { GalleryPage } from './GalleryPage';

/**
 * `value` is taken out of the props and used as the starting text alone. Left among them, it would
 * override the state through the spread below and freeze the field. The spread comes last, so a
 * caller may replace the label or the handler.
 */
const TextField = ({ value = '', ...props }: BaseTextFieldProps) => {
  const { t } = useTranslation();
  const [text, setText] = useState(value);
  return (
    <BaseTextField
      label={t('create_an_account_username_field_label')}
      value={text}
      onChangeText={setText}
      {...props}
    />
  );
};

/**
 * The message is built by hand and no validator runs: 'jo' has 2 characters against the 4
 * announced. The error therefore stays when the text grows long enough.
 */
const WrongTextField = () => {
  const { t } = useTranslation();
  const label = t('create_an_account_username_field_label');
  return <TextField value="jo" error={[t('invalid_min_length_message', { name: label, length: 4 })]} />;
};

const Password = () => {
  const { t } = useTranslation();
  const [value, setValue] = useState('correct horse');
  return <SecureTextField label={t('login_password_field_label')} value={value} onChangeText={setValue} />;
};

/**
 * Without `maxLength` no limit is passed on. The long sample has 70 characters for a limit of 40,
 * so it starts 30 over.
 */
const TextArea = ({ text, maxLength }: { text: string; maxLength?: number }) => {
  const { t } = useTranslation();
  const [value, setValue] = useState(text);
  return (
    <FormTextArea
      label={t('new_item_description_label')}
      placeholder={t('new_item_description_placeholder')}
      value={value}
      onChangeText={setValue}
      maxLength={maxLength}
      showRequiredCharacter
    />
  );
};

/**
 * With no `start` the value is undefined: the field receives its empty text and no trailing icon.
 * Once a date is picked, `value && 'check'` evaluates to 'check' and the icon appears.
 */
const DateField = ({ start, isTimed }: { start?: Date; isTimed?: boolean }) => {
  const { t } = useTranslation();
  const [value, setValue] = useState(start);
  return (
    <DatePickerField
      label={t('edit_account_birth_date_field_label')}
      emptyDateText={t('edit_account_birth_date_empty_text')}
      mode={isTimed ? 'datetime' : 'date'}
      value={value}
      onDateChanged={setValue}
      trailingIcon={value && 'check'}
    />
  );
};

/**
 * Starts switched on, so the disabled and locked samples show that position.
 */
const Switch = ({ disabled, locked }: { disabled?: boolean; locked?: boolean }) => {
  const { t } = useTranslation();
  const [value, setValue] = useState(true);
  return (
    <FormSwitch
      label={t('create_an_account_text_accept_informations')}
      value={value}
      onValueChange={setValue}
      disabled={disabled}
      locked={locked}
    />
  );
};

/**
 * Starts switched off, unlike the plain switch, and splits its label into a text and a linked
 * part.
 */
const TermsSwitch = () => {
  const { t } = useTranslation();
  const [value, setValue] = useState(false);
  return (
    <FormSwitch
      label={t('create_an_account_text_accept_terms_n_conditions_link')}
      labelLink={t('create_an_account_text_accept_terms_n_conditions_value')}
      value={value}
      onValueChange={setValue}
    />
  );
};

/**
 * These arrow functions are created once, with the module. React sees the same component on later
 * renders and keeps the fields' state; functions created during a render would remount the fields
 * and lose what was typed. The timed sample starts on 5 March 2021 at 09:07, as month 2 is March.
 */
export const gallery: GalleryPage = {
  title: 'Fields',
  states: [
    {
      name: 'Text: empty, valid, disabled',
      render: () => (
        <View style={{ gap: 20 }}>
          <TextField
            showRequiredCharacter
            placeholder="jeanne"
            placeholderTextColor={formGroupStyles.placeholderTextColor}
          />
          <TextField value="jeanne.morel" trailingIcon="check" />
          <TextField value="jeanne.morel" disabled />
        </View>
      ),
    },
    {
      name: 'Text: error',
      render: WrongTextField,
    },
    {
      name: 'Password',
      render: Password,
    },
    { name: 'Date', render: () => <DateField /> },
    { name: 'Date and time', render: () => <DateField start={new Date(2021, 2, 5, 9, 7)} isTimed /> },
    { name: 'Text area: empty', render: () => <TextArea text="" /> },
    {
      name: 'Text area: too long',
      render: () => (
        <TextArea
          text="Quenelles, tarte à la praline et musique le soir, au bord de la Saône."
          maxLength={40}
        />
      ),
    },
    { name: 'Switch', render: () => <Switch /> },
    { name: 'Switch: disabled', render: () => <Switch disabled /> },
    { name: 'Switch: locked for the moment', render: () => <Switch locked /> },
    {
      name: 'Switch with a link',
      render: TermsSwitch,
    },
  ],
};
