// With a cold cache, Babel would otherwise compile these screens while a test waits for one of them.
import '@/frame/navigation/laterScreens';

import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { format } from 'node:util';
import { Linking } from 'react-native';

import { logout } from '@/accounts/session/sessionActions';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { settings } from '@/core/settings';
import { Root } from '@/frame/Root';
import { persistor, store } from '@/frame/store';
import { localServerURL } from '@/platform/localServer';
import { NavigationService } from '@/screen/navigation/NavigationService';
import type { ParamsArgument, RouteName } from '@/screen/routes';

import { type RunningServer, startServer } from '../server';
import { ServerControl } from '../server/ServerControl';
import { NOW } from './NOW';
import { shiftDate } from './shiftDate';

/** Expo replaces `fetch` with one that needs a device, and keeps Node's under this name. */
const nodeFetch: typeof fetch = Reflect.get(globalThis, 'originalfetch');

let server: RunningServer;
let pendingRequests = 0;

/** React logs here what an error boundary catches, so each entry fails the test unless the test removes it. */
const consoleErrors: string[] = [];

// The store is a singleton, so the tests of a file share it and the server, like launches on one device.
beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation((...parts) => {
    const message = format(...parts);
    // The responses of a real server can arrive at any time, also outside `act`.
    if (!/\bact\(/.test(message)) consoleErrors.push(message);
  });
  // The server runs in this process, so it shares the app's clock.
  new Function(shiftDate(NOW.getTime() - Date.now()))();
  server = await startServer({ port: 0, fresh: true });
  globalThis.fetch = (url, options) => {
    pendingRequests += 1;
    const response = nodeFetch(String(url).replace(localServerURL, `${server.url}/`), options);
    return response.finally(() => (pendingRequests -= 1));
  };
});

afterEach(() => expect(consoleErrors.splice(0)).toEqual([]));

afterAll(async () => {
  // The app would retry a request that the closing server cuts off, and those timers would keep Jest from exiting.
  await waitForAppData();
  await persistor.flush();
  await server.close();
});

export const waitForResponses = () => waitFor(() => expect(pendingRequests).toBe(0));

const waitForAppData = () =>
  waitFor(() => {
    expect(store.getState().fetchAppDataRequest.sending).toBe(false);
    expect(pendingRequests).toBe(0);
  });

export const user = userEvent.setup();

/** Waits until the button is there and enabled, since a press on a disabled one would be dropped silently. */
export const press = async (name: string | RegExp, scope: Pick<typeof screen, 'findByRole'> = screen) =>
  user.press(await scope.findByRole('button', { name, disabled: false }));

/** React Navigation gives a tab the role "button" on iOS. */
export const TAB = /^(tab|button)$/;

export const goToTab = async (title: string) => {
  // A tab's name goes on with the count of its badge.
  const name = new RegExp(`^${title}(,|$)`);
  await user.press(await screen.findByRole(TAB, { name }));
  await screen.findByRole(TAB, { name, selected: true });
};

export const openRoute = <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) =>
  act(async () => NavigationService.navigate(name, ...params));

/** Delivers a link to the running app as the system would. The path has no leading slash. */
export const openLink = (path: string) =>
  act(async () => {
    const url = `${settings.BASE_WEB_URL}${path}`;
    for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
  });

type Position = { latitude: number; longitude: number };

/** Sets what the device reports from now on. Without a position, the location permission is denied. */
const setPosition = (position?: Position) => {
  const { GRANTED, DENIED } = Location.PermissionStatus;
  const granted = position !== undefined;
  const permission = {
    granted,
    status: granted ? GRANTED : DENIED,
    canAskAgain: false,
    expires: 'never' as const,
  };
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(permission);
  jest.mocked(Location.requestForegroundPermissionsAsync).mockResolvedValue(permission);
  if (!position) return;

  const unknown = { altitude: null, altitudeAccuracy: null, heading: null, speed: null };
  const location = { coords: { ...position, ...unknown, accuracy: 5 }, timestamp: Date.now() };
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue(location);
  jest.mocked(Location.watchPositionAsync).mockImplementation(async (_, onLocation) => {
    onLocation(location);
    return { remove: jest.fn() };
  });
};

/** Mounts the whole app in French, as a guest or as the demo account `as`, and resolves on the home tab. */
export const launchApp = async ({ as, position }: { as?: string; position?: Position } = {}) => {
  setPosition(position);
  const guide = new ServerControl(server.url);
  await persistor.restoreAll();
  if (store.getState().currentUser) await store.dispatch(logout());
  if (as) store.dispatch({ type: actionTypes.SET_CURRENT_USER, payload: await guide.getSignedInUser(as) });

  await render(<Root />);
  if (!store.getState().minimumAgeVerified) await press('Oui');
  const firstScreen = await screen.findByRole(TAB, { name: /^(Passer|Ulvara)$/ });
  // On the landing screen this skips the sign-in. On the home tab it changes nothing.
  await user.press(firstScreen);
  await screen.findByRole(TAB, { name: 'Ulvara', selected: true });
  await waitForAppData();
  return { guide, store };
};
