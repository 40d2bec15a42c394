/*
 * Issues random tokens and stores what each one stands for in the world's token slice, which all
 * functions here share. The caller gets the plain token once, at issue, and every lookup hashes
 * the given token again to find its entry. App tokens carry no user, while access and refresh
 * tokens are issued as a pair for one user. Expiry follows the world's clock rather than the
 * system's.
 */
import { createHash, randomBytes } from 'node:crypto';

import { slice, type World } from '../world/World';

type Token = { kind: 'app' | 'access' | 'refresh'; userID?: string; expiresAt: number };
type TokenState = Token & { isExpired: boolean };

const HOUR = 3600;
/**
 * Lifetimes are in seconds, the unit of expires_in, whereas expiresAt is in milliseconds, hence
 * the factor of 1000 below.
 */
const LIFETIMES = { app: HOUR, access: 12 * HOUR, refresh: 90 * 24 * HOUR } as const;

/** Tokens are keyed by their hash, so the persisted file gives no access to an account. */
const tokens = slice<Record<string, Token>>('tokens', () => ({}));

const keyOf = (token: string) => createHash('sha256').update(token).digest('base64url');

const issue = (world: World, kind: Token['kind'], userID?: string): string => {
  const now = world.now().getTime();
  const stored = tokens(world);
  // Each issue also clears out old entries. An access token lives 12 hours and its entry stays for
  // 90 more days, so it can be deleted 90.5 days after its issue.
  for (const [key, token] of Object.entries(stored)) {
    // An expired access token is kept while it can be refreshed, to distinguish it from an unknown one.
    if (token.expiresAt + LIFETIMES.refresh * 1000 < now) delete stored[key];
  }
  const token = randomBytes(32).toString('base64url');
  stored[keyOf(token)] = { kind, userID, expiresAt: now + LIFETIMES[kind] * 1000 };
  return token;
};

export const issueAppToken = (world: World) => ({
  access_token: issue(world, 'app'),
  expires_in: LIFETIMES.app,
});

export const issueUserTokens = (world: World, userID: string) => ({
  access_token: issue(world, 'access', userID),
  refresh_token: issue(world, 'refresh', userID),
});

export const findToken = (world: World, token: string): TokenState | undefined => {
  const found = tokens(world)[keyOf(token)];
  // The copy keeps isExpired out of the stored entry. A token counts as expired from the very
  // millisecond of expiresAt.
  return found && { ...found, isExpired: found.expiresAt <= world.now().getTime() };
};

export const revokeTokensOf = (world: World, userID: string) => {
  // App tokens have no userID, so they never match and stay valid.
  const stored = tokens(world);
  for (const [key, token] of Object.entries(stored)) if (token.userID === userID) delete stored[key];
};

export const expireAccessTokens = (world: World) => {
  for (const token of Object.values(tokens(world))) if (token.kind === 'access') token.expiresAt = 0;
};
