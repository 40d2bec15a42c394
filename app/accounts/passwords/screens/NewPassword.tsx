/*
 * Lets a person who followed a reset link choose a new password, typed twice. The link supplies
 * the address and the token as navigation params, and the form supplies the passwords. The request
 * state in the store decides what is shown: the form until it succeeds, then a success view that
 * leads to the login. Failures are reported as messages and leave the form in place. The request
 * is reset when the token changes and through useResetOnLeave.
 */
import { useEffect, useState } from 'react';

import { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import { useSelector } from '@/core/store/useSelector';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FormGroup } from '@/ui/forms/FormGroup';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import { type FormModel, PasswordConfirmationValidator } from '@/ui/forms/validators';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';

import { fieldRules } from '../../forms/fieldRules';
import { useFormScrolling } from '../../forms/useFormScrolling';
import { FormSuccessView } from '../components/FormSuccessView';
import type { PasswordsState } from '../passwordsReducers';

/** This space below the button keeps a phone's keyboard from covering it. */
const KEYBOARD_PADDING = 220;

/** The body identifies this refusal, whatever the HTTP status is. */
const isInvalidToken = (failure: unknown) =>
  failure instanceof ApiResponse && failure.json?.status === 400 && failure.json.code === 4000;

/** The link in a password-reset e-mail opens this screen. */
export const NewPassword = () => {
  const { t, currentLocale, navigationParams, addAnimatedComponent, navigateTo } =
    useBaseScreen<'setNewPassword'>();
  const { setNewPassword, resetSetNewPasswordRequest, showError } = useActionCreators();
  // Both flags come from the same slice, so resetting the request also replaces the success view
  // with the form.
  const { sending, success } = useSelector((state: PasswordsState) => state.setNewPasswordRequest);
  // The form reports the keyboard through this setter, and the space below the button is 220 while
  // it is shown and 0 otherwise.
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  const { scrollviewRef, scrollTo } = useFormScrolling();
  // State keeps one and the same object for as long as the screen is mounted. A literal in the
  // render would make a new object each time, and successive submits would no longer share one.
  const [form] = useState<OpenForm>({});
  useResetOnLeave(resetSetNewPasswordRequest);

  // A newer link reuses this screen, and must not show the success of an earlier one.
  useEffect(() => void resetSetNewPasswordRequest(), [navigationParams.token, resetSetNewPasswordRequest]);

  // The confirmation validator gets the same label as the field it compares with, so both use one
  // text.
  const passwordLabel = t('set_new_password_password_field_label');
  // The two names are the keys that onSubmit reads, and the validator finds its counterpart by the
  // name 'password'. The comparison runs on submit only, since the two fields must differ while
  // the second is still being typed.
  const inputs: FormGroupInput[] = [
    {
      name: 'password',
      label: passwordLabel,
      secret: true,
      autoComplete: 'new-password',
      onChangeValidations: fieldRules.password,
    },
    {
      name: 'confirmPassword',
      label: t('set_new_password_confirm_password_field_label'),
      secret: true,
      autoComplete: 'new-password',
      onChangeValidations: fieldRules.password,
      onSubmitValidations: [new PasswordConfirmationValidator('password', passwordLabel)],
    },
  ];

  const onSubmit = async ({ password, confirmPassword }: FormModel) => {
    const passwords = { newPassword: String(password), confirmationPassword: String(confirmPassword) };
    // The params bring the email and the token, and the passwords are spread after them. String()
    // gives the action the text its type asks for.
    const result = await setNewPassword({ ...navigationParams, ...passwords }, form);
    // A success needs no step here, because the store's success flag already swaps the form for
    // the success view. A stale failure is dropped without a message.
    if (!result.error || result.stale) return;
    // A body with status 400 and code 4000 gets the text about an invalid token; code 4001, or an
    // error that is no ApiResponse, gets the general one.
    showError(
      isInvalidToken(result.payload)
        ? 'set_new_password_text_invalid_token_error'
        : 'set_new_password_text_unknown_error',
    );
  };

  return (
    <AuthLayout
      ref={addAnimatedComponent}
      title={t('set_new_password_title')}
      onBackPress={() => navigateTo('landing')}
      scrollviewRef={scrollviewRef}
    >
      <Spacer size="x-large" />
      {success ? (
        <FormSuccessView
          ref={addAnimatedComponent}
          text={t('set_new_password_text_success')}
          backButtonText={t('set_new_password_back_to_login_button_label')}
          onPressButton={() => navigateTo('login', undefined, 'replace')}
        />
      ) : (
        <FormGroup
          ref={addAnimatedComponent}
          inputs={inputs}
          buttonText={t('set_new_password_send_button_label')}
          sending={sending}
          currentLocale={currentLocale}
          onSubmit={onSubmit}
          onSubmitError={() => showError('set_new_password_text_confirm_password_error')}
          onKeyboardToggle={setIsKeyboardShown}
          scrollTo={scrollTo}
          scrollToInit
          paddingOnScroll={isKeyboardShown ? KEYBOARD_PADDING : 0}
        />
      )}
    </AuthLayout>
  );
};
