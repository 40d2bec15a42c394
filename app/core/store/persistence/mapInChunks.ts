import { Map as ImmutableMap } from 'immutable';

import { compactJSON } from '@/platform/compactJSON';

import type { DeviceStores, SliceStorage } from './SliceStorage';
import type { StateEncoding } from './stateEncoding';

/** This many records share a storage entry. At 4 KB per record, changing one of them writes 64 KB. */
const CHUNK_SIZE = 16;

/**
 * Persists a large map of records in many small entries, so that a change rewrites only its own chunk. The order of
 * the map is not preserved.
 */
export const mapInChunks = <ID, Item>(
  name: string,
  { keyValueStore }: DeviceStores,
  encoding: StateEncoding,
): SliceStorage<ImmutableMap<ID, Item>> => {
  /** Storage holds this map once every chunk in `changedChunks` has been written. */
  let records = ImmutableMap<ID, Item>();
  const chunkOfID = new Map<ID, number>();
  /** Each set holds the ids of one chunk. */
  const chunks: Set<ID>[] = [];
  const changedChunks = new Set<number>();

  const entryOf = (chunk: number) => `${name}.${chunk}`;

  /** A corrupt chunk loses only its own records, and stays in storage until new records overwrite it. */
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
        // A refetched record is a new object, but usually has the same content.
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
          ? keyValueStore.setItem(entryOf(chunk), compactJSON(text))
          : keyValueStore.removeItem(entryOf(chunk)));
        changedChunks.delete(chunk);
      }
    },
  };
};
