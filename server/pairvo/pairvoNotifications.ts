import type { Account } from '../accounts/Account';
import { fullNameOf } from '../accounts/serializePerson';
import { notifications, notify } from '../notifications/notifications';
import type { World } from '../world/World';
import type { Chat, Message } from './Chat';

const NEW_MESSAGE = 'message_sended';

const about = (person: Account) => ({ item_id: person.id, imagePath: person.avatar ?? undefined });

export const notifyOfRequest = (world: World, from: Account, receiver: string) =>
  notify(world, {
    receiver,
    headings: {
      fr: `${from.first_name} aimerait vous rencontrer`,
      en: `${from.first_name} would like to meet you`,
    },
    contents: { fr: 'Découvrez son profil.', en: 'Have a look at their profile.' },
    data: { notification_type: 'match_request_received', ...about(from) },
  });

export const notifyOfAcceptance = (world: World, from: Account, receiver: string) =>
  notify(world, {
    receiver,
    headings: { fr: `${from.first_name} a accepté`, en: `${from.first_name} said yes` },
    contents: { fr: 'Dites-lui bonjour.', en: 'Say hello.' },
    data: { notification_type: 'match_request_accepted', ...about(from) },
  });

export const withdrawMessageNotifications = (world: World, chat: Chat, userID: string) => {
  for (const { receiver, data, removed_by } of notifications(world)) {
    const isOfChat = data.notification_type === NEW_MESSAGE && data.item_id === chat.id;
    if (isOfChat && receiver === userID && !removed_by.includes(userID)) removed_by.push(userID);
  }
};

/** A chat has one notification, for its latest message, so that a lively one doesn't flood the inbox. */
export const notifyOfMessage = (world: World, from: Account, chat: Chat, message: Message) => {
  withdrawMessageNotifications(world, chat, message.receiver_user_id);
  const text = message.message.trim() || 'Photo';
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
