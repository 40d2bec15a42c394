import type { HeaderValues } from '../http/ApiHeaders';

/** These actions are replayed with the signed-in user's token. */
export const ACTION_API_TYPE_USER = 'ACTION_API_TYPE_USER';
/** These actions are replayed with the app token. */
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

/** This is a queued write as it is persisted. */
export type OfflineApiAction = {
  api: OfflineApiRequest;
  /** This counts the failed replays so far. */
  retries: number;
  /** This is null when nobody was signed in, and missing in actions that older app versions stored. */
  userID?: string | null;
};

/** Validates an action that was read from storage. */
export const isOfflineApiAction = (stored: Partial<OfflineApiAction> | null): stored is OfflineApiAction =>
  typeof stored?.api?.endpoint === 'string' &&
  METHODS.includes(stored.api.method) &&
  typeof stored.retries === 'number';
