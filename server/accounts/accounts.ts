/*
 * Holds the accounts by id in a slice of the world and finds them by id or e-mail. Deleted
 * accounts stay in the slice, so both finders have to skip them.
 */
import { slice, type World } from '../world/World';
import type { Account } from './Account';
import { seedAccounts } from './demo/people';

export const accounts = slice<Record<string, Account>>('accounts', seedAccounts);

export const findAccount = (world: World, id: string | undefined): Account | undefined => {
  const all = accounts(world);
  // `hasOwn` keeps an id such as "constructor" from returning an inherited property.
  const account = id !== undefined && Object.hasOwn(all, id) ? all[id] : undefined;
  return account?.deleted_at ? undefined : account;
};

const sameText = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

export const findAccountByEmail = (world: World, email: string): Account | undefined =>
  Object.values(accounts(world)).find((account) => !account.deleted_at && sameText(account.email, email));

/**
 * `except` is compared by identity, so someone editing their profile can keep their own username.
 */
export const isUsernameTaken = (world: World, username: string, except?: Account): boolean =>
  Object.values(accounts(world)).some(
    (account) => account !== except && account.username !== null && sameText(account.username, username),
  );
