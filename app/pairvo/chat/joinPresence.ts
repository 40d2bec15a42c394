import { DISCONNECTED, type RealtimeListener, REFUSED, SUBSCRIBED } from '@/platform/realtime';

import { fieldOf, joinChannel, RETRY_DELAY } from './joinChannel';

const TYPING = 'client-user-is-typing';
const SEEN = 'client-mark-as-seen';

const MAX_RETRIES = 5;

type Listeners = {
  /** The channel has been joined, at first or after a reconnect. Earlier signals of the other user are lost. */
  onJoin: () => void;
  onTypingChange: (isTyping: boolean) => void;
  onSeen: () => void;
};

/** Joins the channel on which the two users of a chat exchange typing signals and read marks. */
export const joinPresence = (
  chatId: number,
  ownId: string | null,
  { onJoin, onTypingChange, onSeen }: Listeners,
) => {
  /** The signed-in user may have the chat open on a second device too. */
  const ofOtherUser =
    (listener: (data: unknown) => void): RealtimeListener =>
    (data, source) => {
      if (source?.user_id !== ownId) listener(data);
    };

  let retryCount = 0;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let owesReadMark = false;

  const sendSeen = () => {
    // A conversation that opens on unread messages often marks them before it has joined the channel.
    owesReadMark = !channel.isSubscribed();
    channel.trigger(SEEN, { lastDate: new Date().toISOString() });
  };

  const retry = () => {
    if (retryTimer === undefined) return;
    clearTimeout(retryTimer);
    retryTimer = undefined;
    retryCount += 1;
    channel.resubscribe();
  };

  const { channel, leave } = joinChannel(`presence-chat.${chatId}`, {
    [TYPING]: ofOtherUser((data) => onTypingChange(fieldOf(data, 'status') === true)),
    [SEEN]: ofOtherUser(onSeen),
    // Somebody who loses the connection while typing never says that they have stopped.
    'pusher:member_removed': () => onTypingChange(false),
    [DISCONNECTED]: () => onTypingChange(false),
    [SUBSCRIBED]: () => {
      retryCount = 0;
      onTypingChange(false);
      if (owesReadMark) sendSeen();
      onJoin();
    },
    // The server may refuse a chat that it has only just created.
    [REFUSED]: (failure) => {
      if (fieldOf(failure, 'status') === 403 && retryCount < MAX_RETRIES)
        retryTimer ??= setTimeout(retry, RETRY_DELAY);
    },
  });

  return {
    sendTyping: (status: boolean) => channel.trigger(TYPING, { status }),
    sendSeen,
    /** Brings a retry forward, if one is waiting. */
    retry,
    leave() {
      clearTimeout(retryTimer);
      leave();
    },
  };
};

export type Presence = ReturnType<typeof joinPresence>;
