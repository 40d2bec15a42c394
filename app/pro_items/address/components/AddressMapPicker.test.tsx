/*
 * Answers the address lookup of a map point by hand, once while the picker is mounted and once
 * after it has unmounted, and checks that only the first answer is reported.
 */
import { act, render, screen } from '@testing-library/react-native';

import { getAddressFromLocation } from '@/core/location/locationApi';
import { InEnglish } from '@/localisation/localeFixtures';

import { AddressMapPicker } from './AddressMapPicker';

jest.mock('@/core/location/locationApi', () => ({ getAddressFromLocation: jest.fn() }));
jest.mock('@/map/components/ItemsMap', () => ({ ItemsMap: () => null }));
jest.mock('@/screen/network/useInternetCheck', () => ({ useInternetCheck: () => ({ hasInternet: true }) }));
jest.mock('@/ui/forms/address/AddressSearchInput', () => ({ AddressSearchInput: () => null }));

test.each([true, false])('reports a found address while the form is open: %s', async (isOpen) => {
  let respond = () => {};
  // The executor of a promise runs at once, so respond is already the real one when the picker
  // renders, and the test decides when the answer comes.
  const response = new Promise<{ results: [] }>((resolve) => (respond = () => resolve({ results: [] })));
  jest.mocked(getAddressFromLocation).mockReturnValue(response);
  const onEvent = jest.fn();
  await render(<AddressMapPicker latitude="45.7" longitude="4.8" fromMap onEvent={onEvent} />, {
    wrapper: InEnglish,
  });
  if (!isOpen) await screen.unmount();
  await act(async () => respond());
  // An empty list of results is an answer too, and is reported as a point without a result.
  expect(onEvent).toHaveBeenCalledTimes(isOpen ? 1 : 0);
});
