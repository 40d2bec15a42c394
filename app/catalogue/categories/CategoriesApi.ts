import { lruMemoize } from 'reselect';

import type { Cache } from '@/core/cache/Cache';
import { caches } from '@/core/cache/caches';
import type { ApiClient } from '@/core/http/ApiClient';
import { categoriesURL } from '@/core/http/apiURLs';
import { CachedApi } from '@/core/offline/CachedApi';

import { parseCachedCategories, type ParsedCategories, type ServerCategory } from './categoryRecord';
import { type LinkCategoryRecord, parseArray as parseLinkCategories } from './linkCategoryRecord';

export type CategoriesPayload = { establishments: ParsedCategories; links: LinkCategoryRecord[] };

/** The display order is the order of the response, whatever `order` values it contains. */
export const parseCategoriesResponse = ({ data }: { data: ServerCategory[] }): ServerCategory[] =>
  data.map((category, index) => ({ ...category, sort_order: index + 1 }));

/** A 304 returns the records that the launch has just parsed. The same result also spares the reducers a deep comparison. */
const parseInOrder = lruMemoize(
  (list: ServerCategory[]): CategoriesPayload => ({
    establishments: parseCachedCategories(list),
    links: parseLinkCategories(list),
  }),
  (a: ServerCategory[], b: ServerCategory[]) =>
    a.length === b.length && a.every((category, index) => category === b[index]),
);

/** The cache stores the list by id, so the order is restored first: filter types are resolved in list order. */
export const parseAllTypesCachedCategories = (list: ServerCategory[]) =>
  parseInOrder([...list].sort((a, b) => a.sort_order - b.sort_order));

/** Fetches the categories together with their links, filters, tags and section templates. */
export class CategoriesApi {
  constructor(private readonly api: CachedApi<ServerCategory>) {}

  static forApi(api: ApiClient, cache: Cache<ServerCategory> = caches.categories) {
    return new CategoriesApi(new CachedApi(api, cache));
  }

  async get(): Promise<CategoriesPayload> {
    let parsed: CategoriesPayload | undefined;
    const list = await this.api.get(categoriesURL, (json) => {
      const received = parseCategoriesResponse(json);
      // A malformed response throws here, before it can replace the valid cached copy.
      parsed = parseAllTypesCachedCategories(received);
      return received;
    });
    return parsed ?? parseAllTypesCachedCategories(list);
  }
}
