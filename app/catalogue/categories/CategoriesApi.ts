import type { Cache } from '@/core/cache/Cache';
import { caches } from '@/core/cache/caches';
import type { ApiClient } from '@/core/http/ApiClient';
import { categoriesURL } from '@/core/http/apiURLs';
import { CachedApi } from '@/core/offline/CachedApi';

import { parseCachedCategories, type ParsedCategories, type ServerCategory } from './categoryRecord';
import { type LinkCategoryRecord, parseArray as parseLinkCategories } from './linkCategoryRecord';

export type CategoriesPayload = { establishments: ParsedCategories; links: LinkCategoryRecord[] };

/** The server's order is the order on the screen, whatever numbers it gives. */
export const parseCategoriesResponse = ({ data }: { data: ServerCategory[] }): ServerCategory[] =>
  data.map((category, index) => ({ ...category, sort_order: index + 1 }));

/** Takes a list from the device, too, which keeps it by id: the types of filters are learnt in the list's order. */
export const parseAllTypesCachedCategories = (list: ServerCategory[]): CategoriesPayload => {
  const inOrder = [...list].sort((a, b) => a.sort_order - b.sort_order);
  return { establishments: parseCachedCategories(inOrder), links: parseLinkCategories(inOrder) };
};

/** The categories with all that comes along: links, filters, tags and section templates. */
export class CategoriesApi {
  constructor(private readonly api: CachedApi<ServerCategory>) {}

  static forApi(api: ApiClient, cache: Cache<ServerCategory> = caches.categories) {
    return new CategoriesApi(new CachedApi(api, cache));
  }

  async get(): Promise<CategoriesPayload> {
    let parsed: CategoriesPayload | undefined;
    const list = await this.api.get(categoriesURL, (json) => {
      const received = parseCategoriesResponse(json);
      // An answer that can't be parsed fails here, before it takes the place of the good copy on the device.
      parsed = parseAllTypesCachedCategories(received);
      return received;
    });
    return parsed ?? parseAllTypesCachedCategories(list);
  }
}
