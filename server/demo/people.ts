/*
 * Creates the demo accounts from a short list of people, with defaults for whatever a person
 * leaves out. The position in the list decides the ID, so `accountID` and `seedAccounts` agree
 * without storing it.
 */
import { randomBytes, scryptSync } from 'node:crypto';

import type { Account } from '../accounts/accounts';
import { defaultSettings } from '../accounts/defaultSettings';
import type { World } from '../World';
import { DEMO_PASSWORD, demoAccounts } from './accounts';

type Person = Pick<Account, 'first_name' | 'last_name'> & Partial<Account>;

/**
 * Reordering this list changes the IDs, while adding at the end keeps them.
 */
const people: Person[] = [
  {
    first_name: 'Camille',
    last_name: 'Verdier',
    email: demoAccounts.main,
    phone: '04 65 71 20 36',
    birth_date: '1993-04-18',
  },
  { first_name: 'Idris', last_name: 'Montel', email: demoAccounts.friend, birth_date: '1990-11-02' },
  { first_name: 'Solène', last_name: 'Faure', email: demoAccounts.private, birth_date: '1988-07-27' },
  { first_name: 'Noé', last_name: 'Perrin', email: demoAccounts.newcomer, avatar: null, city_id: null },
  { first_name: 'Marthe', last_name: 'Gustin', email: demoAccounts.professional, group: 'professionals' },
];

/**
 * An unknown address gives '0', as `findIndex` returns -1, and no account has that ID.
 */
export const accountID = (email: string): string =>
  String(people.findIndex((person) => person.email === email) + 1);

const DAY = 86_400_000;

export const seedAccounts = (world: World): Record<string, Account> => {
  const salt = randomBytes(16);
  // The hash is computed once for everybody, because scrypt is slow by design. The base64url
  // alphabet has no dot, so the dot separates salt and hash.
  const password = `${salt.toString('base64url')}.${scryptSync(DEMO_PASSWORD, salt, 32).toString('base64url')}`;
  return Object.fromEntries(
    people.map((person, index) => {
      const id = String(index + 1);
      // The first account is 400 days old, the fifth 396.
      const created = new Date(world.now().getTime() - (400 - index) * DAY).toISOString();
      const account: Account = {
        id,
        username: `${person.first_name}.${person.last_name}`.toLowerCase(),
        email: `${person.first_name}.${person.last_name}@ulvara.example`.toLowerCase(),
        phone: null,
        birth_date: null,
        avatar: `pictures/portrait/${id}.png`,
        city_id: 1,
        group: 'individuals',
        commercial_campaigns_subscribtion: false,
        password: person.email ? password : null,
        settings: { ...defaultSettings },
        created_at: created,
        updated_at: created,
        deleted_at: null,
        ...person,
      };
      return [id, account];
    }),
  );
};
