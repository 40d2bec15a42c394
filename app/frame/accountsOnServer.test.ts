/*
 * Runs the account actions through the app's store and API client against a local server, so that
 * requests, retries, token refreshes and state are checked together. One server serves the whole
 * suite and is reset before each test, while each launch builds its own client and store, and
 * signs in if it gets an email. A test then arranges a failure, a delay or a fixed answer for a
 * path, dispatches an action and reads the state. A fault must be arranged before the request that
 * should meet it, and after the launch when the launch's own login has to succeed.
 */
import { waitFor } from '@testing-library/react-native';

import { deleteUser, editAccount } from '@/accounts/myAccount/myAccountActions';
import { setAccountAgePrivacy } from '@/accounts/privacy/accountSettingsActions';
import { login } from '@/accounts/session/loginActions';
import { clearSession } from '@/accounts/session/sessionActions';
import { refreshCurrentUser, reloadCurrentUser } from '@/accounts/session/userActions';
import { appleLogin, facebookLogin, socialLogin } from '@/accounts/social/socialActions';
import { refreshTokenURL } from '@/core/http/apiURLs';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { changeLocale } from '@/localisation/localeActions';
import type { AppleAuthorization } from '@/platform/AppleSignInService';
import { localServerURL } from '@/platform/localServer';
import { oauthDialog } from '@/platform/oauthDialog';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { type RunningServer, startServer } from '../../server';
import { DEMO_PASSWORD, demoAccounts } from '../../server/demo/accounts';
import { ServerControl } from '../../server/ServerControl';
import { createAppStore } from './createAppStore';

// The API client retries with exponential backoff.
jest.mock('@/core/time/waitDelay', () => ({ waitDelay: async () => undefined }));

/**
 * Jest hoists the mock factory above the imports and lets it refer only to outer variables whose
 * names start with "mock". The arrow function around the call delays reading this one until a
 * sign-in asks for it.
 */
const mockAuthorize = jest.fn<Promise<AppleAuthorization>, []>();
jest.mock('@/platform/appleSignIn', () => ({ appleSignIn: { authorize: () => mockAuthorize() } }));

let server: RunningServer;
let guide: ServerControl;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // Port 0 lets the system pick a free port, so the real address is known only from the started
  // server.
  server = await startServer({ port: 0, fresh: true });
  guide = new ServerControl(server.url);
  // Expo replaces `fetch` with one that needs a device, and keeps Node's under this name.
  const nodeFetch: typeof fetch = Reflect.get(globalThis, 'originalfetch');
  // The app's code builds its URLs from a fixed local address. Swapping that prefix here sends
  // them to the port that was picked, and leaves other URLs as they are.
  globalThis.fetch = (url, options) =>
    nodeFetch(String(url).replace(localServerURL, `${server.url}/`), options);
});
beforeEach(() => guide.reset());
afterAll(() => server.close());

/**
 * Starts the app's store as a fresh device would, with empty memory stores. Restoring comes before
 * the first dispatch, so that restored state cannot overwrite what the test sets. The API client
 * is returned next to the store because several tests compare its token with the one in the state.
 */
const launch = async (email?: string) => {
  const api = new AuthenticatedApiClient(refreshTokenURL);
  const { store, persistor } = createAppStore({
    api,
    device: createMemoryStores(),
    onBackground: () => undefined,
  });
  await persistor.restoreAll();
  store.dispatch(changeLocale('en'));
  if (email) await store.dispatch(login(email, DEMO_PASSWORD));
  return { api, ...store };
};

/**
 * Resolves to the arguments of the next navigation, as an array, and keeps the real navigation
 * from running. It must be called before the action is dispatched, or the call is missed.
 */
const nextNavigation = () =>
  new Promise((resolve) =>
    jest.spyOn(NavigationService, 'navigate').mockImplementation((...call) => resolve(call)),
  );

test('a sign-in survives a connection that drops while the user loads', async () => {
  // Arranged before the launch, because the login inside it is what has to be interrupted. With
  // two dropped connections, the third attempt is the first that can succeed.
  await guide.fail({ path: 'account/user', drop: true, times: 2 });
  const { getState } = await launch(demoAccounts.main);
  expect(getState().currentUser).toMatchObject({ email: demoAccounts.main, group_slug: 'individuals' });
});

