import type { DeviceStores, SliceStorage } from './SliceStorage';
import type { StateEncoding } from './stateEncoding';

/** Keeps a slice as one text: each change writes all of it. */
export const wholeSlice = <Slice>(
  _name: string,
  _device: DeviceStores,
  encoding: StateEncoding,
): SliceStorage<Slice> => ({
  read: async (text) => encoding.fromText<Slice>(text),
  change: (slice) => encoding.toText(slice),
  write: async () => undefined,
});
