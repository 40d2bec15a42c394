/*
 * Turns chat actions into the stored chats, their order in the list, their conversations and the
 * texts that were not sent. The list holds ids alone, and the records and messages are kept apart
 * by chat id, so one action often changes several of these states at once. A message being sent is
 * put in its conversation or, without a chat, among the first messages; success stores it under
 * the server's chat, and failure moves it to the draft for its receiver. A response can be older
 * than what the store holds, so the results of fetches are checked with `isNewerInStore` against
 * the keys of later changes.
 */
import { Map, OrderedSet } from 'immutable';

import { MatchingActionTypes as Types } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import { isForbidden } from '@/core/http/ApiResponse';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import type { Action, Success } from '@/core/store/actions';
import { isNewerInStore, type Overtaken } from '@/core/store/newerInStore';
import { makeAsyncActionReducer, makeRequestStatesReducer } from '@/core/store/requestState';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

import { isMatchRequestRecord, matchWithKey } from '../matches/matchRequestRecord';
import { MATCH_SECTION } from '../matches/matchSections';
import {
  chatKey,
  type ChatRecord,
  ChatStatus,
  hasMorePages,
  messageKeys,
  type MessageRecord,
  parseChat,
  readMarkKey,
} from './chatRecords';
import {
  cleared,
  type Conversation,
  emptyConversation,
  seenByOtherUser,
  withFirstPage,
  withMessage,
  withOlderPage,
  withoutMessage,
  withSentMessage,
} from './conversation';
import { type Draft, NO_DRAFT, withFailed } from './Draft';

/** The chat with the latest activity comes first. */
type ChatList = { ids: OrderedSet<number>; hasMore: boolean; currentPage: number; searchText: string };

const emptyChatList: ChatList = { ids: OrderedSet(), hasMore: false, currentPage: 1, searchText: '' };

/**
 * An ordered set keeps the first place of a repeated id, so 9 moved to the top of 5, 7, 9 gives 9,
 * 5, 7. If the chat is already on top, the same object comes back and nothing counts as changed.
 */
const moveToTop = (list: ChatList, id: number): ChatList =>
  list.ids.first() === id ? list : { ...list, ids: OrderedSet([id]).union(list.ids) };

const chatListPaginated = (state = emptyChatList, action: Action): ChatList => {
  const { type, phase, payload, meta } = action;
  if (type === Types.ADD_OR_UPDATE_CHAT) return moveToTop(state, payload.id);
  if (type === Types.UPDATE_LAST_MESSAGE_CHAT) return moveToTop(state, payload.chatId);
  if (type !== Types.FETCH_CHAT_LIST || phase !== 'success') return state;

  const { items, pagination } = payload;
  const ids = items.map(({ id }) => id);
  const { searchText } = meta;
  const page = { hasMore: hasMorePages(pagination), currentPage: pagination.current_page ?? 1, searchText };
  // A chat that is in the store and also on this page takes its place from the page: 1, 2, 3
  // followed by a page of 3, 4 gives 1, 2, 3, 4 without a duplicate.
  if (!meta.reset) return { ...page, ids: state.ids.subtract(ids).union(ids) };

  // Chats that changed while the first page was loading stay ahead of it, since the response can't
  // know of their move to the top.
  const firstIDs = state.ids.filter((id) => isNewerInStore(action, chatKey(id))).union(ids);
  const laterIDs = state.ids.subtract(firstIDs);
  // If one of the later chats stood above the page's last one, there may be a gap behind the page.
  const adjoins = state.ids.skipUntil((id) => id === ids.at(-1)).has(laterIDs.first() ?? 0);
  // With 1, 2, 3, 4, 5 stored, a page of 2, 1, 3 leaves 4 and 5, and 4 stood behind 3, so they
  // stay. `currentPage` and `hasMore` stay too, so loading goes on after the pages already here. A
  // page of 9, 8, 7 has no link to the old ids and replaces them, as does another search or a page
  // with nothing behind it.
  return adjoins && page.hasMore && searchText === state.searchText
    ? { ...state, ids: firstIDs.union(laterIDs) }
    : { ...page, ids: firstIDs };
};

type Chats = Map<number, ChatRecord>;

/** An event or a match request may carry only a part of the chat. */
const mergeChat = (stored: Chats, chat: ChatRecord) => {
  const known = stored.get(chat.id);
  // A missing last message means that it wasn't sent along, not that there is none. Removing one
  // therefore has to go through `changeChat`.
  return trustySet(stored, chat.id, {
    ...chat,
    status: chat.status || known?.status,
    last_message: chat.last_message ?? known?.last_message ?? null,
  });
};

