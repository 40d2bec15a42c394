/**
 * Callers must check for null before they call `logIn`.
 */
export const facebookSdk = null;