test('a user without a role is not signed in, and the former user keeps their token', async () => {
  const { api, dispatch, getState } = await launch(demoAccounts.main);
  const former = getState().currentUser;
  // The answer has status 200 but holds nothing except an id, so the login has to be refused for
  // its content and not for its status.
  await guide.fail({ path: 'account/user', status: 200, body: '{"data":{"id":"2"}}' });
  expect(await dispatch(login(demoAccounts.friend, DEMO_PASSWORD))).toMatchObject({ error: true });
  // Checks identity, not equality: the refused login must not even replace the user object.
  expect(getState().currentUser).toBe(former);
  expect(api.authenticationToken).toEqual(former?.authentication);
});

test('signing in over another user leaves nothing of theirs', async () => {
  const { dispatch, getState } = await launch(demoAccounts.main);
  // The friend's own setting is true, so the main user's is first turned to false. A value left
  // behind would then show up after the second login.
  await dispatch(setAccountAgePrivacy('private'));
  expect(getState().accountSettings.account_display_age).toBe(false);
  await dispatch(login(demoAccounts.friend, DEMO_PASSWORD));
  expect(getState()).toMatchObject({
    currentUser: { email: demoAccounts.friend },
    accountSettings: { account_display_age: true },
  });
});

test('an edit keeps the token that was refreshed during its request', async () => {
  const { api, dispatch, getState } = await launch(demoAccounts.main);
  const expired = api.authenticationToken;
  await guide.expireTokens();
  // Node can't send React Native's FormData, so the server's response is arranged.
  await guide.fail({ path: 'edit_profile', status: 200 });
  expect((await dispatch(editAccount({ firstName: 'Camille', lastName: 'Verdier' }))).error).toBeUndefined();
  // The first check proves that a refresh took place during the edit. The second proves that the
  // edited user was stored with the new token and not with the one from before the request.
  expect(api.authenticationToken).not.toEqual(expired);
  expect(getState().currentUser?.authentication).toEqual(api.authenticationToken);
});

test('an edit shows what was stored even when the user can no longer be reloaded', async () => {
  const { dispatch, getState } = await launch(demoAccounts.main);
  // The full user is fetched first, so that the arranged answer differs from it only in the first
  // name. As reloading the user then fails with status 500, the new name can come only from the
  // answer to the edit.
  const user = await guide.callApi('account/user', { as: demoAccounts.main });
  const body = JSON.stringify({ data: { ...user, first_name: 'Camomille' } });
  await guide.fail({ path: 'edit_profile', status: 200, body });
  await guide.fail({ path: 'account/user', status: 500, times: 20 });
  const result = await dispatch(editAccount({ firstName: 'Camomille', lastName: 'Verdier' }));
  expect([result.error, getState().currentUser?.first_name]).toEqual([undefined, 'Camomille']);
});

test('a user who arrives after the logout is not signed in again', async () => {
  const { dispatch, getState } = await launch(demoAccounts.main);
  await guide.fail({ path: 'account/user', delay: 100 });
  // The reload is sent first, but its answer is held back for 100 ms, which gives the logout time
  // to clear the session before the user arrives.
  await Promise.all([dispatch(reloadCurrentUser()), dispatch(clearSession())]);
  expect(getState().currentUser).toBeNull();
});

test('a deletion that is answered after somebody else has signed in leaves them alone', async () => {
  const { dispatch, getState } = await launch(demoAccounts.newcomer);
  await guide.fail({ path: 'account/user', delay: 500 });
  // Deliberately not awaited: the other login has to run while the deletion is still under way.
  const deletion = dispatch(deleteUser());
  await dispatch(login(demoAccounts.friend, DEMO_PASSWORD));
  expect(await deletion).toEqual({ payload: undefined });
  expect(getState().currentUser?.email).toBe(demoAccounts.friend);
});

