import type { HeaderValues } from '../http/ApiHeaders';

/** Replayed in the name of the signed-in user. */
export const ACTION_API_TYPE_USER = 'ACTION_API_TYPE_USER';
/** Replayed in the name of the app. */
export const ACTION_API_TYPE_CLIENT_APP = 'ACTION_API_TYPE_CLIENT_APP';

export type ActionApiType = typeof ACTION_API_TYPE_USER | typeof ACTION_API_TYPE_CLIENT_APP;

const METHODS = ['post', 'put', 'patch', 'delete'] as const;
export type WriteMethod = (typeof METHODS)[number];

export type OfflineApiRequest = {
  method: WriteMethod;
  endpoint: string;
  body: object;
  headers: HeaderValues;
  type: ActionApiType;
};

/** A write that waits for the network. */
export type OfflineApiAction = {
  api: OfflineApiRequest;
  /** How often it was put back after a failed replay. */
  retries: number;
  /** Whose it is. Absent in what older versions of the app have stored, null when nobody was signed in. */
  userID?: string | null;
};

/** Judges what the device holds. */
export const isOfflineApiAction = (stored: Partial<OfflineApiAction> | null): stored is OfflineApiAction =>
  typeof stored?.api?.endpoint === 'string' &&
  METHODS.includes(stored.api.method) &&
  typeof stored.retries === 'number';
