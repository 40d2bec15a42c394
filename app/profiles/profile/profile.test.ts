import { combineReducers } from 'redux';

import type { AnyAction as Action } from '@/core/store/actions';

import { requestProfile } from './profileApi';
import { profileReducers } from './profileReducers';
import { getUserContentPrivacySelector, getUserProfileDataSelector } from './profileSelectors';

const reducer = combineReducers(profileReducers);
const after = (...actions: Action[]) => actions.reduce(reducer, reducer(undefined, { type: 'INIT' }));
const success = (type: string, payload: unknown): Action => ({ type, phase: 'success', payload });
const failure = (type: string, status: number): Action => ({ type, phase: 'failure', payload: { status } });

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
  const get = jest
    .fn()
    .mockResolvedValueOnce({ json: { data: profile } })
    .mockResolvedValueOnce({ json: { data: settings } });
  const state = after(success('FETCH_USER_PROFILE', await requestProfile({ get }, '2')));

  expect(getUserProfileDataSelector(state)).toMatchObject({ email: null, age: 36, city: 'Lyon' });
  expect(getUserContentPrivacySelector(state)).toMatchObject({
    photosContentIsPublic: false,
    visitsContentIsPublic: true,
    fanwallContentIsPublic: false,
  });
  expect(reducer(state, { type: 'RESET' }).userProfile).toBeNull();
});

const request = {
  id: 5,
  requester_user_id: '1',
  receiver_user_id: '2',
  status: 'pending',
  chat: { id: 9, files: [1] },
};
const block = { status: 'blocked', chat: { status: 5, files: [1] } };

test.each([
  ['a block', success('BLOCK_PAIRVO_USER', block), { ...request, ...block, chat: { id: 9, ...block.chat } }],
  ['a cancellation', success('CANCEL_MATCH_REQUEST', request), null],
  ['an answer to a request that is gone', failure('UPDATE_MATCH_REQUEST', 404), null],
  ['a refused cancellation', failure('CANCEL_MATCH_REQUEST', 500), request],
  [
    "a change to somebody else's request",
    success('SEND_MATCH_REQUEST', { ...request, receiver_user_id: '3' }),
    request,
  ],
])("keeps the profile's match request right after %s", (_, action, expected) => {
  const fetched = success('FETCH_USER_PROFILE', { ...idris, pairvo_request: request });
  expect(after(fetched, action).userProfile?.pairvo_request).toEqual(expected);
  expect(after(action).userProfile).toBeNull();
});
