import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { MatchingActionTypes as Types } from '@/core/actionTypes/MatchingActionTypes';
import { withIdempotencyKey } from '@/core/http/ApiClient';
import { isForbidden } from '@/core/http/ApiResponse';
import { serializeImage, serializeObjectAsFormData } from '@/core/serialization/serializationHelpers';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { takeLatest } from '@/core/store/takeLatest';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { bulkDeleteNotifications } from '@/notifications/inbox/notificationsActions';
import {
  getSpecificNotifications,
  type NotificationsState,
} from '@/notifications/inbox/notificationsSelectors';
import { NEW_MESSAGE } from '@/notifications/inbox/notificationTypes';
import type { PickedImage } from '@/platform/mediaPicker';
import { randomID } from '@/platform/randomID';
import { showFailure } from '@/screen/banners/infoMessageActions';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import { currentMatchRequestFor } from '../matches/matchSelectors';
import {
  CHAT_MESSAGES_PER_PAGE,
  chatsPaginatedURL,
  clearChatURL,
  deleteMessageURL,
  markChatAsSeenURL,
  messagesBaseURL,
  messagesPaginatedURL,
} from '../pairvoURLs';
import {
  chatKey,
  type ChatRecord,
  isPending,
  messageKeys,
  type MessageRecord,
  outboxKey,
  type Page,
  parseChat,
  parseMessage,
  parsePage,
  parseSentMessage,
  readMarkKey,
  SENDING,
  type SentMessage,
  type StoredMessage,
} from './chatRecords';
import {
  type ChatState,
  getChatById,
  getChatDraft,
  getConversation,
  getMessagesForChat,
} from './chatSelectors';
import { deliveryOf, newestServerId, nextTemporaryId } from './conversation';
import { type Draft, withoutDelivered } from './Draft';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_CHAT_LIST: Async<Page<ChatRecord>, { reset: boolean; searchText: string }>;
    FETCH_CHAT: Async<ChatRecord | undefined>;
    FETCH_CHAT_MESSAGES: Async<Page<MessageRecord>, { chatId: number; reset: boolean }>;
    UPDATE_LAST_MESSAGE_CHAT: Plain<LastMessageChange>;
    SEND_MESSAGE_CHAT: Async<
      SentMessage,
      {
        receiverUserId: string;
        shouldCreateChat: boolean;
        tempMessage: MessageRecord;
        images: readonly PickedImage[];
      }
    >;
    DELETE_CHAT_MESSAGE: Async<unknown, { messageId: number; chatId: number; twoWay: boolean }>;
    CLEAR_CHAT: Async<unknown, { chatId: number }>;
    ADD_OR_UPDATE_CHAT: Plain<ChatRecord>;
    ADD_NEW_MESSAGE: Plain<StoredMessage>;
    DELETE_MESSAGE_TWO_WAY: Plain<StoredMessage>;
    MARK_CHAT_AS_SEEN: Async<unknown, { chatId: number; userId: string | null; messageId: number }>;
    MARK_MESSAGES_AS_SEEN: Plain<{ chatId: number }>;
    CHANGE_CHAT_DRAFT: Plain<{ userId: string; draft: Draft }>;
  }
}

type LastMessageChange = {
  chatId: number;
  lastMessage: MessageRecord | null;
  /** The match of the chat's two users moves up with it. */
  matchRequestId: number | null;
};

type Request<Payload = unknown> = Thunk<Promise<ActionResult<Payload>>, ChatState>;

export const fetchChatListPaginated =
  (page = 1, searchText = ''): Request =>
  (dispatch, _getState, api) => {
    const promise = api
      .get(chatsPaginatedURL(searchText, page))
      .then(({ json }) => parsePage(json, parseChat));
    const meta = { reset: page === 1, searchText };
    return dispatch(takeLatest({ type: Types.FETCH_CHAT_LIST, promise, meta }, { appends: !meta.reset }));
  };

/** The server has no request for a single chat. One that has just got a message is on the first page. */
const fetchChatWithNewMessage =
  (chatId: number): Request =>
  (dispatch, _getState, api) => {
    const promise = api
      .get(chatsPaginatedURL('', 1))
      .then(({ json }) => parsePage(json, parseChat).items.find(({ id }) => id === chatId));
    return dispatch(takeLatest({ type: Types.FETCH_CHAT, promise }, { key: chatId }));
  };

/** Changes what the signed-in user has written to somebody and not sent. */
export const changeChatDraft =
  (userId: string, change: (draft: Draft) => Draft): Thunk<void, ChatState> =>
  (dispatch, getState) => {
    const draft = getChatDraft(getState(), { userId });
    const changed = change(draft);
    if (changed !== draft) dispatch({ type: Types.CHANGE_CHAT_DRAFT, payload: { userId, draft: changed } });
  };

