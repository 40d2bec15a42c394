/*
 * Shows one category's items as a row of snapping cards that grows as the user swipes. The
 * section's data becomes one array of slides: an optional top ten card, the items and, while a
 * page is loading, a spinner. SnapCarousel draws the slides through renderSlide and reports each
 * stop through onSnap, which tells the parent that the list was read and may request the next page
 * from useNextPage.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { Category } from '@/catalogue/categories/Category';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { width } from '@/core/edition/layoutConstants';
import { SnapCarousel } from '@/ui/carousel/SnapCarousel';
import { Spinner } from '@/ui/loading/Spinner';

import { CAROUSEL_CARD_HEIGHT, CAROUSEL_CARD_WIDTH } from '../cardSizes';
import { isNextPageSlide } from '../isNextPageSlide';
import type { ListSection } from '../listModeSelectors';
import { useNextPage } from '../useNextPage';
import { ListItemCard } from './ListItemCard';
import { Top10CategoryCard } from './Top10CategoryCard';

type Props = ListSection & {
  onItemPress: (item: ItemPropType) => void;
  onRead: () => void;
  onCategorySelected?: (categoryID: number) => void;
};

const LOADING = 'loading';
type Slide = ItemPropType | Category | typeof LOADING;

const SIDE_SLIDES = { opacity: 0.6, scale: 0.8 };

/** People skim a list with swipe after swipe, and these cards last until they pause. */
const READY_CARDS = 6;

/**
 * Items go by their own id, while a fixed key is enough for the other two kinds, since the slides
 * hold at most one of each.
 */
const keyOf = (slide: Slide) => {
  if (slide === LOADING) return LOADING;
  return slide instanceof Category ? 'top 10' : slide.id;
};

export const CategoryItemsCarousel = ({
  categoryID,
  title,
  items,
  top10Category,
  onItemPress,
  onRead,
  onCategorySelected,
}: Props) => {
  const { pagination, isLoadingMore, loadMore } = useNextPage(categoryID);

  // With a top ten card and 20 items the slides run from 0 to 20, and the spinner takes index 21
  // until the page has come.
  const slides: Slide[] = [...(top10Category ? [top10Category] : []), ...items];
  if (isLoadingMore) slides.push(LOADING);

  // Its identity changes only with the two handlers, so new items alone leave it the same
  // function.
  const renderSlide = useCallback(
    (slide: Slide, isActive: boolean) => {
      if (slide === LOADING) return <Spinner size="large" style={styles.spinner} />;
      if (slide instanceof Category) {
        return <Top10CategoryCard category={slide} isActive={isActive} onPress={onCategorySelected} />;
      }
      return <ListItemCard item={slide} isActive={isActive} onPress={onItemPress} />;
    },
    [onItemPress, onCategorySelected],
  );

  return (
    <SnapCarousel
      // Another area or filter brings another list, which starts at its first card.
      key={items[0]?.id}
      accessibilityLabel={title}
      items={slides}
      keyOf={keyOf}
      renderSlide={renderSlide}
      width={width}
      slideWidth={CAROUSEL_CARD_WIDTH}
      sideSlides={SIDE_SLIDES}
      reach={READY_CARDS}
      onSnap={(index) => {
        onRead();
        if (isNextPageSlide(index, items.length, pagination)) void loadMore();
      }}
      contentStyle={styles.slides}
    />
  );
};

const styles = StyleSheet.create({
  slides: { paddingTop: 8, paddingBottom: 23 },
  spinner: { height: CAROUSEL_CARD_HEIGHT },
});
