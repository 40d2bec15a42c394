/*
 * Keeps the chats of a world and answers who takes part in them, who the partner is and which
 * message a user sees last. Whether a chat is open on a user's screen takes two sources: the last
 * heartbeat, kept in a transient slice, and the membership of the presence channel in the realtime
 * hub.
 */
import { hubOf } from '../realtime/RealtimeHub';
import { slice, transientSlice, type World } from '../world/World';
import type { Chat } from './Chat';
import { seedChats } from './demo/seedChats';

export const chats = slice('chats', (world) => {
  const all = seedChats(world);
  // The seed numbers messages from 1 without gaps, so their count is also the last ID given out.
  return { all, lastMessageID: all.flatMap(({ messages }) => messages).length };
});

const isParticipant = (chat: Chat, userID: string) =>
  chat.sender_user_id === userID || chat.receiver_user_id === userID;

/**
 * Expects a participant: for anyone else it returns the sender, which is why chatBetween filters
 * with chatsOf first.
 */
export const partnerOf = (chat: Chat, userID: string) =>
  chat.sender_user_id === userID ? chat.receiver_user_id : chat.sender_user_id;

export const chatsOf = (world: World, userID: string) =>
  chats(world).all.filter((chat) => isParticipant(chat, userID));

export const chatBetween = (world: World, userID: string, otherID: string) =>
  chatsOf(world, userID).find((chat) => partnerOf(chat, userID) === otherID);

export const lastMessageFor = (chat: Chat, userID: string) =>
  chat.messages.findLast(({ hidden_for }) => !hidden_for.includes(userID));

export const inboxChannel = (userID: string) => `private-messages.${userID}`;
export const presenceChannel = (chat: Chat) => `presence-chat.${chat.id}`;

/** The app's heartbeat comes every 30 seconds while it is in the foreground. */
const HEARTBEAT_LIFETIME = 40_000;

const openChats = transientSlice('openChats', () => new Map<string, { chatID: number; until: number }>());

/**
 * A user has one entry, so reporting another chat replaces the earlier one.
 */
export const noteOpenChat = (world: World, userID: string, chatID: number) =>
  openChats(world).set(userID, { chatID, until: world.now().getTime() + HEARTBEAT_LIFETIME });

export const hasChatOpen = (world: World, userID: string, chat: Chat) => {
  const open = openChats(world).get(userID);
  const isReported = open?.chatID === chat.id && open.until > world.now().getTime();
  // An app that was closed can't report it, but its connection ends.
  return isReported && hubOf(world).hasMember(presenceChannel(chat), userID);
};
