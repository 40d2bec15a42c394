import type { AppleSignInService } from './AppleSignInService';

/** Only iOS has Sign in with Apple. */
export const appleSignIn = null as AppleSignInService | null;
