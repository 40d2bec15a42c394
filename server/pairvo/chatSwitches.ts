/*
 * Acts in a chat on behalf of two accounts that the request body names by e-mail. Both routes
 * resolve the pair through the same helper, which ends the request as not found if either is
 * unknown. One hands its texts to deliverMessage, which may start a chat; the other only publishes
 * a typing state and needs a chat that exists.
 */
import { findAccountByEmail } from '../accounts/accounts';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { hubOf } from '../realtime/RealtimeHub';
import { chatBetween, presenceChannel } from './chats';
import { deliverMessage } from './deliverMessage';

/** `from` and `to` are e-mail addresses, also of people who can't sign in. */
const readSwitch = async (c: Context) => {
  const body = await readBody(c);
  const [from, to] = ['from', 'to'].map((name) => findAccountByEmail(c.var.world, textField(body, name)));
  if (!from || !to) throw notFound();
  return { body, from, to };
};

export const chatSwitches = router()
  .post('/chat-messages', async (c) => {
    const { body, from, to } = await readSwitch(c);
    // Flattening lets `texts` be one text or a list: 'a' sends one message, ['a', 'b'] two, in
    // that order.
    const sent = [body.texts]
      .flat()
      .map((text) => deliverMessage(c, from, to.id, { message: String(text), imagePaths: [] }));
    return c.json({ data: sent.map(({ id }) => id) });
  })

  .post('/chat-typing', async (c) => {
    const { body, from, to } = await readSwitch(c);
    const chat = chatBetween(c.var.world, from.id, to.id);
    if (!chat) throw notFound();
    hubOf(c.var.world).publish(presenceChannel(chat), 'client-user-is-typing', {
      status: body.status === true,
    });
    return c.json({ data: {} });
  });
