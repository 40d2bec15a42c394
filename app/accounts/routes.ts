import type { AccountType } from '@/core/edition/AccountType';

import type { PrivacyChoiceName } from './privacy/privacyChoices';
import type { SocialProvider } from './social/SocialProvider';

declare module '@/screen/routes' {
  interface Routes {
    /** `isAccountNew` says that the sign-up worked, but the new user could not be signed in. */
    login: { userEmail?: string; isAccountNew?: boolean } | undefined;
    resetPassword: undefined;
    /** With parameters, the choice completes a sign-up through Facebook or Apple. */
    chooseAnAccount:
      | { socialProvider: SocialProvider; socialToken: string; firstName?: string; lastName?: string }
      | undefined;
    createAnAccount: { accountType: AccountType; title: string };
    activateAccount: { navigateToNextScreen: () => void };

    myAccount: undefined;
    editAccountModal: undefined;
    changePassword: undefined;
    changePasswordModal: undefined;
    termsAndConditionsModal: undefined;
    notificationSettings: undefined;
    privacySettings: undefined;
    accountPrivacy: undefined;
    contentPrivacy: undefined;
    locationPrivacy: undefined;
    privacySelection: { setting: PrivacyChoiceName };
  }
}
