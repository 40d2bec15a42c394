/*
 * Takes a signed-in user through one place in a single launch of the rendered app: favourites,
 * check-in, sharing and the screens around it. The check-in depends on the launch position, and
 * the store tells when the favourites and the check-in have been taken in, so the next step waits
 * for it.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import Share from 'react-native-share';

import { demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, openRoute, press } from './phone';

const PLACE = { id: 1201, name: 'Chez Marthe et Gustin' };
const position = { latitude: 45.767093, longitude: 4.833277 };

test('a user opens a favourite on the spot, checks in, shares it and visits the screens around it', async () => {
  const { store } = await launchApp({ as: demoAccounts.main, position });
  await goToTab('Favoris');
  await screen.findByRole('heading', { name: 'Favoris' });
  await waitFor(() => expect(store.getState().favoriteItems.ids).toContain(PLACE.id));

  await openRoute('itemFullInformation', { itemID: PLACE.id });
  await press('Autoriser');
  await waitFor(() => expect(store.getState().userCheckedInToVenueWithID).toBe(PLACE.id));

  // Without its picture the place must still be shared: title and message are passed on, and url
  // stays undefined.
  jest.spyOn(File, 'downloadFileAsync').mockRejectedValue(new Error('The image is gone'));
  await press('Partager');
  await waitFor(() =>
    expect(Share.open).toHaveBeenCalledWith(
      expect.objectContaining({
        title: PLACE.name,
        message: expect.stringContaining('/item/'),
        url: undefined,
      }),
    ),
  );

  await press(/\d+ fans/);
  await screen.findAllByText('Now');
  await openRoute('multipleEvents', { itemID: PLACE.id });
  await screen.findByRole('heading', { name: 'Events' });
  await openRoute('itemDirections', { itemID: PLACE.id });
  await screen.findByRole('button', { name: /itinéraire vocal/ });
  // ID 1 has to end in a message that the item is no longer available, not in directions.
  await openRoute('itemDirections', { itemID: 1 });
  await screen.findByText(/plus disponible/);
});
