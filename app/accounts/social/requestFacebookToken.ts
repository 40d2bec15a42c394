import { settings } from '@/core/settings';
import { facebookSdk } from '@/platform/facebookSdk';
import { localServerURL } from '@/platform/localServer';
import { oauthDialog } from '@/platform/oauthDialog';

const PERMISSIONS = ['public_profile', 'email'];

const appID = settings.FACEBOOK_APP_ID;

/** Only the local server accepts the tokens of its stand-in for Facebook's dialog. */
export const isFacebookAvailable = appID !== '' || settings.BASE_URL.startsWith(localServerURL);

/** Resolves to null when the user cancels. Call it during the press, or a browser blocks the dialog's window. */
export const requestFacebookToken = (locale: string) => {
  if (!appID) return oauthDialog.requestToken(`${localServerURL}facebook/dialog/oauth`, { locale });
  if (facebookSdk) return facebookSdk.logIn(PERMISSIONS);
  return oauthDialog.requestToken('https://www.facebook.com/dialog/oauth', {
    client_id: appID,
    scope: PERMISSIONS.join(','),
    display: 'popup',
  });
};
