/*
 * Tests the catalogue through its HTTP routes: searching and sorting, visibility, favourites,
 * ratings, followers, check-ins and opening hours. The tests rely on fixed demo data, such as the
 * places 1201 to 1203, and mostly compare answers before and after a change instead of fixing
 * totals. Some unpublish or rate a place that others read, so each test creates its own client and
 * needs a world that starts out unchanged.
 */
import type { AccountSettings } from '../accounts/Account';
import { findAccount } from '../accounts/accounts';
import { accountID } from '../accounts/demo/people';
import { demoAccounts } from '../demo/accounts';
import { CITY_CENTRE } from '../demo/geography/centre';
import { testClient } from '../testClient';
import type { Section } from './demo/attributes';
import { favorites } from './favorites';

const as = demoAccounts.main;
/**
 * This is also the server's fallback, but sending it keeps the distances independent of that
 * default.
 */
const around = `referencePointLat=${CITY_CENTRE.lat}&referencePointLng=${CITY_CENTRE.lng}`;
const query = (more: string) => `api/v2/core/data/items?${around}&${more}`;

type Found = {
  id: number;
  distance: number;
  featured: boolean;
  featuring_rating: number;
  user_rating: { rating: number } | null;
};

test('returns the items within the radius, nearest first', async () => {
  const { fetchJSON } = testClient();
  const { data, meta } = (await fetchJSON(query('page=1&per_page=50&distance=3000'))).body;
  const distances = data.map(({ distance }: Found) => distance);
  // A full page is expected, so the demo data must keep at least 50 published items within 3000 m
  // of the centre.
  expect(distances).toHaveLength(50);
  // The copy matters, since sort works in place and would otherwise leave the list being compared
  // with itself.
  expect(distances).toEqual([...distances].sort((a, b) => a - b));
  expect(meta).toMatchObject({
    current_page: 1,
    per_page: 50,
    total_pages: Math.ceil(meta.total_records / 50),
  });

  const far = (await fetchJSON(query('page=1&per_page=200&distance=500'))).body.data;
  expect(far.every(({ distance }: Found) => distance <= 500)).toBe(true);
});

test('sorts a category by distance band, then featured and liked items first', async () => {
  const { fetchJSON } = testClient();
  // Ten pages of ten must cover the whole category. The count of distinct ids below fails if an
  // item appears on two pages or is skipped, and also once the category outgrows 100 items.
  const pages = await Promise.all(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((page) =>
      fetchJSON(query(`page=${page}&per_page=10&category_id=10&group_distances=0:3000,3000:6000,6000:9000`), {
        as,
      }),
    ),
  );
  const items: Found[] = pages.flatMap(({ body }) => body.data);
  expect(new Set(items.map(({ id }) => id)).size).toBe(pages[0]?.body.meta.total_records);

  // This restates the server's order as numbers that all ascend, hence the minus signs. A featured
  // item at 4000 m with a featuring_rating of 7 and a user rating of 4 gives [1, -7, -4, 4000].
  // Infinity stands for the band beyond the last limit.
  const rank = (item: Found) => [
    [3000, 6000, 9000, Infinity].findIndex((limit) => item.distance < limit),
    item.featured ? -item.featuring_rating : 0,
    -(item.user_rating?.rating ?? 0),
    item.distance,
  ];
  // The ranks are compared rather than the items, so items that tie on everything may come in
  // either order.
  const ranks = items.map(rank);
  const sorted = [...ranks].sort(
    (a, b) => a.map((value, index) => value - (b[index] ?? 0)).find(Boolean) ?? 0,
  );
  expect(ranks).toEqual(sorted);
  // With fewer bands in the data, the order of the bands would hardly be tested.
  expect(new Set(ranks.map(([band]) => band)).size).toBeGreaterThan(2);
});

