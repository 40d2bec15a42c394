/*
 * Checks the distance to a point and the errors when no position can be had. Only the alert and
 * the device's geolocation are mocked, so the permission checks and the calculation run for real.
 */
import { alert } from '@/platform/alert';
import { geolocation } from '@/platform/geolocation';

import { NoUserLocationError, UserLocationService } from './UserLocationService';

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/geolocation', () => ({
  geolocation: {
    requestPermission: jest.fn(),
    checkServicesEnabled: jest.fn(),
    getCurrentPosition: jest.fn(),
  },
}));

const { requestPermission, checkServicesEnabled, getCurrentPosition } = jest.mocked(geolocation);
const lyon = { latitude: 45.764, longitude: 4.8357 };
const distance = (offersSettings?: boolean) =>
  UserLocationService.default('en', offersSettings).straightLineDistanceTo(lyon);

/**
 * Answers the next alerts by pressing the button with this label at once. An alert without such a
 * button stays unanswered.
 */
const press = (label: string) =>
  jest.mocked(alert).mockImplementation((_title, _message, buttons) => {
    buttons?.find(({ text }) => text === label)?.onPress?.();
  });

// The reset also removes the implementations, including that of `press`, so the defaults for a
// working device are set again before each test.
beforeEach(() => {
  jest.resetAllMocks();
  requestPermission.mockResolvedValue(true);
  checkServicesEnabled.mockResolvedValue(true);
  getCurrentPosition.mockResolvedValue({ coords: { ...lyon, latitude: 46.764, accuracy: 10 } });
});

test("measures from the user's position", async () => {
  // The mocked position lies exactly one degree of latitude north of the point, which is about 111
  // km.
  expect(await distance()).toBe(111194.93);
  expect(alert).not.toHaveBeenCalled();
});

test('distinguishes an unavailable position from a denied permission', async () => {
  getCurrentPosition.mockRejectedValue(new Error('No satellites'));
  await expect(distance()).rejects.toBeInstanceOf(NoUserLocationError);
  requestPermission.mockResolvedValue(false);
  await expect(distance()).rejects.not.toBeInstanceOf(NoUserLocationError);
});

describe('with the location services off', () => {
  beforeEach(() => {
    // The services count as on only for a call that asks for the dialog, as if the user had
    // switched them on there.
    checkServicesEnabled.mockImplementation(async (options) => !!options?.showDialog);
  });

  test('continues once the user has switched them on', async () => {
    press('Settings');
    expect(await distance()).toBe(111194.93);
  });

  test('rejects when the user cancels, or when the dialog is disabled', async () => {
    press('Cancel');
    await expect(distance()).rejects.not.toBeInstanceOf(NoUserLocationError);
    expect(alert).toHaveBeenCalledTimes(1);
    await expect(distance(false)).rejects.not.toBeInstanceOf(NoUserLocationError);
    // The count is still 1, so the second attempt has shown no alert.
    expect(alert).toHaveBeenCalledTimes(1);
    expect(getCurrentPosition).not.toHaveBeenCalled();
  });
});
