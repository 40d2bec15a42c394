import { useSelector } from '@/core/store/useSelector';

import { getCreatedItem } from './createdItemsSelectors';

/** Returns undefined until the own item is in the store, and after its deletion. */
export const useCreatedItem = (itemID: number) =>
  useSelector((state: Parameters<typeof getCreatedItem>[0]) => getCreatedItem(state, { itemID }));
