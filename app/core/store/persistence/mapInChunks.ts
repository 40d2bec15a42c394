import { Map as ImmutableMap } from 'immutable';

import type { DeviceStores, SliceStorage } from './SliceStorage';
import type { StateEncoding } from './stateEncoding';

/** Records that share an entry of the device: with 4 KB each, a change to one of them writes 64 KB. */
const CHUNK_SIZE = 16;

/**
 * Keeps a big map from id to record in many small entries, so that a change writes only the few records around it.
 * The order of the map is lost.
 */
export const mapInChunks = <ID, Item>(
  name: string,
  { keyValueStore }: DeviceStores,
  encoding: StateEncoding,
): SliceStorage<ImmutableMap<ID, Item>> => {
  /** The map as the device has it, once every chunk in `changedChunks` is written. */
  let records = ImmutableMap<ID, Item>();
  const chunkOfID = new Map<ID, number>();
  /** The ids in each chunk. */
  const chunks: Set<ID>[] = [];
  const changedChunks = new Set<number>();

  const entryOf = (chunk: number) => `${name}.${chunk}`;

  /** A damaged chunk costs its own records only, and stays as it is until others take its place. */
  const readChunk = async (chunk: number): Promise<[ID, Item][]> => {
    const text = await keyValueStore.getItem(entryOf(chunk));
    return text === null ? [] : (encoding.fromText<[ID, Item][]>(text) ?? []);
  };

  const add = (id: ID) => {
    const withSpace = chunks.findIndex((ids) => ids.size < CHUNK_SIZE);
    const chunk = withSpace === -1 ? chunks.length : withSpace;
    (chunks[chunk] ??= new Set()).add(id);
    chunkOfID.set(id, chunk);
    changedChunks.add(chunk);
  };

  const remove = (id: ID, chunk: number) => {
    chunks[chunk]?.delete(id);
    chunkOfID.delete(id);
    changedChunks.add(chunk);
  };

  return {
    async read(text) {
      const count = encoding.fromText<number>(text);
      if (count === undefined) return undefined;
      const entries = await Promise.all(Array.from({ length: count }, (_, chunk) => readChunk(chunk)));
      entries.forEach((chunkEntries, chunk) => {
        chunks[chunk] = new Set(chunkEntries.map(([id]) => id));
        for (const [id] of chunkEntries) chunkOfID.set(id, chunk);
      });
      records = ImmutableMap(entries.flat());
      return records;
    },

    change(next) {
      const previous = records;
      records = next;
      next.forEach((record, id) => {
        const before = previous.get(id);
        if (before === record) return;
        const chunk = chunkOfID.get(id);
        if (chunk === undefined) add(id);
        // What was fetched again is a new object, mostly with the same content.
        else if (encoding.toText(before) !== encoding.toText(record)) changedChunks.add(chunk);
      });
      if (chunkOfID.size > next.size) {
        for (const [id, chunk] of chunkOfID) if (!next.has(id)) remove(id, chunk);
      }
      while (chunks.at(-1)?.size === 0) chunks.pop();
      return encoding.toText(chunks.length);
    },

    async write() {
      for (const chunk of changedChunks) {
        const ids = [...(chunks[chunk] ?? [])];
        const text = encoding.toText(ids.map((id) => [id, records.get(id)]));
        await (ids.length > 0
          ? keyValueStore.setItem(entryOf(chunk), text)
          : keyValueStore.removeItem(entryOf(chunk)));
        changedChunks.delete(chunk);
      }
    },
  };
};
