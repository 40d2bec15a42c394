import { CurrentDeviceStorage } from '@/core/devices/CurrentDeviceStorage';
import { deviceNotificationsURL } from '@/core/http/apiURLs';

/** Resolves to a URL under this device's notifications, and rejects until the device has been registered. */
export const deviceEndpoint = async (path: string) => {
  const device = await new CurrentDeviceStorage().getCurrentDevice();
  if (!device) throw new Error('There is not current device');
  return `${deviceNotificationsURL}/${device.deviceID}/${path}`;
};
