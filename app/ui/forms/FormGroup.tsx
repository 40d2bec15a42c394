import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { formsMarginOnScroll } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';

import { AnimationsCoordinator } from '../animation/AnimationsCoordinator';
import type { AnimatedComponent } from '../animation/useAnimations';
import { Button } from '../buttons/Button';
import { Spacer } from '../layout/Spacer';
import type { FieldErrors } from './FieldErrors';
import { type FieldNames, returnKeyFor } from './fields/textFieldSettings';
import { type FieldHandle, FormGroupField } from './FormGroupField';
import type { FormGroupInput } from './FormGroupInput';
import { formGroupStyles } from './formGroupStyles';
import { useFieldMessages } from './useFieldMessages';
import { useFormState } from './useFormState';
import { useScrollToField } from './useScrollToField';
import type { FormModel } from './validators';

export type FormGroupHandle = AnimatedComponent & {
  /** This acts like a press on the submit button, so an invalid form is not submitted. */
  submitForm(): void;
  /** This resets every field to the `value` of its input. */
  clearFields(): void;
};

export type FormGroupProps = Partial<FieldNames> & {
  ref?: Ref<FormGroupHandle>;
  inputs?: readonly FormGroupInput[];
  /**
   * These errors are shown under the text fields, before the form's own. What a submit finds goes to the parent, which
   * decides what to pass back here.
   */
  errors?: FieldErrors;
  buttonText?: string;
  withButton?: boolean;
  onSubmit?: (model: FormModel) => void;
  onSubmitError?: (errors: FieldErrors) => void;
  /** The form can be neither edited nor submitted while its request is pending. */
  sending?: boolean;
  /** The form calls this to scroll the parent's scroll view. */
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  /** This is called when a text field gains focus, and before each submit, whose outcome replaces the old errors. */
  clearErrors?: () => void;
  onKeyboardToggle?: (isShown: boolean) => void;
  /** This is called on mount and whenever a value changes, with the errors that submitting would produce. */
  onChangeModel?: (model: FormModel, hasErrors: boolean, errors: FieldErrors) => void;
  /** This much empty space is added below the form, so that it can scroll clear of the keyboard. */
  paddingOnScroll?: number;
  /** The form scrolls this far for each field above the focused one. */
  marginOnScroll?: number;
  /** The form scrolls back to the top when the keyboard hides. */
  scrollToInit?: boolean;
  emptyDateFieldText?: string;
  /** With null the button is visible from its mount, instead of waiting for the screen's entrance. */
  submitButtonAnimationOrder?: number | null;
  currentLocale?: string;
  /** Inputs with `required: true` get an asterisk. */
  showRequiredCharacter?: boolean;
  /** Valid text fields show no check icon, and are wider instead. */
  hideTrailingIcon?: boolean;
  editable?: boolean;
  /** The result is rendered between the fields and the submit button. */
  renderSwitch?: () => ReactNode;
};

/**
 * This form is rendered from a description of its inputs. It holds their values and reports each change to its parent.
 */
export const FormGroup = ({
  ref,
  inputs = [],
  errors = {},
  buttonText = 'Send',
  withButton = true,
  onSubmit,
  onSubmitError,
  sending = false,
  scrollTo,
  clearErrors,
  onKeyboardToggle,
  onChangeModel,
  paddingOnScroll = 0,
  marginOnScroll = formsMarginOnScroll,
  scrollToInit = false,
  noCapitalizationFields = ['email', 'username', 'password', 'confirmPassword'],
  passwordFields = ['password', 'confirmPassword'],
  emailFields = ['email'],
  numberFields = ['latitude', 'longitude'],
  phoneFields = ['phone'],
  emptyDateFieldText = 'Select a date',
  submitButtonAnimationOrder = 4,
  currentLocale,
  showRequiredCharacter = false,
  hideTrailingIcon = false,
  editable = true,
  renderSwitch,
}: FormGroupProps) => {
  const translation = useTranslation();
  const locale = currentLocale ?? translation.locale;
  const form = useFormState({ inputs, locale, onChangeModel });
  const { messages, ...fieldMessages } = useFieldMessages(inputs, form.model, locale);
  const [animations] = useState(() => new AnimationsCoordinator());
  const { addComponent } = animations;
  const fields = useRef(new Map<string, FieldHandle>());

  const submitForm = () => {
    if (sending) return;
    if (!form.canSubmit()) return fieldMessages.showAllMessages();
    keyboard.dismiss();
    clearErrors?.();
    const { model, passes, errors: found } = form.runSubmitValidation();
    if (passes) onSubmit?.(model);
    else onSubmitError?.(found);
  };

  const { clearFields } = form;
  const operations = useRef({ submitForm, clearFields });
  useLayoutEffect(() => {
    operations.current = { submitForm, clearFields };
  });
  useImperativeHandle(
    ref,
    () => ({
      submitForm: () => operations.current.submitForm(),
      clearFields: () => operations.current.clearFields(),
      animateIn: animations.animateIn,
      animateOut: animations.animateOut,
    }),
    [animations],
  );

  const scrollToField = useScrollToField({
    scrollTo,
    marginOnScroll,
    paddingOnScroll,
    scrollToInit,
    onKeyboardToggle,
  });

  const renderInput = (input: FormGroupInput, index: number) => {
    const { name } = input;
    const next = inputs[index + 1];
    const returnKeyType = returnKeyFor(next);

    return (
      <FormGroupField
        key={name}
        fieldRef={(field) => {
          if (!field) return;
          fields.current.set(name, field);
          return addComponent(field);
        }}
        input={input}
        value={form.model[name]}
        isValidated={form.validatedFields[name] ?? false}
        error={errors[name] ?? messages[name]}
        onChange={(value) => form.changeField(name, value)}
        onFocus={() => {
          clearErrors?.();
          fieldMessages.onFieldFocus(name);
          scrollToField(index);
        }}
        onBlur={() => fieldMessages.onFieldBlur(name)}
        returnKeyType={returnKeyType}
        onSubmitEditing={() => {
          if (next && returnKeyType === 'next') fields.current.get(next.name)?.__focus?.();
          else submitForm();
        }}
        isLast={!next}
        sending={sending}
        editable={editable}
        names={{ noCapitalizationFields, passwordFields, emailFields, numberFields, phoneFields }}
        showRequiredCharacter={showRequiredCharacter}
        hideTrailingIcon={hideTrailingIcon}
        emptyDateText={emptyDateFieldText}
      />
    );
  };

  return (
    // In a browser this role renders a form element, by which password managers tell which fields belong together.
    <View role="form" style={formGroupStyles.container}>
      {inputs.map(renderInput)}
      {renderSwitch?.()}
      {withButton ? (
        <View style={formGroupStyles.submitButtonContainer}>
          <Spacer size="large" />
          <View style={formGroupStyles.submitButtonSeparator} />
          <Button
            ref={addComponent}
            text={buttonText}
            onPress={submitForm}
            disabled={!form.valid}
            loading={sending}
            animationOrder={submitButtonAnimationOrder ?? undefined}
          />
        </View>
      ) : (
        <View style={formGroupStyles.noSubmitButtonContainer} />
      )}
      <View style={{ height: paddingOnScroll }} />
    </View>
  );
};
