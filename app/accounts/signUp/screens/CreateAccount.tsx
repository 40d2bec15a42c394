/*
 * Registers an account of the type chosen on the previous screen. The fields come from
 * signUpInputs, and useFormErrors is built on the same inputs, so that both validation errors and
 * a failed request can be shown in the form. A valid form goes to onSubmit, which sends the
 * account and then handles three outcomes: discarded, failed or created. If the account was
 * created without a payload, the user is sent to the login with the email filled in.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSelector } from '@/core/store/useSelector';
import { openFanWallTermsAndConditionsScreen } from '@/screen/navigation/openWebBrowserScreen';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FormGroup } from '@/ui/forms/FormGroup';
import type { FormModel } from '@/ui/forms/validators';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';

import { useCancelOnLeave } from '../../forms/useCancelOnLeave';
import { useFormErrors } from '../../forms/useFormErrors';
import { useFormScrolling } from '../../forms/useFormScrolling';
import { signUpInputs } from '../signUpInputs';
import type { SignUpState } from '../signUpReducers';

export const CreateAccount = () => {
  const { t, currentLocale, navigation, navigationParams, addAnimatedComponent, goBack } =
    useBaseScreen<'createAnAccount'>();
  const { createAccount, resetCreateAccountRequest } = useActionCreators();
  const sending = useSelector((state: SignUpState) => state.createAccountRequest.sending);
  const inputs = signUpInputs(t, () => openFanWallTermsAndConditionsScreen(navigation, currentLocale));
  const { errors, showErrors, showFailure, clearErrors } = useFormErrors(inputs);
  const { beginRequest } = useCancelOnLeave(resetCreateAccountRequest);
  const { scrollviewRef, scrollTo } = useFormScrolling();
  const { bottom } = useSafeAreaInsets();

  // The model's values are not typed as strings, hence the conversions. The email is read before
  // the request, because the login screen needs the same value afterwards.
  const onSubmit = async (model: FormModel) => {
    const email = String(model.email);
    const form = beginRequest();
    // The answer about receiving information stays undefined unless the form yields a boolean, so
    // a missing answer isn't sent as a refusal.
    const account = {
      firstName: String(model.firstName),
      lastName: String(model.lastName),
      username: String(model.username),
      email,
      password: String(model.password),
      phone: String(model.phone),
      acceptReceiveInfo: typeof model.acceptReceiveInfo === 'boolean' ? model.acceptReceiveInfo : undefined,
      accountType: navigationParams.accountType.value,
    };
    const result = await createAccount(account, form);
    // This comes before both outcomes: a user who has left must neither see this form's errors nor
    // be pulled to the login by the reset below.
    if (form.discarded.aborted) return;
    if (result.error) {
      // The key names the text for a failure that has no better explanation.
      showFailure(result.payload, 'create_an_account_text_unknown_error');
    } else if (!result.payload) {
      // The account exists, so Back must not return to this form.
      const params = { userEmail: email, isAccountNew: true };
      // Index 1 puts the login on top with the landing screen beneath it, so Back leads there. The
      // login reads params to fill in the email and to announce the new account.
      navigation.reset({ index: 1, routes: [{ name: 'landing' }, { name: 'login', params }] });
    }
  };

  return (
    <AboveKeyboard coverable={bottom}>
      <AuthLayout
        ref={addAnimatedComponent}
        title={t('create_an_account_title')}
        navBarTitle={navigationParams.title}
        onBackPress={goBack}
        scrollviewRef={scrollviewRef}
      >
        <Spacer size="x-large" />
        <FormGroup
          ref={addAnimatedComponent}
          inputs={inputs}
          errors={errors}
          buttonText={t('create_an_account_signup_button_label')}
          sending={sending}
          currentLocale={currentLocale}
          onSubmit={onSubmit}
          onSubmitError={(found) => showErrors(found, 'create_an_account_text_banner_error_confirm_password')}
          clearErrors={clearErrors}
          scrollTo={scrollTo}
        />
      </AuthLayout>
    </AboveKeyboard>
  );
};
