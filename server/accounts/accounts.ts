import { seedAccounts } from '../demo/people';
import { slice, type World } from '../World';

export type Privacy = 'public' | 'private' | 'Only Matched Users';

export type AccountSettings = {
  enable_check_in_alert: boolean;
  account_display_email: boolean;
  account_display_age: boolean;
  account_display_country: boolean;
  account_display_city: boolean;
  content_privacy_visits: Privacy;
  content_privacy_fanwall: Privacy;
  content_privacy_photos: Privacy;
  content_privacy_pairvo: Privacy;
  betting_privacy_display: Privacy;
  checkins_privacy_display: Privacy;
  favorites_privacy_display: Privacy;
};

/** One person. Those without a password are there to be met, not to sign in. */
export type Account = {
  id: string;
  first_name: string;
  last_name: string;
  username: string | null;
  email: string;
  phone: string | null;
  birth_date: string | null;
  /** Path of a picture below the server's root. */
  avatar: string | null;
  city_id: number | null;
  group: 'individuals' | 'professionals';
  commercial_campaigns_subscribtion: boolean;
  password: string | null;
  settings: AccountSettings;
  created_at: string;
  updated_at: string;
  deleted_at: string | null;
};

export const accounts = slice<Record<string, Account>>('accounts', seedAccounts);

export const findAccount = (world: World, id: string | undefined): Account | undefined => {
  const account = id === undefined ? undefined : accounts(world)[id];
  return account?.deleted_at ? undefined : account;
};

const sameText = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

export const findAccountByEmail = (world: World, email: string): Account | undefined =>
  Object.values(accounts(world)).find((account) => !account.deleted_at && sameText(account.email, email));

export const isUsernameTaken = (world: World, username: string, except?: Account): boolean =>
  Object.values(accounts(world)).some(
    (account) => account !== except && account.username !== null && sameText(account.username, username),
  );
