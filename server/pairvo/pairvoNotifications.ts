/*
 * Writes the notifications about requests, acceptances and messages, and withdraws those that no
 * longer apply. The two sides meet in the notification's data: a type and an item ID are stored
 * when it is sent, and withdrawing searches for the same pair. Changing either on one side alone
 * would leave old notifications in the inbox.
 */
import type { Account } from '../accounts/Account';
import { fullNameOf } from '../accounts/serializePerson';
import { notifications, notify } from '../notifications/notifications';
import type { World } from '../world/World';
import type { Chat, Message } from './Chat';
import type { Match } from './Match';

const NEW_MESSAGE = 'message_sended';
const NEW_REQUEST = 'match_request_received';

/**
 * The item is the person by default, so a request is later found by its requester's ID.
 */
const about = (person: Account) => ({ item_id: person.id, imagePath: person.avatar ?? undefined });

export const notifyOfRequest = (world: World, from: Account, receiver: string) =>
  notify(world, {
    receiver,
    headings: {
      fr: `${from.first_name} aimerait vous rencontrer`,
      en: `${from.first_name} would like to meet you`,
    },
    contents: { fr: 'Découvrez son profil.', en: 'Have a look at their profile.' },
    data: { notification_type: NEW_REQUEST, ...about(from) },
  });

export const notifyOfAcceptance = (world: World, from: Account, receiver: string) =>
  notify(world, {
    receiver,
    headings: { fr: `${from.first_name} a accepté`, en: `${from.first_name} said yes` },
    contents: { fr: 'Dites-lui bonjour.', en: 'Say hello.' },
    data: { notification_type: 'match_request_accepted', ...about(from) },
  });

/**
 * The type is compared as well because the item ID means different things: a chat's number for
 * messages, an account's ID for requests. The comparison is strict, so 1 doesn't find '1'.
 */
const withdraw = (world: World, userID: string, type: string, itemID: string | number) => {
  for (const { receiver, data, removed_by } of notifications(world)) {
    const isMeant = data.notification_type === type && data.item_id === itemID;
    // The record stays and is only marked as removed for this user; the check keeps a second
    // withdrawal from adding them again.
    if (isMeant && receiver === userID && !removed_by.includes(userID)) removed_by.push(userID);
  }
};

export const withdrawMessageNotifications = (world: World, chat: Chat, userID: string) =>
  withdraw(world, userID, NEW_MESSAGE, chat.id);

/** A request that was taken back or answered no longer waits for its receiver. */
export const withdrawRequestNotifications = (world: World, match: Match) =>
  withdraw(world, match.receiver_user_id, NEW_REQUEST, match.requester_user_id);

/** A chat has one notification, for its latest message, so that a lively one doesn't flood the inbox. */
export const notifyOfMessage = (world: World, from: Account, chat: Chat, message: Message) => {
  // Has to come before the new notification, which has the same type and chat and would otherwise
  // be withdrawn with the old one.
  withdrawMessageNotifications(world, chat, message.receiver_user_id);
  // A message of photos alone has no text, and spaces count as none, so the word 'Photo' takes its
  // place.
  const text = message.message.trim() || 'Photo';
  // The chat's ID stands after the spread and so replaces the sender's, which remains available as
  // `userId`. Without that order withdrawing by chat would find nothing.
  notify(world, {
    receiver: message.receiver_user_id,
    headings: { fr: `${from.first_name} vous a écrit`, en: `${from.first_name} wrote to you` },
    contents: { fr: text, en: text },
    data: {
      notification_type: NEW_MESSAGE,
      ...about(from),
      item_id: chat.id,
      fullName: fullNameOf(from),
      userId: from.id,
    },
  });
};
