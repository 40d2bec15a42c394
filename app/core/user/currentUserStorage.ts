import type { AuthenticationToken } from '../http/AuthenticationToken';
import { sliceWithSecret } from '../store/persistence/sliceWithSecret';
import type { CurrentUserRecord } from './CurrentUserRecord';

type UserToken = { userID: string; authentication?: AuthenticationToken | null };

/** The user is kept with the rest of the state, his token with the secrets. */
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
  // Without his token nobody is signed in, and with somebody else's he must not be.
  join: (user, token) =>
    user && token?.userID === user.id ? { ...user, authentication: token.authentication } : null,
});
