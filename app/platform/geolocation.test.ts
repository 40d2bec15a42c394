/*
 * Runs position requests against a mocked expo-location, to check when the permission prompt
 * appears and which accuracy is requested. The mocks are shared by all tests, so each test sets
 * the answers that it depends on.
 */
import * as Location from 'expo-location';

import { geolocation } from './geolocation';

// The provider status is empty by default. Only an explicit `networkAvailable: false` calls for
// GPS, so this default leads to balanced accuracy.
jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getProviderStatusAsync: jest.fn(async () => ({})),
  getCurrentPositionAsync: jest.fn(),
}));

/**
 * This lies within the demo city's streets, so `withDemoPosition` doesn't replace it.
 */
const position = { coords: { latitude: 45.76, longitude: 4.83 } };

const permission = (status: string) => ({ status, granted: status === 'granted' });

// Code 1 is the refused permission. In the last row the prompt would be granted, which shows that
// a known denial fails without asking.
test.each([
  { known: 'granted', answer: 'denied', isAsked: false, result: position },
  { known: 'undetermined', answer: 'granted', isAsked: true, result: position },
  { known: 'undetermined', answer: 'denied', isAsked: true, result: { code: 1 } },
  { known: 'denied', answer: 'granted', isAsked: false, result: { code: 1 } },
])('prompts for the permission only when it is undetermined: $known, then $answer', async (example) => {
  const { known, answer, isAsked, result } = example;
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(permission(known) as never);
  const request = jest.mocked(Location.requestForegroundPermissionsAsync);
  // The reset also clears the call count, which would otherwise include prompts from earlier rows.
  request.mockReset().mockResolvedValue(permission(answer) as never);
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue(position as never);

  expect(await geolocation.getCurrentPosition().catch((error: unknown) => error)).toMatchObject(result);
  expect(request).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

test('uses GPS when network location is off, and shows no dialog to enable it', async () => {
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(permission('granted') as never);
  const getPosition = jest.mocked(Location.getCurrentPositionAsync);
  for (const networkAvailable of [true, false]) {
    jest.mocked(Location.getProviderStatusAsync).mockResolvedValue({ networkAvailable } as never);
    await geolocation.getCurrentPosition();
  }
  // Only the last two calls belong to this loop, as the mock may still hold those of earlier
  // tests.
  expect(getPosition.mock.calls.slice(-2)).toEqual([
    [{ accuracy: Location.Accuracy.Balanced, mayShowUserSettingsDialog: false }],
    [{ accuracy: Location.Accuracy.High, mayShowUserSettingsDialog: false }],
  ]);
});
