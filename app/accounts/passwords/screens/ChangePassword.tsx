/*
 * Shows a form for the old and the new password, and sends both once the internet check lets the
 * submit through. The sending flag comes from the store, while the outcome comes from the awaited
 * result. A failure goes to the form's error handling; a success shows a banner and empties the
 * fields through a handle on the form.
 */
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isOriginalFormsLayout } from '@/core/edition/appConfig';
import { useSelector } from '@/core/store/useSelector';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FormGroup, type FormGroupHandle } from '@/ui/forms/FormGroup';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import type { FormModel } from '@/ui/forms/validators';
import { AboveKeyboard, KEYBOARD_CLEARANCE } from '@/ui/layout/AboveKeyboard';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';

import { fieldRules } from '../../forms/fieldRules';
import { useFormErrors } from '../../forms/useFormErrors';
import { useFormScrolling } from '../../forms/useFormScrolling';
import type { PasswordsState } from '../passwordsReducers';

export const ChangePassword = () => {
  const { t, currentLocale, addAnimatedComponent, goBack } = useBaseScreen<'changePassword'>();
  const { changePassword, resetChangePasswordRequest, showSuccessMessage } = useActionCreators();
  const { callActionCheckingInternet } = useInternetCheck();
  const { scrollviewRef, scrollTo } = useFormScrolling();
  const { bottom } = useSafeAreaInsets();
  const sending = useSelector((state: PasswordsState) => state.changePasswordRequest.sending);
  // The handle is null before the form mounts and after it unmounts, so its use below has to allow
  // for null.
  const form = useRef<FormGroupHandle>(null);

  // The names are the keys of the model that submit destructures, so a rename has to happen in
  // both places. The same list feeds useFormErrors and the fields exempt from capitalization.
  const inputs: FormGroupInput[] = [
    {
      name: 'oldPassword',
      label: t('change_password_old_field_label'),
      secret: true,
      autoComplete: 'current-password',
      onChangeValidations: fieldRules.password,
    },
    {
      name: 'newPassword',
      label: t('change_password_new_field_label'),
      secret: true,
      autoComplete: 'new-password',
      onChangeValidations: fieldRules.password,
    },
  ];
  const { errors, showFailure, clearErrors } = useFormErrors(inputs);

  useResetOnLeave(resetChangePasswordRequest);

  const submit = async ({ oldPassword, newPassword }: FormModel) => {
    const result = await changePassword({
      oldPassword: String(oldPassword),
      newPassword: String(newPassword),
    });
    // A stale result ends here, so it shows neither message and leaves the fields as they are.
    if (result.stale) return;
    if (result.error) {
      // The second argument is a text key about changing the password, so the failure can be named
      // even when the person has moved to another screen.
      showFailure(result.payload, 'change_password_text_error');
    } else {
      showSuccessMessage(t('success_banner_text_title'), t('change_password_text_success'));
      // The fields are emptied only after a success, so a refused attempt can be corrected without
      // typing everything again. If the person left while the request ran, there is no form to
      // clear and the optional call does nothing.
      form.current?.clearFields();
    }
  };

  return (
    <AboveKeyboard enabled={!isOriginalFormsLayout} coverable={bottom}>
      <AuthLayout
        ref={addAnimatedComponent}
        title={t('change_password_title')}
        onBackPress={goBack}
        scrollviewRef={scrollviewRef}
      >
        <Spacer size="x-large" />
        <FormGroup
          ref={(handle) => {
            // One ref callback serves two owners: the screen keeps the handle for clearing the
            // fields, and addAnimatedComponent receives the same handle. Passing either one alone
            // would cut off the other.
            form.current = handle;
            return addAnimatedComponent(handle);
          }}
          inputs={inputs}
          errors={errors}
          noCapitalizationFields={inputs.map(({ name }) => name)}
          buttonText={t('change_password_send_button_label')}
          sending={sending}
          currentLocale={currentLocale}
          onSubmit={(model) => callActionCheckingInternet(() => submit(model))()}
          clearErrors={clearErrors}
          scrollTo={scrollTo}
          scrollToInit
          paddingOnScroll={isOriginalFormsLayout ? KEYBOARD_CLEARANCE : 0}
        />
      </AuthLayout>
    </AboveKeyboard>
  );
};
