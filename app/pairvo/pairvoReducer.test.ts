/*
 * Feeds sequences of actions through the real `pairvoReducer` and checks the resulting match
 * lists, chats, drafts and chat order, mostly by way of the selectors. The small builders make
 * actions in the shape of finished requests, and `after` replays them on top of the same three
 * seeded pages. Each call of `after` starts from the initial state, so no test depends on another.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { MatchingActionTypes as Types } from '@/core/actionTypes/MatchingActionTypes';
import { ApiResponse } from '@/core/http/ApiResponse';
import type { AnyAction as Action } from '@/core/store/actions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';

import { chatKey } from './chat/chatRecords';
import { getChatById } from './chat/chatSelectors';
import { MATCH_SECTION } from './matches/matchSections';
import { currentMatchRequestFor, getMatchesList } from './matches/matchSelectors';
import { pairvoReducer } from './pairvoReducer';

/**
 * Without the last two arguments the request goes out from me: `request(3, 'pending')` asks `user
 * 3`. An incoming one has to name both sides, as in `request(2, 'pending', 'user 2', 'me')`.
 */
const request = (id: number, status: string, from = 'me', to = `user ${id}`) => ({
  id,
  status,
  requester_user_id: from,
  receiver_user_id: to,
});

const success = (type: string, payload?: unknown, meta = {}): Action => ({
  type,
  phase: 'success',
  payload,
  meta,
});
const failure = (type: string, status: number, meta = {}): Action => ({
  type,
  phase: 'failure',
  payload: { status },
  meta,
});
/**
 * The tab section in `meta`, not the payload, says which list the page belongs to.
 */
const page = (tabSection: string, ...data: object[]) =>
  success(Types.FETCH_MATCH_LISTS, { data }, { tabSection, isFirstPage: true });

const chat = {
  id: 7,
  sender_user_id: 'me',
  sender: { id: 'me' },
  receiver_user_id: 'user 1',
  receiver: { id: 'user 1' },
};

/**
 * Before the given actions run, request 1 is a match that carries chat 7, request 2 waits for my
 * answer, request 3 waits for that of `user 3`, and nobody is blocked. The expected values below
 * build on these ids.
 */
const after = (...actions: Action[]) => ({
  currentUser: { id: 'me' } as CurrentUserRecord,
  pairvo: [
    page('my_matches', { ...request(1, 'matched'), chat }),
    page('match_requests', request(2, 'pending', 'user 2', 'me')),
    page('pending_requests', request(3, 'pending')),
    ...actions,
  ].reduce(pairvoReducer, pairvoReducer(undefined, { type: 'INIT' })),
});

const { myMatches, matchRequests, pendingRequests, blockedRequests } = MATCH_SECTION;

// The expected ids stand in the order matches, incoming requests, pending requests, blocked.
// Untouched, the seed reads [[1], [2], [3], []], so an acceptance of request 2 moves it from the
// second list to the first and gives [[1, 2], [], [3], []]. A 404 on an unmatch has the effect of
// a success, whereas a 500 leaves the match in place.
test.each([
  ['an acceptance', success(Types.UPDATE_MATCH_REQUEST, request(2, 'matched')), [[1, 2], [], [3], []]],
  ['a rejection', success(Types.UPDATE_MATCH_REQUEST, request(2, 'rejected')), [[1], [], [3], []]],
  ['a cancellation', success(Types.CANCEL_MATCH_REQUEST, undefined, { matchID: 3 }), [[1], [2], [], []]],
  [
    'an unmatch that is not found',
    failure(Types.SEND_UNMATCH_REQUEST, 404, { matchID: 1 }),
    [[], [2], [3], []],
  ],
  ['an unmatch that fails', failure(Types.SEND_UNMATCH_REQUEST, 500, { matchID: 1 }), [[1], [2], [3], []]],
  [
    'a block with a new id',
    success(Types.BLOCK_PAIRVO_USER, request(9, 'blocked'), { previousMatchId: 1 }),
    [[], [2], [3], [9]],
  ],
  [
    'a block with the same id',
    success(Types.BLOCK_PAIRVO_USER, request(1, 'blocked'), { previousMatchId: 1 }),
    [[], [2], [3], [1]],
  ],
  ['a block without a body', success(Types.BLOCK_PAIRVO_USER, undefined, { chatId: 7 }), [[1], [2], [3], []]],
  ['a logout', { type: actionTypes.RESET }, [[], [], [], []]],
])('the four lists follow %s', (_, action, expected) => {
  const state = after(action);
  // A list that the selector doesn't return counts as empty here, so the expected values needn't
  // tell the two apart.
  const lists = [myMatches, matchRequests, pendingRequests, blockedRequests].map(
    (section) => getMatchesList(state, { listKey: section })?.map(({ id }) => id) ?? [],
  );
  expect(lists).toEqual(expected);
});

// Request 8 links `user 1` with `user 4` and leaves me out, so it must answer for neither of them.
// Request 9 is between me and `user 1` but rejected, so the seeded match 1 wins although 9 was
// loaded later.
test('the current request with a user is between them and me, and rather a standing than a rejected one', () => {
  const state = after(
    page('public_profile', request(8, 'matched', 'user 1', 'user 4'), request(9, 'rejected', 'me', 'user 1')),
  );
  expect(currentMatchRequestFor(state, { userID: 'user 1' })?.id).toBe(1);
  expect(currentMatchRequestFor(state, { userID: 'user 4' })).toBeNull();
});

