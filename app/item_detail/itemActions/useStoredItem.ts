import { useSelector } from 'react-redux';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';

export const useStoredItem = (itemID: number) =>
  useSelector((state: CatalogueState) => getItem(state, { itemID }));
