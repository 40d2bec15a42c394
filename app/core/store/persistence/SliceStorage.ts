import type { KeyValueStore } from '@/platform/keyValueStore';
import type { SecretStore } from '@/platform/secretStore';

import type { StateEncoding } from './stateEncoding';

/** Where one slice of the state lies on the device: a text in its storage's entry, and maybe more beside it. */
export type SliceStorage<Slice> = {
  /** Undefined when the text is damaged. Rejects when the device can't be read: then nothing may be written. */
  read(text: string): Promise<Slice | undefined>;
  /** Takes the slice's new value and returns its text. What lies beside it waits for `write`. */
  change(slice: Slice): string;
  /** Rejects when the device refuses; the next call then writes what is still missing. */
  write(): Promise<void>;
};

export type DeviceStores = { keyValueStore: KeyValueStore; secretStore: SecretStore };

export type CreateSliceStorage<Slice> = (
  name: string,
  device: DeviceStores,
  encoding: StateEncoding,
) => SliceStorage<Slice>;
