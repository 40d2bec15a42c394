import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Coordinates } from '@/core/distance/Coordinates';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { categoriesBarHeight, categoriesBarIsAtBottom } from '@/core/edition/layoutConstants';
import { transportFailure } from '@/core/http/transportFailure';
import { useReconnect } from '@/core/react/useReconnect';
import type { ActionResult, Dispatch } from '@/core/store/actions';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import { appState } from '@/platform/appState';
import { useIsOffline } from '@/screen/network/useIsOffline';
import { useOnlineRequest } from '@/screen/network/useOnlineRequest';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { Spinner } from '@/ui/loading/Spinner';

import type { HomeStoreState } from '../../overview/createHomeController';
import { getListModeStatus, type OwnRequest } from '../getListModeStatus';
import { refetchLists } from '../listModeActions';
import { getHasListsOfThisArea, getShortListPage, type ListModeState } from '../listModeSelectors';
import { useFilledLists } from '../useFilledLists';
import { CategorySections } from './CategorySections';
import { AreListsLoading } from './NoItemsMessage';
import { SubcategoryItems } from './SubcategoryItems';

type Props = {
  selectedCategory: Category | undefined;
  /** The shown items were requested around this point, which the user may have left. */
  itemsPoint: Coordinates | null;
  /** A selected category's lists are fetched again whenever this changes. */
  refreshCount: number;
  /** The user pulled the lists down. */
  onRefresh: () => void;
  /** What list mode fetches itself has arrived. Keep its identity stable, or a category's lists are fetched again. */
  onLoad: () => void;
  /** The user has scrolled a list, or switched to another view of it. */
  onRead: () => void;
  onItemSelect: (item: ItemPropType) => void;
  /** The user pressed a top ten card. */
  onCategorySelected: (categoryID: number) => void;
};

type State = HomeStoreState & ListModeState;

/** Fetches a selected category's lists. The home screen fetches those of the main categories. */
export const ListModeContainer = ({
  selectedCategory,
  itemsPoint,
  refreshCount,
  onRefresh,
  onLoad,
  onRead,
  onItemSelect,
  onCategorySelected,
}: Props) => {
  const store = useStore<State>();
  const dispatch: Dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useOnlineRequest();
  const isOffline = useIsOffline();
  const [ownRequest, setOwnRequest] = useState<OwnRequest>({ isSending: !!selectedCategory });

  const settle = useCallback(
    (result: ActionResult | undefined) => {
      // The request that superseded this one reports the outcome.
      if (!result) setOwnRequest({ isSending: false, error: transportFailure('Nothing was sent') });
      else if (!result.stale) setOwnRequest({ isSending: false, error: result.error && result.payload });
      if (result && !result.error && !result.stale) onLoad();
    },
    [onLoad],
  );

  const refetch = useCallback(() => {
    // Without stored lists the failure message takes their place, and the banner would only repeat it.
    const offlineStatus = getListModeStatus(store.getState(), {
      selectedCategory,
      ownRequest: { isSending: false },
      isOffline: true,
    });
    return request(refetchLists(selectedCategory), { isSilent: offlineStatus === 'offline' }).then(settle);
  }, [store, request, selectedCategory, settle]);

  useEffect(() => {
    if (selectedCategory && remoteDataLoading) void refetch();
  }, [selectedCategory, refetch, refreshCount]);

  // A retry is sent offline too, so that the press has a visible effect.
  const retry = () => {
    onRefresh();
    setOwnRequest({ isSending: true });
    void dispatch(refetchLists(selectedCategory)).then(settle);
  };

  const [refreshing, refresh] = useLoadingCallback(() => {
    onRefresh();
    return refetch();
  }, [onRefresh, refetch]);

  const status = useSelector((state: State) =>
    refreshing ? 'ready' : getListModeStatus(state, { selectedCategory, ownRequest, isOffline, itemsPoint }),
  );

  // Stored lists stay on screen after a failure, and would do so for good.
  const hasFailed = useSelector(
    (state: State) => !!(selectedCategory ? ownRequest : state.fetchCategoriesItemsRequest).error,
  );
  useReconnect(retry, hasFailed || status === 'offline' || status === 'failed');

  // Not every outage is reported, and then its end isn't either. So each return to the screen tries again, unless lists
  // of this area show: fetched anew, they would lose their further pages, and the person their place in them.
  const onReturn = useEffectEvent(() => {
    if (!hasFailed || isOffline || refreshing || !navigation.isFocused()) return;
    const state = store.getState();
    // A failure holds back the further pages that filters need.
    const isTooShort = selectedCategory && getShortListPage(state, selectedCategory);
    if (status !== 'ready') retry();
    else if (isTooShort || !getHasListsOfThisArea(state, selectedCategory, itemsPoint)) refresh();
  });
  useEffect(() => {
    // A new home screen gets the focus, too, and is about to request its first lists.
    let hasLeft = false;
    const subscriptions = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation.addListener('focus', () => hasLeft && onReturn()),
      appState.subscribe((appStatus) => appStatus === 'active' && onReturn()),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [navigation]);

  const isSettled = !ownRequest.isSending && !ownRequest.error && !refreshing;
  const isFilling = useFilledLists(isSettled && !isOffline ? selectedCategory : undefined);

  return (
    <View style={styles.container}>
      {status === 'loading' && <Spinner size="large" style={styles.spinner} />}
      {status === 'offline' && <FailureMessage failure="offline" onRetry={retry} />}
      {status === 'failed' && <FailureMessage failure="unknown" onRetry={retry} />}
      {status === 'ready' && (
        <AreListsLoading value={isFilling || (remoteDataLoading && ownRequest.isSending)}>
          <ListModeView
            selectedCategory={selectedCategory}
            refreshing={refreshing}
            onRefresh={refresh}
            onRead={onRead}
            onItemPress={onItemSelect}
            onCategorySelected={onCategorySelected}
          />
        </AreListsLoading>
      )}
    </View>
  );
};

type ViewProps = Omit<ComponentProps<typeof CategorySections>, 'parent'> & Pick<Props, 'selectedCategory'>;

/** Without one list to show, each category has a carousel. */
const ListModeView = ({ selectedCategory, onCategorySelected, ...shared }: ViewProps) =>
  selectedCategory?.isOneList ? (
    <SubcategoryItems {...shared} category={selectedCategory} />
  ) : (
    <CategorySections {...shared} parent={selectedCategory} onCategorySelected={onCategorySelected} />
  );

const styles = StyleSheet.create({
  container: { flex: 1, [categoriesBarIsAtBottom ? 'paddingBottom' : 'paddingTop']: categoriesBarHeight },
  spinner: { marginTop: 24 },
});
