import { Record as ImmutableRecord, List, Map, OrderedSet, type RecordOf } from 'immutable';

import type { ActionType } from '../actionTypes/ActionShapes';
import { deleteElement } from '../collections/collectionHelpers';
import type { ApiClient } from '../http/ApiClient';
import type { ApiResponse } from '../http/ApiResponse';
import type { Action, AnyAction, MetaOf, PayloadOf, RequestType } from './actions';
import { isPostNotFoundError, isReportableNotFound } from './missingRecords';
import { isNewerInStore, type RecordKey } from './newerInStore';
import { handleFailure, handleSuccess } from './requestState';
import { takeLatest } from './takeLatest';

type RecordID = number | string;
/** A list is keyed by the id of its venue, post or user, or by a name of its own. */
type ListKey = number | string;

type PageRequest = {
  isFirstPage: boolean;
  /** A first page that overlaps the loaded list keeps what follows it there, so that nobody loses their place. */
  keepsRest?: boolean;
};

/** What the request for a page says about its list, whose key is named as in the list's other actions. */
export type PageMeta<KeyField extends string, Key extends ListKey = ListKey> = Record<KeyField, Key> &
  PageRequest;

type PageInfo = { currentPage: number; totalPages: number; totalCount: number; perPage: number };
type PageLinks = { next_page_url: string | null; prev_page_url: string | null };

/** Every paginated response has this shape. */
type ListEnvelope<Json> = {
  data: Json;
  meta: { total_records: number; current_page: number; total_pages: number; per_page: number | string };
  links?: PageLinks;
};

export type PagePayload<Item> = PageInfo & { data: Item[]; links?: PageLinks };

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
export const PaginationData = ImmutableRecord<PaginationFields>(
  { ids: List(), addedIDs: List(), hasMore: false, info: {}, totalCount: 0, links: undefined },
  'PaginationData',
);

/** A record that the user has added can be in a list before any page is. */
export const isLoaded = (list?: PaginationData) => list?.info.currentPage !== undefined;

export type PageRecords = Map<ListKey, PaginationData>;

/** The first page replaces the list. A later page may overlap it, because new records shift the pages. */
export const updatePaginationData = (
  old: PaginationData | undefined,
  { ids, ...page }: PaginationFields,
  isFirstPage: boolean,
): PaginationData =>
  PaginationData({ ...page, ids: old && !isFirstPage ? OrderedSet(old.ids).union(ids).toList() : ids });

const readPage = (
  old: PaginationData | undefined,
  payload: PagePayload<{ id: RecordID }> | undefined,
  { isFirstPage, keepsRest = false }: PageRequest,
  isMembershipNewer: (id: RecordID) => boolean,
) => {
  if (!payload) return old;
  const { data, links, currentPage, totalPages, totalCount, perPage } = payload;
  const addedIDs = old?.addedIDs ?? List();
  const loadedIDs = data.map(({ id }) => id);
  const ownIDs = old?.ids ?? List();
  const listedIDs = loadedIDs.filter((id) => !isMembershipNewer(id) || ownIDs.includes(id));
  const keptIDs = addedIDs.concat(ownIDs.filter(isMembershipNewer));
  const ids = isFirstPage ? OrderedSet(keptIDs).union(listedIDs).toList() : List(listedIDs);
  const hasMore = totalCount > perPage * (currentPage - 1) + loadedIDs.length;
  const info = { currentPage, totalPages, totalCount, perPage };
  const lastKnown = keepsRest && hasMore ? ownIDs.findLastIndex((id) => loadedIDs.includes(id)) : -1;
  const rest = ownIDs.slice(lastKnown + 1);
  if (old && lastKnown >= 0 && !rest.isEmpty())
    return old.merge({ ids: OrderedSet(ids).union(rest).toList(), addedIDs, totalCount });
  return updatePaginationData(old, { ids, addedIDs, hasMore, info, totalCount, links }, isFirstPage);
};

/** The types whose payload and meta have these parts. */
type TypeWith<Payload, Meta> = {
  [Type in RequestType]: [PayloadOf<Type>, MetaOf<Type>] extends [Payload, Meta] ? Type : never;
}[RequestType];

type Handler<Type extends ActionType = never> = (state: PageRecords, action: Action<Type>) => PageRecords;

