/*
 * Assembles the accounts feature from its modules. Their action creators and reducers are spread
 * into two flat maps, the Apple name is the only persisted slice, and the loader is derived from
 * the requests that are being sent.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as myAccountActions from './myAccount/myAccountActions';
import { myAccountReducers } from './myAccount/myAccountReducers';
import * as passwordsActions from './passwords/passwordsActions';
import { passwordsReducers } from './passwords/passwordsReducers';
import * as accountSettingsActions from './privacy/accountSettingsActions';
import { accountSettingsReducers } from './privacy/accountSettingsReducer';
import * as loginActions from './session/loginActions';
import * as sessionActions from './session/sessionActions';
import { sessionReducers } from './session/sessionReducers';
import * as userActions from './session/userActions';
import * as signUpActions from './signUp/signUpActions';
import { signUpReducers } from './signUp/signUpReducers';
import * as socialActions from './social/socialActions';
import { socialReducers } from './social/socialReducers';

/**
 * In both maps a later spread replaces an earlier entry of the same name without an error, so
 * exported action creators and reducer keys must be unique across these modules.
 */
export const accounts = featureState({
  actions: {
    ...loginActions,
    ...sessionActions,
    ...userActions,
    ...socialActions,
    ...signUpActions,
    ...passwordsActions,
    ...myAccountActions,
    ...accountSettingsActions,
  },
  reducers: {
    ...sessionReducers,
    ...socialReducers,
    ...signUpReducers,
    ...passwordsReducers,
    ...myAccountReducers,
    ...accountSettingsReducers,
  },
  persisted: { appleUser: wholeSlice },
  // Saving takes precedence: if an account edit and a login are both being sent, the result is
  // 'saving'. The Apple request ends before the server's answer, so the social login request has
  // to be listed too, or the loader would vanish halfway. Null means no loader.
  loader: ({ editAccountRequest, facebookLoginRequest, appleLoginRequest, socialLoginRequest }) => {
    if (editAccountRequest.sending) return 'saving';
    return facebookLoginRequest.sending || appleLoginRequest.sending || socialLoginRequest.sending
      ? 'loading'
      : null;
  },
});
