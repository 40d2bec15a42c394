import { DeviceAssociation } from '@/core/devices/DeviceAssociation';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';

/** The device must be unregistered, or its next user gets the former one's notifications. */
export const freeDeviceFromUser = async (api: AuthenticatedApiClient) => {
  try {
    await new DeviceAssociation(api).dissociate();
  } catch (failure) {
    // A user whose session has expired can no longer unregister the device, which must not block the logout.
    if (api.authenticationToken && ifIsNetworkRequestFailedError(failure)) throw failure;
  }
};
