/*
 * Reads an item from the catalogue store by its id.
 */
import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';

export const useStoredItem = (itemID: number) =>
  useSelector((state: CatalogueState) => getItem(state, { itemID }));