/** A message whose response was lost may have arrived. Then it is no longer unsent, and its text can be meant anew. */
const dropDelivered =
  (chatId: number): Thunk<void, ChatState> =>
  (dispatch, getState) => {
    const chat = getChatById(getState(), { chatId });
    if (!chat) return;
    const isSender = chat.senderUserId === getCurrentUserID(getState());
    const userId = isSender ? chat.receiverUserId : chat.senderUserId;
    // The server can only know the first one, since the others wait for it.
    const first = getChatDraft(getState(), { userId }).find(({ failed }) => failed);
    const delivery = first?.failed && deliveryOf(getConversation(getState(), { chatId }), first.failed);
    if (delivery) dispatch(changeChatDraft(userId, (draft) => withoutDelivered(draft, first, delivery.id)));
  };

export const fetchChatMessagesPaginated =
  (chatId: number, page = 1): Request =>
  async (dispatch, getState, api) => {
    const meta = { chatId, reset: page === 1 };
    // The first page replaces all messages. Somebody who reads old ones keeps their place, though some were missed.
    const replacedCount = meta.reset ? getMessagesForChat(getState(), { chatId }).length : 0;
    const promise = api
      .get(messagesPaginatedURL(chatId, page, replacedCount + CHAT_MESSAGES_PER_PAGE))
      .then(({ json }) => parsePage(json, parseMessage));
    const result = await dispatch(
      takeLatest({ type: Types.FETCH_CHAT_MESSAGES, promise, meta }, { key: chatId, appends: !meta.reset }),
    );
    if (!result.error && !result.stale) dispatch(dropDelivered(chatId));
    return result;
  };

/** Moves the chat of `message`, and the match of its two users, to the top of their lists. */
const updateLastMessage =
  (message: StoredMessage, lastMessage: MessageRecord | null): Thunk<void, ChatState> =>
  (dispatch, getState) => {
    const isOwn = message.sender_user_id === getCurrentUserID(getState());
    const match = currentMatchRequestFor(getState(), {
      userID: isOwn ? message.receiver_user_id : message.sender_user_id,
    });
    dispatch({
      type: Types.UPDATE_LAST_MESSAGE_CHAT,
      payload: {
        chatId: message.chat_id,
        lastMessage,
        matchRequestId: match?.status === 'matched' ? match.id : null,
      },
      changes: [chatKey(message.chat_id)],
    });
  };

/** Follows a change of a chat's messages. Responses and events arrive in any order, so the store says which is last. */
const refreshLastMessage =
  (changed: StoredMessage): Thunk<void, ChatState> =>
  (dispatch, getState) => {
    const chat = { chatId: changed.chat_id };
    const { messages, lastSeenMessageId } = getConversation(getState(), chat);
    const newest = messages.find((message) => !isPending(message));
    // A conversation keeps its read mark beside the messages, and the chat list looks at the message alone.
    const wasSeen =
      newest?.receiver_user_id === getCurrentUserID(getState()) && newest.id <= lastSeenMessageId;
    const loaded = wasSeen ? { ...newest, receiver_status: 'readed' as const } : newest;
    const known = getChatById(getState(), chat)?.lastMessage?.toJSON();
    // The chat's own record also serves when its messages aren't loaded, and it has the newer read mark.
    const isKnownLast = known && known.id !== changed.id && known.id >= (loaded?.id ?? 0);
    dispatch(updateLastMessage(changed, isKnownLast ? known : (loaded ?? null)));
  };

const newestKnownId = (state: ChatState, chatId: number | null) => {
  const conversation = getConversation(state, { chatId });
  const lastMessage = getChatById(state, { chatId })?.lastMessage;
  const id = Math.max(newestServerId(conversation), lastMessage?.id ?? 0);
  return id > 0 || conversation.isLoaded || !chatId ? id : undefined;
};

/** This is the failure of a message that was never sent, because the one before it wasn't. */
const EARLIER_MESSAGE_FAILED = new Error('An earlier message was not sent');

/** `failed` is the earlier attempt to send the same message. */
export const sendMessageTo =
  (
    receiverUserId: string,
    text: string,
    files: readonly PickedImage[],
    chatId: number | null = null,
    failed?: MessageRecord,
  ): Request<SentMessage> =>
  async (dispatch, getState, api) => {
    const localKey = failed?.localKey ?? randomID();
    const tempMessage: MessageRecord = {
      id: nextTemporaryId(getConversation(getState(), { chatId })),
      chat_id: chatId,
      sender_user_id: getCurrentUserID(getState()) ?? '',
      receiver_user_id: receiverUserId,
      sender_status: SENDING,
      receiver_status: 'unreaded',
      message: text,
      files,
      created_at: new Date().toISOString(),
      localKey,
      sentAfter: failed ? failed.sentAfter : newestKnownId(getState(), chatId),
    };

    const body = serializeObjectAsFormData({
      message: text,
      receiver_user_id: receiverUserId,
      files: files.map(serializeImage),
    });
    const result = await dispatch({
      type: Types.SEND_MESSAGE_CHAT,
      promise: async (earlier) => {
        if (earlier.some(({ status }) => status === 'rejected')) throw EARLIER_MESSAGE_FAILED;
        const headers = withIdempotencyKey({ 'Content-Type': 'multipart/form-data' }, localKey);
        const { json } = await api.post(messagesBaseURL, body, headers);
        return parseSentMessage(json?.data);
      },
      meta: { receiverUserId, shouldCreateChat: !chatId, tempMessage, images: files },
      changes: [...messageKeys(tempMessage), outboxKey(receiverUserId)],
    });
    if (result.stale || result.payload === EARLIER_MESSAGE_FAILED) return result;
    if (chatId) {
      const readMessages = () => dispatch(fetchChatMessagesPaginated(chatId));
      const hasArrived = () =>
        !getChatDraft(getState(), { userId: receiverUserId }).some((message) => message.failed);
      void dispatch(verifyAfterOutage(result, readMessages, hasArrived));
    }
    if (result.error) {
      const textKey = isForbidden(result.payload) ? 'pairvo.chat.read_only' : 'pairvo.chat.not_sent';
      // Whoever has left the chat learns of it from this banner alone, so it doesn't go when the network returns.
      dispatch(showFailure(result.payload, textKey, textKey));
    } else dispatch(refreshLastMessage(result.payload.message));
    return result;
  };

