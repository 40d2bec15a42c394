import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useSelector } from '@/core/store/useSelector';
import { listSettings } from '@/ui/lists/listSettings';
import { Typography } from '@/ui/text/Typography';

import { getListSections, type ListModeState, type ListSection } from '../listModeSelectors';
import { CategoryItemsCarousel } from './CategoryItemsCarousel';
import { NoItemsMessage } from './NoItemsMessage';

type Handlers = {
  onItemPress: (item: ItemPropType) => void;
  onCategorySelected: (categoryID: number) => void;
  onRead: () => void;
};

type Props = Handlers & {
  /** With it the sections are its subcategories, and without it the main categories. */
  parent: Category | undefined;
  refreshing: boolean;
  onRefresh: () => void;
};

export const CategorySections = ({ parent, refreshing, onRefresh, ...handlers }: Props) => {
  const sections = useSelector((state: ListModeState) => getListSections(state, parent));
  return (
    <FlatList
      {...listSettings}
      data={sections}
      keyExtractor={({ categoryID }) => String(categoryID)}
      renderItem={({ item }) => <CategoryItemsSection {...item} {...handlers} />}
      ListEmptyComponent={NoItemsMessage}
      // A section holds several cards and fills half the screen, so they are mounted one at a time.
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      // An unmounted carousel forgets its position and is costly to mount again, so the window holds a dozen of them.
      windowSize={17}
      refreshing={refreshing}
      onRefresh={onRefresh}
      onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y > 0 && handlers.onRead()}
      keyboardShouldPersistTaps="always"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
};

const CategoryItemsSection = memo((section: ListSection & Handlers) => (
  <View>
    <Typography role="heading" variant="title-2" align="center" adjustsFontSizeToFit style={styles.title}>
      {section.title}
    </Typography>
    {section.items.length > 0 || section.top10Category ? (
      <CategoryItemsCarousel {...section} />
    ) : (
      <NoItemsMessage isInline />
    )}
  </View>
));

const styles = StyleSheet.create({
  content: { paddingBottom: 28 },
  title: { marginTop: 8, marginBottom: 9, marginHorizontal: 16 },
});
