/*
 * Turns a stored chat into the answer for one viewer. serializeChat joins the chat's status, both
 * participants and the last message, and uses the viewer's id for the status and the message.
 */
import { findAccount } from '../accounts/accounts';
import { serializePerson } from '../accounts/serializePerson';
import type { Context } from '../http/Context';
import { serializeImage } from '../images/imageURL';
import type { Chat, Message } from './Chat';
import { lastMessageFor } from './chats';
import { matchBetween } from './matches';

/** A deleted account is an empty record. */
export const serializeParticipant = (c: Context, userID: string) => {
  const account = findAccount(c.var.world, userID);
  return account ? serializePerson(c, account) : {};
};

/**
 * Leaves hidden_for out of the answer, and replaces the stored image paths with files numbered
 * from 1.
 */
export const serializeMessage = (
  c: Context,
  chat: Chat,
  { imagePaths, hidden_for: _hidden, ...message }: Message,
) => ({
  ...message,
  chat_id: chat.id,
  sender_status: 'sent',
  files: imagePaths.map((path, index) => serializeImage(c, index + 1, path)),
});

/** The user who has blocked the other gets the id of the blocking request, which the app needs to unblock. */
const statusFor = (c: Context, chat: Chat, viewerID: string) => {
  // The block is tested first, so a viewer who has blocked gets the id even if the match still has
  // the status 'matched'. No match at all gives 'readonly'.
  const match = matchBetween(c.var.world, chat.sender_user_id, chat.receiver_user_id);
  if (match?.blocked_by.includes(viewerID)) return match.id;
  return match?.status === 'matched' ? 'ok' : 'readonly';
};

export const serializeChat = (c: Context, chat: Chat, viewerID: string) => {
  const lastMessage = lastMessageFor(chat, viewerID);
  return {
    id: chat.id,
    status: statusFor(c, chat, viewerID),
    sender_user_id: chat.sender_user_id,
    sender: serializeParticipant(c, chat.sender_user_id),
    receiver_user_id: chat.receiver_user_id,
    receiver: serializeParticipant(c, chat.receiver_user_id),
    created_at: chat.created_at,
    last_message: lastMessage ? serializeMessage(c, chat, lastMessage) : null,
  };
};
