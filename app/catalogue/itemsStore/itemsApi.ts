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

import { type ItemRecord, itemsParser, parseEvent, parsePlace, type ServerItem } from '../items/itemRecord';
import { generateGroupDistances } from './distanceBands';
import { queryAround } from './itemsQuery';

type Api = Pick<ApiClient, 'get'>;
type ID = number | string;

/** The server writes an empty object as an empty list. The numbers of the page then stand beside it. */
type ItemsAnswer = { data: ServerItem[] } & (
  | { meta: ItemPagination }
  | { meta: []; current_page: number; per_page: number; total_pages?: number; total: number }
);

/** It tells how far a category's list has been paged. */
export type ItemPagination = {
  current_page: number;
  per_page: number;
  total_pages: number;
  total_records: number;
};

export type CategoriesItemsPayload = (CategoryItemsPayload & { categoryID: number })[];

export type RatingPayload = { itemID: number; rating: number };

export type ItemsPayload = { items: ItemRecord[] };
export type CategoryItemsPayload = ItemsPayload & { pagination: ItemPagination };

const CATEGORY_PAGE_SIZE = 10;

const askForItems = async (api: Api, url: string) => {
  const answer: ItemsAnswer = (await api.get(url)).json;
  return { answer, items: answer.data.map(itemsParser).filter((item) => item !== undefined) };
};

const paginationOf = (answer: ItemsAnswer): ItemPagination => {
  if (!('total' in answer)) return answer.meta;
  const { current_page, per_page, total_pages = 0, total: total_records } = answer;
  return { current_page, per_page, total_pages, total_records };
};

export const requestItems = async (api: Api, query: ItemsQuery): Promise<ItemsPayload> => {
  const { items } = await askForItems(api, itemsURL(query));
  return { items };
};

/** Every place and event of the edition. */
export const requestAllItems = async (api: Api): Promise<ItemsPayload> => {
  const lists = await Promise.all([placesCacheURL, eventsCacheURL].map((url) => askForItems(api, url)));
  return { items: lists.flatMap(({ items }) => items) };
};

/** The server puts what lies nearer first, band by band. */
export const requestCategoryPage = async (
  api: Api,
  mapCenter: Coordinates,
  categoryID: ID,
  page = 1,
): Promise<CategoryItemsPayload> => {
  const url = itemsURL({
    ...queryAround(mapCenter),
    categoryID,
    page,
    perPage: CATEGORY_PAGE_SIZE,
    groupDistances: generateGroupDistances(),
  });
  const { answer, items } = await askForItems(api, url);
  return { items, pagination: paginationOf(answer) };
};

export type WantedItem = { isAnEvent: boolean; id?: ID | null; slug?: string | null };

/** Resolves to nothing when the app can't read the item. Rejects when there is none. */
export const requestItem = async (api: Api, { isAnEvent, id, slug }: WantedItem) => {
  const url = isAnEvent ? eventsURL : placesURL;
  const { json } = await api.get(
    id ? `${url}/${id}` : `${url}?search=slug:${encodeURIComponent(slug ?? '')}`,
  );
  const item: ServerItem | undefined = Array.isArray(json.data) ? json.data[0] : json.data;
  if (!item) throw new Error('There is no such item');
  return isAnEvent ? parseEvent(item) : parsePlace(item);
};
