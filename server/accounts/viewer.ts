import type { Context } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import type { Account } from './Account';
import { findAccount } from './accounts';
import { findToken } from './tokens';

/** The app refreshes its token and retries the request on exactly this code. */
const expired = () => new HttpError(401, { code: 4010, description: 'The access token has expired.' });

const tokenOf = (c: Context) => {
  // Some requests send the bare token, others prefix it with "Bearer".
  const token = c.req
    .header('Authorization')
    ?.replace(/^Bearer\s+/i, '')
    .trim();
  return token ? findToken(c.var.world, token) : undefined;
};

/** Returns the signed-in user, if any, on public routes whose response depends on the caller. */
export const viewerOf = (c: Context): Account | undefined => {
  const token = tokenOf(c);
  if (token?.kind !== 'access') return undefined;
  if (token.isExpired) throw expired();
  return findAccount(c.var.world, token.userID);
};

export const signedInUser = (c: Context): Account => {
  const viewer = viewerOf(c);
  if (!viewer) throw expired();
  return viewer;
};

/** Returns the account that a signed-in user asks about, which is their own when there is no id. */
export const visitedUser = (c: Context, id: string | undefined): Account => {
  const viewer = signedInUser(c);
  const account = id === undefined ? viewer : findAccount(c.var.world, id);
  if (!account) throw notFound();
  return account;
};

/** Tells callers apart, also before and after a token refresh. It checks no access rights. */
export const callerOf = (c: Context): string => {
  const token = tokenOf(c);
  return token && !token.isExpired ? (token.userID ?? token.kind) : '';
};

/** Accepts the app's client token or a user's access token. */
export const requireApp = (c: Context) => {
  const token = tokenOf(c);
  if (!token || token.kind === 'refresh' || token.isExpired) {
    throw new HttpError(401, { description: 'The token of the app is missing or has expired.' });
  }
};
