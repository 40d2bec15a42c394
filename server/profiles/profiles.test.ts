/*
 * Tests what one user sees of another through the profile, settings, photos and visits routes. The
 * visit helper fetches all four as a given user, and the refusal cases run over the same paths, so
 * a path added to pathsOf is covered by them too.
 */
import { accountID } from '../accounts/demo/people';
import { demoAccounts } from '../demo/accounts';
import { testClient } from '../testClient';

const { main, friend } = demoAccounts;

const pathsOf = (id: string) => ({
  profile: `api/account/profile/${id}`,
  settings: `api/account/settings?user_id=${id}`,
  photos: `api/account/medias/last_photos/${id}`,
  visits: `api/core/data/check_ins/?user_id=${id}&page=1&per_page=15`,
});

/**
 * Returns the data of each response under its name in pathsOf. Statuses aren't checked here.
 */
const visit = async (owner: string, as: string) => {
  const { fetchJSON } = testClient();
  const responses = Object.entries(pathsOf(accountID(owner))).map(async ([name, path]) => [
    name,
    (await fetchJSON(path, { as })).body.data,
  ]);
  return Object.fromEntries(await Promise.all(responses));
};

test("shows a friend's details, photos and visits", async () => {
  const { profile, settings, photos, visits } = await visit(friend, main);
  expect(profile).toMatchObject({ first_name: 'Idris', email: friend, age: 39, country: 'France' });
  expect(settings.content_privacy_visits).toBe('Only Matched Users');
  expect(photos.length).toBeGreaterThan(5);
  expect(visits[0]).toMatchObject({
    venue_type: 'DataManagement\\Models\\Place',
    venue: { id: visits[0].venue_id },
  });
});

test('shows only the name and the avatar of a private user, except to that user', async () => {
  const { profile, photos, visits } = await visit(demoAccounts.private, main);
  // The exact list of keys makes the test fail if any further field leaks out. The key
  // pairvo_request is there even without a match, as null.
  expect(Object.keys(profile).sort()).toEqual(['avatar', 'first_name', 'id', 'last_name', 'pairvo_request']);
  expect([photos, visits]).toEqual([[], []]);

  const own = await visit(demoAccounts.private, demoAccounts.private);
  // The smaller of the two lengths must be above zero, so neither list may be empty. This shows
  // that the empty lists above come from privacy and not from a lack of content.
  expect(Math.min(own.photos.length, own.visits.length)).toBeGreaterThan(0);
});

// A plain object answers to "constructor" even without such an entry, so a careless lookup by id
// would find something there.
test.each([
  ['a guest', accountID(friend), undefined, 401],
  ['an unknown user', '999', main, 404],
  ['an id that names an inherited property', 'constructor', main, 404],
])('refuses the request for %s', async (_, id, as, status) => {
  const { call } = testClient();
  for (const path of Object.values(pathsOf(id))) expect((await call(path, { as })).status).toBe(status);
});

test('counts only the visits before the cursor, so that paging ends', async () => {
  const { fetchJSON } = testClient();
  const { visits } = pathsOf(accountID(main));
  const first = (await fetchJSON(visits, { as: main })).body;
  const second = (await fetchJSON(`${visits}&olderThan=${first.data.at(-1).created_at}`, { as: main })).body;
  // The page holds 15 visits, and its last one serves as the cursor. Of 20 visits, 5 would remain,
  // and all of them must fit on the second page, so this user may have 30 visits at most.
  expect(second.meta.total_records).toBe(first.meta.total_records - 15);
  expect(second.data).toHaveLength(second.meta.total_records);
});
