/*
 * Writes one message from a sender to a receiver. It finds or creates their chat, appends the
 * message, then publishes to the receiver's inbox channel and, unless the chat is open there,
 * leaves a notification. Nothing here checks whether the two may write to each other, so that is
 * up to the caller.
 */
import type { Account } from '../accounts/Account';
import type { Context } from '../http/Context';
import { hubOf } from '../realtime/RealtimeHub';
import type { Chat, Message } from './Chat';
import { chatBetween, chats, hasChatOpen, inboxChannel } from './chats';
import { notifyOfMessage } from './pairvoNotifications';
import { serializeChat, serializeMessage, serializeParticipant } from './serializeChats';

type Content = Pick<Message, 'message' | 'imagePaths'>;

/**
 * Stores a message, in a new chat if need be, and tells the receiver. Returns the record for the sender.
 */
export const deliverMessage = (c: Context, sender: Account, receiverID: string, content: Content) => {
  const { world } = c.var;
  const known = chatBetween(world, sender.id, receiverID);
  const store = chats(world);
  const envelope = {
    sender_user_id: sender.id,
    receiver_user_id: receiverID,
    created_at: world.now().toISOString(),
  };
  // The next ID follows from the length of the list, so it stays unique only while no chat is
  // taken out of the list.
  const chat: Chat = known ?? { id: store.all.length + 1, ...envelope, messages: [] };
  if (!known) store.all.push(chat);
  const message: Message = {
    id: ++store.lastMessageID,
    ...envelope,
    ...content,
    receiver_status: 'unreaded',
    hidden_for: [],
  };
  chat.messages.push(message);

  const inbox = inboxChannel(receiverID);
  // The chat goes out before its first message, so that the receiver hears of the chat that the
  // message belongs to.
  if (!known) hubOf(world).publish(inbox, 'new-pairvo-chat', { chat: serializeChat(c, chat, receiverID) });
  hubOf(world).publish(inbox, 'new-pairvo-message', { message: serializeMessage(c, chat, message) });
  if (!hasChatOpen(world, receiverID, chat)) notifyOfMessage(world, sender, chat, message);

  return {
    ...serializeMessage(c, chat, message),
    sender: serializeParticipant(c, sender.id),
    receiver: serializeParticipant(c, receiverID),
  };
};
