/** Names a record, or whatever else a write changes on its own. The kind keeps equal ids apart. */
export type RecordKey = string;

export const recordKey = (kind: string, ...ids: (number | string)[]): RecordKey => [kind, ...ids].join(' ');

/** `promiseMiddleware` fills this in. */
export type Overtaken = { newerInStore?: ReadonlySet<RecordKey> };

/**
 * Returns true when one of these was being changed while a response was on its way. The server may have built the
 * response before it got that change, so a reducer keeps what the store has.
 */
export const isNewerInStore = ({ newerInStore }: Overtaken, ...keys: RecordKey[]) =>
  keys.some((key) => newerInStore?.has(key));
