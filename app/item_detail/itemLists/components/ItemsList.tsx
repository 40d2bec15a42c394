/*
 * Draws a collection of items as cards in one of three layouts. One renderer makes the cards for
 * all of them, with sizes looked up by layout. The strip maps its items straight into a horizontal
 * scroll area, while both column layouts go through FlatList, which also carries the title and the
 * bottom spacing.
 */
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { isIOS } from '@/core/edition/layoutConstants';
import { Spacer } from '@/ui/layout/Spacer';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { listSettings } from '@/ui/lists/listSettings';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { Typography } from '@/ui/text/Typography';

import { ItemsListCard } from './ItemsListCard';

/**
 * The height name picks the image's aspect ratio in ItemsListCard, and the width name picks a
 * fixed width or one that fills the cell.
 */
const cardSizes = {
  column: { height: 'big', width: 'auto' },
  twoColumns: { height: 'small', width: 'auto' },
  strip: { height: 'small', width: 'small' },
} as const;

type Props = {
  items: readonly ItemPropType[];
  /** The columns are virtualised. The horizontal strip renders all its cards at once. */
  layout?: keyof typeof cardSizes;
  headerTitle?: string;
  horizontalMargin?: number;
  /**
   * The cards are memoised on a shallow comparison of their props, so a new function here on each
   * render makes every card render again.
   */
  onItemPress?: (item: ItemPropType) => void;
};

/** FlatList re-renders every row when any of its props changes, so cards are memoised. */
const PureItem = memo(ItemsListCard);

export const ItemsList = ({
  items,
  layout = 'column',
  headerTitle,
  horizontalMargin = 33,
  onItemPress,
}: Props) => {
  const bottomInset = useBottomInset();
  const inset = { paddingHorizontal: horizontalMargin };
  // The key serves the strip's plain map. FlatList takes its keys from keyExtractor instead.
  const renderCard = (item: ItemPropType) => (
    <PureItem key={item.id} item={item} {...cardSizes[layout]} onItemPress={onItemPress} />
  );
  const title = headerTitle && (
    <Typography variant="title-2" role="heading" adjustsFontSizeToFit style={styles.title}>
      {headerTitle}
    </Typography>
  );

  // The title stands outside the scroll area, so it stays in place while the cards move sideways.
  if (layout === 'strip') {
    return (
      <View>
        {title && <View style={inset}>{title}</View>}
        <ScrollArea
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.strip, inset]}
        >
          {items.map(renderCard)}
        </ScrollArea>
      </View>
    );
  }

  // Five items become six cells in three rows, the last cell being null, while four items stay as
  // they are.
  const hasTwoColumns = layout === 'twoColumns';
  // Without a filler, a single card in the last row would take its whole width.
  const cells = hasTwoColumns && items.length % 2 === 1 ? [...items, null] : items;
  // FlatList can't change its number of columns once mounted, so the layout serves as its key and
  // a change mounts a new list. It also rejects a columnWrapperStyle with a single column, hence
  // the undefined. The null cell gets the key "undefined" and renders as an empty flexible view.
  // Props written after the listSettings spread win over it.
  return (
    <FlatList
      {...listSettings}
      key={layout}
      data={cells}
      numColumns={hasTwoColumns ? 2 : 1}
      columnWrapperStyle={hasTwoColumns ? styles.row : undefined}
      keyExtractor={(item) => String(item?.id)}
      renderItem={({ item }) => (item ? renderCard(item) : <View style={styles.filler} />)}
      ItemSeparatorComponent={RowSeparator}
      ListHeaderComponent={title || <Spacer size="base" />}
      ListFooterComponent={<Spacer size={isIOS ? 'x-large' : 'small'} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[inset, { paddingBottom: bottomInset }]}
    />
  );
};

const RowSeparator = () => <Spacer size="small" />;

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 20 },
  /** The scroll view would clip the cards' shadows without the padding. */
  strip: { gap: 10, paddingTop: 4 },
  row: { gap: 10 },
  filler: { flex: 1 },
});
