/*
 * Shows items as a row of snapping cards, while the selection itself stays with the parent.
 * `selectedItemID` comes in and is turned into the index to show, and a snap goes out as the ID of
 * the item at the new index. `scrollEnabled` decides more than scrolling: it also hides the side
 * cards and keeps the selected card from taking focus.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useTranslation } from '@/localisation/useTranslation';
import { mapLayout } from '@/map/mapLayout';
import { SnapCarousel } from '@/ui/carousel/SnapCarousel';

import { cardWidth, CAROUSEL_BOTTOM_MARGIN, SLIDE_GAP } from '../carouselLayout';
import { CarouselCard } from './CarouselCard';

const SIDE_CARD_SHIFT = 44;

type Props = {
  items: readonly ItemPropType[];
  selectedItemID: number;
  /** While it is false, only the current card shows. */
  scrollEnabled: boolean;
  onItemPress: (itemID: number) => void;
  onItemScroll: (itemID: number) => void;
};

export const ItemsCarousel = ({ items, selectedItemID, scrollEnabled, onItemPress, onItemScroll }: Props) => {
  const { t } = useTranslation();
  // `isActive` is passed in by the carousel, while focus goes by the parent's `selectedItemID`.
  const renderCard = useCallback(
    (item: ItemPropType, isActive: boolean) => (
      <CarouselCard
        item={item}
        isCurrentItem={isActive}
        takesFocus={scrollEnabled && item.id === selectedItemID}
        onItemPress={onItemPress}
      />
    ),
    [scrollEnabled, selectedItemID, onItemPress],
  );
  // With items 4, 3, 1, 2 and item 2 selected, the index is 3, and a snap to index 1 reports item
  // 3. An index that has no item reports nothing.
  return (
    <SnapCarousel
      accessibilityLabel={t('accessibility_map_cards')}
      items={items}
      keyOf={({ id }) => id}
      renderSlide={renderCard}
      index={items.findIndex(({ id }) => id === selectedItemID)}
      width={mapLayout.carousel.width}
      slideWidth={cardWidth + SLIDE_GAP}
      sideSlides={{ opacity: scrollEnabled ? 1 : 0, shift: SIDE_CARD_SHIFT }}
      scrollEnabled={scrollEnabled}
      onSnap={(index) => items[index] && onItemScroll(items[index].id)}
      contentStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  /** The top padding leaves room for the shadow. */
  content: { paddingTop: 12, paddingBottom: CAROUSEL_BOTTOM_MARGIN + mapLayout.insets.bottom },
});
