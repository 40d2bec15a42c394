/*
 * Runs the Facebook and Apple sign-ins. Each gets a token from its provider and passes it to
 * continueWith, which tries socialLogin. Success loads the user, a 404 leads to the sign-up, and
 * an e-mail conflict leads to the login screen. Both open a discardable form and put its discard
 * function in one module variable, through which cancelSocialLogin stops the current attempt. The
 * request thunks show their own failures, so their callers only decide where to go next.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { allowAccountTypeSelectionInSignUp, defaultAccountTypeInSignUp } from '@/core/edition/appConfig';
import { socialLoginURL, socialSigninURL } from '@/core/http/apiURLs';
import { openDiscardableForm, type OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { translatorFor } from '@/localisation/i18n';
import { appleSignIn } from '@/platform/appleSignIn';
import { showError, showErrorMessage } from '@/screen/banners/infoMessageActions';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { requestToken } from '../session/requestToken';
import { fetchCurrentUser } from '../session/userActions';
import { requestFacebookToken } from './requestFacebookToken';
import {
  describeFailure,
  isAppAccountWithSameEmailExistsError,
  isOffline,
  isSocialAccountNotFoundError,
  refusalOf,
  type SocialRefusal,
} from './socialLoginErrors';
import { type SocialIdentity, socialUserNamed } from './SocialProvider';
import type { SocialState } from './socialReducers';

/**
 * The Facebook request has no payload because its user arrives through SOCIAL_LOGIN_REQUEST,
 * whereas the Apple request carries the name that the appleUser reducer keeps.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SOCIAL_LOGIN_REQUEST: Async<CurrentUserRecord>;
    RESET_SOCIAL_LOGIN_REQUEST: Plain;
    SOCIAL_SIGNIN_REQUEST: Async<CurrentUserRecord>;
    RESET_SOCIAL_SIGNIN_REQUEST: Plain;
    FACEBOOK_LOGIN_REQUEST: Async<void>;
    RESET_FACEBOOK_LOGIN_REQUEST: Plain;
    APPLE_LOGIN_REQUEST: Async<SocialIdentity['user']>;
  }
}

const bodyOf = ({ socialProvider, socialToken, user }: SocialIdentity) => ({
  social_provider: socialProvider,
  social_token: socialToken,
  user,
});

/**
 * Being offline is tested first, since describeFailure would report a failure without a response
 * as a failed authentication. No message, as for a 404, means no banner.
 */
const showFailure = (dispatch: Dispatch, failure: unknown, locale: string) => {
  if (isOffline(failure)) return dispatch(showError('general_errors_no_connection'));
  const t = translatorFor(locale);
  const message = describeFailure(failure, t);
  if (message) dispatch(showErrorMessage(t('error_banner_text_title'), message));
};

/** Signs in to the account that belongs to the identity. The payload of a failure is a `SocialRefusal`. */
export const socialLogin =
  (
    identity: SocialIdentity,
    locale: string,
    form?: OpenForm,
  ): Thunk<Promise<ActionResult<CurrentUserRecord>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.SOCIAL_LOGIN_REQUEST,
      promise: requestToken(api, socialLoginURL, bodyOf(identity), 'SOCIAL_LOGIN', form)
        .then((token) => dispatch(fetchCurrentUser(token, true, form?.discarded)))
        .catch((failure: unknown) => {
          // A cancelled attempt shows no banner, but it still ends as a failure, so continueWith
          // gets an error and not a user.
          if (!form?.discarded?.aborted) showFailure(dispatch, failure, locale);
          // Throwing the response body instead of the failure itself makes the body the payload
          // that continueWith inspects. Without a response it is undefined, which matches neither
          // of the tests there, so the user stays on the same screen.
          throw refusalOf(failure);
        }),
    });

/** Creates an account for the identity. `accountType` is the `value` of an `AccountType`. */
export const socialSignin =
  (
    { accountType, ...identity }: SocialIdentity & { accountType: string },
    form?: OpenForm,
  ): Thunk<Promise<void>> =>
  async (dispatch, _getState, api) => {
    const body = { ...bodyOf(identity), role_slug: accountType };
    const { error } = await dispatch({
      type: actionTypes.SOCIAL_SIGNIN_REQUEST,
      promise: requestToken(api, socialSigninURL, body, 'SOCIAL_REGISTER', form).then((token) =>
        dispatch(fetchCurrentUser(token, true, form?.discarded)),
      ),
    });
    if (error && !form?.discarded?.aborted) dispatch(showError('general_errors_unknown_error'));
  };

