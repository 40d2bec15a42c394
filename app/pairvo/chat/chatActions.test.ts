/*
 * Runs the chat actions in a real Redux store against a small fake server, and reads the outcome
 * through the selectors. The server answers reads from the messages array, so a test edits that
 * array to say what has happened there and then dispatches an action. Posted messages go to the
 * send mock instead, which sees their headers. Each setUp has its own store and array, with 'me'
 * signed in.
 */
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { infoMessage } from '@/screen/banners/infoMessageReducer';

import { pairvoReducers } from '../pairvoReducer';
import {
  addNewMessage,
  changeChatDraft,
  deleteMessage,
  deleteMessageTwoWay,
  fetchChatListPaginated,
  fetchChatMessagesPaginated,
  markChatAsSeen,
  sendMessageTo,
} from './chatActions';
import { type MessageRecord, parseMessage, type StoredMessage } from './chatRecords';
import { getChatDraft, getChatList, getConversation } from './chatSelectors';
import { messagesToSend, NO_DRAFT } from './Draft';

const users = { sender_user_id: 'them', receiver_user_id: 'me' };

/** The server has one chat with `count` messages. */
const setUp = (count: number) => {
  type Message = typeof users & { id: number; chat_id: number; message?: string };
  // The newest message comes first: a count of 3 gives the ids 3, 2 and 1. Both the last message
  // of the chat and the paging rely on this order.
  const messages: Message[] = Array.from({ length: count }, (_, index) => ({
    id: count - index,
    chat_id: 7,
    ...users,
  }));
  const send = jest.fn<Promise<Response>, [headers: Headers]>();
  const api = new AuthenticatedApiClient(undefined, async (input, { method, headers }) => {
    // A post doesn't change the array, and send has no answer of its own, so a test that posts
    // must give it one. Requests with other methods are answered like reads.
    if (method === 'POST') return send(new Headers(headers));
    const { pathname, searchParams } = new URL(String(input));
    const page = Number(searchParams.get('page') ?? 1);
    const perPage = Number(searchParams.get('per_page'));
    // Page 2 with 16 per page gives the items 16 to 31. Without per_page the size is 0 and the
    // page is empty.
    const data = pathname.endsWith('chats')
      ? [{ id: 7, status: 'ok', ...users, last_message: messages[0] }]
      : messages.slice((page - 1) * perPage, page * perPage);
    return new Response(JSON.stringify({ data }));
  });
  const reducer = combineReducers({ ...currentUserReducers, ...pairvoReducers, infoMessage });
  const store: Pick<Store<ReturnType<typeof reducer>>, 'getState'> & { dispatch: Dispatch } = createStore(
    reducer,
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  );
  store.dispatch(setCurrentUser({ id: 'me' } as CurrentUserRecord));
  return { ...store, messages, send };
};

test('a chat that is not loaded appears with its new message, and shows the one before when that is deleted', async () => {
  const { dispatch, getState, messages } = setUp(2);
  const lastMessages = () => getChatList(getState()).map(({ lastMessage }) => lastMessage?.id);
  const receiveAndDelete = async () => {
    const newest = parseMessage(messages[0]) as StoredMessage;
    await dispatch(addNewMessage(newest));
    expect(lastMessages()).toEqual([newest.id]);
    // The server has to lose the message before the deletion is dispatched, or a read that follows
    // would bring it back as the newest.
    messages.shift();
    const deletion = dispatch(deleteMessageTwoWay(newest));
    // This runs before the deletion is awaited: the message must be gone from the list at once.
    expect(lastMessages()).not.toContain(newest.id);
    await deletion;
  };
  await receiveAndDelete();
  expect(lastMessages()).toEqual([1]);
  // The app has missed the third message.
  messages.unshift(...[4, 3].map((id) => ({ id, chat_id: 7, ...users })));
  // The server now has 4, 3 and 1. Once 4 is deleted, the last message must be 3, which was never
  // handed to the store, and not the 1 it showed before.
  await receiveAndDelete();
  expect(lastMessages()).toEqual([3]);
});

