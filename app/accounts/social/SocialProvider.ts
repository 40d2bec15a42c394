export type SocialProvider = 'facebook' | 'apple';

/** Apple tells the app a user's name only at the first sign-in, and never tells the server. */
export type SocialUser = { name: { firstName: string; lastName: string } };

/** A provider's proof of who the user is. */
export type SocialIdentity = { socialProvider: SocialProvider; socialToken: string; user?: SocialUser };

export const socialUserNamed = (
  firstName?: string | null,
  lastName?: string | null,
): SocialUser | undefined => (firstName && lastName ? { name: { firstName, lastName } } : undefined);
