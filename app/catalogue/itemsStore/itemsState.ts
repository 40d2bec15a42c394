import type { List, Map, OrderedSet } from 'immutable';

import type { ItemRecord } from '../items/itemRecord';

/** How far the server's list of a category has been read. */
export type ItemPagination = {
  current_page: number;
  per_page: number;
  total_pages: number;
  total_records: number;
};

/** Places and events share one numbering. */
export type ItemRecords = Map<number, ItemRecord>;

export type ItemsStore = {
  items: ItemRecords;
  /** What the last search around the map has found, in the server's order. */
  mapShownItemIDs: OrderedSet<number>;
  /** By category, in the order of its list. */
  listShownItemIDs: Map<number, OrderedSet<number>>;
  /** By category. */
  itemsByCategoryPagination: Map<number, ItemPagination>;
};

/** What the device keeps of the items: it has a storage of its own. */
export type ItemsState = { itemsStore: ItemsStore };

export type FavoriteItemsState = {
  /** Ids: places before events, but in front of them what was added since the last request. */
  favoriteItems: List<number>;
};
