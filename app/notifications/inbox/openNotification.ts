/*
 * Chooses a screen by the type of the notification and navigates there. The special types are
 * tested first, and whatever is left counts as an item of the catalogue.
 */
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import type { NavigationService } from '@/screen/navigation/NavigationService';

import { conversationParams } from './conversationParams';
import type { Notification } from './Notification';

type Navigation = Pick<typeof NavigationService, 'navigate'>;

/** Opens what a notification is about. Only a place or an event can be opened without an account. */
export const openNotification = (notification: Notification, navigation: Navigation, isSignedIn: boolean) => {
  const { itemID, itemType, extraData, fromDraftItem } = notification;
  // Parsing turns an id of 0 or one that isn't a number into undefined, so those end here too.
  if (!itemID) return;

  if (notification.isMatchRequestType()) {
    // The sign-in is checked inside the branch. In the condition above, a signed-out press would
    // fall through and open a user's id as an item.
    if (isSignedIn) navigation.navigate('userProfile', { userId: String(itemID) });
  } else if (notification.isNewMessagesOnChat()) {
    if (isSignedIn) navigation.navigate('chatConversation', conversationParams(Number(itemID), extraData));
  } else if (fromDraftItem) {
    if (isSignedIn) navigation.navigate('itemDetail', { itemID: Number(itemID), fromNotification: true });
  } else {
    showItemFullInformation(Number(itemID), navigation, { itemType, fromNotification: true });
  }
};
