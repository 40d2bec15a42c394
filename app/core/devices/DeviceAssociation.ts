import type { ApiClient } from '../http/ApiClient';
import { devicesURL } from '../http/apiURLs';
import { CurrentDeviceStorage } from './CurrentDeviceStorage';

/** Links this device to the user whose token the client sends, so that their push notifications reach it. */
export class DeviceAssociation {
  constructor(
    private readonly api: Pick<ApiClient, 'patch'>,
    private readonly storage: Pick<CurrentDeviceStorage, 'getCurrentDevice'> = new CurrentDeviceStorage(),
  ) {}

  associate() {
    return this.change('associate');
  }

  dissociate() {
    return this.change('dissociate');
  }

  private async change(change: 'associate' | 'dissociate'): Promise<number> {
    const device = await this.storage.getCurrentDevice();
    if (!device) throw new Error('There is not a current device player ID set!');
    const url = `${devicesURL}/${device.deviceID}/users/auth/${change}`;
    await this.api.patch(url);
    return device.deviceID;
  }
}
