import type { ItemPropType } from './items/ItemFactory';

export type ItemTabKey = 'about' | 'reviews' | 'events' | 'place' | 'fan-wall' | 'pronostics';

// The screen belongs to `item_detail`, but features below that one open it too.
declare module '@/screen/routes' {
  interface Routes {
    itemFullInformationModal: undefined;
    itemFullInformation: {
      /** It is -1 for an item that is not stored and has to be loaded by its slug. */
      itemID: number;
      itemType?: string;
      itemSlug?: string;
      /** The screen shows this model instead of the stored item, as the preview of an unpublished one does. */
      item?: ItemPropType;
      activeTab?: ItemTabKey;
      fromNotification?: boolean;
      missingItemCb?: () => void;
    };
  }
}