/** While the list was loading, its last message may have been read or deleted, or a later one may have come. */
const storeListedChat = (stored: Chats, chat: ChatRecord, action: Overtaken) => {
  const known = stored.get(chat.id);
  const [own, listed] = [known?.last_message, chat.last_message];
  const isNewer = (message: MessageRecord) => isNewerInStore(action, ...messageKeys(message));
  // Only the last message is kept, and the other fields come from the response. If 12 arrived
  // while a list with 11 was loading, 12 stays. If 11 was deleted meanwhile, the store's 10 or
  // null stays, though it is lower. When both have the same message, a newer read mark decides.
  const keepsOwn =
    (listed && isNewer(listed)) ||
    (own && isNewer(own) && own.id > (listed?.id ?? 0)) ||
    (own?.id === listed?.id && isNewerInStore(action, readMarkKey(chat.id)));
  return trustySet(stored, chat.id, known && keepsOwn ? { ...chat, last_message: known.last_message } : chat);
};

const mergeChatOfRequest = (stored: Chats, request: MatchRequestRecord | null | undefined) => {
  const chat = parseChat(request?.chat);
  if (!request || !chat) return stored;
  // The status is settled before merging, so a missing one isn't filled in from the stored chat. A
  // chat without a status in blocked request 31 gets status 31, which is how a block by the
  // signed-in user is recorded.
  const status = chat.status ?? (request.status === 'blocked' ? request.id : ChatStatus.OK);
  return mergeChat(stored, { ...chat, status });
};

const storeChatOfMatch = (stored: Chats, action: Success<'FETCH_MATCH_REQUEST'>) => {
  const chat = parseChat(action.payload?.chat);
  // A later change of the chat or the match makes the whole response outdated, including its
  // status. `storeListedChat` would compare the last message alone.
  if (!chat || isNewerInStore(action, chatKey(chat.id), matchWithKey(action.meta.userID))) return stored;
  return storeListedChat(stored, chat, action);
};

/**
 * An unknown or null id changes nothing, so a few fields can't create a chat that lacks its users.
 */
const changeChat = (stored: Chats, id: number | null, changes: Partial<ChatRecord>) => {
  const chat = id !== null && stored.get(id);
  return chat ? stored.set(chat.id, { ...chat, ...changes }) : stored;
};

const chats = (state: Chats = Map(), action: Action): Chats => {
  const { type, phase, payload, meta } = action;
  if (type === Types.ADD_OR_UPDATE_CHAT) return mergeChat(state, payload);
  if (type === Types.UPDATE_LAST_MESSAGE_CHAT)
    return changeChat(state, payload.chatId, { last_message: payload.lastMessage });
  // The event that tells of a block or an unmatch can be missed, and then a refused message is the first sign.
  if (type === Types.SEND_MESSAGE_CHAT && phase === 'failure' && isForbidden(payload))
    return changeChat(state, meta.tempMessage.chat_id, { status: ChatStatus.READONLY });
  // Plain actions have no phase and refused messages have the failure phase, so both must be
  // handled above this line.
  if (phase !== 'success') return state;

  switch (type) {
    case Types.FETCH_CHAT_LIST:
      return payload.items.reduce((all, chat) => storeListedChat(all, chat, action), state);
    case Types.FETCH_CHAT:
      return payload ? storeListedChat(state, payload, action) : state;
    case Types.SEND_MESSAGE_CHAT:
      // `parseSentMessage` gives each chat the status OK. Merging that into a known chat could
      // reopen one that became read-only while the message was on its way.
      return meta.shouldCreateChat || !state.has(payload.chat.id) ? mergeChat(state, payload.chat) : state;
    case Types.FETCH_MATCH_LISTS:
      return meta.tabSection === MATCH_SECTION.myMatches
        ? payload.data.reduce(mergeChatOfRequest, state)
        : state;
    case UserProfileActionTypes.FETCH_USER_PROFILE:
      return mergeChatOfRequest(state, payload.pairvo_request);
    case Types.FETCH_MATCH_REQUEST:
      return storeChatOfMatch(state, action);
    case Types.UPDATE_MATCH_REQUEST:
    case Types.SEND_UNMATCH_REQUEST: {
      // The chat opens and closes with the match, and its conversation may be mounted below the profile.
      const chat = parseChat(fieldsOf(payload).chat);
      return chat ? mergeChat(state, chat) : state;
    }
    case Types.MARK_CHAT_AS_SEEN: {
      const message = state.get(meta.chatId)?.last_message;
      // The mark leaves the user's own messages alone, as well as any that came after the request
      // began: with a mark up to 40, a last message 41 stays unread.
      if (!message || message.receiver_user_id !== meta.userId || message.id > meta.messageId) return state;
      return changeChat(state, meta.chatId, { last_message: { ...message, receiver_status: 'readed' } });
    }
    case Types.CLEAR_CHAT:
      // `mergeChat` would take null for a missing part and bring the old message back.
      return changeChat(state, meta.chatId, { last_message: null });
    case Types.BLOCK_PAIRVO_USER:
      return changeChat(state, meta.chatId, {
        status: isMatchRequestRecord(payload) ? payload.id : ChatStatus.READONLY,
      });
    case Types.UNBLOCK_PAIRVO_USER:
      // Lifting a block removes the request's id from the status but doesn't open the chat for
      // writing.
      return changeChat(state, meta.chatId, { status: ChatStatus.READONLY });
    default:
      return state;
  }
};

