import { Map, OrderedSet } from 'immutable';

import { MatchingActionTypes as Types } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import { isForbidden } from '@/core/http/ApiResponse';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import type { Action } from '@/core/store/actions';
import { makeAsyncActionReducer } from '@/core/store/requestState';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

import { isMatchRequestRecord } from '../matches/matchRequestRecord';
import { MATCH_SECTION } from '../matches/matchSections';
import { type ChatRecord, ChatStatus, hasMorePages, parseChat } from './chatRecords';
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

/** The chat with the latest activity comes first. */
type ChatList = { ids: OrderedSet<number>; hasMore: boolean; currentPage: number };

const emptyChatList: ChatList = { ids: OrderedSet(), hasMore: false, currentPage: 1 };

const moveToTop = (list: ChatList, id: number): ChatList =>
  list.ids.first() === id ? list : { ...list, ids: OrderedSet([id]).union(list.ids) };

const chatListPaginated = (state = emptyChatList, { type, phase, payload, meta }: Action): ChatList => {
  if (type === Types.ADD_OR_UPDATE_CHAT) return moveToTop(state, payload.id);
  if (type === Types.UPDATE_LAST_MESSAGE_CHAT) return moveToTop(state, payload.chatId);
  if (type !== Types.FETCH_CHAT_LIST || phase !== 'success') return state;

  const { items, pagination } = payload;
  const ids = items.map(({ id }) => id);
  return {
    ids: state.ids.subtract(meta.reset ? meta.listedIds : ids).union(ids),
    hasMore: hasMorePages(pagination),
    currentPage: pagination.current_page ?? 1,
  };
};

type Chats = Map<number, ChatRecord>;

/** An event or a match request may carry only a part of the chat. */
const mergeChat = (stored: Chats, chat: ChatRecord) => {
  const known = stored.get(chat.id);
  return trustySet(stored, chat.id, {
    ...chat,
    status: chat.status || known?.status,
    last_message: chat.last_message ?? known?.last_message ?? null,
  });
};

/** A last message above `newestId` arrived while the list was loading, and may be newer than the list's. */
const storeListedChat = (stored: Chats, chat: ChatRecord, newestId: number) => {
  const known = stored.get(chat.id)?.last_message;
  const isNewer = known && known.id > Math.max(newestId, chat.last_message?.id ?? 0);
  return trustySet(stored, chat.id, isNewer ? { ...chat, last_message: known } : chat);
};

const mergeChatOfRequest = (stored: Chats, request: MatchRequestRecord | null | undefined) => {
  const chat = parseChat(request?.chat);
  if (!request || !chat) return stored;
  const status = chat.status ?? (request.status === 'blocked' ? request.id : ChatStatus.OK);
  return mergeChat(stored, { ...chat, status });
};

const changeChat = (stored: Chats, id: number | null, changes: Partial<ChatRecord>) => {
  const chat = id !== null && stored.get(id);
  return chat ? stored.set(chat.id, { ...chat, ...changes }) : stored;
};

const chats = (state: Chats = Map(), { type, phase, payload, meta }: Action): Chats => {
  if (type === Types.ADD_OR_UPDATE_CHAT) return mergeChat(state, payload);
  if (type === Types.UPDATE_LAST_MESSAGE_CHAT)
    return changeChat(state, payload.chatId, { last_message: payload.lastMessage });
  // No event tells a user that the other has blocked or unmatched them, so a refused message is the first sign.
  if (type === Types.SEND_MESSAGE_CHAT && phase === 'failure' && isForbidden(payload))
    return changeChat(state, meta.tempMessage.chat_id, { status: ChatStatus.READONLY });
  if (phase !== 'success') return state;

  switch (type) {
    case Types.FETCH_CHAT_LIST:
      return payload.items.reduce((all, chat) => storeListedChat(all, chat, meta.newestId), state);
    case Types.SEND_MESSAGE_CHAT:
      return meta.shouldCreateChat || !state.has(payload.chat.id) ? mergeChat(state, payload.chat) : state;
    case Types.FETCH_MATCH_LISTS:
      return meta.tabSection === MATCH_SECTION.myMatches
        ? payload.data.reduce(mergeChatOfRequest, state)
        : state;
    case UserProfileActionTypes.FETCH_USER_PROFILE:
      return mergeChatOfRequest(state, payload.pairvo_request);
    case Types.UPDATE_MATCH_REQUEST:
    case Types.SEND_UNMATCH_REQUEST: {
      // The chat opens and closes with the match, and its conversation may be mounted below the profile.
      const chat = parseChat(fieldsOf(payload).chat);
      return chat ? mergeChat(state, chat) : state;
    }
    case Types.MARK_CHAT_AS_SEEN: {
      const message = state.get(meta.chatId)?.last_message;
      if (!message || message.receiver_user_id !== meta.userId || message.id > meta.messageId) return state;
      return changeChat(state, meta.chatId, { last_message: { ...message, receiver_status: 'readed' } });
    }
    case Types.CLEAR_CHAT:
      return changeChat(state, meta.chatId, { last_message: null });
    case Types.BLOCK_PAIRVO_USER:
      return changeChat(state, meta.chatId, {
        status: isMatchRequestRecord(payload) ? payload.id : ChatStatus.READONLY,
      });
    case Types.UNBLOCK_PAIRVO_USER:
      return changeChat(state, meta.chatId, { status: ChatStatus.READONLY });
    default:
      return state;
  }
};

type Conversations = Map<number, Conversation>;

const chatMessagesPaginated = (
  state: Conversations = Map(),
  { type, phase, payload, meta }: Action,
): Conversations => {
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
      if (phase === 'success')
        return update(payload.chat.id, (old) =>
          withSentMessage(old, tempMessage.id, { ...payload.message, localKey: tempMessage.localKey }),
        );
      if (tempMessage.chat_id === null) return state;
      return update(tempMessage.chat_id, (old) =>
        phase === 'start' ? withMessage(old, tempMessage) : withoutMessage(old, tempMessage.id),
      );
    }
  }
  if (phase !== 'success') return state;

  switch (type) {
    case Types.FETCH_CHAT_MESSAGES:
      return update(meta.chatId, (old) =>
        meta.reset ? withFirstPage(old, payload, meta.newestId) : withOlderPage(old, payload),
      );
    case Types.DELETE_CHAT_MESSAGE:
      return update(meta.chatId, (old) => withoutMessage(old, meta.messageId));
    case Types.MARK_CHAT_AS_SEEN:
      return update(meta.chatId, (old) => ({ ...old, lastSeenMessageId: meta.messageId }));
    case Types.CLEAR_CHAT:
      return update(meta.chatId, cleared);
    default:
      return state;
  }
};

export const chatReducers = {
  chatListPaginated,
  chats,
  chatMessagesPaginated,
  fetchChatListPaginatedStatus: makeAsyncActionReducer(Types.FETCH_CHAT_LIST),
  fetchChatMessagesPaginatedStatus: makeAsyncActionReducer(Types.FETCH_CHAT_MESSAGES),
  sendChatMessageStatus: makeAsyncActionReducer(Types.SEND_MESSAGE_CHAT),
  deleteChatMessageStatus: makeAsyncActionReducer(Types.DELETE_CHAT_MESSAGE),
  markChatAsSeenStatus: makeAsyncActionReducer(Types.MARK_CHAT_AS_SEEN),
  clearChatStatus: makeAsyncActionReducer(Types.CLEAR_CHAT),
};
