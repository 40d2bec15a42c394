import { List, Map, OrderedSet, Record, type RecordOf } from 'immutable';

import { deleteElement } from '../collections/collectionHelpers';
import type { ApiClient } from '../http/ApiClient';
import type { ApiResponse } from '../http/ApiResponse';
import type { Action, PromiseAction } from './actions';
import { isPostNotFoundError, isReportableNotFound } from './missingRecords';
import { handleFailure, handleSuccess } from './requestState';
import { takeLatest } from './takeLatest';

type RecordID = number | string;
/** A list is keyed by the id of its venue, post or user, or by a name of its own. */
type ListKey = number | string;

type PageInfo = { currentPage: number; totalPages: number; totalCount: number; perPage: number };
type PageLinks = { next_page_url: string | null; prev_page_url: string | null };

/** Every paginated response has this shape. */
type ListEnvelope<Json> = {
  data: Json;
  meta: { total_records: number; current_page: number; total_pages: number; per_page: number | string };
  links?: PageLinks;
};

type PagePayload<Item> = PageInfo & { data: Item[]; links?: PageLinks };

type PaginationFields = {
  /** The ids are in display order. */
  ids: List<RecordID>;
  /** These were added since the first page was last requested, so its response may lack them. */
  addedIDs: List<RecordID>;
  hasMore: boolean;
  info: Partial<PageInfo>;
  totalCount: number;
  links?: PageLinks;
};

/** This records how much of a paginated list has been loaded. */
export type PaginationData = RecordOf<PaginationFields>;
export const PaginationData = Record<PaginationFields>(
  { ids: List(), addedIDs: List(), hasMore: false, info: {}, totalCount: 0, links: undefined },
  'PaginationData',
);

export type PageRecords = Map<ListKey, PaginationData>;

/** The first page replaces the list. A later page may overlap it, because new records shift the pages. */
export const updatePaginationData = (
  old: PaginationData | undefined,
  { ids, ...page }: PaginationFields,
  isFirstPage: boolean,
): PaginationData =>
  PaginationData({ ...page, ids: old && !isFirstPage ? OrderedSet(old.ids).union(ids).toList() : ids });

type PageAction = Action<PagePayload<{ id: RecordID }>>;

const readPage = (old: PaginationData | undefined, { payload, meta }: PageAction) => {
  if (!payload) return old;
  const { data, links, currentPage, totalPages, totalCount, perPage } = payload;
  const addedIDs = old?.addedIDs ?? List();
  const loadedIDs = data.map(({ id }) => id);
  const ids = meta.isFirstPage ? OrderedSet(addedIDs).union(loadedIDs).toList() : List(loadedIDs);
  const hasMore = totalCount > perPage * (currentPage - 1) + loadedIDs.length;
  const info = { currentPage, totalPages, totalCount, perPage };
  return updatePaginationData(old, { ids, addedIDs, hasMore, info, totalCount, links }, meta.isFirstPage);
};

type PagedList = {
  fetchType: string;
  addType?: string;
  deleteType?: string;
  reportType?: string;
  /** This field of an action's meta holds the list's key. */
  keyField: string;
  /** This field of an action's meta holds the id of the record to remove. */
  idField?: string;
  extraHandlers?: { [type: string]: (state: PageRecords, action: Action) => PageRecords };
};

/** Creates the reducer for all paginated lists of one kind, such as the posts of each venue. */
export const paginationDataReducer = ({
  fetchType,
  addType,
  deleteType,
  reportType,
  keyField,
  idField = '',
  extraHandlers = {},
}: PagedList) => {
  const changeList = (
    state: PageRecords,
    { meta }: Action,
    change: (list: PaginationData) => PaginationData,
  ) => state.set(meta[keyField], change(state.get(meta[keyField], PaginationData())));

  /** The record is also removed when the request fails because it is already gone. */
  const remove = (state: PageRecords, action: Action, isGone: (failure: unknown) => boolean) => {
    const withoutRecord = (records: PageRecords) =>
      changeList(records, action, (list) => {
        const withoutID = (ids: List<RecordID>) => deleteElement(ids, action.meta[idField]);
        return list.update('ids', withoutID).update('addedIDs', withoutID);
      });
    return handleFailure(handleSuccess(state, action, withoutRecord), action, (records) =>
      isGone(action.payload) ? withoutRecord(records) : records,
    );
  };

  return (state: PageRecords = Map(), action: Action): PageRecords => {
    switch (action.type) {
      case fetchType:
        if (action.phase === 'start' && action.meta.isFirstPage && state.has(action.meta[keyField])) {
          return changeList(state, action, (list) => list.set('addedIDs', List()));
        }
        return handleSuccess(state, action, (records) => {
          const page = readPage(records.get(action.meta[keyField]), action);
          return page ? records.set(action.meta[keyField], page) : records;
        });
      case addType:
        return handleSuccess(state, action, (records) => {
          if (!action.payload) return records;
          const { id } = action.payload;
          return changeList(records, action, (list) =>
            list
              .update('ids', (ids) => deleteElement(ids, id).unshift(id))
              .update('addedIDs', (ids) => ids.unshift(id)),
          );
        });
      case deleteType:
        return remove(state, action, isPostNotFoundError);
      case reportType:
        return remove(state, action, isReportableNotFound);
      default:
        return extraHandlers[action.type]?.(state, action) ?? state;
    }
  };
};

/**
 * Builds the action creator that fetches one page of a list. The cursor is the date of the oldest loaded record, or
 * a page number. Without a cursor it fetches the first page, which supersedes the list's pages that are in flight.
 */
export const createFetchItemsPageAction =
  <Json, Item, Cursor = string>(
    type: string,
    buildURL: (listKey: ListKey, page: number, cursor?: Cursor) => string,
    parse: (data: Json) => Item[],
    metaKey: string,
    readEnvelope: (response: ApiResponse) => ListEnvelope<Json> = ({ json }) => json,
  ) =>
  (api: Pick<ApiClient, 'get'>, listKey: ListKey, cursor?: Cursor): PromiseAction<PagePayload<Item>> => {
    const promise = api.get(buildURL(listKey, 1, cursor)).then((response) => {
      const { data, meta, links } = readEnvelope(response);
      return {
        data: parse(data),
        totalCount: meta.total_records,
        currentPage: meta.current_page,
        totalPages: meta.total_pages,
        perPage: parseInt(String(meta.per_page), 10),
        links,
      };
    });
    const meta = { [metaKey]: listKey, isFirstPage: !cursor };
    return takeLatest({ type, promise, meta }, { key: listKey, appends: !meta.isFirstPage });
  };

/** A list that is paginated by date always asks for page 1, and reaches older entries by the date of the last one. */
export const pageQuery = (page: number, perPage: number, olderThan?: Date) =>
  `page=${page}&per_page=${perPage}${olderThan ? `&olderThan=${olderThan.toISOString()}` : ''}`;

/** Returns the next page number of a list that is paginated by number. */
export const getNextPage = (key: ListKey, pages: Map<number, { current_page: number }>): number =>
  (pages.get(parseInt(String(key), 10))?.current_page ?? 0) + 1;

/** Selects the cursor of a list that is paginated by date and sorted newest first. */
export const createGetOldestItemDateSelector =
  <Arguments extends unknown[], CreatedAt>(
    selectList: (...args: Arguments) => List<{ createdAt: CreatedAt }>,
  ) =>
  (...args: Arguments): CreatedAt | null =>
    selectList(...args).last()?.createdAt ?? null;