test('a read that overtakes the response to a deletion does not leave the advice to log in again', async () => {
  const { api, dispatch, getState } = await launch(demoAccounts.newcomer);
  // Taken before the spy replaces the method, so the mock can still send the real request. It is
  // bound because it is called without its object.
  const sendDelete = api.delete.bind(api);
  jest.spyOn(api, 'delete').mockImplementationOnce(async (...request) => {
    const response = await sendDelete(...request);
    void dispatch(refreshCurrentUser());
    // Holds back the deletion's response until the read has put its message in the state. Without
    // this wait the message might not exist yet, and the final check would pass for nothing.
    await waitFor(() => expect(getState().infoMessage).not.toBeNull());
    return response;
  });
  await dispatch(deleteUser());
  expect(getState().infoMessage).toBeNull();
});

// Rows without a fault test the server's own answer to the token. The others use a token named
// "known" and break the request itself, by a status or by dropped connections.
test.each([
  ['other-provider', undefined, /already have a Apple account/],
  ['deleted', undefined, /Unknown error/],
  ['known', { status: 409, body: '{"status":409,"code":4092}' }, /error authenticating/],
  ['known', { status: 500 }, /error authenticating/],
  ['known', { drop: true, times: 20 }, /lost internet connection/],
])(
  'a social login with the token "%s" and the fault %j fails in words',
  async (socialToken, fault, message) => {
    const { dispatch, getState } = await launch();
    if (fault) await guide.fail({ path: 'attempt_login', ...fault });
    await dispatch(socialLogin({ socialProvider: 'facebook', socialToken }, 'en'));
    expect(getState().infoMessage?.message).toMatch(message);
  },
);

// A dialog that resolves to null was cancelled by the user, so no message is expected. A rejection
// gives the general text, unless its error speaks of a lost connection.
test.each([
  ['cancelled', async () => null, undefined],
  ['blocked', () => Promise.reject(new Error('Blocked')), expect.stringMatching(/error authenticating/)],
  [
    'offline',
    () => Promise.reject(new Error('net::ERR_INTERNET_DISCONNECTED')),
    expect.stringMatching(/lost internet/),
  ],
])('a Facebook dialog that is %s shows its message, if it has one', async (_, dialog, message) => {
  const { dispatch, getState } = await launch();
  jest.spyOn(oauthDialog, 'requestToken').mockImplementationOnce(dialog);
  await dispatch(facebookLogin('en'));
  expect(getState().infoMessage?.message).toEqual(message);
});

test('the name that Apple sends once serves every later sign-in, and half a name serves none', async () => {
  const { dispatch } = await launch();
  // Signs in with the given names and returns where the app navigates. Promise.all evaluates its
  // entries in order, so the navigation spy is in place before the login starts.
  const signIn = async (names: { givenName?: string; familyName?: string }) => {
    mockAuthorize.mockResolvedValue({ outcome: 'authorized', identityToken: 'new', ...names });
    return (await Promise.all([nextNavigation(), dispatch(appleLogin('en'))]))[0];
  };
  const proof = { socialProvider: 'apple', socialToken: 'new' };
  const named = ['chooseAnAccount', { ...proof, firstName: 'Odile', lastName: 'Brunet' }];
  // The order of the three sign-ins matters. A given name alone must add nothing to the proof, the
  // full name is then passed on, and the last sign-in, without names, must still find it after the
  // session was cleared.
  expect(await signIn({ givenName: 'Odile' })).toEqual(['chooseAnAccount', proof]);
  expect(await signIn({ givenName: 'Odile', familyName: 'Brunet' })).toEqual(named);
  await dispatch(clearSession());
  expect(await signIn({})).toEqual(named);
});

test.each([
  ['failed', expect.stringMatching(/error authenticating/)],
  ['unknown', 'Unknown error.'],
  ['cancelled', undefined],
] as const)(
  'an Apple dialog that ends as "%s" shows its message, if it has one',
  async (outcome, message) => {
    const { dispatch, getState } = await launch();
    // These outcomes come as resolved values and not as rejections, so the message depends on the
    // outcome alone.
    mockAuthorize.mockResolvedValue({ outcome });
    await dispatch(appleLogin('en'));
    expect(getState().infoMessage?.message).toEqual(message);
  },
);
