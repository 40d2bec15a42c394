import { otherTabs } from '@/platform/otherTabs';

import { likeInitial } from './likeInitial';
import type { CreateSliceStorage, DeviceStores, SliceStorage } from './SliceStorage';
import { createStateEncoding, type RecordFactory } from './stateEncoding';

/** This describes which slices are persisted under one storage key. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- Storages of all kinds of slices stand in one list.
export type StorageConfig<Slices extends object = any> = {
  /** This is the storage key, and the prefix of the keys of any further entries. */
  name: string;
  /** The persisted slices are nested under this key of the state. Without it they are top-level slices. */
  within?: string;
  slices: { [Slice in keyof Slices]?: CreateSliceStorage<Slices[Slice]> };
  /** Every Immutable `Record` type that the slices contain must be listed here. */
  records?: readonly RecordFactory[];
  /** A large storage is restored behind the first screen. Actions wait for it. */
  isLarge?: boolean;
  version?: number;
  /** Each migration is keyed by the version that it upgrades to. */
  migrations?: { [version: number]: (restored: Partial<Slices>) => Partial<Slices> };
};

export type ReportProblem = (problem: string, storage: string, error?: unknown) => void;

export type Slices = { [slice: string]: unknown };

const parseEntry = (entry: string) => {
  const [version = '', ...lines] = entry.split('\n');
  const texts = new Map<string, string>();
  for (const line of lines) {
    const nameEnd = line.indexOf(' ');
    texts.set(line.slice(0, nameEnd), line.slice(nameEnd + 1));
  }
  return { version, texts };
};

/**
 * Restores a group of slices from storage, and writes the ones that change.
 *
 * The entry's first line is the version, followed by one line per slice with its name and its encoded value. A
 * write therefore encodes only the changed slices, and corruption loses only the affected lines.
 */
export class StateStorage {
  readonly name: string;
  private readonly sliceStorages: Map<string, SliceStorage<unknown>>;
  /** These are the stored lines by slice name, including lines that could not be decoded. */
  private readonly texts = new Map<string, string>();
  /** These are the slice values that `texts` and `sliceStorages` currently reflect. */
  private known: Slices = {};
  private readonly unwrittenLines = new Set<string>();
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

  /** Resolves to the stored slices. Rejects when storage is unreadable, and then nothing may be written. */
  async read(initial: Slices): Promise<Slices> {
    this.known = initial;
    const entry = await this.device.keyValueStore.getItem(this.name);
    if (entry === null) return {};
    const { version, texts } = parseEntry(entry);
    if (!/^\d+$/.test(version)) {
      this.report('Damaged state', this.name);
      return {};
    }
    texts.forEach((text, slice) => this.texts.set(slice, text));

    const restored: Slices = {};
    const readSlice = async ([slice, sliceStorage]: [string, SliceStorage<unknown>]) => {
      const text = this.texts.get(slice);
      const value = text === undefined ? undefined : await sliceStorage.read(text);
      if (value !== undefined) restored[slice] = value;
    };
    await Promise.all(Array.from(this.sliceStorages, readSlice));
    const migrated = this.migrate(restored, Number(version));
    return Object.fromEntries(
      Object.entries(migrated)
        .map(([slice, value]) => [slice, likeInitial(value, initial[slice])])
        .filter(([, value]) => value !== undefined),
    );
  }

  needsWriting(slices: Slices): boolean {
    if (!this.isWritten) return true;
    for (const slice of this.sliceStorages.keys()) if (slices[slice] !== this.known[slice]) return true;
    return false;
  }

  /** Rejects when storage fails. The next call then writes what is still missing. */
  async write(slices: Slices) {
    for (const [slice, sliceStorage] of this.sliceStorages) {
      if (slices[slice] !== this.known[slice]) this.change(slice, sliceStorage, slices[slice]);
    }
    this.known = slices;
    this.isWritten = false;

    const sliceStorages = await Promise.allSettled(
      Array.from(this.sliceStorages.values(), (sliceStorage) => sliceStorage.write()),
    );
    if (this.unwrittenLines.size > 0) await otherTabs.exclusively(this.name, () => this.writeEntry());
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
      // Unmigrated lines must not be written under the new version.
      this.texts.clear();
      return {};
    }
    // A slice that a migration changed differs from this value, so it gets written.
    this.known = { ...this.known, ...restored };
    return migrated;
  }

  private change(slice: string, sliceStorage: SliceStorage<unknown>, value: unknown) {
    try {
      const text = sliceStorage.change(value);
      if (text === this.texts.get(slice)) return;
      this.texts.set(slice, text);
      this.unwrittenLines.add(slice);
    } catch (error) {
      // One slice that can't be encoded must not keep the others from being persisted.
      this.report(`The slice ${slice} can't be kept`, this.name, error);
    }
  }

  /** Unchanged lines are taken from storage, or this would undo another browser tab's sign-in or logout. */
  private async writeEntry() {
    const { keyValueStore } = this.device;
    const version = String(this.config.version ?? 0);
    const stored = parseEntry((await keyValueStore.getItem(this.name)) ?? '');
    const lines = [version];
    for (const slice of this.sliceStorages.keys()) {
      const keepsStored = stored.version === version && !this.unwrittenLines.has(slice);
      const text = (keepsStored ? stored.texts : this.texts).get(slice);
      if (text !== undefined) lines.push(`${slice} ${text}`);
    }
    await keyValueStore.setItem(this.name, lines.join('\n'));
    this.unwrittenLines.clear();
  }
}