test('finds an item by id or slug, unless it is missing or unpublished', async () => {
  const { fetchJSON } = testClient();
  const [item] = (await fetchJSON('api/core/data/places?search=slug:chez-marthe-et-gustin')).body.data;
  expect((await fetchJSON(`api/core/data/places/${item.id}`)).body.data).toEqual(item);
  expect((await fetchJSON('api/core/data/places?search=slug:nowhere')).body.data).toEqual([]);
  // The id exists, but only as a place: the type in the path has to match too.
  expect((await fetchJSON(`api/core/data/events/${item.id}`)).status).toBe(404);

  // Any status but "published" hides the item from visitors. The professional still gets it, which
  // requires that this demo account owns the place.
  await fetchJSON(`stand-in/items/${item.id}/status`, { method: 'POST', body: { status: 'approved' } });
  expect((await fetchJSON(`api/core/data/places/${item.id}`)).status).toBe(404);
  expect((await fetchJSON(`api/core/data/places/${item.id}`, { as: demoAccounts.professional })).status).toBe(
    200,
  );
});

test('sends the favourites of a regular compressed', async () => {
  const options = { as: demoAccounts.main, headers: { 'Accept-Encoding': 'gzip' } };
  const { headers } = await testClient().call('api/core/data/places/account/favorites', options);
  expect(headers.get('Content-Encoding')).toBe('gzip');
});

test('adds a favourite once, follows the item, and changes the ETag of the list', async () => {
  const { fetchJSON, call } = testClient();
  const newcomer = { as: demoAccounts.newcomer };
  const list = 'api/core/data/places/account/favorites';
  const change = (what: string) => fetchJSON(`${list}/${what}`, { method: 'PATCH', body: {}, ...newcomer });
  // The tag is taken before the changes and sent back after them. Had the list kept its ETag, the
  // answer would be 304 without a body instead of 200.
  const tag = (await call(list, newcomer)).headers.get('ETag') ?? '';

  const before = (await fetchJSON('api/core/data/places/1202')).body.data.followers_count;
  await change('add/1203');
  await change('add/1202');
  // The repeated add must neither list the place twice nor raise its followers_count by more than
  // one.
  await change('add/1202');
  const answer = await call(list, { ...newcomer, headers: { 'If-None-Match': tag } });
  expect(answer.status).toBe(200);
  const { data } = await answer.json();
  expect(data.map(({ id }: Found) => id)).toEqual([1203, 1202]);
  expect(data[1].followers_count).toBe(before + 1);

  await change('remove/1203');
  // Removing what is no longer there succeeds, so the app can repeat the request without harm.
  expect((await change('remove/1203')).status).toBe(200);
  expect((await fetchJSON(list, newcomer)).body.data).toHaveLength(1);
  expect((await change('add/999999')).status).toBe(404);

  // Unpublishing a favourite takes it out of the list, although the user never removed it.
  await fetchJSON('stand-in/items/1202/status', { method: 'POST', body: { status: 'approved' } });
  expect((await fetchJSON(list, newcomer)).body.data).toEqual([]);
});

test('replaces a rating with the next one by the same user', async () => {
  const { fetchJSON } = testClient();
  const rate = (rating: unknown) =>
    fetchJSON('api/core/data/places/1202/rate', {
      method: 'POST',
      body: { rating },
      as: demoAccounts.newcomer,
    });
  const { rating: before } = (await fetchJSON('api/core/data/places/1202')).body.data;
  await rate(1);
  await rate(5);
  // The refused 6 must leave the 5 in place. The count rises by one, not two, as the 5 replaced
  // the 1, and a 5 is the highest rating, so it cannot lower the average.
  expect((await rate(6)).status).toBe(422);
  const item = (await fetchJSON('api/core/data/places/1202', { as: demoAccounts.newcomer })).body.data;
  expect(item.user_rating).toEqual({ rating: 5 });
  expect(item.rating.count).toBe(before.count + 1);
  expect(item.rating.average).toBeGreaterThanOrEqual(before.average);
});

test('paginates followers with absolute URLs', async () => {
  const { fetchJSON } = testClient();
  const first = (await fetchJSON('api/core/data/places/1201/followers?&page=1&per_page=15')).body;
  expect(first.data).toHaveLength(15);
  // The client takes paths relative to the server, so the origin is cut off. Two pages of 15 must
  // hold everyone, which means the place needs 16 to 30 followers.
  const second = (await fetchJSON(first.links.next_page_url.replace('http://city.test/', ''))).body;
  expect(first.data.length + second.data.length).toBe(first.meta.total_records);
  expect(second.links.next_page_url).toBeNull();
});

