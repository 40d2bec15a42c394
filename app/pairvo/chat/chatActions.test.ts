import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { currentUserReducers } from '@/core/user/currentUserReducers';

import { pairvoReducers } from '../pairvoReducer';
import { addNewMessage, deleteMessageTwoWay, fetchChatMessagesPaginated } from './chatActions';
import { parseMessage, type StoredMessage } from './chatRecords';
import { getChatList, getConversation } from './chatSelectors';

const users = { sender_user_id: 'them', receiver_user_id: 'me' };

/** The server has one chat with `count` messages. */
const setUp = (count: number) => {
  const messages = Array.from({ length: count }, (_, index) => ({ id: count - index, chat_id: 7, ...users }));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { pathname, searchParams } = new URL(String(input));
    const page = Number(searchParams.get('page') ?? 1);
    const perPage = Number(searchParams.get('per_page'));
    const data = pathname.endsWith('chats')
      ? [{ id: 7, status: 'ok', ...users, last_message: messages[0] }]
      : messages.slice((page - 1) * perPage, page * perPage);
    return new Response(JSON.stringify({ data }));
  });
  const reducer = combineReducers({ ...currentUserReducers, ...pairvoReducers });
  const store: Pick<Store<ReturnType<typeof reducer>>, 'getState'> & { dispatch: Dispatch } = createStore(
    reducer,
    applyMiddleware(withExtraArgument(new AuthenticatedApiClient()), promiseMiddleware),
  );
  store.dispatch(setCurrentUser({ id: 'me' } as CurrentUserRecord));
  return { ...store, messages };
};

test('a chat that is not loaded appears with its new message, and shows the one before when that is deleted', async () => {
  const { dispatch, getState, messages } = setUp(2);
  const lastMessages = () => getChatList(getState()).map(({ lastMessage }) => lastMessage?.id);
  const receiveAndDelete = async () => {
    const newest = parseMessage(messages[0]) as StoredMessage;
    await dispatch(addNewMessage(newest));
    expect(lastMessages()).toEqual([newest.id]);
    messages.shift();
    const deletion = dispatch(deleteMessageTwoWay(newest));
    expect(lastMessages()).not.toContain(newest.id);
    await deletion;
  };
  await receiveAndDelete();
  expect(lastMessages()).toEqual([1]);
  // The app has missed the third message.
  messages.unshift(...[4, 3].map((id) => ({ id, chat_id: 7, ...users })));
  await receiveAndDelete();
  expect(lastMessages()).toEqual([3]);
});

test('loading the newest messages again keeps the old ones that somebody is reading, and brings no older ones', async () => {
  const { dispatch, getState, messages } = setUp(50);
  await dispatch(fetchChatMessagesPaginated(7));
  messages.unshift({ id: 51, chat_id: 7, ...users });
  for (let reload = 0; reload < 2; reload++) await dispatch(fetchChatMessagesPaginated(7));
  const conversation = getConversation(getState(), { chatId: 7 });
  expect(conversation.messages.map(({ id }) => id)).toEqual(messages.slice(0, 16).map(({ id }) => id));
  expect(conversation.hasMore).toBe(true);
});
