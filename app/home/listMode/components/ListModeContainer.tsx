import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { categoriesBarHeight, categoriesBarIsAtBottom } from '@/core/edition/layoutConstants';
import { networkStatus } from '@/platform/networkStatus';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { Spinner } from '@/ui/loading/Spinner';

import type { HomeStoreState } from '../../overview/createHomeController';
import { getListModeStatus, type OwnRequest } from '../getListModeStatus';
import { refetchLists } from '../listModeActions';
import { useFilledLists } from '../useFilledLists';
import { isKnownOffline, useOnlineRequest } from '../useOnlineRequest';
import { CategorySections } from './CategorySections';
import { SubcategoryItems } from './SubcategoryItems';

type Props = {
  selectedCategory: Category | undefined;
  onItemSelect: (item: ItemPropType) => void;
  /** The user pressed a top ten card. */
  onCategorySelected: (categoryID: number) => void;
};

/** Fetches a selected category's lists. The home screen fetches those of the main categories. */
export const ListModeContainer = ({ selectedCategory, onItemSelect, onCategorySelected }: Props) => {
  const request = useOnlineRequest();
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => networkStatus.subscribe((status) => setIsOffline(isKnownOffline(status))), []);

  const [ownRequest, setOwnRequest] = useState<OwnRequest>(selectedCategory ? 'sending' : 'done');

  const refetch = useCallback(
    () =>
      request(refetchLists(selectedCategory)).then((result) => {
        // The request that superseded this one reports the outcome.
        if (!result?.stale) setOwnRequest(result?.error ? 'failed' : 'done');
      }),
    [request, selectedCategory],
  );

  useEffect(() => {
    if (selectedCategory && remoteDataLoading) void refetch();
  }, [selectedCategory, refetch]);

  const retry = () => {
    setOwnRequest('sending');
    void refetch();
  };

  const [refreshing, onRefresh] = useLoadingCallback(refetch, [refetch]);

  const status = useSelector((state: HomeStoreState) =>
    refreshing ? 'ready' : getListModeStatus(state, { selectedCategory, ownRequest, isOffline }),
  );

  useFilledLists(ownRequest === 'done' && !refreshing && !isOffline ? selectedCategory : undefined);

  return (
    <View style={styles.container}>
      {status === 'loading' && <Spinner size="large" style={styles.spinner} />}
      {status === 'failed' && <FailureMessage failure={isOffline ? 'load' : 'render'} onRetry={retry} />}
      {status === 'ready' && (
        <ListModeView
          selectedCategory={selectedCategory}
          refreshing={refreshing}
          onRefresh={onRefresh}
          onItemPress={onItemSelect}
          onCategorySelected={onCategorySelected}
        />
      )}
    </View>
  );
};

type ViewProps = Omit<ComponentProps<typeof CategorySections>, 'parent'> & Pick<Props, 'selectedCategory'>;

/** A category without subcategories is one list. Otherwise each category has a carousel. */
const ListModeView = ({ selectedCategory, onCategorySelected, ...shared }: ViewProps) =>
  selectedCategory && !selectedCategory.hasSubcategories ? (
    <SubcategoryItems {...shared} category={selectedCategory} />
  ) : (
    <CategorySections {...shared} parent={selectedCategory} onCategorySelected={onCategorySelected} />
  );

const styles = StyleSheet.create({
  container: { flex: 1, [categoriesBarIsAtBottom ? 'paddingBottom' : 'paddingTop']: categoriesBarHeight },
  spinner: { marginTop: 24 },
});
