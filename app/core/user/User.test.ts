/*
 * Checks how a stored record becomes a `User`, including its derived getters, its copy and its
 * missing parts. The base record has every field that the first test converts, and the other cases
 * override some of them.
 */
import type { CurrentUserRecord } from './CurrentUserRecord';
import { parseBirthdateIfDefined, User } from './User';

const record: CurrentUserRecord = {
  id: '5',
  first_name: 'Ann',
  last_name: 'Lee',
  email: 'ann@ulvara.com',
  birth_date: '2000-01-31',
  group_slug: 'owners',
  created_at: '2021-05-03T10:00:00.000Z',
  city: { id: 1, name: 'Lyon', country: { id: 2, name: 'France', alpha_2: 'FR' } },
};

test('parses the stored record', () => {
  const user = User.fromJSON(record);
  expect(user).toMatchObject({
    fullName: 'Ann Lee',
    isProUser: true,
    isTarnovaAccount: true,
    birthDate: new Date(2000, 0, 31),
    createdAt: new Date(Date.UTC(2021, 4, 3, 10)),
    updatedAt: null,
    city: { id: 1, name: 'Lyon' },
    country: { id: 2, name: 'France', alpha2: 'FR' },
  });
  // `toEqual` does not compare prototypes, so reading a getter from the copy shows that it is
  // still a `User`.
  const copy = user.clone();
  expect(copy).toEqual(user);
  expect(copy).not.toBe(user);
  expect(copy.isProUser).toBe(true);
});

// Every plain object inherits the name "constructor", so this slug shows that only own keys of the
// group table count.
test.each([
  ['individuals', 'facebook'],
  ['constructor', 'apple'],
])('a user of the group "%s" with a %s account', (group_slug, social_provider) => {
  const user = User.fromJSON({ ...record, group_slug, social_provider, city: null });
  expect(user).toMatchObject({ isProUser: false, isTarnovaAccount: false, city: null, country: null });
});

test('has no birth date when the field is empty', () => {
  expect([undefined, null, ''].map(parseBirthdateIfDefined)).toEqual([null, null, null]);
});
