import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

import { HeartbeatReference } from '@/core/realtime/HeartbeatReference';
import { useStore } from '@/core/store/useStore';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { appState } from '@/platform/appState';
import { useActionCreators } from '@/screen/useActionCreators';

import { type ChatState, getConversation } from './chatSelectors';
import { awaitsReadMark, hasUnreadFor } from './conversation';
import { joinPresence, type Presence } from './joinPresence';

/** Restarting the heartbeat sends one at once. */
const setActiveChat = (chatId: number | null) => {
  HeartbeatReference.chatIdActive = chatId;
  HeartbeatReference.cancel?.();
  HeartbeatReference.execute?.();
};

const isInBackground = () => appState.current() === 'background';

/** Tells the server and the other user that the chat is open and its messages are read, and follows their typing. */
export const useLiveChat = (chatId: number | null, isAtNewest: boolean) => {
  const { markChatAsSeen, markMessagesAsSeen, deleteRelatedNotifications } = useActionCreators();
  const { fetchChatMessagesPaginated } = useActionCreators();
  const isFocused = useIsFocused();
  const store = useStore<ChatState>();
  const [isOtherUserTyping, setIsOtherUserTyping] = useState(false);
  const presence = useRef<Presence>(undefined);
  const isAppHidden = useSyncExternalStore(appState.subscribe, isInBackground);

  useEffect(() => {
    // The server notifies of messages only once the user has left the channel.
    if (!chatId || isAppHidden) return;
    presence.current = joinPresence(chatId, getCurrentUserID(store.getState()), {
      // The server knows of a read mark that came too early to be heard here.
      onJoin() {
        const state = store.getState();
        if (awaitsReadMark(getConversation(state, { chatId }), getCurrentUserID(state)))
          void fetchChatMessagesPaginated(chatId);
      },
      onTypingChange: setIsOtherUserTyping,
      onSeen: () => markMessagesAsSeen(chatId),
    });
    return presence.current.leave;
  }, [chatId, isAppHidden, store, markMessagesAsSeen, fetchChatMessagesPaginated]);

  useEffect(() => {
    if (!chatId || !isFocused) return;
    setActiveChat(chatId);
    return () => {
      if (HeartbeatReference.chatIdActive === chatId) setActiveChat(null);
    };
  }, [chatId, isFocused]);

  useEffect(() => {
    // Somebody who reads further up sees nothing of a new message.
    if (!chatId || !isFocused || !isAtNewest) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let markedMessages: unknown;

    const markIfDue = async () => {
      timer = undefined;
      const state = store.getState();
      const conversation = getConversation(state, { chatId });
      // A return to the foreground reloads the messages, which runs this again.
      if (state.pairvo.markChatAsSeenStatus.get(chatId)?.sending || appState.current() !== 'active') return;
      // A failed mark waits for the next change of the messages, or it would be repeated without end.
      if (conversation.messages === markedMessages) return;
      if (!hasUnreadFor(conversation, getCurrentUserID(state))) return;
      markedMessages = conversation.messages;
      if ((await markChatAsSeen(chatId)).stale) return;
      presence.current?.sendSeen();
      void deleteRelatedNotifications(chatId);
    };

    // The mark waits for a task of its own and renders nothing, so that it never holds back the new bubble.
    const scheduleMark = () => void (timer ??= setTimeout(markIfDue));
    scheduleMark();
    const unsubscribe = store.subscribe(scheduleMark);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [chatId, isFocused, isAtNewest, store, markChatAsSeen, deleteRelatedNotifications]);

  return {
    isOtherUserTyping,
    sendTyping: (isTyping: boolean) => presence.current?.sendTyping(isTyping),
    retrySubscription: () => presence.current?.retry(),
  };
};
