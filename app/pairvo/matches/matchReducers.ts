/*
 * Keeps the match requests, the lists that show them, the unseen counters and the states of the
 * calls. Records are stored by id in `matchRequests`, while lists and sets hold only ids, so a
 * changed record shows wherever its id is listed. These reducers read the actions that change a
 * request through `outcomeOf`, and so agree on what was changed or removed. They apply a removal
 * before a change, as a new request may take the place of an old one. Fetched records don't
 * overwrite newer ones in the store.
 */
import { Map, OrderedSet } from 'immutable';

import { MatchingActionTypes as Types } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { deleteElement, trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { isNewerInStore, type Overtaken } from '@/core/store/newerInStore';
import { type PageRecords, PaginationData, paginationDataReducer } from '@/core/store/pagination';
import { makeAsyncActionReducer, makeRequestStatesReducer } from '@/core/store/requestState';
import type { MatchRequestRecord, MatchRequestStatus } from '@/core/user/MatchRequest';

import { MATCH_ENTRIES_PER_PAGE } from '../pairvoURLs';
import { isMatchRequestRecord, matchRequestKey, matchWithKey, wasAnswered } from './matchRequestRecord';
import { COUNTED_SECTIONS, MATCH_SECTION, type MatchSection } from './matchSections';

/**
 * Both fields are set when one request replaces another. If both are missing, the action changes
 * no request.
 */
type Outcome = { changed?: MatchRequestRecord; removedID?: number };

/** Says what one of the match actions did. A request that the server doesn't know any more counts as removed. */
const outcomeOf = (action: Action): Outcome => {
  const { type, phase, payload, meta } = action;
  const isGone = phase === 'failure' && isRequestNotFound(payload);
  // A success can also carry something other than a request, so the payload is checked before it
  // counts as a change.
  const changed = phase === 'success' && isMatchRequestRecord(payload) ? payload : undefined;
  switch (type) {
    case Types.SEND_MATCH_REQUEST:
      return { changed };
    case Types.UPDATE_MATCH_REQUEST:
      // A failure that `wasAnswered` recognises removes the request. Any other failure changes
      // nothing, because `changed` needs a success.
      return phase === 'failure' && wasAnswered(payload) ? { removedID: meta.matchID } : { changed };
    case Types.FETCH_MATCH_REQUEST:
      // If the match with this user has changed since the fetch began, the whole response is
      // dropped, or it could bring back a request that has been removed meanwhile.
      if (phase !== 'success' || isNewerInStore(action, matchWithKey(meta.userID))) return {};
      // The earlier request goes unless the response confirms it. If it was 12, an answer with 15
      // stores 15 and removes 12, an answer with 12 removes nothing, and an answer without a
      // request removes 12.
      return {
        changed,
        removedID: changed?.id === meta.previousMatchId ? undefined : (meta.previousMatchId ?? undefined),
      };
    case Types.BLOCK_PAIRVO_USER:
      // The server may replace the pair's earlier request with a new one.
      return changed && changed.id !== meta.previousMatchId
        ? { changed, removedID: meta.previousMatchId ?? undefined }
        : { changed };
    case Types.CANCEL_MATCH_REQUEST:
    case Types.SEND_UNMATCH_REQUEST:
    case Types.UNBLOCK_PAIRVO_USER:
      // All three actions end the request, so it makes no difference whether the server ended it
      // now or no longer knows it. After other failures it stays.
      return phase === 'success' || isGone ? { removedID: meta.matchID } : {};
    default:
      return {};
  }
};

type Requests = Map<number, MatchRequestRecord>;

/**
 * Fields that the new record lacks keep their known values, so a shorter response loses nothing. A
 * field that is present but undefined does overwrite.
 */
const store = (requests: Requests, record: MatchRequestRecord) => {
  const known = requests.get(record.id);
  return trustySet(requests, record.id, { ...known, ...record });
};

const isChanged = (action: Overtaken, { id }: MatchRequestRecord) =>
  isNewerInStore(action, matchRequestKey(id));

const matchRequests = (state: Requests = Map(), action: Action): Requests => {
  const { type, phase, payload } = action;
  // Overtaken entries are left out one by one, and the rest of the page is still stored.
  if (phase === 'success' && type === Types.FETCH_MATCH_LISTS)
    return payload.data.filter((request) => !isChanged(action, request)).reduce(store, state);
  // A loaded profile brings along the request with that user, which is held to the same check.
  if (phase === 'success' && type === UserProfileActionTypes.FETCH_USER_PROFILE) {
    const request = payload.pairvo_request;
    return isMatchRequestRecord(request) && !isChanged(action, request) ? store(state, request) : state;
  }

  const { changed, removedID } = outcomeOf(action);
  const remaining = removedID === undefined ? state : state.delete(removedID);
  return changed ? store(remaining, changed) : remaining;
};

/** Keeps the ids of the requests that the user has brought into `status` since the launch. */
const idsWithStatus =
  (status: MatchRequestStatus) =>
  (state = OrderedSet<number>(), action: Action) => {
    const { changed, removedID } = outcomeOf(action);
    const remaining = removedID === undefined ? state : state.delete(removedID);
    if (!changed) return remaining;
    // A missing status counts as pending. Each set sees every change, so an id moves between them:
    // when request 7 is accepted, it leaves the pending set and enters the matched one.
    return (changed.status ?? 'pending') === status
      ? remaining.add(changed.id)
      : remaining.delete(changed.id);
  };

const pages = paginationDataReducer({
  fetchType: Types.FETCH_MATCH_LISTS,
  keyField: 'tabSection',
  // `matchRequestKey` gets a number everywhere in these reducers, so the id is converted to make
  // both keys name the same entry.
  membershipKey: (id) => matchRequestKey(Number(id)),
  extraHandlers: {
    // The list is deleted and not just emptied, which lets the screen tell a list that isn't
    // loaded from one without entries.
    [Types.RESET_MATCH_LIST]: (lists, { payload }) => lists.delete(payload.tabSection),
    [Types.UPDATE_LAST_MESSAGE_CHAT]: (lists, { payload: { matchRequestId: id } }) => {
      const list = lists.get(MATCH_SECTION.myMatches);
      // A new last message moves its match to the front: with id 9, the list 4, 9, 7 becomes 9, 4,
      // 7. Nothing changes if the list isn't loaded or the id is already first.
      if (!list || !id || list.ids.first() === id) return lists;
      return lists.set(MATCH_SECTION.myMatches, list.set('ids', deleteElement(list.ids, id).unshift(id)));
    },
  },
});

/**
 * A status without an entry here has no section, so a change to it only takes the request out of
 * the lists.
 */
const SECTION_BY_STATUS: Partial<Record<MatchRequestStatus, MatchSection>> = {
  matched: MATCH_SECTION.myMatches,
  blocked: MATCH_SECTION.blockedRequests,
};

/**
 * The total counts the entries of the pages that aren't loaded, too. These move up by each one that leaves, so the page that
 * is no longer full is requested again.
 */
const withIDs = (list: PaginationData, ids: PaginationData['ids']) => {
  const { totalCount, currentPage = 0 } = list.info;
  // Without a known total there is no paging to correct.
  if (totalCount === undefined) return list.merge({ ids });
  // Suppose pages of 20, with 40 of 50 entries loaded and `currentPage` 2. When one leaves, the
  // total becomes 49 and the page floor(39 / 20) = 1, so page 2 is read again and brings the entry
  // that moved up. When one is added, `Math.min` keeps the page from rising, as no page was read.
  const info = {
    ...list.info,
    totalCount: totalCount + ids.size - list.ids.size,
    currentPage: Math.min(currentPage, Math.floor(ids.size / MATCH_ENTRIES_PER_PAGE)),
  };
  return list.merge({ ids, info });
};

/**
 * A list without the id is passed on as the same object, so it doesn't count as changed.
 */
const unlist = (lists: PageRecords, id: number) =>
  lists.map((list) => (list.ids.includes(id) ? withIDs(list, deleteElement(list.ids, id)) : list));

/**
 * Calling `withIDs` with the ids a list already has leaves its total alone and only lowers the
 * page to the number of full ones. With pages of 20, 38 ids after reading page 2 give page 1.
 */
const withPage = (state: PageRecords | undefined, action: Action) => {
  const lists = pages(state, action);
  if (action.type !== Types.FETCH_MATCH_LISTS || action.phase !== 'success' || !action.newerInStore?.size)
    return lists;
  // One of its entries, or of those before it, may have left while the page was on its way.
  return lists.update(action.meta.tabSection, PaginationData(), (list) => withIDs(list, list.ids));
};

const matchesListPaginated = (state: PageRecords | undefined, action: Action): PageRecords => {
  const { changed, removedID } = outcomeOf(action);
  const paged = withPage(state, action);
  const remaining = removedID === undefined ? paged : unlist(paged, removedID);
  // A list that is open shows the new state in the row, and the next reading moves it.
  if (!changed || action.type === Types.SEND_MATCH_REQUEST || action.type === Types.FETCH_MATCH_REQUEST)
    return remaining;

  // The request is first taken out of every list, so it can't stand in two sections or twice in
  // one. It then joins the end of the section for its new status.
  const lists = unlist(remaining, changed.id);
  const section = changed.status && SECTION_BY_STATUS[changed.status];
  if (!section) return lists;
  return lists.update(section, PaginationData(), (list) => withIDs(list, list.ids.push(changed.id)));
};

const newMatchesCounters = (state = Map<MatchSection, number>(), { type, phase, payload, meta }: Action) => {
  if (phase !== 'success' || !payload) return state;
  // A count that is missing or isn't a number becomes 0: '3' gives 3, while undefined gives NaN
  // and so 0.
  if (type === Types.COUNT_UNSEEN_MATCHES)
    return state.merge(COUNTED_SECTIONS.map((section) => [section, Number(payload[section]) || 0] as const));
  if (type === Types.MARK_AS_SEEN_MATCHES)
    return meta.tabSections.reduce((counters, section) => counters.set(section, 0), state);
  return state;
};

/**
 * Sending and blocking are tracked by user, because they can start without a request id, while
 * answering and unblocking are tracked by request. Reducers made without a key function hold one
 * state for all calls of their type.
 */
export const matchReducers = {
  matchRequests,
  matchRequestSentIds: idsWithStatus('pending'),
  matchedIds: idsWithStatus('matched'),
  matchesListPaginated,
  newMatchesCounters,
  sendMatchRequestStatus: makeRequestStatesReducer(Types.SEND_MATCH_REQUEST, ({ userID }) => userID),
  updateMatchRequestStatus: makeRequestStatesReducer(Types.UPDATE_MATCH_REQUEST, ({ matchID }) => matchID),
  cancelMatchRequestStatus: makeAsyncActionReducer(Types.CANCEL_MATCH_REQUEST),
  unmatchRequestStatus: makeAsyncActionReducer(Types.SEND_UNMATCH_REQUEST),
  blockPairvoUserStatus: makeRequestStatesReducer(Types.BLOCK_PAIRVO_USER, ({ userID }) => userID),
  unblockPairvoUserStatus: makeRequestStatesReducer(Types.UNBLOCK_PAIRVO_USER, ({ matchID }) => matchID),
  fetchMatchesListStatus: makeRequestStatesReducer(Types.FETCH_MATCH_LISTS, ({ tabSection }) => tabSection),
  countUnseenMatchesStatus: makeAsyncActionReducer(Types.COUNT_UNSEEN_MATCHES),
  markAsSeenMatchesStatus: makeAsyncActionReducer(Types.MARK_AS_SEEN_MATCHES),
};
