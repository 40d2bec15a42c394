import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { formsMarginOnScroll } from '@/core/edition/layoutConstants';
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
import { useFormState } from './useFormState';
import { useScrollToField } from './useScrollToField';
import type { FormModel } from './validators';

export type FormGroupHandle = AnimatedComponent & {
  /** The same as a press on the button: an invalid form stays. */
  submitForm(): void;
  /** Takes the values of the inputs again. */
  clearFields(): void;
};

export type FormGroupProps = Partial<FieldNames> & {
  ref?: Ref<FormGroupHandle>;
  inputs?: readonly FormGroupInput[];
  /** Shown under the text fields. What the checks find goes to the owner, who decides what to show. */
  errors?: FieldErrors;
  buttonText?: string;
  withButton?: boolean;
  onSubmit?: (model: FormModel) => void;
  onSubmitError?: (errors: FieldErrors) => void;
  /** The form is on its way: nothing can be changed or sent. */
  sending?: boolean;
  /** Moves the owner's scroll view. */
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  /** Called when a text field gains the focus. */
  clearErrors?: () => void;
  onKeyboardToggle?: (isShown: boolean) => void;
  /** Called with the first values, and after every change. The errors are those that sending would meet. */
  onChangeModel?: (model: FormModel, hasErrors: boolean, errors: FieldErrors) => void;
  /** Height of the empty space below the form. */
  paddingOnScroll?: number;
  /** How far to scroll for each field above the focused one. */
  marginOnScroll?: number;
  /** Scroll back to the top when the keyboard hides. */
  scrollToInit?: boolean;
  emptyDateFieldText?: string;
  submitButtonAnimationOrder?: number;
  currentLocale?: string;
  /** Show a star beside the inputs that say `required: true`. */
  showRequiredCharacter?: boolean;
  /** No check icon at valid text fields, which are wider then. */
  hideTrailingIcon?: boolean;
  editable?: boolean;
  /** Drawn between the fields and the button. */
  renderSwitch?: () => ReactNode;
};

/** A form, drawn from a description of its fields. It keeps their values and tells its owner of each change. */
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
  currentLocale = 'en',
  showRequiredCharacter = false,
  hideTrailingIcon = false,
  editable = true,
  renderSwitch,
}: FormGroupProps) => {
  const form = useFormState({ inputs, locale: currentLocale, onChangeModel });
  const [animations] = useState(() => new AnimationsCoordinator());
  const { addComponent } = animations;
  const fields = useRef(new Map<string, FieldHandle>());

  const submitForm = () => {
    if (sending || !form.canSubmit()) return;
    keyboard.dismiss();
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
        error={errors[name]}
        onChange={(value) => form.changeField(name, value)}
        onFocus={() => {
          clearErrors?.();
          scrollToField(index);
        }}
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
    <View style={formGroupStyles.container}>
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
            animationOrder={submitButtonAnimationOrder}
          />
        </View>
      ) : (
        <View style={formGroupStyles.noSubmitButtonContainer} />
      )}
      <View style={{ height: paddingOnScroll }} />
    </View>
  );
};
