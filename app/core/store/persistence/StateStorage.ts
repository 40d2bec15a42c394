import type { CreateSliceStorage, DeviceStores, SliceStorage } from './SliceStorage';
import { createStateEncoding, type RecordFactory } from './stateEncoding';

/** What is kept of the state under one name of the device's store. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- Storages of all kinds of slices stand in one list.
export type StorageConfig<Slices extends object = any> = {
  /** The name of the entry; the names of what lies beside it begin with it. */
  name: string;
  /** The slice of the state that has the kept slices in it; without it they are the state's own. */
  within?: string;
  slices: { [Slice in keyof Slices]?: CreateSliceStorage<Slices[Slice]> };
  /** The kinds of immutable records that the slices hold. */
  records?: readonly RecordFactory[];
  version?: number;
  /** By the version that each leads to. They take what the device had and return what the app needs. */
  migrations?: { [version: number]: (restored: Partial<Slices>) => Partial<Slices> };
};

export type ReportProblem = (problem: string, storage: string, error?: unknown) => void;

export type Slices = { [slice: string]: unknown };

/**
 * Reads some slices of the state from the device, and writes what has changed of them.
 *
 * The entry holds the version in its first line, then a line for each slice: its name and its text. So a write
 * encodes the changed slices only, and damage costs no more than the lines it is in.
 */
export class StateStorage {
  readonly name: string;
  private readonly sliceStorages: Map<string, SliceStorage<unknown>>;
  /** What the device has, also of slices that couldn't be understood. */
  private readonly texts = new Map<string, string>();
  /** The slices that `texts` and the sliceStorages stand for. */
  private known: Slices = {};
  private isEntryWritten = true;
  private isWritten = true;

  constructor(
    private readonly config: StorageConfig,
    private readonly device: DeviceStores,
    private readonly report: ReportProblem,
  ) {
    this.name = config.name;
    const encoding = createStateEncoding(config.records ?? [], () => report('Damaged state', this.name));
    this.sliceStorages = new Map(
      Object.entries(config.slices).flatMap(([slice, createStorage]) =>
        createStorage ? [[slice, createStorage(`${this.name}.${slice}`, device, encoding)]] : [],
      ),
    );
  }

  /** Resolves with the slices that the device has. Rejects when it can't be read: then nothing may be written. */
  async read(initial: Slices): Promise<Slices> {
    this.known = initial;
    const entry = await this.device.keyValueStore.getItem(this.name);
    if (entry === null) return {};
    const [version = '', ...lines] = entry.split('\n');
    if (!/^\d+$/.test(version)) {
      this.report('Damaged state', this.name);
      return {};
    }
    for (const line of lines) {
      const nameEnd = line.indexOf(' ');
      this.texts.set(line.slice(0, nameEnd), line.slice(nameEnd + 1));
    }

    const restored: Slices = {};
    const readSlice = async ([slice, sliceStorage]: [string, SliceStorage<unknown>]) => {
      const text = this.texts.get(slice);
      const value = text === undefined ? undefined : await sliceStorage.read(text);
      if (value !== undefined) restored[slice] = value;
    };
    await Promise.all(Array.from(this.sliceStorages, readSlice));
    return this.migrate(restored, Number(version));
  }

  needsWriting(slices: Slices): boolean {
    if (!this.isWritten) return true;
    for (const slice of this.sliceStorages.keys()) if (slices[slice] !== this.known[slice]) return true;
    return false;
  }

  /** Rejects when the device refuses; the next call then writes what is still missing. */
  async write(slices: Slices) {
    for (const [slice, sliceStorage] of this.sliceStorages) {
      if (slices[slice] !== this.known[slice]) this.change(slice, sliceStorage, slices[slice]);
    }
    this.known = slices;
    this.isWritten = false;

    const sliceStorages = await Promise.allSettled(
      Array.from(this.sliceStorages.values(), (sliceStorage) => sliceStorage.write()),
    );
    if (!this.isEntryWritten) {
      await this.device.keyValueStore.setItem(this.name, this.composeEntry());
      this.isEntryWritten = true;
    }
    const failure = sliceStorages.find((result) => result.status === 'rejected');
    if (failure) throw failure.reason;
    this.isWritten = true;
  }

  private migrate(restored: Slices, version: number): Slices {
    const { migrations = {}, version: currentVersion = 0 } = this.config;
    let migrated = restored;
    try {
      for (let next = version + 1; next <= currentVersion; next++) {
        migrated = migrations[next]?.(migrated) ?? migrated;
      }
    } catch (error) {
      this.report('Failed migration of the state', this.name, error);
      // In the old form they must not get into an entry of the new version.
      this.texts.clear();
      return {};
    }
    // What a migration has changed differs from this, so it gets written.
    this.known = { ...this.known, ...restored };
    return migrated;
  }

  private change(slice: string, sliceStorage: SliceStorage<unknown>, value: unknown) {
    try {
      const text = sliceStorage.change(value);
      if (text === this.texts.get(slice)) return;
      this.texts.set(slice, text);
      this.isEntryWritten = false;
    } catch (error) {
      // One slice with a value that has no text must not cost the others.
      this.report(`The slice ${slice} can't be kept`, this.name, error);
    }
  }

  private composeEntry(): string {
    const lines = [String(this.config.version ?? 0)];
    for (const slice of this.sliceStorages.keys()) {
      const text = this.texts.get(slice);
      if (text !== undefined) lines.push(`${slice} ${text}`);
    }
    return lines.join('\n');
  }
}