export const deleteMessage =
  (message: StoredMessage, twoWay = false): Request =>
  async (dispatch, getState, api) => {
    const chatId = message.chat_id;
    const result = await dispatch({
      type: Types.DELETE_CHAT_MESSAGE,
      promise: api.delete(deleteMessageURL(message.id, twoWay)).catch((failure: unknown) => {
        // Its sender may have deleted it for everyone in the meantime.
        if (!isRequestNotFound(failure)) throw failure;
      }),
      meta: { messageId: message.id, chatId, twoWay },
      changes: messageKeys(message),
    });
    if (!result.stale)
      dispatch(
        result.error ? showFailure(result.payload, 'pairvo.errors.generic') : refreshLastMessage(message),
      );
    const readMessages = async () => {
      const reading = await dispatch(fetchChatMessagesPaginated(chatId));
      dispatch(refreshLastMessage(message));
      return reading;
    };
    const hasArrived = () => !getMessagesForChat(getState(), { chatId }).some(({ id }) => id === message.id);
    void dispatch(verifyAfterOutage(result, readMessages, hasArrived));
    return result;
  };

export const clearChat =
  (chatId: number): Request =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type: Types.CLEAR_CHAT,
      promise: api.delete(clearChatURL(chatId)),
      meta: { chatId },
      changes: getMessagesForChat(getState(), { chatId }).flatMap(messageKeys),
    });
    if (result.error && !result.stale) dispatch(showFailure(result.payload, 'pairvo.errors.generic'));
    const readMessages = () => dispatch(fetchChatMessagesPaginated(chatId));
    const hasArrived = () => getMessagesForChat(getState(), { chatId }).length === 0;
    void dispatch(verifyAfterOutage(result, readMessages, hasArrived));
    return result;
  };

export const addOrUpdateChat = (chat: ChatRecord) => ({
  type: Types.ADD_OR_UPDATE_CHAT,
  payload: chat,
  changes: [chatKey(chat.id)],
});

export const addNewMessage =
  (message: StoredMessage): Thunk<Promise<void>, ChatState> =>
  async (dispatch, getState) => {
    const chatId = message.chat_id;
    dispatch({ type: Types.ADD_NEW_MESSAGE, payload: message, changes: messageKeys(message) });
    dispatch(refreshLastMessage(message));
    if (!getChatById(getState(), { chatId })) await dispatch(fetchChatWithNewMessage(chatId));
  };

export const deleteMessageTwoWay =
  (message: StoredMessage): Thunk<Promise<void>, ChatState> =>
  async (dispatch, getState) => {
    const chatId = message.chat_id;
    dispatch({ type: Types.DELETE_MESSAGE_TWO_WAY, payload: message, changes: messageKeys(message) });
    const isLast = getChatById(getState(), { chatId })?.lastMessage?.id === message.id;
    dispatch(refreshLastMessage(message));
    if (!isLast) return;
    // The one before may be missing here, since events reach the app only while the chats are open.
    await dispatch(fetchChatMessagesPaginated(chatId));
    dispatch(refreshLastMessage(message));
  };

/** The mark covers the messages that are stored now. One that arrives during the request needs a mark of its own. */
export const markChatAsSeen =
  (chatId: number): Request =>
  (dispatch, getState, api) =>
    dispatch({
      type: Types.MARK_CHAT_AS_SEEN,
      promise: api.put(markChatAsSeenURL(chatId)),
      meta: {
        chatId,
        userId: getCurrentUserID(getState()),
        messageId: newestServerId(getConversation(getState(), { chatId })),
      },
      changes: [readMarkKey(chatId)],
    });

export const markMessagesAsSeen = (chatId: number) => ({
  type: Types.MARK_MESSAGES_AS_SEEN,
  payload: { chatId },
});

export const deleteRelatedNotifications =
  (chatId: number): Thunk<Promise<unknown>, NotificationsState> =>
  async (dispatch, getState) => {
    const related = getSpecificNotifications(getState(), {
      itemId: chatId,
      notificationType: NEW_MESSAGE,
    });
    const ids = [...related.values()].map(({ id }) => id);
    return ids.length > 0 ? dispatch(bulkDeleteNotifications(ids)) : undefined;
  };
