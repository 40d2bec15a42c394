import type { ComponentType } from 'react';

export type AppleAuthorization =
  /** The names come only the first time that a person authorizes the app. */
  | { outcome: 'authorized'; identityToken: string; givenName?: string | null; familyName?: string | null }
  | { outcome: 'failed' | 'unknown' | 'cancelled' };

export type AppleSignInService = {
  /** Asks for the user's e-mail address and full name. It never rejects. */
  authorize(): Promise<AppleAuthorization>;
  /** Apple requires its own button. */
  Button: ComponentType<{ height: number; cornerRadius: number; onPress: () => void }>;
};
