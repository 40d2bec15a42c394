import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { appState } from '@/platform/appState';
import { useActionCreators } from '@/screen/connectScreen';
import { HeartbeatReference } from '@/screen/HeartbeatReference';

import { type ChatState, getConversation, getMessagesForChat } from './chatSelectors';
import { hasUnreadFor } from './conversation';
import { joinPresence, type Presence } from './joinPresence';

/** Restarting the heartbeat sends one at once. */
const setActiveChat = (chatId: number | null) => {
  HeartbeatReference.chatIdActive = chatId;
  HeartbeatReference.cancel?.();
  HeartbeatReference.execute?.();
};

/** Tells the server and the other user that the chat is open and its messages are read, and follows their typing. */
export const useLiveChat = (chatId: number | null) => {
  const { markChatAsSeen, markMessagesAsSeen, deleteRelatedNotifications } = useActionCreators();
  const isFocused = useIsFocused();
  const messages = useSelector((state: ChatState) => getMessagesForChat(state, { chatId }));
  const isMarkDue = useSelector(
    (state: ChatState) =>
      !state.pairvo.markChatAsSeenStatus.sending &&
      hasUnreadFor(getConversation(state, { chatId }), getCurrentUserID(state)),
  );
  const [isOtherUserTyping, setIsOtherUserTyping] = useState(false);
  const presence = useRef<Presence>(undefined);
  const markedMessages = useRef<unknown>(undefined);

  useEffect(() => {
    if (!chatId) return;
    presence.current = joinPresence(chatId, {
      onTypingChange: setIsOtherUserTyping,
      onSeen: () => markMessagesAsSeen(chatId),
    });
    return presence.current.leave;
  }, [chatId, markMessagesAsSeen]);

  useEffect(() => {
    if (!chatId || !isFocused) return;
    setActiveChat(chatId);
    return () => {
      if (HeartbeatReference.chatIdActive === chatId) setActiveChat(null);
    };
  }, [chatId, isFocused]);

  useEffect(() => {
    // A return to the foreground reloads the messages, which runs this again.
    if (!chatId || !isMarkDue || !isFocused || appState.current() !== 'active') return;
    // A failed mark waits for the next change of the messages, or it would be repeated without end.
    if (markedMessages.current === messages) return;
    markedMessages.current = messages;
    void markChatAsSeen(chatId).then(({ stale }) => {
      if (stale) return;
      presence.current?.sendSeen();
      void deleteRelatedNotifications(chatId);
    });
  }, [chatId, isMarkDue, isFocused, messages, markChatAsSeen, deleteRelatedNotifications]);

  return {
    isOtherUserTyping,
    sendTyping: (isTyping: boolean) => presence.current?.sendTyping(isTyping),
    retrySubscription: () => presence.current?.retry(),
  };
};
