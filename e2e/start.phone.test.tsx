/*
 * Launches the whole phone app and checks its start: tabs, links, permission, session, safe area
 * and status bar. Most tests call `launchApp` with the account or position they need and then act
 * through the helpers for tabs, routes and presses. Some look past the screen, at the store, the
 * location module or a native mock.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

import { geolocation } from '@/platform/geolocation';

import { demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, openLink, openRoute, press, user } from './phone';

// The package's mock keeps the safe area that it starts with.
jest.mock('react-native-safe-area-context', () => jest.requireActual('react-native-safe-area-context'));

test('a guest can visit every tab, open a link to a place and go back', async () => {
  await launchApp();
  // The badge appears only after the device is registered and its notifications are fetched.
  await within(await screen.findByLabelText(/^Notifications, \d+ non lues?$/)).findAllByText(/^\d+$/);
  // The home tab comes last, so it is the screen below when the link opens the place, and the one
  // that the back button must reveal.
  for (const name of ['Favoris', 'Notifications', 'Mon Profil', 'Préférences', 'Ulvara']) await goToTab(name);

  await openLink('category/bouchons/item/le-clos-barnabe');
  await screen.findByRole('heading', { name: 'Le Clos Barnabé' });
  await press('Retour');
  await screen.findByLabelText('Ulvara');
  expect(screen.queryByRole('heading', { name: 'Le Clos Barnabé' })).toBeNull();
});

test('the app gets the position of the device only with the permission', async () => {
  const position = { latitude: 45.764, longitude: 4.8357 };
  await launchApp({ position });
  await expect(geolocation.getCurrentPosition()).resolves.toMatchObject({ coords: position });
  // The first app is removed before the second launch, which gets no position and therefore has to
  // be refused.
  await screen.unmount();
  await launchApp();
  await expect(geolocation.getCurrentPosition()).rejects.toThrow(/permission/);
});

test('a signed-in user stays signed in after the launch, and a route opens by its name', async () => {
  const { store } = await launchApp({ as: demoAccounts.main });
  await openRoute('itemFullInformation', { itemID: -1, itemType: 'place', itemSlug: 'le-clos-barnabe' });
  await screen.findByRole('heading', { name: 'Le Clos Barnabé' });
  expect(store.getState().currentUser?.email).toBe(demoAccounts.main);
});

test('a tab opens even when the press lasts long, as it does during a slow render', async () => {
  await launchApp();
  // React Native treats a press of 500 ms as long by default, so 700 ms would be lost on a tab
  // that handles short presses alone.
  await user.longPress(screen.getByLabelText('Préférences'), { duration: 700 });
  await screen.findByRole('button', { name: 'Langue' });
});

test('a status bar that the device reports only after the launch covers no button', async () => {
  await launchApp();
  // The event brings a top inset of 59 after the app has been laid out. The login screen, opened
  // later, must use the new value.
  await fireEvent(screen.getByLabelText('Ulvara'), 'insetsChange', {
    nativeEvent: {
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 59, right: 0, bottom: 34, left: 0 },
    },
  });
  await openRoute('login');
  const backButton = await screen.findByRole('button', { name: 'Retour' });
  // The bar is found by its place in the tree, two levels above the button, and its container one
  // level higher. Another wrapper around the button would shift both checks.
  const bar = backButton.parent?.parent;
  expect(bar).toHaveStyle({ paddingTop: 59 });
  // The link below the form keeps clear of the home indicator, and must not do it twice.
  expect(bar?.parent).toHaveStyle({ paddingBottom: 0 });
});

test('the notice for minors has dark status icons on its white background', async () => {
  await launchApp();
  await openRoute('ageConfirmationNotice');
  const { setStyle } = NativeModules.StatusBarManager;
  // The last call decides the style that remains. Until there is one, reading `lastCall[0]`
  // throws, and `waitFor` tries again.
  await waitFor(() => expect(setStyle.mock.lastCall[0]).toBe('dark-content'));
});
