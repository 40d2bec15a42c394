/*
 * Signs a signed-in user's subscription to a realtime channel, but only to their own inbox or to
 * the presence channel of one of their chats.
 */
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { HttpError } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { signSubscription } from '../realtime/signature';
import { chatsOf, inboxChannel, presenceChannel } from './chats';

export const channelRoutes = router().post('/broadcasting/auth', async (c) => {
  const user = signedInUser(c);
  const body = await readBody(c);
  const socketID = textField(body, 'socket_id');
  const channel = textField(body, 'channel_name');

  // The signed text is joined by colons, so a made-up socket id could smuggle in another channel's name.
  if (/^\d+\.\d+$/.test(socketID)) {
    if (channel === inboxChannel(user.id)) return c.json({ auth: signSubscription(socketID, channel) });
    if (chatsOf(c.var.world, user.id).some((chat) => presenceChannel(chat) === channel)) {
      // The signature covers this exact string, so the same one has to be returned; serializing it
      // again could break the match.
      const channel_data = JSON.stringify({ user_id: user.id, user_info: { first_name: user.first_name } });
      return c.json({ auth: signSubscription(socketID, channel, channel_data), channel_data });
    }
  }
  // A malformed socket id ends here too, with the same answer as a foreign channel.
  throw new HttpError(403, { description: 'This channel belongs to somebody else.' });
});
