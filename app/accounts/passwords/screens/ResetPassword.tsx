/*
 * Asks for an e-mail address and has the server mail a reset link to it. The screen awaits the
 * result to report a failure, while the request state in the store switches between the form and
 * the success view. The wording of a failure depends on whether the server answered, on its
 * status, and on whether this screen is still in front.
 */
import { useState } from 'react';

import { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import { useSelector } from '@/core/store/useSelector';
import type { TextKey } from '@/localisation/Translate';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FormGroup } from '@/ui/forms/FormGroup';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import type { FormModel } from '@/ui/forms/validators';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';

import { fieldRules } from '../../forms/fieldRules';
import { FormSuccessView } from '../components/FormSuccessView';
import type { PasswordsState } from '../passwordsReducers';

/**
 * Picks the text by how far the request got. A TypeError from a lost connection gives the
 * connection text, a status of 404 the text about an address not found, and 500 or 503 the text
 * that the mail was not sent.
 */
const failureText = (failure: unknown): TextKey => {
  // Only an ApiResponse has a status to compare, so this check has to come before the one below.
  if (!(failure instanceof ApiResponse)) return 'general_errors_no_connection';
  // A server in trouble has not looked for the address.
  return failure.status < 500
    ? 'reset_password_text_email_not_found_error'
    : 'reset_password_text_not_sent_error';
};

/** Has the server mail a link that leads to `NewPassword`, also if the person leaves before it has answered. */
export const ResetPassword = () => {
  const { t, currentLocale, navigation, addAnimatedComponent, goBack } = useBaseScreen<'resetPassword'>();
  const { resetPassword, resetForgotPasswordRequest, showError } = useActionCreators();
  // The same object goes along with each submit from this mounted screen, because state keeps its
  // identity between renders.
  const [form] = useState<OpenForm>({});
  useResetOnLeave(resetForgotPasswordRequest);
  // Success replaces the form, and a reset of this request brings it back.
  const { sending, success } = useSelector((state: PasswordsState) => state.forgotPasswordRequest);

  // The name is the key under which onSubmit finds the address in the model.
  const inputs: FormGroupInput[] = [
    {
      name: 'email',
      label: t('reset_password_email_field_label'),
      autoComplete: 'email',
      onChangeValidations: fieldRules.email,
    },
  ];

  // The screen can lose focus while the request runs, so the focus is read after the await and not
  // before it. On this screen the text can be specific; elsewhere a bare remark about the
  // connection would not tell which task had failed.
  const onSubmit = async ({ email }: FormModel) => {
    const result = await resetPassword(String(email), form);
    // Success is shown from the store and needs nothing here, and a stale failure stays silent.
    if (!result.error || result.stale) return;
    // On another screen the message has to say what it is about.
    showError(navigation.isFocused() ? failureText(result.payload) : 'reset_password_text_not_sent_error');
  };

  return (
    <AuthLayout
      ref={addAnimatedComponent}
      title={t('reset_password_title')}
      onBackPress={goBack}
      hideKeyboardOnBackgroundTap
    >
      <Spacer size="x-large" />
      {success ? (
        <FormSuccessView
          ref={addAnimatedComponent}
          text={t('reset_password_text_success')}
          backButtonText={t('reset_password_back_to_login_button_label')}
          onPressButton={goBack}
        />
      ) : (
        <FormGroup
          ref={addAnimatedComponent}
          inputs={inputs}
          buttonText={t('reset_password_send_button_label')}
          submitButtonAnimationOrder={null}
          sending={sending}
          currentLocale={currentLocale}
          onSubmit={onSubmit}
        />
      )}
    </AuthLayout>
  );
};
