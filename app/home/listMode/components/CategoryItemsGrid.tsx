/*
 * Lists a category's items in two columns of small cards and fetches further pages as the user
 * scrolls. FlatList mounts the rows near the viewport, calls loadMore when the end comes close,
 * and the footer shows the loading state meanwhile. Scrolling below the top is reported through
 * onRead, while a pull at the top leads to onRefresh.
 */
import { FlatList, StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { listSettings } from '@/ui/lists/listSettings';
import { PageFooter } from '@/ui/lists/PageFooter';

import { GRID_GAP } from '../cardSizes';
import { useNextPage } from '../useNextPage';
import { ListItemCard } from './ListItemCard';

type Props = {
  categoryID: number;
  items: readonly ItemPropType[];
  refreshing: boolean;
  onRefresh: () => void;
  onItemPress: (item: ItemPropType) => void;
  onRead: () => void;
};

/** The next page is requested this many list heights before the end, which is about 300 points. */
const NEXT_PAGE_THRESHOLD = 0.6;

export const CategoryItemsGrid = ({ categoryID, items, onItemPress, onRead, ...refresh }: Props) => {
  const { isLoadingMore, loadMore } = useNextPage(categoryID);
  return (
    <FlatList
      {...listSettings}
      {...refresh}
      data={items}
      numColumns={2}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItemCard item={item} variant="small" onPress={onItemPress} />}
      ListFooterComponent={<PageFooter isLoading={isLoadingMore} />}
      initialNumToRender={4}
      maxToRenderPerBatch={2}
      windowSize={5}
      onEndReached={() => void loadMore()}
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y > 0 && onRead()}
      onEndReachedThreshold={NEXT_PAGE_THRESHOLD}
      showsVerticalScrollIndicator={false}
      columnWrapperStyle={styles.row}
    />
  );
};

/**
 * On a screen 390 wide two cards of 175 leave 40, so each gap is about 13.3. Half of it above and
 * below a row makes the same distance between rows.
 */
const styles = StyleSheet.create({
  row: { gap: GRID_GAP, paddingHorizontal: GRID_GAP, paddingVertical: GRID_GAP / 2 },
});
