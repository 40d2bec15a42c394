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
      /** It stands in for an item that is not stored, such as a professional's draft. */
      item?: ItemPropType;
      activeTab?: ItemTabKey;
      fromNotification?: boolean;
      missingItemCb?: () => void;
    };
  }
}
