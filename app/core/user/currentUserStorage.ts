import type { AuthenticationToken } from '../http/AuthenticationToken';
import { sliceWithSecret } from '../store/persistence/sliceWithSecret';
import { type CurrentUserRecord, parseCurrentUser } from './CurrentUserRecord';

type UserToken = { userID: string; authentication?: AuthenticationToken | null };

/** The user is persisted with the rest of the state, but the token goes into the secret store. */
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
  // A user whose token is missing, or belongs to another user, is restored as signed out.
  join: (user, token) =>
    user && token?.userID === user.id
      ? { ...parseCurrentUser(user), authentication: token.authentication }
      : null,
});
