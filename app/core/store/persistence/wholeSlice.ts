import type { DeviceStores, SliceStorage } from './SliceStorage';
import type { StateEncoding } from './stateEncoding';

/** Persists a slice as one string, so every change rewrites all of it. */
export const wholeSlice = <Slice>(
  _name: string,
  _device: DeviceStores,
  encoding: StateEncoding,
): SliceStorage<Slice> => ({
  read: async (text) => encoding.fromText<Slice>(text),
  change: (slice) => encoding.toText(slice),
  write: async () => undefined,
});
