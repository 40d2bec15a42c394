import { List, Map, OrderedSet, Record, type RecordOf } from 'immutable';

import { deleteElement } from '../collections/collectionHelpers';
import type { ApiClient } from '../http/ApiClient';
import type { ApiResponse } from '../http/ApiResponse';
import type { Action, PromiseAction } from './actions';
import { isPostNotFoundError, isReportableNotFound } from './missingRecords';
import { handleFailure, handleSuccess } from './requestState';

type RecordID = number | string;
/** What a list belongs to: a venue, a post, a user, or a name of the list's own. */
type ListKey = number | string;

type PageInfo = { currentPage: number; totalPages: number; totalCount: number; perPage: number };
type PageLinks = { next_page_url: string | null; prev_page_url: string | null };

/** The answer to every request for a page. */
type ListEnvelope<Json> = {
  data: Json;
  meta: { total_records: number; current_page: number; total_pages: number; per_page: number | string };
  links?: PageLinks;
};

type PagePayload<Item> = PageInfo & { data: Item[]; links?: PageLinks };

type PaginationFields = {
  /** In the order in which they are shown. */
  ids: List<RecordID>;
  hasMore: boolean;
  info: Partial<PageInfo>;
  totalCount: number;
  links?: PageLinks;
};

/** How far a list that comes page by page has been read. */
export type PaginationData = RecordOf<PaginationFields>;
export const PaginationData = Record<PaginationFields>(
  { ids: List(), hasMore: false, info: {}, totalCount: 0, links: undefined },
  'PaginationData',
);

export type PageRecords = Map<ListKey, PaginationData>;

/** The first page replaces the list; a later one may overlap what is there, since lists grow at their front. */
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
  const ids = List(data.map(({ id }) => id));
  const hasMore = totalCount > perPage * (currentPage - 1) + ids.size;
  const info = { currentPage, totalPages, totalCount, perPage };
  return updatePaginationData(old, { ids, hasMore, info, totalCount, links }, meta.isFirstPage);
};

type PagedList = {
  fetchType: string;
  addType?: string;
  deleteType?: string;
  reportType?: string;
  /** The field of an action's meta that names the list. */
  keyField: string;
  /** The field of an action's meta that names the record to remove. */
  idField?: string;
  extraHandlers?: { [type: string]: (state: PageRecords, action: Action) => PageRecords };
};

/** The page records of all lists of one kind, such as the posts of each venue. */
export const paginationDataReducer = ({
  fetchType,
  addType,
  deleteType,
  reportType,
  keyField,
  idField = '',
  extraHandlers = {},
}: PagedList) => {
  const changeIDs = (
    state: PageRecords,
    { meta }: Action,
    change: (ids: List<RecordID>) => List<RecordID>,
  ) => {
    const record = state.get(meta[keyField], PaginationData());
    return state.set(meta[keyField], record.update('ids', change));
  };

  /** Also when the server refuses because the record is gone already. */
  const remove = (state: PageRecords, action: Action, isGone: (failure: unknown) => boolean) => {
    const withoutRecord = (records: PageRecords) =>
      changeIDs(records, action, (ids) => deleteElement(ids, action.meta[idField]));
    return handleFailure(handleSuccess(state, action, withoutRecord), action, (records) =>
      isGone(action.payload) ? withoutRecord(records) : records,
    );
  };

  return (state: PageRecords = Map(), action: Action): PageRecords => {
    switch (action.type) {
      case fetchType:
        return handleSuccess(state, action, (records) => {
          const page = readPage(records.get(action.meta[keyField]), action);
          return page ? records.set(action.meta[keyField], page) : records;
        });
      case addType:
        return handleSuccess(state, action, (records) => {
          if (!action.payload) return records;
          const { id } = action.payload;
          return changeIDs(records, action, (ids) => deleteElement(ids, id).unshift(id));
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
 * Makes the action creator that fetches one page of a list. The cursor says where the page begins: the date of the
 * oldest record held, or a page number. Without one it is the first page.
 */
export const createFetchItemsPageAction =
  <Json, Item, Cursor = string>(
    type: string,
    buildURL: (listKey: ListKey, page: number, cursor?: Cursor) => string,
    parse: (data: Json) => Item[],
    metaKey: string,
    readEnvelope: (response: ApiResponse) => ListEnvelope<Json> = ({ json }) => json,
  ) =>
  (api: Pick<ApiClient, 'get'>, listKey: ListKey, cursor?: Cursor): PromiseAction<PagePayload<Item>> => ({
    type,
    promise: api.get(buildURL(listKey, 1, cursor)).then((response) => {
      const { data, meta, links } = readEnvelope(response);
      return {
        data: parse(data),
        totalCount: meta.total_records,
        currentPage: meta.current_page,
        totalPages: meta.total_pages,
        perPage: parseInt(String(meta.per_page), 10),
        links,
      };
    }),
    meta: { [metaKey]: listKey, isFirstPage: !cursor },
  });

/** The page to ask for next, in lists whose pages are numbered. */
export const getNextPage = (key: ListKey, pages: Map<number, { current_page: number }>): number =>
  (pages.get(parseInt(String(key), 10))?.current_page ?? 0) + 1;

/** The cursor of lists that are paged by date. They are ordered from new to old. */
export const createGetOldestItemDateSelector =
  <Arguments extends unknown[], CreatedAt>(
    selectList: (...args: Arguments) => List<{ createdAt: CreatedAt }>,
  ) =>
  (...args: Arguments): CreatedAt | null =>
    selectList(...args).last()?.createdAt ?? null;