type PagedList<KeyField extends string, IDField extends string> = {
  fetchType: TypeWith<PagePayload<{ id: RecordID }>, PageMeta<KeyField>>;
  addType?: TypeWith<{ id: RecordID }, Record<KeyField, ListKey>>;
  deleteType?: TypeWith<unknown, Record<KeyField, ListKey> & Record<IDField, RecordID>>;
  reportType?: TypeWith<unknown, Record<KeyField, ListKey> & Record<IDField, RecordID>>;
  /** This field of an action's meta holds the list's key. */
  keyField: KeyField;
  /** This field of an action's meta holds the id of the record to remove. */
  idField?: IDField;
  /** Writes with this key may move a record from one list to another. */
  membershipKey?: (id: RecordID) => RecordKey;
  extraHandlers?: { [Type in ActionType]?: Handler<Type> };
};

/** Creates the reducer for all paginated lists of one kind, such as the posts of each venue. */
export const paginationDataReducer = <KeyField extends string, IDField extends string = never>({
  fetchType,
  addType,
  deleteType,
  reportType,
  keyField,
  idField,
  membershipKey,
  extraHandlers = {},
}: PagedList<KeyField, IDField>) => {
  // The types above ensure that the meta has these fields.
  const keyOf = ({ meta }: AnyAction) => (meta as Record<KeyField, ListKey>)[keyField];
  const recordIDOf = ({ meta }: AnyAction) => (meta as Record<IDField, RecordID>)[idField as IDField];

  const changeList = (
    state: PageRecords,
    action: AnyAction,
    change: (list: PaginationData) => PaginationData,
  ) => state.set(keyOf(action), change(state.get(keyOf(action), PaginationData())));

  /** The record is also removed when the request fails because it is already gone. */
  const remove = (state: PageRecords, action: AnyAction, isGone: (failure: unknown) => boolean) => {
    const withoutRecord = (records: PageRecords) =>
      changeList(records, action, (list) => {
        const withoutID = (ids: List<RecordID>) => deleteElement(ids, recordIDOf(action));
        return list.update('ids', withoutID).update('addedIDs', withoutID);
      });
    return handleFailure(handleSuccess(state, action, withoutRecord), action, (records) =>
      isGone(action.payload) ? withoutRecord(records) : records,
    );
  };

  return (state: PageRecords = Map(), action: AnyAction): PageRecords => {
    switch (action.type) {
      case fetchType: {
        const meta = action.meta as PageMeta<KeyField>;
        if (action.phase === 'start' && meta.isFirstPage && state.has(keyOf(action))) {
          return changeList(state, action, (list) => list.set('addedIDs', List()));
        }
        return handleSuccess(state, action, (records) => {
          const payload = action.payload as PagePayload<{ id: RecordID }> | undefined;
          const page = readPage(
            records.get(keyOf(action)),
            payload,
            meta,
            (id) => !!membershipKey && isNewerInStore(action, membershipKey(id)),
          );
          return page ? records.set(keyOf(action), page) : records;
        });
      }
      case addType:
        return handleSuccess(state, action, (records) => {
          const added = action.payload as { id: RecordID } | undefined;
          if (!added) return records;
          // Nobody knows yet what else is in a list that was never loaded.
          const isKnown = records.has(keyOf(action));
          return changeList(records, action, (list) =>
            (isKnown ? list : list.set('hasMore', true))
              .update('ids', (ids) => deleteElement(ids, added.id).unshift(added.id))
              .update('addedIDs', (ids) => ids.unshift(added.id)),
          );
        });
      case deleteType:
        return remove(state, action, isPostNotFoundError);
      case reportType:
        return remove(state, action, isReportableNotFound);
      default:
        // Each handler is declared for the actions of its own type, which this is.
        return (extraHandlers as Record<string, Handler>)[action.type]?.(state, action as never) ?? state;
    }
  };
};

/**
 * Builds the action creator that fetches one page of a list. The cursor is the date of the oldest loaded record, or
 * a page number. Without a cursor it fetches the first page, which supersedes the list's pages that are in flight.
 */
export const createFetchItemsPageAction =
  <Type extends string, Json, Item, KeyField extends string, Cursor = string>(
    type: Type,
    buildURL: (listKey: ListKey, page: number, cursor?: Cursor) => string,
    parse: (data: Json) => Item[],
    metaKey: KeyField,
    readEnvelope: (response: ApiResponse) => ListEnvelope<Json> = ({ json }) => json,
  ) =>
  <Key extends ListKey>(api: Pick<ApiClient, 'get'>, listKey: Key, cursor?: Cursor, keepsRest?: boolean) => {
    const promise = api.get(buildURL(listKey, 1, cursor)).then((response): PagePayload<Item> => {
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
    const meta = { [metaKey]: listKey, isFirstPage: !cursor, keepsRest } as PageMeta<KeyField, Key>;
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
