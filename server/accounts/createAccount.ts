/*
 * Builds an account from defaults and the caller's details, and adds it to the world under a
 * random id.
 */
import { randomUUID } from 'node:crypto';

import type { World } from '../world/World';
import type { Account } from './Account';
import { accounts } from './accounts';
import { defaultSettings } from './defaultSettings';

type Details = Pick<Account, 'first_name' | 'last_name' | 'email'> & Partial<Account>;

export const createAccount = (world: World, roleSlug: unknown, details: Details): Account => {
  const now = world.now().toISOString();
  // `details` is spread last and so overrides any default above it. The settings are copied,
  // because sharing the object would let one person's change alter everybody's defaults.
  const account: Account = {
    id: randomUUID(),
    username: null,
    phone: null,
    birth_date: null,
    avatar: null,
    city_id: null,
    group: roleSlug === 'business_admin' ? 'professionals' : 'individuals',
    commercial_campaigns_subscribtion: false,
    password: null,
    settings: { ...defaultSettings },
    created_at: now,
    updated_at: now,
    deleted_at: null,
    ...details,
  };
  accounts(world)[account.id] = account;
  return account;
};
