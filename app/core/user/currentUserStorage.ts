import type { AuthenticationToken } from '../http/AuthenticationToken';
import { sliceWithSecret } from '../store/persistence/sliceWithSecret';
import type { CurrentUserRecord } from './CurrentUserRecord';

type UserToken = { userID: string; authentication?: AuthenticationToken | null };

/** The user is kept with the rest of the state, the token with the secrets. */
export const currentUserStorage = sliceWithSecret<
  CurrentUserRecord | null,
  CurrentUserRecord | null,
  UserToken
>({
  split(user) {
    if (!user) return { open: null, secret: null };
    const { authentication, ...open } = user;
    return { open, secret: { userID: user.id, authentication } };
  },
  // Nobody is signed in without a token, or with somebody else's.
  join: (user, token) =>
    user && token?.userID === user.id ? { ...user, authentication: token.authentication } : null,
});
