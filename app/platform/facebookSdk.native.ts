import type { FacebookSdk } from './facebookSdk';

export const facebookSdk: FacebookSdk = {
  async logIn(permissions) {
    // Importing the package throws in a build that hasn't linked it.
    const { AccessToken, LoginManager, Settings } = await import('react-native-fbsdk-next');
    Settings.initializeSDK();
    // The SDK refuses another person while it remembers the last one.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    if (isCancelled) return null;
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
};
