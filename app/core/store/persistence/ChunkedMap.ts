import { Map as ImmutableMap } from 'immutable';

import type { KeyValueStore } from '@/platform/keyValueStore';

import type { StateEncoding } from './stateEncoding';

/** Records that share an entry of the device: with 4 KB each, a change to one of them writes 64 KB. */
const CHUNK_SIZE = 16;

type ID = number | string;
export type Records = ImmutableMap<ID, unknown>;

/** Keeps a big map on the device in many small entries, so that a change writes the few records around it. */
export class ChunkedMap {
  /** The map as the device has it, once every chunk in `changedChunks` is written. */
  private records: Records = ImmutableMap();
  private readonly chunkOfID = new Map<ID, number>();
  private readonly chunks: Set<ID>[] = [];
  private readonly changedChunks = new Set<number>();

  constructor(
    private readonly name: string,
    private readonly store: KeyValueStore,
    private readonly encoding: StateEncoding,
  ) {}

  /** How many entries may be there. An empty one may be missing. */
  get size() {
    return this.chunks.length;
  }

  /** A damaged chunk costs its own records only, and stays as it is until others need its place. */
  async read(size: number, onDamage: () => void): Promise<Records> {
    const readChunk = async (_: unknown, chunk: number): Promise<[ID, unknown][]> => {
      const text = await this.store.getItem(this.entry(chunk));
      try {
        return text === null ? [] : (this.encoding.fromText(text) as [ID, unknown][]);
      } catch {
        onDamage();
        return [];
      }
    };
    const chunks = await Promise.all(Array.from({ length: size }, readChunk));
    chunks.forEach((records, chunk) => {
      this.chunks[chunk] = new Set(records.map(([id]) => id));
      records.forEach(([id]) => this.chunkOfID.set(id, chunk));
    });
    this.records = ImmutableMap(chunks.flat());
    return this.records;
  }

  /** Notes which chunks differ from the device when the map has become `next`. */
  compare(next: Records) {
    next.forEach((record, id) => {
      const before = this.records.get(id);
      if (before === record) return;
      const chunk = this.chunkOfID.get(id);
      if (chunk === undefined) this.place(id);
      // An answer that was fetched again is a new object with the same content.
      else if (this.encoding.toText(before) !== this.encoding.toText(record)) this.changedChunks.add(chunk);
    });
    if (this.chunkOfID.size > next.size) {
      for (const id of this.chunkOfID.keys()) if (!next.has(id)) this.remove(id);
    }
    this.records = next;
  }

  async write() {
    for (const chunk of this.changedChunks) {
      const ids = [...(this.chunks[chunk] ?? [])];
      if (ids.length === 0) await this.store.removeItem(this.entry(chunk));
      else {
        const text = this.encoding.toText(ids.map((id) => [id, this.records.get(id)]));
        await this.store.setItem(this.entry(chunk), text);
      }
      this.changedChunks.delete(chunk);
    }
    while (this.chunks.at(-1)?.size === 0) this.chunks.pop();
  }

  private entry(chunk: number) {
    return `${this.name}.${chunk}`;
  }

  private place(id: ID) {
    const roomy = this.chunks.findIndex((ids) => ids.size < CHUNK_SIZE);
    const chunk = roomy === -1 ? this.chunks.push(new Set()) - 1 : roomy;
    this.chunks[chunk]?.add(id);
    this.chunkOfID.set(id, chunk);
    this.changedChunks.add(chunk);
  }

  private remove(id: ID) {
    const chunk = this.chunkOfID.get(id);
    if (chunk === undefined) return;
    this.chunks[chunk]?.delete(id);
    this.chunkOfID.delete(id);
    this.changedChunks.add(chunk);
  }
}
