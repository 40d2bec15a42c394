import { requireNetwork } from '@/core/app/netInfo';
import type { Cache } from '@/core/cache/Cache';
import { caches } from '@/core/cache/caches';
import type { ApiClient } from '@/core/http/ApiClient';
import { favoritesURL } from '@/core/http/apiURLs';
import { CachedApi } from '@/core/offline/CachedApi';
import type { WriteMethod } from '@/core/offline/OfflineApiAction';
import { OfflineApiActionHandler } from '@/core/offline/OfflineApiActionHandler';
import { trackItemAddedToFavorites } from '@/core/reporting/analytics';

import type { Item } from '../items/Item';
import type { ServerItem } from '../items/itemRecord';

/** A newly added favourite has only its id until the list is fetched again. */
export type Favorite = { id: number } & Partial<ServerItem>;
type FavoritesCache = Cache<Favorite>;
type Api = Pick<ApiClient, 'get' | WriteMethod>;

export type FavoritesPayload = [places: Favorite[], events: Favorite[]];

/** The server's list begins with the oldest favourite, and the cached one with the lowest id. */
export const newestFirst = <Item>(favorites: readonly Item[]) => [...favorites].reverse();

/** Manages the user's favourite places or favourite events. Offline changes are queued and replayed. */
export class FavoritesApi {
  private readonly api: CachedApi<Favorite>;

  private constructor(
    api: Api,
    cache: FavoritesCache,
    private readonly url: string,
  ) {
    this.api = new CachedApi(api, cache, OfflineApiActionHandler.default());
  }

  static forPlacesApiAndCache(api: Api, cache: FavoritesCache = caches.favoritePlaces) {
    return new FavoritesApi(api, cache, favoritesURL(false));
  }

  static forEventsApiAndCache(api: Api, cache: FavoritesCache = caches.favoriteEvents) {
    return new FavoritesApi(api, cache, favoritesURL(true));
  }

  async get(): Promise<Favorite[]> {
    await requireNetwork();
    const list = await this.api.get(this.url, ({ data }: { data: (Favorite | null)[] }) =>
      data.filter((item) => item !== null),
    );
    return newestFirst(list);
  }

  async markAsFavorite(item: Pick<Item, 'id' | 'paramsForAnalytics'>) {
    const { id } = item;
    await this.api.post(`${this.url}/add/${id}`, {}, () => ({ id }), {}, 'patch');
    trackItemAddedToFavorites(item);
    return id;
  }

  unmarkAsFavorite({ id }: Pick<Item, 'id'>) {
    return this.api.delete(`${this.url}/remove/${id}`, id, {}, 'patch');
  }
}
