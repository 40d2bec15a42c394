/*
 * Gives a list its pagination, a loading flag and a function that fetches more items. The request
 * goes through `useOnlineRequest`, and `fetchMoreItems` may then load several pages before the
 * flag drops.
 */
import { useEffect, useRef, useState } from 'react';

import type { ItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { hasMoreItemsForCategory } from '@/catalogue/itemsStore/itemsSelectors';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { useSelector } from '@/core/store/useSelector';
import { useOnlineRequest } from '@/screen/network/useOnlineRequest';

import { fetchMoreItems } from './listModeActions';

/** Pages one category. `loadMore` does nothing on the last page or while the next one is loading. */
export const useNextPage = (categoryID: number) => {
  const request = useOnlineRequest();
  const pagination = useSelector((state: ItemsState) =>
    state.itemsStore.itemsByCategoryPagination.get(categoryID),
  );
  // Without remote loading this is false, so `loadMore` returns at once.
  const hasMoreItems = useSelector(
    (state: ItemsState) => remoteDataLoading && hasMoreItemsForCategory(state.itemsStore, { categoryID }),
  );
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  // Two scroll events can arrive before the state has rendered.
  const isRequested = useRef(false);

  const isMounted = useRef(false);
  useEffect(() => {
    // Set here and not only as the initial value, because React may run an effect's cleanup and
    // then the effect again.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const loadMore = async () => {
    if (!hasMoreItems || isRequested.current) return;
    isRequested.current = true;
    setIsLoadingMore(true);
    // The callback is asked before each page, so the chain of pages ends after an unmount.
    await request(fetchMoreItems(categoryID, () => isMounted.current));
    isRequested.current = false;
    setIsLoadingMore(false);
  };

  return { pagination, isLoadingMore, loadMore };
};
