import { device, type Device } from '@/platform/device';

import { ApiResponse } from '../http/ApiResponse';
import { createLogErrorInBugsnag } from '../reporting/createLogErrorInBugsnag';
import type { AppToken } from '../user/AppToken';
import { type CurrentDevice, CurrentDeviceStorage } from './CurrentDeviceStorage';
import { DevicesAPI } from './DevicesAPI';

const logError = createLogErrorInBugsnag('Notifications Device Registration Error');

const IOS_DEVICE = 0;
const OTHER_DEVICE = 1;

const isAlreadyRegistered = (failure: unknown) =>
  failure instanceof ApiResponse &&
  failure.status === 422 &&
  Number.parseInt(failure.json?.errors?.identifier?.[0]?.code, 10) === 4221;

/** Registers this device and its push player id with the server. */
export class DeviceRegistrar {
  static forApiWithToken(token?: Pick<AppToken, 'access_token'> | null) {
    return new DeviceRegistrar(DevicesAPI.forApiWithToken(token));
  }

  constructor(
    private readonly api: Pick<DevicesAPI, 'create' | 'update' | 'get'>,
    private readonly storage: Pick<
      CurrentDeviceStorage,
      'getCurrentDevice' | 'setCurrentDevice'
    > = new CurrentDeviceStorage(),
    private readonly thisDevice: Pick<Device, 'getUniqueId' | 'systemName'> = device,
  ) {}

  /** Sends a request only when the device or the player id is new. */
  async create(playerID?: string): Promise<CurrentDevice | undefined> {
    const current = await this.storage.getCurrentDevice();
    if (current && (!playerID || playerID === current.playerID)) return current;
    return this.send(current, playerID);
  }

  async updateOrCreate(playerID?: string): Promise<CurrentDevice | undefined> {
    return this.send(await this.storage.getCurrentDevice(), playerID);
  }

  private async send(current: CurrentDevice | null | undefined, playerID?: string) {
    const deviceID = current ? await this.update(current.deviceID, playerID) : await this.register(playerID);
    // If storage fails, the next launch registers again and gets the same id.
    return this.storage.setCurrentDevice({ deviceID, playerID }).catch(() => undefined);
  }

  private async update(deviceID: number, playerID?: string) {
    try {
      await this.api.update(deviceID, playerID);
      return deviceID;
    } catch (failure) {
      logError(failure, "Can't update device in the WS", { device_id: deviceID, player_id: playerID });
      throw failure;
    }
  }

  private async register(playerID?: string) {
    const identifier = await this.thisDevice.getUniqueId();
    const deviceType = /^(iOS|iPhone OS)$/.test(this.thisDevice.systemName) ? IOS_DEVICE : OTHER_DEVICE;
    try {
      return await this.createOrFind(identifier, deviceType, playerID);
    } catch (failure) {
      const details = { identifier, device_type: deviceType, player_id: playerID };
      logError(failure, "Can't create device in the WS", details);
      throw failure;
    }
  }

  private async createOrFind(identifier: string, deviceType: number, playerID?: string) {
    try {
      return (await this.api.create(identifier, deviceType, playerID)).id;
    } catch (failure) {
      if (!isAlreadyRegistered(failure)) throw failure;
      const known = await this.api.get(identifier);
      if (!known) throw failure;
      // The app was reinstalled, which gave it a new player id.
      if (playerID) await this.api.update(known.id, playerID);
      return known.id;
    }
  }
}
