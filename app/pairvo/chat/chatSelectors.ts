/*
 * Reads chats, conversations and drafts from the store, and turns stored chat records into Chat
 * objects. The list is memoised by reselect on its pagination info and the chats, while the
 * single-chat lookups search and call Chat.fromJSON on each call. Missing entries come back as
 * null, as the empty conversation or as NO_DRAFT.
 */
import { createSelector } from 'reselect';

import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';

import type { PairvoState } from '../pairvoReducer';
import { Chat } from './Chat';
import { emptyConversation } from './conversation';
import { NO_DRAFT } from './Draft';

export type ChatState = PairvoState & CurrentUserState;

type OfChat = { chatId?: number | null };

const getChats = (state: PairvoState) => state.pairvo.chats;

export const getChatPaginationInfo = (state: PairvoState) => state.pairvo.chatListPaginated;

/** A message can put a chat's id at the top before the chat itself is stored. */
export const getChatList = createSelector([getChatPaginationInfo, getChats], ({ ids }, chats) =>
  ids.toArray().flatMap((id) => {
    const record = chats.get(id);
    return record ? Chat.fromJSON(record) : [];
  }),
);

export const getChatById = (state: PairvoState, { chatId }: OfChat) => {
  const record = chatId ? getChats(state).get(chatId) : undefined;
  return record ? Chat.fromJSON(record) : null;
};

export const getChatWithUser = (state: ChatState, { userId }: { userId?: string }) => {
  const ownId = getCurrentUserID(state);
  // Either user may be the chat's stored sender, so both directions are compared.
  const record = getChats(state).find(
    ({ sender_user_id: from, receiver_user_id: to }) =>
      (from === ownId && to === userId) || (from === userId && to === ownId),
  );
  return record ? Chat.fromJSON(record) : null;
};

/**
 * The fallback is one shared object, so a component that selects a missing conversation doesn't
 * render again for a new empty one.
 */
export const getConversation = (state: PairvoState, { chatId }: OfChat) =>
  (chatId ? state.pairvo.chatMessagesPaginated.get(chatId) : undefined) ?? emptyConversation;

export const getMessagesForChat = (state: PairvoState, props: OfChat) =>
  getConversation(state, props).messages;

export const getChatDraft = (state: PairvoState, { userId }: { userId: string }) =>
  state.pairvo.chatDrafts.get(userId, NO_DRAFT);
