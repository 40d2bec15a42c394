import { type CacheEntry, CacheStorage } from './CacheStorage';

type ID = number | string;
type Entities<Entity> = Record<ID, Entity>;

/** Persists a list of server records by id. Lists come back sorted by id, provided that the ids are integers. */
// Each feature knows its own record type, and must treat stored data as outside input.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class Cache<Entity extends { id: ID } = any> {
  private lastChange: Promise<unknown> = Promise.resolve();
  private timesCleared = 0;
  private timesEdited = 0;

  constructor(
    name: string,
    private readonly storage: Pick<
      CacheStorage<Entities<Entity>>,
      'get' | 'set' | 'clear'
    > = new CacheStorage(name),
  ) {}

  /** Resolves to undefined when nothing is cached or the entry is unreadable. */
  async getAll(): Promise<CacheEntry<Entity[]> | undefined> {
    try {
      const entry = await this.storage.get();
      return entry && { ...entry, data: Object.values(entry.data) };
    } catch {
      return undefined;
    }
  }

  save(entity: Entity, etag?: string): Promise<Entity> {
    return this.edit(async () => {
      await this.storage.set({ ...(await this.readEntities()), [entity.id]: entity }, etag);
      return entity;
    });
  }

  saveAll(list: Entity[], etag?: string): Promise<Entity[]> {
    return this.enqueue(async () => {
      await this.storage.set(Object.fromEntries(list.map((entity) => [entity.id, entity])), etag);
      return list;
    });
  }

  /**
   * Marks the list as fresh after a 304 and resolves to its current content. A local change made during the request
   * has dropped the ETag and is preserved.
   */
  confirm(etag: string | undefined): Promise<Entity[]> {
    return this.enqueue(async () => {
      const entry = await this.storage.get();
      if (entry && entry.etag === etag) await this.storage.set(entry.data, etag);
      return Object.values(entry?.data ?? {});
    });
  }

  /** Resolves to the whole list, or to undefined when none of the ids is cached. */
  updateAll(ids: ID[], patch: Partial<Entity>): Promise<Entity[] | undefined> {
    return this.edit(async () => {
      const entities = await this.readEntities();
      const present = ids.filter((id) => Object.hasOwn(entities, id));
      if (present.length === 0) return undefined;
      const patched = present.map((id) => [id, { ...entities[id], ...patch }]);
      return Object.values(await this.storage.set({ ...entities, ...Object.fromEntries(patched) }));
    });
  }

  /** Resolves to the id, or to false when it isn't cached. */
  async delete<EntityID extends ID>(id: EntityID): Promise<EntityID | false> {
    return (await this.bulkDelete([id])) && id;
  }

  /** Resolves to the ids that were cached, or to false when none was. */
  bulkDelete<EntityID extends ID>(ids: EntityID[]): Promise<EntityID[] | false> {
    return this.edit(async () => {
      const entities = { ...(await this.readEntities()) };
      const present = ids.filter((id) => Object.hasOwn(entities, id));
      if (present.length === 0) return false;
      present.forEach((id) => delete entities[id]);
      await this.storage.set(entities);
      return present;
    });
  }

  /** Resolves to a function that takes back whatever happens to these records from now on. */
  async remember(ids: ID[]): Promise<() => Promise<void>> {
    const before = await this.enqueue(() => this.storage.get());
    return () =>
      this.edit(async () => {
        const others = Object.entries(await this.readEntities()).filter(
          ([id]) => !ids.map(String).includes(id),
        );
        const former = ids.flatMap((id) => (before?.data[id] ? [[id, before.data[id]]] : []));
        // An empty entry would say that the server has no such records.
        if (!before && others.length === 0) await this.storage.clear();
        else await this.storage.set(Object.fromEntries([...others, ...former]));
      });
  }

  clear(): Promise<void> {
    this.timesCleared++;
    return this.enqueue(() => this.storage.clear());
  }

  /**
   * Returns a function that tells whether the cache has been cleared since. A response that was in flight at that
   * time may belong to a user who has signed out, and must not be cached.
   */
  watchForClear(): () => boolean {
    const before = this.timesCleared;
    return () => this.timesCleared !== before;
  }

  /** Returns a function that tells whether single records have been added, updated or deleted since. */
  watchForEdit(): () => boolean {
    const before = this.timesEdited;
    return () => this.timesEdited !== before;
  }

  private edit<Result>(change: () => Promise<Result>): Promise<Result> {
    this.timesEdited++;
    return this.enqueue(change);
  }

  private async readEntities(): Promise<Entities<Entity>> {
    return (await this.storage.get())?.data ?? {};
  }

  /** Changes run one at a time: each rewrites the whole entry, so concurrent ones would overwrite each other. */
  private enqueue<Result>(change: () => Promise<Result>): Promise<Result> {
    const result = this.lastChange.then(change);
    this.lastChange = result.catch(() => undefined);
    return result;
  }
}
