import { CHAT_MESSAGES_PER_PAGE } from '../pairvoURLs';
import { hasMorePages, isPending, type MessageRecord, type Page } from './chatRecords';

/**
 * Holds the loaded messages of one chat. A read mark moves a watermark instead of changing the messages, so the list
 * keeps its identity and only the ticks render again.
 */
export type Conversation = {
  /** The newest message comes first, and each id occurs once. */
  messages: readonly MessageRecord[];
  hasMore: boolean;
  /** Realtime events can bring messages before the first page does. */
  isLoaded: boolean;
  /** The signed-in user has seen the messages up to this id. */
  lastSeenMessageId: number;
  /** The other user has seen the messages up to this id. */
  lastReceiverSeenMessageId: number;
  /** The other user's read mark can overtake the response to a send. Temporary ids are too high for a watermark. */
  seenPendingIds: readonly number[];
};

export const emptyConversation: Conversation = {
  messages: [],
  hasMore: false,
  isLoaded: false,
  lastSeenMessageId: 0,
  lastReceiverSeenMessageId: 0,
  seenPendingIds: [],
};

export const newestServerId = ({ messages }: Conversation) =>
  messages.find((message) => !isPending(message))?.id ?? 0;

/** The id is above those of the earlier messages that are being sent, and never one that the server could give. */
export const nextTemporaryId = ({ messages }: Conversation) => 2 * (messages[0]?.id ?? 0) + 0.33;

/**
 * Each new or deleted message shifts the server's pages, so the last page's number would repeat or skip messages. The
 * count of loaded ones always points at the page with the next older message.
 */
export const nextPage = (messages: readonly MessageRecord[]) =>
  Math.floor(messages.filter((message) => !isPending(message)).length / CHAT_MESSAGES_PER_PAGE) + 1;

/**
 * Finds the stored message that a response was lost for, or hasn't come for yet. Only its text tells that it is the one:
 * it is newer than all that was known when it was sent, and isn't another one from here.
 */
export const deliveryOf = ({ messages }: Pick<Conversation, 'messages'>, sent: MessageRecord) =>
  messages.findLast((message) => {
    if (isPending(message) || message.sender_user_id !== sent.sender_user_id) return false;
    if (message.localKey) return message.localKey === sent.localKey;
    return (
      message.id > (sent.sentAfter ?? Infinity) &&
      message.message.trim() === sent.message.trim() &&
      message.files.length === sent.files.length
    );
  });

type MessageStatus = 'sending' | 'unreaded' | 'readed';

export const statusOf = (conversation: Conversation, message: MessageRecord): MessageStatus => {
  if (isPending(message)) return 'sending';
  return message.id <= conversation.lastReceiverSeenMessageId ? 'readed' : message.receiver_status;
};

export const hasUnreadFor = (conversation: Conversation, userId: string | null) => {
  for (const message of conversation.messages) {
    if (!isPending(message) && message.id <= conversation.lastSeenMessageId) break;
    if (message.sender_user_id !== userId && statusOf(conversation, message) === 'unreaded') return true;
  }
  return false;
};

export const awaitsReadMark = (conversation: Conversation, userId: string | null) => {
  const newest = conversation.messages.find(
    (message) => !isPending(message) && message.sender_user_id === userId,
  );
  return newest !== undefined && statusOf(conversation, newest) === 'unreaded';
};

export const withMessage = (conversation: Conversation, message: MessageRecord): Conversation => {
  const { messages } = conversation;
  // What is being sent is the newest, also where its temporary id was made before any message had been loaded.
  const found = messages.findIndex((other) =>
    isPending(other) === isPending(message) ? other.id <= message.id : isPending(message),
  );
  if (messages[found]?.id === message.id) return conversation;
  const index = found < 0 ? messages.length : found;
  return { ...conversation, messages: messages.slice(0, index).concat(message, messages.slice(index)) };
};

export const withoutMessage = (conversation: Conversation, messageId: number): Conversation => ({
  ...conversation,
  messages: conversation.messages.filter(({ id }) => id !== messageId),
  seenPendingIds: conversation.seenPendingIds.filter((id) => id !== messageId),
});

export const withSentMessage = (conversation: Conversation, temporaryId: number, message: MessageRecord) =>
  withMessage(
    withoutMessage(conversation, temporaryId),
    conversation.seenPendingIds.includes(temporaryId) ? { ...message, receiver_status: 'readed' } : message,
  );

/** The server can only know the oldest one that is being sent, since the others wait for it. */
const withoutDoubles = (conversation: Conversation): Conversation => {
  const sent = conversation.messages.findLast(isPending);
  const delivery = sent && deliveryOf(conversation, sent);
  if (!delivery) return conversation;
  const { localKey } = sent;
  return withSentMessage(withoutMessage(conversation, delivery.id), sent.id, { ...delivery, localKey });
};

/** Tells of a message that came, is being sent or was deleted while a page was on its way. */
type IsNewer = (message: MessageRecord) => boolean;

const noneIsNewer: IsNewer = () => false;

export const withOlderPage = (
  conversation: Conversation,
  { items, pagination }: Page<MessageRecord>,
  isNewer = noneIsNewer,
): Conversation => ({
  ...items.filter((message) => !isNewer(message)).reduce(withMessage, conversation),
  hasMore: hasMorePages(pagination),
});

/**
 * The first page replaces the list, because there may be a gap between it and what was loaded before. Only what is newer
 * than the page stays, and so do the read marks. What the page holds beyond the oldest loaded message is left for later,
 * or the list would grow with each reload. The server limits the page, so what lies beyond it stays if it adjoins.
 */
export const withFirstPage = (
  conversation: Conversation,
  page: Page<MessageRecord>,
  isNewer = noneIsNewer,
): Conversation => {
  const known = conversation.messages;
  const reachedId = page.items.at(-1)?.id ?? 0;
  const adjoins = known.some(({ id }) => id === reachedId);
  const messages = known.filter((message) => isNewer(message) || (adjoins && message.id < reachedId));
  const oldestId = known.at(-1)?.id ?? Infinity;
  const localKeys = new Map(known.map(({ id, localKey }) => [id, localKey]));
  const items = page.items
    .filter(({ id }, index) => index < CHAT_MESSAGES_PER_PAGE || id >= oldestId)
    .map((message) => {
      const localKey = localKeys.get(message.id);
      return localKey ? { ...message, localKey } : message;
    });
  const reloaded = withOlderPage({ ...conversation, messages, isLoaded: true }, { ...page, items }, isNewer);
  const hasMore =
    adjoins && oldestId < reachedId
      ? conversation.hasMore
      : reloaded.hasMore || items.length < page.items.length;
  return withoutDoubles({ ...reloaded, hasMore });
};

export const seenByOtherUser = (conversation: Conversation): Conversation => ({
  ...conversation,
  lastReceiverSeenMessageId: newestServerId(conversation),
  seenPendingIds: conversation.messages.filter(isPending).map(({ id }) => id),
});

export const cleared = (conversation: Conversation): Conversation => ({
  ...conversation,
  messages: [],
  hasMore: false,
  lastSeenMessageId: 0,
});
