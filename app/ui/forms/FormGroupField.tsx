/*
 * Draws one field of a form, picking the component by `input.type`. It keeps no state: the owner
 * passes the value in as `unknown`, the chosen branch converts it to what its component accepts,
 * and each change goes back through `onChange`. Descriptions of type `text`, or without a type, go
 * on to `SingleLineField`, which settles the keyboard, masking, error space and check mark before
 * it picks the plain or the secure input.
 */
import type { RefCallback } from 'react';

import { dayjs } from '@/core/dates/dateLocale';
import { contentWidth } from '@/core/edition/layoutConstants';

import { Spacer } from '../layout/Spacer';
import { DatePickerField } from './dates/DatePickerField';
import { BaseTextField, type TextFieldHandle } from './fields/BaseTextField';
import { FormSwitch } from './fields/FormSwitch';
import { FormTextArea } from './fields/FormTextArea';
import { SecureTextField } from './fields/SecureTextField';
import { type FieldNames, keyboardSettingsFor } from './fields/textFieldSettings';
import type { FormGroupInput, TextInputDescription } from './FormGroupInput';
import { formGroupStyles } from './formGroupStyles';
import { CountrySelectorContainer } from './pickers/CountrySelectorContainer';

/** The methods are optional, because each type of field exposes different ones. */
export type FieldHandle = Partial<TextFieldHandle>;

type Props = {
  fieldRef: RefCallback<FieldHandle>;
  input: FormGroupInput;
  value: unknown;
  /** The field has a value that passed its on-change validations. */
  isValidated: boolean;
  /**
   * Only single-line fields receive these messages. The other branches don't pass them on.
   */
  error?: readonly string[];
  onChange: (value: unknown) => void;
  onFocus: () => void;
  onBlur: () => void;
  returnKeyType: 'next' | 'go';
  onSubmitEditing: () => void;
  isLast: boolean;
  sending: boolean;
  editable: boolean;
  names: FieldNames;
  showRequiredCharacter: boolean;
  hideTrailingIcon: boolean;
  emptyDateText: string;
};

/** An input that was added after mount has no value in the model yet. */
const textOf = (value: unknown) => String(value ?? '');

/**
 * The switch also narrows the type of `input`, so that each branch can read the properties of its
 * own description.
 */
export const FormGroupField = (props: Props) => {
  const { input, value, isValidated, onChange, onFocus, sending, editable, fieldRef } = props;
  const isLocked = sending || !editable;
  // The strict comparison leaves out the star when `required` is omitted, although `FormValidator`
  // then still treats the field as required.
  const showStar = props.showRequiredCharacter && input.required === true;

  switch (input.type) {
    // A value that isn't a `Date`, such as a string, counts as no date and shows `emptyDateText`.
    // A choice of 5 March 9:07 is stored as 5 March 0:00 local time.
    case 'date':
      return (
        <DatePickerField
          ref={fieldRef}
          label={input.label}
          value={value instanceof Date ? value : undefined}
          // A phone's picker adds the time of day, by which the date would differ from the stored one for ever.
          onDateChanged={(date) => onChange(dayjs(date).startOf('day').toDate())}
          maximumDate={input.maximumDate}
          emptyDateText={props.emptyDateText}
          trailingIcon={isValidated ? 'check' : undefined}
          editable={editable}
        />
      );

    case 'text-area':
      return (
        <FormTextArea
          ref={fieldRef}
          label={input.label}
          value={textOf(value)}
          onChangeText={onChange}
          onFocus={onFocus}
          placeholder={input.placeholder}
          maxLength={input.maxLength}
          disabled={isLocked}
          showRequiredCharacter={showStar}
        />
      );

    // The selector displays `input.value` instead of the form's `value`. Only one name can be
    // preselected: the city's for a city selector, otherwise the district's.
    case 'country-selector':
      return (
        <CountrySelectorContainer
          selectedID={input.value}
          onChange={(id) => {
            // Both calls are needed. The first updates the form, and the second lets the parent
            // update `input.value`, without which the selector would keep its old choice.
            onChange(id);
            input.onChange(id);
          }}
          disabled={!editable}
          showRequiredCharacter={input.required !== false}
          isCitySelector={input.isCitySelector}
          countryID={input.countryID}
          isDistrictSelector={input.isDistrictSelector}
          cityID={input.cityID}
          itemName={input.isCitySelector ? input.cityName : input.districtName}
        />
      );

    // A missing value shows as off. `FormValidator` takes `false` for empty, so a switch that has
    // to be on blocks submitting while it is off, and its validators don't run.
    case 'switch':
      return (
        <FormSwitch
          ref={fieldRef}
          label={input.label ?? ''}
          labelLink={input.labelLink}
          onLabelLinkPress={input.onLinkPress}
          value={Boolean(value)}
          onValueChange={onChange}
          locked={isLocked}
        />
      );

    // A new type in the union without a case of its own would end up here and fail to compile,
    // because `SingleLineField` only accepts a text description. The props after the spread
    // replace the form-wide ones of the same name.
    default:
      return (
        <SingleLineField {...props} input={input} disabled={isLocked} showRequiredCharacter={showStar} />
      );
  }
};

/**
 * An empty list reserves the error space, while `undefined` on the last field does not. Sharing
 * one array keeps the prop identical between renders.
 */
const NO_MESSAGES: readonly string[] = [];

type SingleLineFieldProps = Props & { input: TextInputDescription; disabled: boolean };

const SingleLineField = ({ input, value, isValidated, hideTrailingIcon, ...props }: SingleLineFieldProps) => {
  // `secure` is taken out here so that the spread below doesn't hand it to `SecureTextField` as
  // well.
  const { secure, ...keyboardSettings } = keyboardSettingsFor(input.name, props.names);
  const common = {
    ...keyboardSettings,
    ref: props.fieldRef,
    label: input.label,
    autoComplete: input.autoComplete,
    value: textOf(value),
    onChangeText: (text: string) =>
      // Phone keyboards add a space after an address that they have suggested.
      props.onChange(keyboardSettings.keyboardType === 'email-address' ? text.trim() : text),
    // The text fields report focus and blur through one callback with a flag, which is split here
    // into the form's two callbacks.
    onFocus: (isFocused: boolean) => (isFocused ? props.onFocus() : props.onBlur()),
    // The space reserved for an error makes up most of the gap to the next field, so that the layout does not shift
    // when one appears.
    error: props.error ?? (props.isLast ? undefined : NO_MESSAGES),
    disabled: props.disabled,
    showRequiredCharacter: props.showRequiredCharacter,
    placeholder: input.placeholder,
    placeholderTextColor: formGroupStyles.placeholderTextColor,
    returnKeyType: props.returnKeyType,
    onSubmitEditing: props.onSubmitEditing,
    blurOnSubmit: props.isLast,
    width: hideTrailingIcon ? contentWidth + 24 : undefined,
  };
  const trailingIcon = isValidated && !hideTrailingIcon ? 'check' : undefined;
  return (
    <>
      {input.secret ? (
        <SecureTextField {...common} />
      ) : (
        <BaseTextField {...common} secure={secure} trailingIcon={trailingIcon} />
      )}
      {!props.isLast && <Spacer size="x-small" />}
    </>
  );
};
