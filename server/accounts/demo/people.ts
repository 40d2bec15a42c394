/*
 * Seeds the world with demo accounts. A list of partial persons is completed with generated
 * values, and a person's place in that list, counted from 1, becomes the account id. The lookups
 * by e-mail and first name count in the same way, so they agree with the seeded ids without
 * needing a world. Inserting or moving an entry therefore changes the ids, portraits and generated
 * values of those after it.
 */
import { DEMO_PASSWORD, demoAccounts } from '../../demo/accounts';
import { Random } from '../../demo/Random';
import { slugOf } from '../../demo/slugOf';
import { DAY } from '../../world/durations';
import type { World } from '../../world/World';
import type { Account } from '../Account';
import { defaultSettings } from '../defaultSettings';
import { hashPasswordSync } from '../passwords';

/**
 * What a person leaves out is generated in `seedAccounts`, whereas an explicit null is kept.
 */
type Person = Pick<Account, 'first_name' | 'last_name'> & Partial<Account>;

/**
 * Membership in this list is what gives an account a password. These five take the ids 1 to 5.
 */
const signIns: Person[] = [
  {
    first_name: 'Camille',
    last_name: 'Verdier',
    email: demoAccounts.main,
    phone: '04 65 71 20 36',
    birth_date: '1993-04-18',
  },
  {
    first_name: 'Idris',
    last_name: 'Montel',
    email: demoAccounts.friend,
    birth_date: '1990-11-02',
    settings: {
      ...defaultSettings,
      content_privacy_visits: 'Only Matched Users',
      content_privacy_fanwall: 'Only Matched Users',
      content_privacy_photos: 'Only Matched Users',
      betting_privacy_display: 'Only Matched Users',
      checkins_privacy_display: 'Only Matched Users',
      favorites_privacy_display: 'Only Matched Users',
    },
  },
  {
    first_name: 'Solène',
    last_name: 'Faure',
    email: demoAccounts.private,
    settings: {
      enable_check_in_alert: false,
      account_display_email: false,
      account_display_age: false,
      account_display_country: false,
      account_display_city: false,
      content_privacy_visits: 'private',
      content_privacy_fanwall: 'private',
      content_privacy_photos: 'private',
      content_privacy_pairvo: 'private',
      betting_privacy_display: 'private',
      checkins_privacy_display: 'private',
      favorites_privacy_display: 'private',
    },
  },
  {
    first_name: 'Noé',
    last_name: 'Perrin',
    email: demoAccounts.newcomer,
    avatar: null,
    city_id: null,
    birth_date: null,
  },
  {
    first_name: 'Marthe',
    last_name: 'Gustin',
    email: demoAccounts.professional,
    phone: '04 65 71 18 42',
    group: 'professionals',
  },
];

/**
 * Keyed by first name, so a second person with the same first name in `others` would get the same
 * identity.
 */
const socialIdentities: Record<string, Account['social']> = {
  Inès: { provider: 'facebook', id: 'known' },
  Lucas: { provider: 'apple', id: 'known' },
};

/** These people fill the lists. They have no password, but two of them sign in with Facebook or Apple. */
const others = (
  'Aya Benali, Lucas Chavanne, Inès Roussel, Théo Marchetti, Jeanne Orsel, Malik Sauvage, Chloé Vassy, Hugo Tavel, ' +
  'Fatou Keïra, Antoine Paget, Léa Colas, Samir Aumont, Margaux Blanc, Jules Fontan, Lina Mercier, Raphaël Sarrazin, ' +
  'Ambre Vernay, Karim Lestrade, Zoé Garance, Victor Nakache, Élise Thévenet, Oscar Buisson, Nina Carrel, Paul Adamczyk, ' +
  'Yasmine Rivoire, Gabriel Pons, Manon Dufy, Tom Escoffier, Salomé Hartmann, Bastien Quéré'
)
  .split(', ')
  .map((name): Person => {
    // Splits at the space and keeps two parts, so a name of three words would lose its last one.
    const [first_name = '', last_name = ''] = name.split(' ');
    return { first_name, last_name, social: socialIdentities[first_name] };
  });

/**
 * The last entry mirrors what deleting an account leaves behind: blank fields, a `deleted_at` and
 * the social identity.
 */
const people: Person[] = [
  ...signIns,
  ...others,
  { first_name: 'Membre', last_name: 'Discret', username: 'anonymous', avatar: null },
  {
    first_name: '',
    last_name: '',
    username: null,
    email: '',
    avatar: null,
    social: { provider: 'facebook', id: 'deleted' },
    deleted_at: '2021-05-03T10:00:00.000Z',
  },
];

/**
 * Searches only the addresses written out in the lists, not the generated ones. A miss gives "0",
 * because -1 + 1 is 0, and no seeded account has that id.
 */
export const accountID = (email: string): string =>
  String(people.findIndex((person) => person.email === email) + 1);

/** Looks up a demo person by first name. */
export const personID = (firstName: string): string =>
  String(people.findIndex((person) => person.first_name === firstName) + 1);

/** Both `signIns` and `others` alternate between women and men, starting with a woman. */
export const portraitOf = (id: string): string => {
  const index = Number(id) - 1;
  // `signIns` has five entries, so parity over the whole list would be off by one for `others`. Id
  // "6" has index 5, becomes 0 within its own list and gives "woman/6.png"; id "7" gives
  // "man/7.png".
  const indexInList = index < signIns.length ? index : index - signIns.length;
  return `${indexInList % 2 ? 'man' : 'woman'}/${id}.png`;
};

/** Password hashing is slow by design, so all demo accounts share one hash. */
let passwordHash: string | undefined;

export const seedAccounts = (world: World): Record<string, Account> => {
  // Kept at module level, so seeding a further world reuses the hash instead of deriving it again.
  const password = (passwordHash ??= hashPasswordSync(DEMO_PASSWORD));
  return Object.fromEntries(
    people.map((person, index) => {
      const id = String(index + 1);
      // The seed text contains the id, so each person draws from a generator of their own. The
      // draws below run in order, birth date before city, so swapping them would change the
      // results.
      const random = new Random(`person ${id}`);
      // Sign-up dates are nine days apart: the first person joined 400 days ago, the 37th 400 - 36
      // * 9 = 76 days ago. A 46th person would land in the future, at 400 - 45 * 9 = -5.
      const created = world.ago((400 - index * 9) * DAY);
      const username = slugOf(`${person.first_name} ${person.last_name}`).replaceAll('-', '.');
      // `person` comes last so that its own values win, including a null avatar or city. In the
      // birth date, the fixed "0" fits months up to 9 and days start at 10, so both have two
      // digits, and no day goes past 28, which every month has.
      const account: Account = {
        id,
        username,
        email: `${username}@ulvara.example`,
        phone: null,
        birth_date: `${random.integer(1965, 2003)}-0${random.integer(1, 9)}-${random.integer(10, 28)}`,
        avatar: portraitOf(id),
        city_id: random.pick([1, 1, 1, 2, 3]),
        group: 'individuals',
        commercial_campaigns_subscribtion: false,
        password: signIns.includes(person) ? password : null,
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
