import type { ApiClient } from '../http/ApiClient';
import { devicesURL } from '../http/apiURLs';
import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import type { AppToken } from '../user/AppToken';

type DeviceRecord = { id: number };

export class DevicesAPI {
  static forApiWithToken(token?: Pick<AppToken, 'access_token'> | null) {
    const api = new AuthenticatedApiClient();
    // The device endpoints expect the app token without "Bearer".
    api.authorization = token?.access_token;
    return new DevicesAPI(api);
  }

  constructor(private readonly api: Pick<ApiClient, 'get' | 'post' | 'put'>) {}

  async create(identifier: string, device_type_id: number, player_id?: string): Promise<DeviceRecord> {
    const { json } = await this.api.post(devicesURL, { identifier, device_type_id, player_id });
    return json.data;
  }

  async update(id: number, player_id?: string): Promise<DeviceRecord> {
    const { json } = await this.api.put(`${devicesURL}/${id}`, { player_id });
    return json.data;
  }

  async get(identifier: string): Promise<DeviceRecord | undefined> {
    const { json } = await this.api.get(`${devicesURL}?search=${identifier}&searchFields=identifier`);
    return json.data[0];
  }
}