test('a chat that was read stays so when its last message is deleted', async () => {
  const { dispatch, getState, messages } = setUp(3);
  await dispatch(fetchChatListPaginated());
  await dispatch(fetchChatMessagesPaginated(7));
  const deleteNewest = async () => {
    await dispatch(deleteMessage(parseMessage(messages.shift()) as StoredMessage));
    return getChatList(getState()).map((chat) => [chat.lastMessage?.id, chat.isUnreadFor('me')]);
  };
  expect(await deleteNewest()).toEqual([[2, true]]);
  // The chat is marked while 2 is its last message. isUnreadFor looks at the last message alone,
  // so after the next deletion the answer depends on 1, which must count as read too.
  await dispatch(markChatAsSeen(7));
  expect(await deleteNewest()).toEqual([[1, false]]);
});

test('loading the newest messages again keeps the old ones that somebody is reading, and brings no older ones', async () => {
  const { dispatch, getState, messages } = setUp(50);
  await dispatch(fetchChatMessagesPaginated(7));
  messages.unshift({ id: 51, chat_id: 7, ...users });
  // The second reload finds nothing new, and must not use that to bring in older messages.
  for (let reload = 0; reload < 2; reload++) await dispatch(fetchChatMessagesPaginated(7));
  const conversation = getConversation(getState(), { chatId: 7 });
  // These are the ids 51 to 36: the new message and the fifteen from the first load. The server
  // still has 35 older ones, hence hasMore.
  expect(conversation.messages.map(({ id }) => id)).toEqual(messages.slice(0, 16).map(({ id }) => id));
  expect(conversation.hasMore).toBe(true);
});

test('after a message without a response the next one waits, and only those that did not arrive are left', async () => {
  const { dispatch, getState, messages, send } = setUp(3);
  await dispatch(fetchChatMessagesPaginated(7));
  await dispatch(fetchChatListPaginated());
  const unsent = () => messagesToSend(getChatDraft(getState(), { userId: 'them' })) ?? [];
  const sendAll = (texts: readonly { text?: string; failed?: MessageRecord }[]) => {
    // The draft is emptied first, so whatever unsent returns later was put back by a failure.
    dispatch(changeChatDraft('them', () => NO_DRAFT));
    return Promise.all(
      texts.map(({ text = '', failed }) => dispatch(sendMessageTo('them', text, [], 7, failed))),
    );
  };

  // A 502 comes from a gateway, so it leaves open whether the message has reached the server.
  send.mockResolvedValue(new Response(null, { status: 502 }));
  const texts = ['Yes', 'Yes', 'At 8'];
  await sendAll(texts.map((text) => ({ text })));
  // All three were dispatched together, but after the first failure the others aren't posted. They
  // return to the draft in order, and the two equal texts stay apart.
  expect(send).toHaveBeenCalledTimes(1);
  expect(unsent().map(({ text }) => text)).toEqual(texts);

  // unsent is read before sendAll empties the draft. Its messages carry their failed records,
  // which makes this a repetition and not a new sending.
  const repeating = sendAll(unsent());
  // Nobody has had the time to read about the failure.
  expect(getState().infoMessage).not.toBeNull();
  await repeating;
  // The first two posts are the original attempt and its repetition. The same key on both lets a
  // server recognise them as one message.
  const [first, repeat] = send.mock.calls.map(([headers]) => headers.get('Idempotency-Key'));
  expect(repeat).toBe(first);

  // The first 'Yes' turns out to have arrived, as message 4.
  messages.unshift({
    id: 4,
    chat_id: 7,
    sender_user_id: 'me',
    receiver_user_id: 'them',
    message: 'Yes',
  });
  // One delivered 'Yes' may remove only one of the two. The second read returns message 4 again,
  // which must not be taken for the other.
  for (let read = 0; read < 2; read++) await dispatch(fetchChatMessagesPaginated(7));
  expect(unsent().map(({ text }) => text)).toEqual(['Yes', 'At 8']);
});
