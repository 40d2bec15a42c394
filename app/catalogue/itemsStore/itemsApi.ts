import type { Coordinates } from '@/core/distance/Coordinates';
import type { ApiClient } from '@/core/http/ApiClient';
import {
  eventsCacheURL,
  eventsURL,
  type ItemsQuery,
  itemsURL,
  placesCacheURL,
  placesURL,
} from '@/core/http/apiURLs';
import { notFoundError } from '@/core/store/missingRecords';

import { type ItemRecord, itemsParser, parseEvent, parsePlace, type ServerItem } from '../items/itemRecord';
import { generateGroupDistances } from './distanceBands';
import { queryAround } from './itemsQuery';

type Api = Pick<ApiClient, 'get'>;
type ID = number | string;

/** The server serialises an empty `meta` as an array. The pagination is then at the top level. */
type ItemsResponse = { data: ServerItem[] } & (
  | { meta: ItemPagination }
  | { meta: []; current_page: number; per_page: number; total_pages?: number; total: number }
);

export type ItemPagination = {
  current_page: number;
  per_page: number;
  total_pages: number;
  total_records: number;
  /** The list was requested around this point. Lists that an earlier version stored lack it. */
  point?: Coordinates;
};

export type CategoriesItemsPayload = (CategoryItemsPayload & { categoryID: number })[];

export type RatingPayload = { itemID: number; rating: number };

export type ItemsPayload = { items: ItemRecord[] };
export type CategoryItemsPayload = ItemsPayload & {
  pagination: ItemPagination;
  /** The category's list was replaced while this page was in flight, so the page doesn't belong to it. */
  isOutdated?: boolean;
};

const CATEGORY_PAGE_SIZE = 10;

const getItemList = async (api: Api, url: string) => {
  const response: ItemsResponse = (await api.get(url)).json;
  return { response, items: response.data.map(itemsParser).filter((item) => item !== undefined) };
};

const hasTopLevelPagination = (response: ItemsResponse): response is Extract<ItemsResponse, { meta: [] }> =>
  Array.isArray(response.meta);

const paginationOf = (response: ItemsResponse): ItemPagination => {
  if (!hasTopLevelPagination(response)) return response.meta;
  const { current_page, per_page, total_pages = 0, total: total_records } = response;
  return { current_page, per_page, total_pages, total_records };
};

export const requestItems = async (api: Api, query: ItemsQuery): Promise<ItemsPayload> => {
  const { items } = await getItemList(api, itemsURL(query));
  return { items };
};

/** Fetches every place and event of the edition. */
export const requestAllItems = async (api: Api): Promise<ItemsPayload> => {
  const lists = await Promise.all([placesCacheURL, eventsCacheURL].map((url) => getItemList(api, url)));
  return { items: lists.flatMap(({ items }) => items) };
};

/** The server sorts the items by distance band. */
export const requestCategoryPage = async (
  api: Api,
  point: Coordinates,
  categoryID: ID,
  page = 1,
): Promise<CategoryItemsPayload> => {
  const url = itemsURL({
    ...queryAround(point),
    categoryID,
    page,
    perPage: CATEGORY_PAGE_SIZE,
    groupDistances: generateGroupDistances(),
  });
  const { response, items } = await getItemList(api, url);
  return { items, pagination: { ...paginationOf(response), point } };
};

export type ItemLookup = { isAnEvent: boolean; id?: ID | null; slug?: string | null };

/** Resolves to undefined for a malformed item, and rejects when the item doesn't exist. The `query` goes with an id. */
export const requestItem = async (api: Api, { isAnEvent, id, slug }: ItemLookup, query = '') => {
  const url = isAnEvent ? eventsURL : placesURL;
  const { json } = await api.get(
    id ? `${url}/${id}${query}` : `${url}?search=slug:${encodeURIComponent(slug ?? '')}`,
  );
  const item: ServerItem | undefined = Array.isArray(json.data) ? json.data[0] : json.data;
  if (!item) throw notFoundError('There is no such item');
  return isAnEvent ? parseEvent(item) : parsePlace(item);
};
