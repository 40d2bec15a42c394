import type { KeyValueStore } from '@/platform/keyValueStore';
import type { SecretStore } from '@/platform/secretStore';

import type { StateEncoding } from './stateEncoding';

/** Persists one slice of the state, as a line in its storage's entry and optionally in further entries. */
export type SliceStorage<Slice> = {
  /** Resolves to undefined for corrupt data. Rejects when storage is unreadable, and then nothing may be written. */
  read(text: string): Promise<Slice | undefined>;
  /** Takes the slice's new value and returns its line. Further entries are not written until `write`. */
  change(slice: Slice): string;
  /** Rejects when storage fails. The next call then writes what is still missing. */
  write(): Promise<void>;
};

export type DeviceStores = { keyValueStore: KeyValueStore; secretStore: SecretStore };

export type CreateSliceStorage<Slice> = (
  name: string,
  device: DeviceStores,
  encoding: StateEncoding,
) => SliceStorage<Slice>;
