import type { Cache } from '../cache/Cache';
import { extractEtagFromHeaders, headersForCachedData, isCachedDataStale } from '../cache/cacheHelpers';
import type { ApiClient } from '../http/ApiClient';
import type { HeaderValues } from '../http/ApiHeaders';
import { ifIsNetworkRequestFailedError, withResponseTimeout } from '../http/transportFailure';
import type { WriteMethod } from './OfflineApiAction';
import { OfflineApiActionHandler } from './OfflineApiActionHandler';

type ID = number | string;
/** Parses a response body, which may have any shape, into our records. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Transform<Result> = (json: any) => Result;

type CacheChange<Result> = {
  /** Tells which records it changes. */
  getIDs(): ID[];
  /** Takes the response, which is empty as long as there is none. */
  changeCache(json: unknown): Promise<Result>;
};

/**
 * Reads lists through a persistent cache. A write updates the cache the way the server will update its data.
 * Offline, the write is queued and counts as a success.
 */
// Each feature knows its own record type, as with `Cache`.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class CachedApi<Entity extends { id: ID } = any> {
  constructor(
    private readonly api: Pick<ApiClient, 'get' | WriteMethod>,
    private readonly cache: Cache<Entity>,
    /** With the default handler, a write that gets no response fails. */
    private readonly offlineHandler = new OfflineApiActionHandler(undefined),
  ) {}

  /** Skips the request when the cached list is younger than `cacheTimeout` seconds. */
  async get(
    endpoint: string,
    transform: Transform<Entity[]>,
    cacheTimeout = 0,
    headers: HeaderValues = {},
  ): Promise<Entity[]> {
    const wasCleared = this.cache.watchForClear();
    const cached = await this.cache.getAll();
    if (cached && cacheTimeout > 0 && !isCachedDataStale(cached, cacheTimeout)) return cached.data;

    // Queued writes go first, or the server's list would lack the changes made offline.
    await withResponseTimeout(this.offlineHandler.processPendingOfflineActionsAtLeastOnce()).catch(
      () => false,
    );
    const wasEdited = this.cache.watchForEdit();
    try {
      const response = await this.api.get(endpoint, { ...headers, ...headersForCachedData(cached) });
      if (wasCleared()) throw new Error('The list belongs to somebody who has signed out');
      if (cached && response.status === 304) return await this.cache.confirm(cached.etag);
      // The server may have built this list before a write that has ended meanwhile, and the list would undo it.
      if (wasEdited()) return await this.get(endpoint, transform, 0, headers);
      const list = response.json && transform(response.json);
      if (!Array.isArray(list)) throw new Error('The response holds no list');
      // The list is valid even when it can't be cached.
      await this.cache.saveAll(list, extractEtagFromHeaders(response.headers)).catch(() => undefined);
      return list;
    } catch (failure) {
      if (wasCleared() || ifIsNetworkRequestFailedError(failure)) throw failure;
      const copy = await this.cache.getAll();
      if (!copy) throw failure;
      return copy.data;
    }
  }

  /** Resolves to the new entity, or to undefined when the response contains none. */
  post(
    endpoint: string,
    body: object,
    transform: Transform<Entity>,
    headers?: HeaderValues,
    method: WriteMethod = 'post',
  ): Promise<Entity | undefined> {
    return this.write(method, endpoint, body, headers, {
      getIDs: () => [transform({}).id],
      changeCache: async (json) => this.cache.save(transform(json)),
    });
  }

  async put<EntityID extends ID>(
    endpoint: string,
    body: object,
    ids: EntityID[],
    patch: Partial<Entity>,
    headers?: HeaderValues,
    method: WriteMethod = 'put',
  ): Promise<EntityID[]> {
    await this.write(method, endpoint, body, headers, {
      getIDs: () => ids,
      changeCache: () => this.cache.updateAll(ids, patch),
    });
    return ids;
  }

  async delete<EntityID extends ID>(
    endpoint: string,
    id: EntityID,
    headers?: HeaderValues,
    method: WriteMethod = 'delete',
  ): Promise<EntityID> {
    await this.bulkDelete(endpoint, {}, [id], headers, method);
    return id;
  }

  async bulkDelete<EntityID extends ID>(
    endpoint: string,
    body: object,
    ids: EntityID[],
    headers?: HeaderValues,
    method: WriteMethod = 'delete',
  ): Promise<EntityID[]> {
    await this.write(method, endpoint, body, headers, {
      getIDs: () => ids,
      changeCache: () => this.cache.bulkDelete(ids),
    });
    return ids;
  }

  /** The cache changes at once, because the app may be closed before a slow or lost response counts as one. */
  private async write<Result>(
    method: WriteMethod,
    endpoint: string,
    body: object,
    headers: HeaderValues = {},
    change: CacheChange<Result>,
  ): Promise<Result | undefined> {
    const wasCleared = this.cache.watchForClear();
    const changeAhead = async () => {
      const undo = await this.cache.remember(change.getIDs());
      if (!wasCleared()) await change.changeCache({});
      return undo;
    };
    // A new record may need the response. The cache then changes only once that has arrived.
    const changedAhead = changeAhead().catch(() => undefined);
    try {
      const response = await this.offlineHandler.sendOrQueue(this.api, { method, endpoint, body, headers });
      await changedAhead;
      if (wasCleared()) return undefined;
      // The write itself succeeded, and the next read refreshes the cache.
      return await change.changeCache(response ? response.json : {}).catch(() => undefined);
    } catch (failure) {
      const undo = await changedAhead;
      if (!wasCleared()) await undo?.().catch(() => undefined);
      throw failure;
    }
  }
}
