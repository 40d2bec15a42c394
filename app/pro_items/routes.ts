import type { Item } from '@/catalogue/items/Item';

import type { Selection } from './saving/ItemForm';

type OwnItem = { itemID: number; isAnEvent: boolean };

declare module '@/screen/routes' {
  interface Routes {
    /** `itemID` is the id of the place. */
    placeEvents: { itemID: number };

    editBasicInformation: { itemID: number };
    editEventDates: { itemID: number };
    editAddress: OwnItem;
    editTags: { itemID: number; categoryID: readonly number[] };
    editPhotoModal: undefined;
    editPhotos: { item: Item };

    newPlaceModal: undefined;
    newPlace: undefined;
    newEventModal: undefined;
    newEvent: { placeID?: number } | undefined;

    notificationDetail: { notificationID: number };
    newNotificationModal: undefined;
    newNotification: OwnItem;
    selectUsersModal: undefined;
    selectUsers: OwnItem & {
      selectedUsers: Selection<string>;
      setSelectedUsers: (users: Selection<string>) => void;
    };
  }
}
