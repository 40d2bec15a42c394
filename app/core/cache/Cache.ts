import { type CacheEntry, CacheStorage } from './CacheStorage';

type ID = number | string;
type Entities<Entity> = Record<ID, Entity>;

/**
 * Records of the server by their id, kept on the device. Lists come back in ascending order of their ids, as long
 * as these are whole numbers.
 */
// The shape is the feature's matter: what the device holds is outside input.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class Cache<Entity extends { id: ID } = any> {
  private lastChange: Promise<unknown> = Promise.resolve();
  private timesCleared = 0;

  constructor(
    name: string,
    private readonly storage: Pick<
      CacheStorage<Entities<Entity>>,
      'get' | 'set' | 'clear'
    > = new CacheStorage(name),
  ) {}

  /** Resolves to nothing when there is no copy, or none that can be read. */
  async getAll(): Promise<CacheEntry<Entity[]> | undefined> {
    try {
      const entry = await this.storage.get();
      return entry && { ...entry, data: Object.values(entry.data) };
    } catch {
      return undefined;
    }
  }

  save(entity: Entity, etag?: string): Promise<Entity> {
    return this.enqueue(async () => {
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
   * The server says that the list with this tag still holds: it counts as fresh again. A change made on the device
   * meanwhile has dropped the tag and stays. Resolves to the list as it is now.
   */
  confirm(etag: string | undefined): Promise<Entity[]> {
    return this.enqueue(async () => {
      const entry = await this.storage.get();
      if (entry && entry.etag === etag) await this.storage.set(entry.data, etag);
      return Object.values(entry?.data ?? {});
    });
  }

  /** Resolves to the whole list, or to nothing when none of the ids is there. */
  updateAll(ids: ID[], patch: Partial<Entity>): Promise<Entity[] | undefined> {
    return this.enqueue(async () => {
      const entities = await this.readEntities();
      const present = ids.filter((id) => Object.hasOwn(entities, id));
      if (present.length === 0) return undefined;
      const patched = present.map((id) => [id, { ...entities[id], ...patch }]);
      return Object.values(await this.storage.set({ ...entities, ...Object.fromEntries(patched) }));
    });
  }

  /** Resolves to the id, or to false when it isn't there. */
  async delete<EntityID extends ID>(id: EntityID): Promise<EntityID | false> {
    return (await this.bulkDelete([id])) && id;
  }

  /** Resolves to those of the ids that were there, or to false when none was. */
  bulkDelete<EntityID extends ID>(ids: EntityID[]): Promise<EntityID[] | false> {
    return this.enqueue(async () => {
      const entities = { ...(await this.readEntities()) };
      const present = ids.filter((id) => Object.hasOwn(entities, id));
      if (present.length === 0) return false;
      present.forEach((id) => delete entities[id]);
      await this.storage.set(entities);
      return present;
    });
  }

  clear(): Promise<void> {
    this.timesCleared++;
    return this.enqueue(() => this.storage.clear());
  }

  /**
   * For answers that are still on their way. The returned test tells whether the cache was cleared since: then they
   * may belong to somebody who has signed out, and must not go in.
   */
  watchForClear(): () => boolean {
    const before = this.timesCleared;
    return () => this.timesCleared !== before;
  }

  private async readEntities(): Promise<Entities<Entity>> {
    return (await this.storage.get())?.data ?? {};
  }

  /** Each change rewrites the whole record, so two at once would lose one of them. */
  private enqueue<Result>(change: () => Promise<Result>): Promise<Result> {
    const result = this.lastChange.then(change);
    this.lastChange = result.catch(() => undefined);
    return result;
  }
}
