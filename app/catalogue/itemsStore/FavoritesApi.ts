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

/** A newly added favourite lacks the server's fields until the list is fetched again. */
export type Favorite = {
  id: number;
  /** The later a favourite was added, the higher this is. The cache itself keeps no order but that of the ids. */
  position?: number;
} & Partial<ServerItem>;
type FavoritesCache = Cache<Favorite>;
type Api = Pick<ApiClient, 'get' | WriteMethod>;

export type FavoritesPayload = [places: Favorite[], events: Favorite[]];

/** Favourites that an earlier version of the app has cached have no position, and come in the order of their ids. */
export const newestFirst = (favorites: readonly Favorite[]) =>
  [...favorites].reverse().sort((a, b) => (b.position ?? 0) - (a.position ?? 0));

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
      // The server's list begins with the oldest favourite.
      data.filter((item) => item !== null).map((item, position) => ({ ...item, position })),
    );
    return newestFirst(list);
  }

  async markAsFavorite(item: Pick<Item, 'id' | 'paramsForAnalytics'>) {
    const { id } = item;
    const favorite = { id, position: Date.now() };
    await this.api.post(`${this.url}/add/${id}`, {}, () => favorite, {}, 'patch');
    trackItemAddedToFavorites(item);
    return id;
  }

  unmarkAsFavorite({ id }: Pick<Item, 'id'>) {
    return this.api.delete(`${this.url}/remove/${id}`, id, {}, 'patch');
  }
}
