import type { AdditionalInformationValues } from './saving/AdditionalInformationValues';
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
    additionalInformation: { itemID: number; categoryID: readonly number[] };
    sectionInformationModal: undefined;
    sectionInformation: {
      title: string;
      /** This is the id of the section's template. */
      sectionID: number;
      additionalInformation: AdditionalInformationValues;
      /** The editor opens with these values of a failed save, and counts them as changes. */
      unsavedInformation?: AdditionalInformationValues;
      onChangeAdditionalInformation: (values: AdditionalInformationValues) => void;
    };
    editPhotoModal: undefined;
    editPhotos: { itemID: number };

    newPlaceModal: undefined;
    newPlace: undefined;
    newEventModal: undefined;
    newEvent: { placeID?: number } | undefined;

    /** A notification that was just sent is not in the store yet. It arrives with the list of the item `sentFor`. */
    notificationDetail: { notificationID: number; sentFor?: OwnItem };
    newNotificationModal: undefined;
    newNotification: OwnItem;
    selectUsersModal: undefined;
    selectUsers: OwnItem & {
      selectedUsers: Selection<string>;
      setSelectedUsers: (users: Selection<string>) => void;
    };
  }
}
