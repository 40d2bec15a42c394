import type { ImageRecord } from '@/core/media/Image';
import { fieldsOf, parseOptionalString, parseText } from '@/core/serialization/serializationHelpers';
import { recordKey } from '@/core/store/newerInStore';

type ParticipantRecord = { id: string; first_name: string; last_name: string; avatar?: string | null };

export type MessageRecord = {
  /** A newer message has a higher id. A message that is still being sent has a fractional one. */
  id: number;
  /** The first message to a user has no chat until the server has made one. */
  chat_id: number | null;
  sender_user_id: string;
  receiver_user_id: string;
  sender_status?: string;
  receiver_status: 'unreaded' | 'readed';
  message: string;
  files: readonly ImageRecord[];
  created_at?: string;
  /**
   * A message sent from here keeps this key when its id changes, so its row and photos stay on screen. It is also the key
   * by which the server recognises a repeat.
   */
  localKey?: string;
  /** When the message was first sent, this was the chat's newest one. It is undefined if nobody knew. */
  sentAfter?: number;
};

/** A message that the server has stored belongs to a chat. */
export type StoredMessage = MessageRecord & { chat_id: number };

export type ChatRecord = {
  id: number;
  /** This is a `ChatStatus`, or the id of the request with which the signed-in user has blocked the other. */
  status?: string | number;
  sender_user_id: string;
  receiver_user_id: string;
  /** A participant is null when their account is gone. */
  sender: ParticipantRecord | null;
  receiver: ParticipantRecord | null;
  created_at?: string;
  last_message: MessageRecord | null;
};

export type Page<Item> = { items: Item[]; pagination: { current_page?: number; total_pages?: number } };

export const ChatStatus = { OK: 'ok', READONLY: 'readonly' } as const;

export const SENDING = 'sending';

export const isPending = (message: MessageRecord) => message.sender_status === SENDING;

export const chatKey = (chatID: number) => recordKey('chat', chatID);

/** Messages to one person are sent one after the other, since a later one would overtake a photo or a repeat. */
export const outboxKey = (receiverUserID: string) => recordKey('outbox', receiverUserID);

export const readMarkKey = (chatID: number) => recordKey('readMark', chatID);

/** The id of a message changes when the server has stored it, and then only its local key tells that it is the same. */
export const messageKeys = ({ id, localKey }: MessageRecord) =>
  [id, ...(localKey ? [localKey] : [])].map((each) => recordKey('message', each));

/** Chats and messages have the same three ids. */
const parseIDs = ({ id, sender_user_id, receiver_user_id }: Record<string, unknown>) =>
  typeof id === 'number' && typeof sender_user_id === 'string' && typeof receiver_user_id === 'string'
    ? { id, sender_user_id, receiver_user_id }
    : null;

export const parseMessage = (value: unknown): StoredMessage | null => {
  const fields = fieldsOf(value);
  const ids = parseIDs(fields);
  if (!ids || typeof fields.chat_id !== 'number') return null;
  return {
    ...ids,
    chat_id: fields.chat_id,
    sender_status: parseOptionalString(fields.sender_status),
    receiver_status: fields.receiver_status === 'readed' ? 'readed' : 'unreaded',
    message: parseText(fields.message),
    files: Array.isArray(fields.files) ? fields.files.filter((file) => typeof file?.url === 'string') : [],
    created_at: parseOptionalString(fields.created_at),
  };
};

const parseParticipant = (value: unknown): ParticipantRecord | null => {
  const { id, first_name, last_name, avatar } = fieldsOf(value);
  if (typeof id !== 'string') return null;
  return {
    id,
    first_name: parseText(first_name),
    last_name: parseText(last_name),
    avatar: parseOptionalString(avatar),
  };
};

export const parseChat = (value: unknown): ChatRecord | null => {
  const fields = fieldsOf(value);
  const ids = parseIDs(fields);
  return (
    ids && {
      ...ids,
      status: typeof fields.status === 'number' ? fields.status : parseOptionalString(fields.status),
      sender: parseParticipant(fields.sender),
      receiver: parseParticipant(fields.receiver),
      created_at: parseOptionalString(fields.created_at),
      last_message: parseMessage(fields.last_message),
    }
  );
};

/** The response to a send carries both users, which is all that a new chat needs. */
export const parseSentMessage = (value: unknown) => {
  const message = parseMessage(value);
  const chat = parseChat({
    ...fieldsOf(value),
    id: message?.chat_id,
    status: ChatStatus.OK,
    last_message: value,
  });
  if (!message || !chat) throw new Error('The response does not hold the sent message');
  return { message, chat };
};

export type SentMessage = ReturnType<typeof parseSentMessage>;

export const parsePage = <Item>(
  json: { data: unknown[]; meta?: object },
  parse: (value: unknown) => Item | null,
): Page<Item> => ({
  items: json.data.flatMap((value) => parse(value) ?? []),
  pagination: json.meta ?? {},
});

export const hasMorePages = ({ current_page = 1, total_pages = 1 }: Page<unknown>['pagination']) =>
  current_page < total_pages;
