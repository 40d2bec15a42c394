/*
 * Checks the user and app token reducers, and the selectors that build models from the stored
 * record. The reducers are called directly with hand-made actions, so no store is needed. The
 * samples differ in one point: `signedIn` is `ann` with a token.
 */
import { actionTypes } from '../actionTypes/actionTypes';
import { setCurrentUserToken } from './currentUserActions';
import type { CurrentUserRecord } from './CurrentUserRecord';
import { currentAppToken, currentUser } from './currentUserReducers';
import { getCurrentUser, getCurrentUserAccessToken, getCurrentUserProfile } from './currentUserSelectors';

const ann: CurrentUserRecord = { id: '5', first_name: 'Ann', last_name: 'Lee', email: 'ann@ulvara.com' };
const token = { access_token: 'a', refresh_token: 'r' };
const signedIn = { ...ann, authentication: token };
const setUser = (payload: CurrentUserRecord | null) => ({ type: actionTypes.SET_CURRENT_USER, payload });

// A record without a token takes over the stored one. With nobody signed in there is none to take
// over, and a null user clears the state, token included.
test('keeps the token when the user is refetched without it', () => {
  expect(currentUser(signedIn, setUser({ ...ann, first_name: 'Anna' }))).toEqual({
    ...signedIn,
    first_name: 'Anna',
  });
  expect(currentUser(null, setUser(ann))).toEqual(ann);
  expect(currentUser(signedIn, setUser(null))).toBeNull();
});

// A refresh may end after the user has signed out. Its token must not bring back a state without a
// user.
test('stores a refreshed token only while the user is still signed in', () => {
  const fresh = { ...token, access_token: 'b' };
  expect(currentUser(signedIn, setCurrentUserToken(fresh))).toEqual({ ...ann, authentication: fresh });
  expect(currentUser(null, setCurrentUserToken(fresh))).toBeNull();
});

// Neither the start nor the failure of a new login may discard the token in use.
test('keeps the app token until a later login has succeeded', () => {
  const appToken = { access_token: 'app', expires_in: 60, created_at: new Date(0) };
  const login = { type: actionTypes.APP_LOGIN_REQUEST, payload: appToken };
  expect(currentAppToken(null, { ...login, phase: 'success' })).toBe(appToken);
  expect(currentAppToken(appToken, { ...login, phase: 'start', payload: undefined })).toBe(appToken);
  expect(currentAppToken(appToken, { ...login, phase: 'failure', error: true })).toBe(appToken);
});

// The copied state is a new object but holds the same record, and the selector depends on the
// record alone.
test('builds the models once per record', () => {
  const state = { currentUser: signedIn };
  expect(getCurrentUser(state)).toBe(getCurrentUser({ ...state }));
  expect(getCurrentUserAccessToken(state)).toBe('a');
  expect(getCurrentUserAccessToken({ currentUser: ann })).toBeNull();
});

test('builds the public profile with age and location', () => {
  // The clock stands at 12 May 2021, the 31st birthday of somebody born on 12 May 1990, so the
  // birthday itself already counts.
  jest.useFakeTimers({ now: new Date(2021, 4, 12) });
  const city = { id: 1, name: 'Lyon', country: { id: 2, name: 'France', alpha_2: 'FR' } };
  const profile = getCurrentUserProfile({ currentUser: { ...ann, birth_date: '1990-05-12', city } });
  expect(profile).toMatchObject({ fullName: 'Ann Lee', age: 31, city: 'Lyon', country: 'France' });
  expect(getCurrentUserProfile({ currentUser: ann })?.age).toBeNull();
});
