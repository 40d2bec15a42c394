import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useState } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import type { MessageRecord } from './chatRecords';
import { type ChatState, getChatById, getChatWithUser, getConversation } from './chatSelectors';
import { nextPage } from './conversation';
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
  const chatId = params.chatId ?? chat?.id ?? null;
  const otherUser = chat?.getOtherUser(currentUserID) ?? null;
  const otherUserId = chat?.isUserDeleted ? undefined : (otherUser?.id ?? params.userId);

  const select = (state: ChatState) => getConversation(state, { chatId });
  const stored = useSelector((state: ChatState) => select(state).messages);
  const hasMore = useSelector((state: ChatState) => select(state).hasMore);
  const isLoaded = useSelector((state: ChatState) => select(state).isLoaded);
  const error = useSelector(
    ({ pairvo }: ChatState) => pairvo.fetchChatMessagesPaginatedStatus.get(chatId ?? 0)?.error,
  );
  // These messages are being sent to a user with whom there is no chat to store them in. The newest comes first.
  const [firstMessages, setFirstMessages] = useState<readonly MessageRecord[]>([]);

  useEffect(() => {
    if (chatId) void fetchChatMessagesPaginated(chatId);
  }, [chatId, fetchChatMessagesPaginated]);

  const reload = () => chatId && fetchChatMessagesPaginated(chatId);
  useCatchUp(reload);

  const [isLoadingMore, onLoadMore] = useLoadingCallback(
    async () => chatId && fetchChatMessagesPaginated(chatId, nextPage(stored)),
    [chatId, stored, fetchChatMessagesPaginated],
  );

  const sendMessage = async ({ text = '', images, failed }: OutgoingMessage) => {
    if (!otherUserId) return;
    let first: MessageRecord | undefined;
    const onTempMessage = (message: MessageRecord) => {
      first = message;
      setFirstMessages((earlier) => [message, ...earlier]);
    };
    const result = await sendMessageTo(otherUserId, text, images, onTempMessage, chatId, failed);
    if (!first) return;
    setFirstMessages((all) => all.filter((message) => message !== first));
    if (!result.error && !result.stale) navigation.setParams({ chatId: result.payload.chat.id });
  };

  const messages = stored.length === 0 ? firstMessages : stored;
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
    paging: { hasMoreItems: hasMore, isLoadingMore, onLoadMore },
    reload,
    send: (outgoing: readonly OutgoingMessage[]) => Promise.all(outgoing.map(sendMessage)),
  } as const;
};
