/*
 * Reads one category's items from the store and hands them to the carousel or the grid, depending
 * on the chosen side of the switch bar. Both get the same items and handlers, so switching needs
 * no request of its own here. An empty category shows the message on either side.
 */
import { useState } from 'react';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { getCategoryItems, type ListModeState } from '../listModeSelectors';
import { CategoryItemsCarousel } from './CategoryItemsCarousel';
import { CategoryItemsGrid } from './CategoryItemsGrid';
import { NoItemsMessage } from './NoItemsMessage';
import { SwitchBar } from './SwitchBar';

type Props = {
  category: Category;
  refreshing: boolean;
  onRefresh: () => void;
  onItemPress: (item: ItemPropType) => void;
  onRead: () => void;
};

/** Shows the items of a category that has no subcategories, as a carousel or as a grid. */
export const SubcategoryItems = ({ category, onItemPress, onRead, ...refresh }: Props) => {
  const { t } = useTranslation();
  const items = useSelector((state: ListModeState) => getCategoryItems(state, category.id));
  // The choice lives only here, so it starts at the carousel again whenever this component is
  // mounted anew.
  const [side, setSide] = useState<'left' | 'right'>('left');
  const list = { categoryID: category.id, items, onItemPress, onRead };

  // The grid is a FlatList that scrolls by itself, and inside another vertical scroller it would
  // lose its windowing. The carousel moves sideways and the message not at all, so ScrollArea
  // takes the refresh props for them.
  return (
    <>
      <SwitchBar
        leftOptionText={t('list_mode_label_suggestions')}
        rightOptionText={t('list_mode_label_seeall')}
        activeSide={side}
        onSideChange={(chosen) => {
          setSide(chosen);
          onRead();
        }}
      />
      {side === 'right' && items.length > 0 ? (
        <CategoryItemsGrid {...list} {...refresh} />
      ) : (
        <ScrollArea {...refresh} showsVerticalScrollIndicator={false}>
          {items.length > 0 ? (
            <CategoryItemsCarousel {...list} title={category.name ?? ''} />
          ) : (
            <NoItemsMessage />
          )}
        </ScrollArea>
      )}
    </>
  );
};
