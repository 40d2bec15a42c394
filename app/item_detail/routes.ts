import type { ItemPropType } from '@/catalogue/items/ItemFactory';

declare module '@/screen/routes' {
  interface Routes {
    itemFollowersModal: undefined;
    fullScreenGalleryViewModal: undefined;
    multipleEventsModal: undefined;
    multipleEvents: { itemID: number };
    itemDirectionsModal: undefined;
    itemDirections: {
      itemID: number;
      /** It stands in for an item that is not stored, such as a professional's draft. */
      item?: ItemPropType;
    };
  }
}
