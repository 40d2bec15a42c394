import { screen, within } from '@testing-library/react-native';

import { geolocation } from '@/platform/geolocation';

import { demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, openLink, openRoute, press, user } from './phone';

test('a guest can visit every tab, open a link to a place and go back', async () => {
  await launchApp();
  // The badge appears only after the device is registered and its notifications are fetched.
  await within(await screen.findByLabelText(/^Notifications, \d+ non lues?$/)).findAllByText(/^\d+$/);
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
  await user.longPress(screen.getByLabelText('Préférences'), { duration: 700 });
  await screen.findByRole('button', { name: 'Langue' });
});
