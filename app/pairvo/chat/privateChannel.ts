import { useEffect, useEffectEvent } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { appState } from '@/platform/appState';
import { SUBSCRIBED } from '@/platform/realtime';
import { useActionCreators } from '@/screen/useActionCreators';

import { parseChat, parseMessage } from './chatRecords';
import { fieldOf, joinChannel } from './joinChannel';

const privateChannelOf = (userId: string) => `private-messages.${userId}`;

/** Puts new chats, new messages and deletions into the store as they happen. */
export const useIncomingMessages = () => {
  const userId = useSelector(getCurrentUserID);
  const { addNewMessage, addOrUpdateChat, deleteMessageTwoWay } = useActionCreators();

  useEffect(() => {
    if (!userId) return;
    return joinChannel(privateChannelOf(userId), {
      'new-pairvo-message': (data) => {
        const message = parseMessage(fieldOf(data, 'message'));
        if (message?.receiver_user_id === userId) void addNewMessage(message);
      },
      'new-pairvo-chat': (data) => {
        const chat = parseChat(fieldOf(data, 'chat'));
        if (chat) addOrUpdateChat(chat);
      },
      'deleted-pairvo-message': (data) => {
        const message = parseMessage(fieldOf(data, 'message'));
        if (message) void deleteMessageTwoWay(message);
      },
    }).leave;
  }, [userId, addNewMessage, addOrUpdateChat, deleteMessageTwoWay]);
};

/**
 * The service keeps no events for later. This calls `reload` whenever some may have been missed: when the channel has
 * been joined, at first or after a reconnect, and when the app returns to the foreground.
 */
export const useCatchUp = (reload: () => unknown) => {
  const userId = useSelector(getCurrentUserID);
  const catchUp = useEffectEvent(reload);

  useEffect(() => {
    if (!userId) return;
    const { leave } = joinChannel(privateChannelOf(userId), { [SUBSCRIBED]: () => catchUp() });
    const unsubscribe = appState.subscribe((status) => status === 'active' && catchUp());
    return () => {
      leave();
      unsubscribe();
    };
  }, [userId]);
};
