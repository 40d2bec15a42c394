import type { Context } from '../http/Context';
import { hubOf } from '../realtime/RealtimeHub';
import type { Chat } from './Chat';
import { chatBetween, inboxChannel } from './chats';
import type { Match } from './Match';
import { serializeChat } from './serializeChats';

/** Tells both members' apps, which may be showing the chat, that its status or a member has changed. */
export const announceChat = (c: Context, chat: Chat) => {
  for (const userID of [chat.sender_user_id, chat.receiver_user_id])
    hubOf(c.var.world).publish(inboxChannel(userID), 'new-pairvo-chat', {
      chat: serializeChat(c, chat, userID),
    });
};

/** A change of a match opens or closes the chat of its members. */
export const announceChatOf = (c: Context, { requester_user_id, receiver_user_id }: Match) => {
  const chat = chatBetween(c.var.world, requester_user_id, receiver_user_id);
  if (chat) announceChat(c, chat);
};
