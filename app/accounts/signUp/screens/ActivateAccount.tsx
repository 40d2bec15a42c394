/*
 * Activates a new account with a mailed code, and can have another code sent. CodeInput calls
 * activate by itself once the last digit is in, so there is no submit button. Success and the
 * close button both leave through goToNextScreen, whose destination the opener supplies as a route
 * parameter. The two requests report their progress through the store, and starting either one
 * resets the state of the other.
 */
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import { CodeInput } from '../components/CodeInput';
import type { SignUpState } from '../signUpReducers';

/** Asks a new user for the code that was mailed to them. Closing the screen skips the activation. */
export const ActivateAccount = () => {
  const { t, navigation, navigationParams, addAnimatedComponent, animateOut } =
    useBaseScreen<'activateAccount'>();
  const {
    activateAccount,
    sendActivationCode,
    resetActivateAccountRequest,
    resetSendActivationCodeRequest,
    showFailure,
    showSuccessMessage,
  } = useActionCreators();
  const isActivating = useSelector((state: SignUpState) => state.activateAccountRequest.sending);
  // This guards sendNewCode against a second press, whereas isActivating drives the spinner.
  const isSendingCode = useSelector((state: SignUpState) => state.sendActivationCodeRequest.sending);

  const goToNextScreen = async () => {
    // The screen must still be mounted to animate, so the navigation waits for the animation to
    // end.
    await animateOut();
    navigationParams.navigateToNextScreen();
  };

  const activate = async (code: string) => {
    resetSendActivationCodeRequest();
    const { error, payload } = await activateAccount(code);
    // The screen can be closed while the request runs. Without this check a success would then
    // navigate a second time, and a failure would put its banner over another screen.
    if (!navigation.isFocused()) return;
    // After a failure the user stays here and can correct the code or ask for a new one.
    if (error) showFailure(payload, 'activate_account_activation_error_banner_text_message');
    else await goToNextScreen();
  };

  const sendNewCode = async () => {
    // Each new code replaces the last, so a double press would void the first mail.
    if (isSendingCode) return;
    resetActivateAccountRequest();
    const { error, stale, payload } = await sendActivationCode();
    // A stale result is dropped before its error is looked at, so it shows neither a failure nor a
    // success.
    if (stale) return;
    if (error) return showFailure(payload, 'activate_account_send_code_error_banner_text_message');
    showSuccessMessage(
      t('activate_account_success_banner_text_title'),
      t('activate_account_success_banner_text_message'),
    );
  };

  return (
    <AuthLayout
      ref={addAnimatedComponent}
      title={t('activate_account_title')}
      navBarButtonType="close"
      onBackPress={goToNextScreen}
      hideKeyboardOnBackgroundTap
    >
      <AnimatableView
        ref={addAnimatedComponent}
        animationInName="fadeInRight"
        animationOutName="fadeOutRight"
        animationOrder={2}
      >
        <Spacer size="x-large" />
        <Typography variant="headline">{t('activate_account_code_field_label')}</Typography>
        <Spacer size="tiny" />
        <CodeInput onFulfill={activate} />
        <Spacer size="large" />
        <Typography variant="caption" align="center">
          {t('activate_account_text_code_not_received')}
        </Typography>
        <Spacer size="tiny" />
        <Typography variant="overline" color="links" align="center" onPress={sendNewCode}>
          {t('activate_account_send_new_code_button_label')}
        </Typography>
        <Spacer size="tiny" />
        {isActivating && <Spinner />}
      </AnimatableView>
    </AuthLayout>
  );
};