test('tells of a follower only what their privacy settings allow', async () => {
  const { fetchJSON, world } = testClient();
  const id = accountID(demoAccounts.private);
  const post = (path: string, body?: unknown) =>
    fetchJSON(`api/core/data/${path}`, { method: 'POST', body, as: demoAccounts.private });
  const followers = async (viewer?: string): Promise<{ id: string }[]> =>
    (await fetchJSON('api/core/data/places/1201/followers?&page=1&per_page=50', { as: viewer })).body.data;
  const seenBy = async (viewer?: string) => (await followers(viewer)).find((one) => one.id === id);
  // This edits the settings in the world directly, so the next request sees them without a call to
  // an account route.
  const change = (settings: Partial<AccountSettings>) =>
    Object.assign(findAccount(world, id)?.settings ?? {}, settings);
  // Writing the favourite into the world makes the account a follower of 1201, whatever favourites
  // it had before.
  favorites(world)[id] = [{ item_id: 1201, created_at: world.now().toISOString() }];
  await post('check_ins/check_in', { venue_id: 1201, venue_type: 'places' });
  const here = { check_ins: [{ venue_id: 1201, active: true }] };

  expect(await seenBy(demoAccounts.private)).toMatchObject(here);
  expect(await seenBy(as)).toBeUndefined();
  expect(await seenBy()).toBeUndefined();
  // Others get a list of the same length, so a private follower stays in it as an entry without
  // their id.
  expect(await followers(as)).toHaveLength((await followers(demoAccounts.private)).length);
  expect(JSON.stringify(await followers())).not.toContain('@');

  // Each setting opens one thing only: this one reveals who the follower is, but neither their
  // check-ins nor their e-mail address.
  change({ favorites_privacy_display: 'public' });
  expect(await seenBy(as)).toMatchObject({ check_ins: [] });
  expect(await seenBy(as)).not.toHaveProperty('email');

  change({ checkins_privacy_display: 'public', account_display_email: true });
  expect(await seenBy(as)).toMatchObject({ ...here, email: demoAccounts.private });
  // The check-in has moved to 1202, so it no longer shows among the followers of 1201, even though
  // check-ins are now public.
  await post('check_ins/check_in', { venue_id: 1202, venue_type: 'places' });
  expect(await seenBy(as)).toMatchObject({ check_ins: [] });
});

test('ends the previous check-in with one elsewhere, and continues one at the same venue', async () => {
  const { fetchJSON } = testClient();
  const venue = async () => (await fetchJSON('api/core/data/check_ins/active', { as })).body.data.venue_id;
  const post = (path: string, body: unknown) =>
    fetchJSON(`api/core/data/check_ins/${path}`, { method: 'POST', body, as });
  await post('check_in', { venue_id: 1201, venue_type: 'places' });
  // The elements are awaited in turn, so the second check-in finds the first one active and must
  // return it unchanged.
  const [first, repeat] = [
    await post('check_in', { venue_id: 1202, venue_type: 'places' }),
    await post('check_in', { venue_id: 1202, venue_type: 'places' }),
  ];
  expect(repeat.body).toEqual(first.body);
  expect(await venue()).toBe(1202);
  expect((await post('check_out', { force: true })).status).toBe(200);
  expect(await venue()).toBeNull();
});

test('lists opening hours starting with today', async () => {
  const { body } = await testClient().fetchJSON('api/core/data/places?search=slug:le-clos-barnabe');
  // The expected order holds only while the test world's clock stands on a Wednesday. Thursday
  // then gets (4 - 3 + 7) % 7 + 1 = 2, and Tuesday (2 - 3 + 7) % 7 + 1 = 7.
  const days: Section['attribute_values'] = body.data[0].sections[0].attribute_values;
  expect(
    days.map((day) => `${day.mobile_display_order_in_section} ${day.attribute.default_label}`).join(', '),
  ).toBe('1 wednesday, 2 thursday, 3 friday, 4 saturday, 5 sunday, 6 monday, 7 tuesday');
});