/** Its loader covers the app, so there is never a second sign-in. */
let discardSignIn = () => {};

/**
 * The discard comes before the resets, so a request that fails because of it already finds its
 * form aborted and stays silent. Before the first sign-in, the discard does nothing.
 */
export const cancelSocialLogin = (): Thunk<void> => (dispatch) => {
  discardSignIn();
  dispatch(resetFacebookLogin());
  dispatch(resetSocialLoginRequest());
};

/** An unknown identity continues to the sign-up, and one whose e-mail address has a password to the login. */
const continueWith = async (dispatch: Dispatch, identity: SocialIdentity, locale: string, form: OpenForm) => {
  const result = await dispatch(socialLogin(identity, locale, form));
  if (!result.error) return;
  const refusal = result.payload as SocialRefusal;
  if (isSocialAccountNotFoundError(refusal)) {
    // The name is flattened for the route: a user named Ann Lee gives firstName 'Ann' and lastName
    // 'Lee' beside the provider and token. Without a user, the spread adds nothing.
    const { user, ...proof } = identity;
    if (allowAccountTypeSelectionInSignUp)
      NavigationService.navigate('chooseAnAccount', { ...proof, ...user?.name });
    else await dispatch(socialSignin({ ...identity, accountType: defaultAccountTypeInSignUp.value }, form));
  } else if (isAppAccountWithSameEmailExistsError(refusal)) {
    // The type of this field is unknown, so anything but a string opens the login with an empty
    // address.
    const email = refusal?.errors?.user_email;
    NavigationService.navigate('login', { userEmail: typeof email === 'string' ? email : '' });
  }
};

/** The request always succeeds: it only keeps the loader up during the dialog and the sign-in. */
export const facebookLogin =
  (locale: string): Thunk<Promise<ActionResult<void>>> =>
  (dispatch) => {
    const form = openDiscardableForm();
    discardSignIn = form.discard;
    // An async function runs at once up to its first await, so the dialog is requested during the
    // press. Awaiting anything before that call would break this.
    const signIn = async () => {
      try {
        const socialToken = await requestFacebookToken(locale);
        if (socialToken)
          await continueWith(dispatch, { socialProvider: 'facebook', socialToken }, locale, form);
      } catch (failure) {
        // This handles failures of the dialog. A failed login doesn't arrive here, because it
        // resolves to a result with an error and has already shown its banner.
        showFailure(dispatch, failure, locale);
      }
    };
    return dispatch({ type: actionTypes.FACEBOOK_LOGIN_REQUEST, promise: signIn() });
  };

/** The request ends before the server responds, so that its payload, the name, is stored whatever happens next. */
export const appleLogin =
  (locale: string): Thunk<Promise<ActionResult<SocialIdentity['user']>>, SocialState> =>
  (dispatch, getState) => {
    const form = openDiscardableForm();
    discardSignIn = form.discard;
    const signIn = async () => {
      const answer = await appleSignIn?.authorize();
      if (answer?.outcome === 'failed') dispatch(showError('general_errors_unable_to_authenticate'));
      if (answer?.outcome === 'unknown') dispatch(showError('general_errors_unknown_error'));
      // Any other outcome, or no answer at all, ends without a banner. The undefined payload
      // leaves the stored name as it was.
      if (answer?.outcome !== 'authorized') return undefined;

      // Both names must be present, so an answer with a given name but no family name also falls
      // back to the stored user. The last step turns a stored null into undefined, the type that
      // an identity expects.
      const user = socialUserNamed(answer.givenName, answer.familyName) ?? getState().appleUser ?? undefined;
      // The login is dispatched before this function returns, so its request starts before the
      // Apple request ends and the loader has no gap. The form remains the one to discard, so
      // cancelling still works during the login.
      void continueWith(
        dispatch,
        { socialProvider: 'apple', socialToken: answer.identityToken, user },
        locale,
        form,
      );
      return user;
    };
    return dispatch({ type: actionTypes.APPLE_LOGIN_REQUEST, promise: signIn() });
  };

export const resetFacebookLogin = () => ({ type: actionTypes.RESET_FACEBOOK_LOGIN_REQUEST });
export const resetSocialLoginRequest = () => ({ type: actionTypes.RESET_SOCIAL_LOGIN_REQUEST });
export const resetSocialSigninRequest = () => ({ type: actionTypes.RESET_SOCIAL_SIGNIN_REQUEST });
