/*
 * Runs the follower actions, reducers and selectors together in a store whose API client is a
 * mock. Each test starts with a first page holding the followers a and b, dispatches further
 * actions, and checks the result through the selectors.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { responseOf } from '@/core/store/storeFixtures';

import { checkInToVenue, checkOutFromVenue } from '../checkIn/checkInActions';
import { createItemDetailStore, signedInUser } from '../itemDetailFixtures';
import { fetchFollowersForItem, fetchMoreFollowersForItem } from './followersActions';
import { getItemFollowersListData, getItemHasMoreFollowers, getTotalFollowers } from './followersSelectors';

/**
 * The number serves both as the item's id and as the id of the venue checked into, which is why
 * isCheckedInOn(itemID) can match.
 */
const itemID = 7;
const follower = (id: string, check_ins: unknown[] = []) => ({ id, full_name: id, check_ins });

/**
 * The total of 4 is the base from which the favourite test counts up to 5 and back.
 */
const page = (current_page: number, data: unknown[], next_page_url: string | null) => ({
  json: {
    data,
    links: { next_page_url },
    meta: { total_records: 4, current_page, total_pages: 2, per_page: 2 },
  },
});

const withFirstPage = async () => {
  const api = {
    get: jest.fn().mockResolvedValue(page(1, [follower('a'), follower('b')], 'https://api.example/next')),
    post: jest.fn().mockResolvedValue({ json: { data: { venue_id: itemID, active: true } } }),
  };
  const store = createItemDetailStore(api);
  await store.dispatch(fetchFollowersForItem(itemID, 'places'));
  const followers = () => getItemFollowersListData(store.getState(), { itemID });
  return { api, store, followers, ids: () => followers().map(({ id }) => id) };
};

test('follows the link to the next page, drops repeated and malformed records, and sorts by check-ins', async () => {
  const { api, store, followers, ids } = await withFirstPage();
  expect(getItemHasMoreFollowers(store.getState(), { itemID })).toBe(true);

  // This page repeats b, contains a null record, and gives c a null check-in and an object as its
  // email. Only c is new, and it must survive without its malformed parts.
  api.get.mockResolvedValue(
    page(
      2,
      [follower('b'), null, { ...follower('c', [null, { venue_id: 3, active: true }]), email: { a: 1 } }],
      null,
    ),
  );
  await store.dispatch(fetchMoreFollowersForItem(itemID, 'places'));
  expect(api.get).toHaveBeenLastCalledWith('https://api.example/next');
  // c has one check-in and the others have none, so it moves to the front while a and b keep their
  // order.
  expect(ids()).toEqual(['c', 'a', 'b']);
  expect(followers()[0]).toMatchObject({ email: undefined, checkIns: [{ venue_id: 3 }] });
  expect(getItemHasMoreFollowers(store.getState(), { itemID })).toBe(false);
});

test("reflects the user's own favourite and check-in, without copying their tokens", async () => {
  const { store, followers, ids } = await withFirstPage();
  const succeed = (type: string) =>
    store.dispatch(responseOf(type, itemID, { itemID, currentUser: signedInUser }));
  const total = () => getTotalFollowers(store.getState(), { itemID });
  const present = () => followers().filter((one) => one.isCheckedInOn(itemID));

  succeed(actionTypes.MARK_ITEM_AS_FAVORITE);
  // The second mark finds the user already listed, so the total stays at 5 instead of reaching 6.
  succeed(actionTypes.MARK_ITEM_AS_FAVORITE);
  expect([ids(), total()]).toEqual([['a', 'b', 'me'], 5]);
  expect(JSON.stringify(store.getState().followers)).not.toContain('secret');

  // The check-in is attached to the user's follower record, which exists here only because of the
  // favourite above.
  await store.dispatch(checkInToVenue(itemID, false));
  expect(present()).toMatchObject([{ fullName: 'Camille Roux' }]);
  await store.dispatch(checkOutFromVenue());
  expect(present()).toEqual([]);

  succeed(actionTypes.UNMARK_ITEM_AS_FAVORITE);
  expect([ids(), total()]).toEqual([['a', 'b'], 4]);
});
