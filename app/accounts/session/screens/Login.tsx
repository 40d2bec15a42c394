/*
 * Signs a user in with an email address and a password. FormGroup collects the values and hands
 * them to onSubmit, which dispatches the login and shows a banner if it fails; the request's
 * progress comes back through the store as sending. The edition's layout flag decides where the
 * login button and the forgotten-password link sit: both under the fields, or in a bar that takes
 * their place while the keyboard is up. Going to the password reset cancels a running login first,
 * so that its late failure isn't reported on the next screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isOriginalLoginScreenLayout } from '@/core/edition/appConfig';
import { ApiResponse } from '@/core/http/ApiResponse';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { useSelector } from '@/core/store/useSelector';
import { waitDelay } from '@/core/time/waitDelay';
import type { TextKey } from '@/localisation/Translate';
import { keyboard } from '@/platform/keyboard';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FormGroup, type FormGroupHandle } from '@/ui/forms/FormGroup';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';
import type { FormModel } from '@/ui/forms/validators';
import { AboveKeyboard, KEYBOARD_CLEARANCE } from '@/ui/layout/AboveKeyboard';
import { AuthLayout } from '@/ui/layout/AuthLayout';
import { Spacer } from '@/ui/layout/Spacer';
import { Typography } from '@/ui/text/Typography';

import { fieldRules } from '../../forms/fieldRules';
import { useCancelOnLeave } from '../../forms/useCancelOnLeave';
import { useFormScrolling } from '../../forms/useFormScrolling';
import { KeyboardLoginBar } from '../components/KeyboardLoginBar';
import type { SessionState } from '../sessionReducers';

/** The keyboard takes this many milliseconds to slide away. */
const KEYBOARD_EXIT = 200;

const hasKeyboardBar = !isOriginalLoginScreenLayout;

/**
 * Picks the banner text by how far the request got. A response with status 401 means wrong
 * credentials, while another status, such as 500, asks the user to try again.
 */
const failureText = (failure: unknown): TextKey => {
  if (failure instanceof ApiResponse)
    return failure.status === 401 ? 'login_text_invalid_login_error' : 'general_text_try_again';
  // From here on the failure is not an ApiResponse, so there is no status to read.
  return ifIsNetworkRequestFailedError(failure)
    ? 'general_errors_no_connection'
    : 'general_errors_unable_to_authenticate';
};

export const Login = () => {
  const { t, currentLocale, navigationParams, addAnimatedComponent, navigateTo, goBack } =
    useBaseScreen<'login'>();
  const { login, resetLoginRequest, showError } = useActionCreators();
  const { beginRequest, cancelRequest } = useCancelOnLeave(resetLoginRequest);
  const { scrollviewRef, scrollTo } = useFormScrolling();
  const { bottom } = useSafeAreaInsets();
  const sending = useSelector((state: SessionState) => state.loginRequest.sending);
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  // KeyboardLoginBar is rendered outside FormGroup, so it needs this handle to submit the form's
  // fields.
  const form = useRef<FormGroupHandle>(null);
  // In the original layout this stays false whatever the keyboard does, so FormGroup keeps its own
  // button there. Otherwise one flag swaps the button and the footer for the bar, and the two
  // login buttons don't show together.
  const showsKeyboardBar = hasKeyboardBar && isKeyboardShown;

  // The names are the keys under which onSubmit receives the values. The email starts out filled
  // in when the route brings one, as it does after CreateAccount.
  const inputs: FormGroupInput[] = [
    {
      name: 'email',
      label: t('login_email_field_label'),
      value: navigationParams?.userEmail,
      // Password managers pair the password with the field that is marked as the username.
      autoComplete: 'username',
      onChangeValidations: fieldRules.email,
    },
    {
      name: 'password',
      label: t('login_password_field_label'),
      secret: true,
      autoComplete: 'current-password',
      onChangeValidations: fieldRules.password,
    },
  ];

  const onSubmit = async ({ email, password }: FormModel) => {
    // This form is the handle of one request and hides the ref of the same name. It goes along
    // with the login and tells afterwards whether the request was discarded.
    const form = beginRequest();
    const result = await login(String(email), String(password), form);
    // A discarded request fails silently, since the user has already moved on. Nothing is done
    // here on success.
    if (result.error && !form.discarded.aborted) showError(failureText(result.payload));
  };

  const onForgotPasswordPress = async () => {
    cancelRequest();
    keyboard.dismiss();
    // The closure still holds the value from the render in which the link was pressed, so
    // dismissing the keyboard on the line above doesn't change it. With the keyboard hidden there
    // is no wait.
    if (isKeyboardShown) await waitDelay(KEYBOARD_EXIT);
    await navigateTo('resetPassword');
  };

  // One element serves both layouts, but a render places it at most once: under the form, or in
  // the footer while the keyboard is hidden.
  const forgotPasswordLink = (
    <Typography
      ref={addAnimatedComponent}
      variant="callout"
      color="brand"
      align="center"
      onPress={onForgotPasswordPress}
    >
      {t('login_forgot_password_button_label')}
    </Typography>
  );

  return (
    <AboveKeyboard enabled={hasKeyboardBar}>
      <AuthLayout
        ref={addAnimatedComponent}
        title={t('login_title')}
        onBackPress={goBack}
        scrollviewRef={scrollviewRef}
        hideKeyboardOnBackgroundTap={hasKeyboardBar}
        marginBottom={0}
        isAboveFooter={hasKeyboardBar}
      >
        {navigationParams?.isAccountNew && (
          <>
            <Spacer size="base" />
            <Typography role="status">{t('login_text_account_created')}</Typography>
          </>
        )}
        <Spacer size="x-large" />
        <FormGroup
          ref={(handle) => {
            // A component takes a single ref, and this handle has two users: the keyboard bar,
            // which submits through it, and the screen's animation.
            form.current = handle;
            return addAnimatedComponent(handle);
          }}
          inputs={inputs}
          buttonText={t('login_login_button_label')}
          withButton={!showsKeyboardBar}
          sending={sending}
          currentLocale={currentLocale}
          onSubmit={onSubmit}
          onKeyboardToggle={setIsKeyboardShown}
          scrollTo={scrollTo}
          scrollToInit
          // The button mounts again whenever the keyboard hides, and with an order it would stay invisible then.
          {...(hasKeyboardBar && { marginOnScroll: 0, submitButtonAnimationOrder: null })}
        />
        {!hasKeyboardBar && (
          <>
            <Spacer size="small" />
            {forgotPasswordLink}
            <View style={{ height: KEYBOARD_CLEARANCE }} />
          </>
        )}
      </AuthLayout>
      {showsKeyboardBar ? (
        <KeyboardLoginBar
          sending={sending}
          onLoginPress={() => form.current?.submitForm()}
          onForgotPasswordPress={onForgotPasswordPress}
        />
      ) : (
        hasKeyboardBar && <View style={[styles.footer, { marginBottom: bottom }]}>{forgotPasswordLink}</View>
      )}
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  footer: { height: 56, justifyContent: 'center' },
});
