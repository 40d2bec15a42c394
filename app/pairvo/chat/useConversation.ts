/*
 * Resolves the chat and the other user from the route, keeps that chat's messages loaded and gives
 * the screen one list with its status and the callbacks for paging, reloading and sending. Nothing
 * is fetched while there is no chat id. The first successful send writes the new id into the route
 * params, which sets off the fetching effect. Until then the conversation consists of the entries
 * of `firstMessages` for this user, which stay in front of the stored messages until they are
 * found among them.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import { type ChatState, getChatById, getChatWithUser, getConversation } from './chatSelectors';
import { deliveryOf, nextPage } from './conversation';
import type { OutgoingMessage } from './Draft';
import { useCatchUp } from './privateChannel';

/** Finds the chat that a route is about, loads its messages and sends new ones. There may be no chat yet. */
export const useConversation = (params: RouteParams['chatConversation']) => {
  const navigation = useNavigation<StackNavigationProp<RouteParams, 'chatConversation'>>();
  const { fetchChatMessagesPaginated, sendMessageTo } = useActionCreators();
  const currentUserID = useSelector(getCurrentUserID);
  const chat = useSelector((state: ChatState) =>
    params.chatId ? getChatById(state, params) : getChatWithUser(state, params),
  );
  // The route's id wins, so messages can be read by id even while no chat has been found in the
  // store.
  const chatId = params.chatId ?? chat?.id ?? null;
  const otherUser = chat?.getOtherUser(currentUserID) ?? null;
  // This is undefined for a deleted account, and `sendMessage` then returns without sending.
  // Otherwise the id from the route serves until the chat, and with it the other user, is known.
  const otherUserId = chat?.isUserDeleted ? undefined : (otherUser?.id ?? params.userId);

  const select = (state: ChatState) => getConversation(state, { chatId });
  const stored = useSelector((state: ChatState) => select(state).messages);
  const hasMore = useSelector((state: ChatState) => select(state).hasMore);
  const isLoaded = useSelector((state: ChatState) => select(state).isLoaded);
  const error = useSelector(
    ({ pairvo }: ChatState) => pairvo.fetchChatMessagesPaginatedStatus.get(chatId ?? 0)?.error,
  );
  // The filter below builds a new array each time. Inside the selector it would give a different
  // reference on every call, even if no message had changed.
  const allFirstMessages = useSelector(({ pairvo }: ChatState) => pairvo.firstMessages);
  const firstMessages = allFirstMessages.filter((message) => message.receiver_user_id === otherUserId);

  useEffect(() => {
    if (chatId) void fetchChatMessagesPaginated(chatId);
  }, [chatId, fetchChatMessagesPaginated]);

  const [isReloading, reload] = useLoadingCallback(
    async () => chatId && fetchChatMessagesPaginated(chatId),
    [chatId, fetchChatMessagesPaginated],
  );
  useCatchUp(reload);
  // The socket can outlast a short outage, and then says nothing of it.
  useReconnect(reload, !!error);

  // The next page is worked out from the stored messages alone, without the undelivered ones that
  // `messages` puts in front.
  const [isLoadingMore, onLoadMore] = useLoadingCallback(
    async () => chatId && fetchChatMessagesPaginated(chatId, nextPage(stored)),
    [chatId, stored, fetchChatMessagesPaginated],
  );

  const sendMessage = async ({ text = '', images, failed }: OutgoingMessage) => {
    if (!otherUserId) return;
    const result = await sendMessageTo(otherUserId, text, images, chatId, failed);
    // Messages sent together all hold the null `chatId` of the same render, so each one that
    // succeeds sets the params. An error or a stale result leaves the route as it is.
    if (!chatId && !result.error && !result.stale) navigation.setParams({ chatId: result.payload.chat.id });
  };

  // The first of them makes the chat, whose messages may then be read before the response to the next one comes.
  const undelivered = firstMessages.filter((message) => !deliveryOf({ messages: stored }, message));
  const messages = undelivered.length > 0 ? [...undelivered, ...stored] : stored;
  // Without a chat id there is nothing to load, so the status is 'ready' at once. Messages that
  // are already here are shown even if loading is still going on or has failed.
  const isWaiting = chatId !== null && !isLoaded && messages.length === 0;

  return {
    chat,
    chatId,
    otherUser,
    otherUserId,
    messages,
    status: isWaiting ? (error ? 'failed' : 'loading') : 'ready',
    error,
    isCreatingChat: firstMessages.length > 0,
    paging: { hasMoreItems: hasMore, isReloading, isLoadingMore, onLoadMore },
    reload,
    send: (outgoing: readonly OutgoingMessage[]) => Promise.all(outgoing.map(sendMessage)),
  } as const;
};
