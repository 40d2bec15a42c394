import type { Context } from '../http/Context';
import { hubOf } from '../realtime/RealtimeHub';
import type { Chat } from './Chat';
import { inboxChannel } from './chats';
import { serializeChat } from './serializeChats';

/** Tells both members' apps, which may be showing the chat, that its status or a member has changed. */
export const announceChat = (c: Context, chat: Chat) => {
  for (const userID of [chat.sender_user_id, chat.receiver_user_id])
    hubOf(c.var.world).publish(inboxChannel(userID), 'new-pairvo-chat', {
      chat: serializeChat(c, chat, userID),
    });
};
