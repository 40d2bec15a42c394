/*
 * Implements the sign-in service with Expo's Apple module. `authorize` turns both the result and
 * any thrown error into an outcome, so callers check `outcome` and need no `catch`.
 */
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
  AppleAuthenticationScope,
  signInAsync,
} from 'expo-apple-authentication';

import type { AppleSignInService } from './AppleSignInService';

/**
 * Only these codes count as real failures. Every other one, including a person's own cancellation,
 * falls through to `cancelled` below.
 */
const outcomes: Record<string, 'failed' | 'unknown'> = {
  ERR_REQUEST_FAILED: 'failed',
  ERR_INVALID_RESPONSE: 'failed',
  ERR_REQUEST_UNKNOWN: 'unknown',
};

export const appleSignIn: AppleSignInService = {
  async authorize() {
    try {
      const { identityToken, fullName } = await signInAsync({
        requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      });
      // The token may be null even though the request succeeded, and `authorized` promises a
      // string.
      if (!identityToken) return { outcome: 'failed' };
      return {
        outcome: 'authorized',
        identityToken,
        givenName: fullName?.givenName,
        familyName: fullName?.familyName,
      };
    } catch (failure) {
      // An error without a code finds no entry in the table either, and so counts as cancelled.
      const code = failure instanceof Error && 'code' in failure ? String(failure.code) : '';
      return { outcome: outcomes[code] ?? 'cancelled' };
    }
  },

  // The button takes its height from the style, so `height` is separated from the props that are
  // passed on.
  Button: ({ height, ...props }) => (
    <AppleAuthenticationButton
      {...props}
      buttonStyle={AppleAuthenticationButtonStyle.BLACK}
      buttonType={AppleAuthenticationButtonType.CONTINUE}
      style={{ height }}
    />
  ),
};
