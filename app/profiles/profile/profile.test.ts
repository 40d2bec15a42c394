/*
 * Runs the real profile reducers on hand-made actions and checks the stored records and what the
 * selectors derive from them. The first test covers loading, privacy and the reset, and the table
 * covers how a stored match request follows the matching actions.
 */
import { combineReducers } from 'redux';

import type { AnyAction as Action } from '@/core/store/actions';

import { requestProfile } from './profileApi';
import { profileReducers } from './profileReducers';
import { getUserContentPrivacySelector, getUserProfileDataSelector } from './profileSelectors';

const reducer = combineReducers(profileReducers);
/**
 * The made-up first action makes each reducer return its initial state, and the given actions are
 * then applied in order.
 */
const after = (...actions: Action[]) => actions.reduce(reducer, reducer(undefined, { type: 'INIT' }));
const success = (type: string, payload: unknown, matchID?: number): Action => ({
  type,
  phase: 'success',
  payload,
  meta: { matchID },
});
/**
 * A failure's payload holds no request, so the id in `meta` has to identify it. `request` is
 * declared further down, which works because it is read when the function is called.
 */
const failure = (type: string, status: number): Action => ({
  type,
  phase: 'failure',
  payload: { status },
  meta: { matchID: request.id },
});

const idris = {
  id: '2',
  first_name: 'Idris',
  last_name: 'Montel',
  email: 'i@ulvara.example',
  age: 36,
  city: 'Lyon',
};

test("lets the user's settings win over the profile, and hides what they switch off", async () => {
  const profile = { ...idris, content_privacy_photos: 'public' };
  const settings = {
    content_privacy_photos: 'private',
    content_privacy_visits: 'Only Matched Users',
    account_display_email: false,
    account_display_age: null,
  };
  // The mock answers in call order, so this relies on the profile being requested before the
  // settings.
  const get = jest
    .fn()
    .mockResolvedValueOnce({ json: { data: profile } })
    .mockResolvedValueOnce({ json: { data: settings } });
  const state = after(success('FETCH_USER_PROFILE', await requestProfile({ get }, '2')));

  // The e-mail is hidden by false, whereas null for the age leaves 36 visible.
  expect(getUserProfileDataSelector(state, { userID: '2' })).toMatchObject({
    email: null,
    age: 36,
    city: 'Lyon',
  });
  // A match-only setting passes as public here, and the fan wall's missing setting counts as
  // private.
  expect(getUserContentPrivacySelector(state, { userID: '2' })).toMatchObject({
    photosContentIsPublic: false,
    visitsContentIsPublic: true,
    fanwallContentIsPublic: false,
  });
  expect(reducer(state, { type: 'RESET' }).userProfiles.size).toBe(0);
});

const request = {
  id: 5,
  requester_user_id: '1',
  receiver_user_id: '2',
  status: 'pending',
  chat: { id: 9, files: [1] },
};
/**
 * The chat has no id here, so the merge must keep 9 from the old chat, and must leave the files at
 * [1], not [1, 1].
 */
const block = { id: 5, status: 'blocked', chat: { status: 5, files: [1] } };

test.each([
  ['a block', success('BLOCK_PAIRVO_USER', block), { ...request, ...block, chat: { id: 9, ...block.chat } }],
  ['a cancellation', success('CANCEL_MATCH_REQUEST', request), null],
  ['an answer to a request that is gone', failure('UPDATE_MATCH_REQUEST', 404), null],
  ['a refused cancellation', failure('CANCEL_MATCH_REQUEST', 500), request],
  [
    "a change to somebody else's request",
    success('SEND_MATCH_REQUEST', { ...request, id: 6, receiver_user_id: '3' }),
    request,
  ],
  ["somebody else's unblocking", success('UNBLOCK_PAIRVO_USER', { id: 6 }, 6), request],
])("keeps the profile's match request right after %s", (_, action, expected) => {
  const fetched = success('FETCH_USER_PROFILE', { ...idris, pairvo_request: request });
  expect(after(fetched, action).userProfiles.get('2')?.pairvo_request).toEqual(expected);
  // Without a loaded profile, the same action must not create one.
  expect(after(action).userProfiles.size).toBe(0);
});
