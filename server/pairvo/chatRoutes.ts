/*
 * Lets signed-in users list, read, write and delete their chats and messages. Chats are looked up
 * among the user's own, so an id from elsewhere is simply not found. Deleting normally hides
 * messages for one member by adding the user to `hidden_for`; only a sender's two-way deletion
 * takes a message out of the chat. Changes that concern the other member are published to both
 * inboxes or handed to `deliverMessage`.
 */
import { findAccount } from '../accounts/accounts';
import { fullNameOf } from '../accounts/serializePerson';
import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { foldCase } from '../http/foldCase';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { pageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { filesField, readBody, textField } from '../http/readBody';
import { storeUpload } from '../images/uploads';
import { hubOf } from '../realtime/RealtimeHub';
import type { Chat, Message } from './Chat';
import { chatsOf, inboxChannel, lastMessageFor, partnerOf } from './chats';
import { deliverMessage } from './deliverMessage';
import { areMatched } from './matches';
import { withdrawMessageNotifications } from './pairvoNotifications';
import { serializeChat, serializeMessage } from './serializeChats';

/** Somebody else's chat is reported as missing, so that nobody learns which ones exist. */
const ownChat = (c: Context, id: string | undefined) => {
  const user = signedInUser(c);
  // A missing id becomes NaN, which equals no chat's id.
  const chat = chatsOf(c.var.world, user.id).find((own) => own.id === Number(id));
  if (!chat) throw notFound();
  return { user, chat };
};

/**
 * The check keeps a repeated deletion from adding the user twice.
 */
const hideFor = (userID: string, { hidden_for }: Message) => {
  if (!hidden_for.includes(userID)) hidden_for.push(userID);
};

export const chatRoutes = router()
  .get('/pairvo/chats', (c) => {
    const { world } = c.var;
    const user = signedInUser(c);
    const search = foldCase(c.req.query('search_text') ?? '');
    // A chat whose partner's account is gone has an empty name, so only an empty search finds it.
    const nameOf = (chat: Chat) => {
      const partner = findAccount(world, partnerOf(chat, user.id));
      return partner ? foldCase(fullNameOf(partner)) : '';
    };
    // A chat with no message left for this user is dated by its own creation.
    const activityOf = (chat: Chat) => (lastMessageFor(chat, user.id) ?? chat).created_at;
    // Every name includes the empty text, so without a search all chats stay. Those with the
    // latest activity come first.
    const found = chatsOf(world, user.id)
      .filter((chat) => nameOf(chat).includes(search))
      .sort((a, b) => activityOf(b).localeCompare(activityOf(a)));
    const { data, meta } = pageOf(found, pageRequest(queryOf(c)));
    return c.json({ data: data.map((chat) => serializeChat(c, chat, user.id)), meta });
  })

  .put('/pairvo/chats/:id/mark-as-seen', (c) => {
    const { user, chat } = ownChat(c, c.req.param('id'));
    // Only received messages change; the user's own wait for the partner to read them.
    for (const message of chat.messages)
      if (message.receiver_user_id === user.id) message.receiver_status = 'readed';
    withdrawMessageNotifications(c.var.world, chat, user.id);
    return c.json({ data: {} });
  })

  .delete('/pairvo/chats/:id', (c) => {
    const { user, chat } = ownChat(c, c.req.param('id'));
    // The chat and its messages stay for the partner, and messages that arrive later are visible
    // to both again.
    chat.messages.forEach((message) => hideFor(user.id, message));
    return c.json({ data: {} });
  })

  .get('/pairvo/messages', (c) => {
    const { user, chat } = ownChat(c, c.req.query('chat_id'));
    // Messages are stored oldest first but served newest first. The filter makes a new array, so
    // reversing it in place leaves the chat's order intact.
    const visible = chat.messages.filter(({ hidden_for }) => !hidden_for.includes(user.id)).reverse();
    const { data, meta } = pageOf(visible, pageRequest(queryOf(c)));
    return c.json({ data: data.map((message) => serializeMessage(c, chat, message)), meta });
  })

  .post('/pairvo/messages', async (c) => {
    const { world } = c.var;
    const sender = signedInUser(c);
    const body = await readBody(c);
    const receiver = findAccount(world, textField(body, 'receiver_user_id'));
    // An unknown receiver gets the same answer as an unmatched one.
    if (!receiver || !areMatched(world, sender.id, receiver.id))
      throw new HttpError(403, { message: 'Only matched users can write to each other.' });

    const message = textField(body, 'message');
    const files = filesField(body, 'files');
    // A message needs text or at least one file, so a picture alone will do.
    if (!message && files.length === 0) throw invalidFields({ message: ['The message is empty.'] });
    // Files are stored only after the checks above, so a refused message leaves no uploads behind.
    // The paths keep the order of the files.
    const imagePaths = await Promise.all(files.map((file) => storeUpload(world, file, 'files')));
    return c.json({ data: deliverMessage(c, sender, receiver.id, { message, imagePaths }) }, 201);
  })

  .delete('/pairvo/messages/:id', (c) => {
    const { world } = c.var;
    const user = signedInUser(c);
    const isWanted = ({ id }: Message) => id === Number(c.req.param('id'));
    // The message id is searched among the user's own chats only, so somebody else's message is
    // reported as missing.
    const chat = chatsOf(world, user.id).find(({ messages }) => messages.some(isWanted));
    const message = chat?.messages.find(isWanted);
    if (!chat || !message) throw notFound();

    if (c.req.query('two_way') !== 'true') {
      hideFor(user.id, message);
      return c.json({ data: {} });
    }
    if (message.sender_user_id !== user.id)
      throw new HttpError(403, { message: 'Only its sender can delete a message for everyone.' });
    // The notification quotes the latest message.
    if (message === chat.messages.at(-1)) withdrawMessageNotifications(world, chat, message.receiver_user_id);
    // This must come after the check for the latest message, because afterwards `at(-1)` would be
    // a different one.
    chat.messages = chat.messages.filter((other) => other !== message);
    const event = { message: serializeMessage(c, chat, message) };
    // The sender is told too, as the chat may be open on another of their devices.
    for (const id of [message.sender_user_id, message.receiver_user_id])
      hubOf(world).publish(inboxChannel(id), 'deleted-pairvo-message', event);
    return c.json({ data: {} });
  });