type Conversations = Map<number, Conversation>;

const chatMessagesPaginated = (state: Conversations = Map(), action: Action): Conversations => {
  const { type, phase, payload, meta } = action;
  // A chat without a conversation starts from the empty one, so events also count for chats whose
  // messages were never loaded.
  const update = (chatId: number, change: (conversation: Conversation) => Conversation) =>
    state.update(chatId, emptyConversation, change);

  switch (type) {
    case Types.ADD_NEW_MESSAGE:
      return update(payload.chat_id, (old) => withMessage(old, payload));
    case Types.DELETE_MESSAGE_TWO_WAY:
      return update(payload.chat_id, (old) => withoutMessage(old, payload.id));
    case Types.MARK_MESSAGES_AS_SEEN:
      return update(payload.chatId, seenByOtherUser);
    case Types.SEND_MESSAGE_CHAT: {
      const { tempMessage } = meta;
      // The chat id comes from the response, since a first message has none of its own. The parsed
      // message has no local key, so it is copied from the temporary one, whose id tells which
      // entry to replace.
      if (phase === 'success')
        return update(payload.chat.id, (old) =>
          withSentMessage(old, tempMessage.id, { ...payload.message, localKey: tempMessage.localKey }),
        );
      // A message without a chat is held by `firstMessages` until the server answers.
      if (tempMessage.chat_id === null) return state;
      return update(tempMessage.chat_id, (old) =>
        phase === 'start' ? withMessage(old, tempMessage) : withoutMessage(old, tempMessage.id),
      );
    }
  }
  if (phase !== 'success') return state;

  switch (type) {
    case Types.FETCH_CHAT_MESSAGES:
      // The last argument tells which messages changed after the request began, so that an older
      // page needn't undo a newer event. Their keys include the local one, under which a message
      // is known before the server gives it an id.
      return update(meta.chatId, (old) =>
        (meta.reset ? withFirstPage : withOlderPage)(old, payload, (message) =>
          isNewerInStore(action, ...messageKeys(message)),
        ),
      );
    case Types.DELETE_CHAT_MESSAGE:
      return update(meta.chatId, (old) => withoutMessage(old, meta.messageId));
    case Types.MARK_CHAT_AS_SEEN:
      // The messages themselves stay as they are. `refreshLastMessage` compares their ids with
      // this mark when it needs the read status.
      return update(meta.chatId, (old) => ({ ...old, lastSeenMessageId: meta.messageId }));
    case Types.CLEAR_CHAT:
      return update(meta.chatId, cleared);
    default:
      return state;
  }
};

/** These messages are being sent to users with whom there was no chat to keep them in. The newest comes first. */
const firstMessages = (state: readonly MessageRecord[] = [], { type, phase, meta }: Action) => {
  if (type !== Types.SEND_MESSAGE_CHAT || meta.tempMessage.chat_id !== null) return state;
  // Trying again reuses the local key, so the earlier entry is replaced instead of shown twice.
  // After success or failure the entry goes, because the conversation or the draft has the message
  // by then.
  const others = state.filter(({ localKey }) => localKey !== meta.tempMessage.localKey);
  return phase === 'start' ? [meta.tempMessage, ...others] : others;
};

/** Holds what was not sent, by the other user's id: a chat may not exist yet. */
const chatDrafts = (state = Map<string, Draft>(), { type, phase, payload, meta }: Action) => {
  if (type === Types.CHANGE_CHAT_DRAFT) return state.set(payload.userId, payload.draft);
  // A message that waited behind a failed one is rejected without being sent, and it ends up in
  // the draft in the same way.
  if (type === Types.SEND_MESSAGE_CHAT && phase === 'failure')
    return state.update(meta.receiverUserId, NO_DRAFT, (draft) =>
      withFailed(draft, meta.tempMessage, meta.images),
    );
  return state;
};

/**
 * Loading messages and marking as seen are tracked by chat id, so a request for one chat doesn't
 * pass for the state of another.
 */
export const chatReducers = {
  chatListPaginated,
  chats,
  chatMessagesPaginated,
  firstMessages,
  chatDrafts,
  fetchChatListPaginatedStatus: makeAsyncActionReducer(Types.FETCH_CHAT_LIST),
  fetchChatMessagesPaginatedStatus: makeRequestStatesReducer(
    Types.FETCH_CHAT_MESSAGES,
    ({ chatId }) => chatId,
  ),
  sendChatMessageStatus: makeAsyncActionReducer(Types.SEND_MESSAGE_CHAT),
  deleteChatMessageStatus: makeAsyncActionReducer(Types.DELETE_CHAT_MESSAGE),
  markChatAsSeenStatus: makeRequestStatesReducer(Types.MARK_CHAT_AS_SEEN, ({ chatId }) => chatId),
  clearChatStatus: makeAsyncActionReducer(Types.CLEAR_CHAT),
};
