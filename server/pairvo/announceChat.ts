import type { Context } from '../http/Context';
import { hubOf } from '../realtime/RealtimeHub';
import { chatBetween, inboxChannel } from './chats';
import type { Match } from './Match';
import { serializeChat } from './serializeChats';

/** A change of a match opens or closes the chat of its members, whose apps may be showing it. */
export const announceChat = (c: Context, { requester_user_id, receiver_user_id }: Match) => {
  const chat = chatBetween(c.var.world, requester_user_id, receiver_user_id);
  if (!chat) return;
  for (const userID of [requester_user_id, receiver_user_id])
    hubOf(c.var.world).publish(inboxChannel(userID), 'new-pairvo-chat', {
      chat: serializeChat(c, chat, userID),
    });
};
