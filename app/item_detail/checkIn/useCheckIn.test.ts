/*
 * Holds the position search open while the user leaves the item's screen, then checks where the
 * refusal shows up. The search is a promise that the test resolves itself, which fixes the order:
 * press, navigate away, locate, go back. The dialog has to be missing on the other screen and
 * present after the return.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';

import { placeRecord } from '@/catalogue/items/itemFixtures';
import { Place } from '@/catalogue/items/Place';
import { geolocation, type Position } from '@/platform/geolocation';
import { networkStatus } from '@/platform/networkStatus';
import type { RouteParams } from '@/screen/routes';
import { renderScreen, settle } from '@/screen/screenFixtures';

import { signedInUser } from '../itemDetailFixtures';
import { itemDetail } from '../state';
import { useCheckIn } from './useCheckIn';

jest.useFakeTimers();

const spot = { latitude: 45.76, longitude: 4.83 };
const address = { ...spot, street: null, district: null, postal_code: null, city: null, country: null };
const place = new Place(placeRecord({ id: 1, address }), [], 'en');

test('says that the user is too far away only on the screen of the item, even if that comes back later', async () => {
  // Reports a working connection as soon as something subscribes, so the press is not held up by
  // the network.
  jest.spyOn(networkStatus, 'subscribe').mockImplementation((listener) => {
    listener({ isConnected: true, isInternetReachable: true });
    return () => {};
  });
  jest.spyOn(geolocation, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(geolocation, 'checkServicesEnabled').mockResolvedValue(true);
  let locate!: (position: Position) => void;
  const search = new Promise<Position>((resolve) => (locate = resolve));
  jest.spyOn(geolocation, 'getCurrentPosition').mockReturnValue(search);

  let navigation!: NavigationProp<RouteParams>;
  let press!: () => void;
  // Each render hands out the current `navigation` and `toggleCheckIn`, so the test calls the
  // latest closures.
  const Control = () => {
    navigation = useNavigation();
    const { toggleCheckIn, refusalDialog } = useCheckIn(place);
    press = toggleCheckIn;
    return refusalDialog;
  };
  await renderScreen(Control, {
    name: 'itemFullInformation',
    params: { itemID: 1 },
    reducers: { ...itemDetail.reducers, currentUser: () => signedInUser },
  });
  // Hidden elements count too, so a null result means that the dialog is not rendered, and not
  // merely covered by another screen.
  const dialogButton = () => screen.queryByRole('button', { name: 'Okay', includeHiddenElements: true });

  await act(() => press());
  await settle();
  await act(() => navigation.navigate('main'));
  // About 100 km from `spot`, so the small accuracy radius of 5 cannot make the user count as
  // near.
  locate({ coords: { latitude: 45, longitude: 4, accuracy: 5 }, isApproximate: false });
  await settle();
  expect(dialogButton()).toBeNull();
  await act(() => navigation.goBack());
  expect(dialogButton()).not.toBeNull();
});