test('a chat is read-only after a block, and stays so after the unblock', () => {
  // The block creates request 9, which the chat remembers as `blockingRequestId`. Unblocking
  // clears that id but doesn't make the chat writable again.
  const block = success(Types.BLOCK_PAIRVO_USER, request(9, 'blocked'), { chatId: 7 });
  const unblock = success(Types.UNBLOCK_PAIRVO_USER, {}, { chatId: 7, matchID: 9 });
  const chats = [after(), after(block), after(block, unblock)].map((state) =>
    getChatById(state, { chatId: 7 }),
  );
  expect(chats.map((each) => [each?.isReadOnly, each?.blockingRequestId])).toEqual([
    [false, null],
    [true, 9],
    [true, null],
  ]);
});

// The draft is stored under the receiver's user id, not under the chat's id 7. It keeps the text,
// the images and the failed temporary message together.
test('a refused message closes its chat, and is kept for it until the logout', () => {
  const tempMessage = { id: 0.33, chat_id: 7, message: 'Hello?' };
  // The spread comes first so that a real `ApiResponse` with status 403 replaces the plain payload
  // that `failure` builds.
  const refusal: Action = {
    ...failure(Types.SEND_MESSAGE_CHAT, 403, {
      receiverUserId: 'user 1',
      tempMessage,
      images: [],
    }),
    payload: new ApiResponse(new Response(null, { status: 403 })),
  };
  expect(getChatById(after(refusal), { chatId: 7 })?.isReadOnly).toBe(true);
  const drafts = [after(refusal), after(refusal, { type: actionTypes.RESET })].map(({ pairvo }) =>
    pairvo.chatDrafts.get('user 1'),
  );
  expect(drafts).toEqual([[{ text: 'Hello?', images: [], failed: tempMessage }], undefined]);
});

test('a chat is read-only after an unmatch, and open again after a new match', () => {
  const unmatch = success(
    Types.SEND_UNMATCH_REQUEST,
    { chat: { ...chat, status: 'readonly' } },
    { matchID: 1 },
  );
  // The new match has another request id, 9, but brings the same chat 7. Its status `ok` replaces
  // the `readonly` that the unmatch left.
  const accept = success(Types.UPDATE_MATCH_REQUEST, {
    ...request(9, 'matched'),
    chat: { ...chat, status: 'ok' },
  });
  expect(getChatById(after(unmatch), { chatId: 7 })?.isReadOnly).toBe(true);
  expect(getChatById(after(unmatch, accept), { chatId: 7 })?.isReadOnly).toBe(false);
});

test('a late chat list keeps the chat and the message that arrived while it was loading', () => {
  const chatWith = (id: number, messageId: number) => ({ ...chat, id, last_message: { id: messageId } });
  // `newerInStore` names the records that changed in the store while the list was loading, so the
  // reducer can prefer them to the response.
  const list = (items: object[], ...newer: string[]) => ({
    ...success(Types.FETCH_CHAT_LIST, { items, pagination: {} }, { reset: true }),
    newerInStore: new Set(newer),
  });
  // Chats 2 and 4 are marked as newer, so chat 2 keeps message 31 instead of 20, and chat 4 stays
  // although the response lacks it. Chat 1 isn't marked and falls back from message 30 to 15. Chat
  // 3 is neither marked nor in the response, so it goes. The rows are expected by descending last
  // message: 32, 31, 15.
  const { pairvo } = after(
    list([chatWith(1, 30), chatWith(2, 20), chatWith(3, 10)]),
    { type: Types.UPDATE_LAST_MESSAGE_CHAT, payload: { chatId: 2, lastMessage: { id: 31 } } },
    { type: Types.ADD_OR_UPDATE_CHAT, payload: chatWith(4, 32) },
    // The server has lost the third chat, and the last message of the first.
    list([chatWith(2, 20), chatWith(1, 15)], chatKey(2), chatKey(4), 'message 31'),
  );
  const rows = pairvo.chatListPaginated.ids
    .toArray()
    .map((id) => [id, pairvo.chats.get(id)?.last_message?.id]);
  expect(rows).toEqual([
    [4, 32],
    [2, 31],
    [1, 15],
  ]);
});

// The stored list is 1 to 6. The page [9, 5, 1, 2] runs on into the stored 3, so 3, 4 and 6 are
// appended, but not 5, which has already moved up. The page [9, 8, 7, 5] lacks the stored 1 to 4,
// so nothing shows that the rest still follows it, and the page stands alone.
test.each([
  ['keeps the later chats that it adjoins', [9, 5, 1, 2], '', 3, [9, 5, 1, 2, 3, 4, 6]],
  ['replaces the list after a gap', [9, 8, 7, 5], '', 3, [9, 8, 7, 5]],
  ['replaces the list when there are no more', [1, 2], '', 1, [1, 2]],
  ['replaces the list of another search', [1, 2], 'a', 3, [1, 2]],
])('a first page of chats that is read again %s', (_, ids, search, pageCount, expected) => {
  const read = (page: number[], searchText: string, total_pages: number) => {
    const items = page.map((id) => ({ ...chat, id }));
    return success(
      Types.FETCH_CHAT_LIST,
      { items, pagination: { total_pages } },
      { reset: true, searchText },
    );
  };
  const { pairvo } = after(read([1, 2, 3, 4, 5, 6], '', 3), read(ids, search, pageCount));
  expect(pairvo.chatListPaginated.ids.toArray()).toEqual(expected);
});
