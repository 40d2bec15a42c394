/*
 * Shows one item as a row with its picture, category paths, name and address, and highlights the
 * search term in the last two. A press passes the item to the caller.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { nativeColor } from '@/core/theme/currentTheme';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Typography } from '@/ui/text/Typography';

import { HighlightedText } from './HighlightedText';

type Props = { item: ItemPropType; searchTerm: string; onPress: (item: ItemPropType) => void };

/**
 * A missing or empty parent name becomes '-', and a missing name leaves nothing after the slash.
 * Bakery under Food and Parks without a parent give 'Food/Bakery, -/Parks'.
 */
const categoryPathsOf = ({ category }: ItemPropType) =>
  category.map(({ parent, name }) => `${parent?.name || '-'}/${name ?? ''}`).join(', ');

/**
 * memo compares the props by reference, so a row is skipped only if the item, the term and the
 * handler are all the same as before.
 */
export const SearchResultRow = memo(({ item, searchTerm, onPress }: Props) => (
  <Touchable hitSlop={null} activeOpacity={0.8} onPress={() => onPress(item)} style={styles.row}>
    <View style={styles.picture}>
      {item.coverImage && (
        <RemoteImage
          source={item.coverImage}
          contentFit="cover"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
    <View style={styles.texts}>
      <Typography variant="overline" color="grey-extra-dark" numberOfLines={2}>
        {categoryPathsOf(item)}
      </Typography>
      <HighlightedText
        text={item.name}
        highlightTerm={searchTerm}
        variant="callout"
        variantBold="callout-bold"
      />
      <HighlightedText text={item.address} highlightTerm={searchTerm} variant="caption" numberOfLines={2} />
    </View>
    <Icon icon="arrow-right-simple" size={16} />
  </Touchable>
));

/**
 * The picture box has a fixed size and its own background, so the texts stay aligned when an item
 * has no cover image.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: {
    width: 51,
    height: 51,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: nativeColor('grey-light'),
  },
  texts: { flex: 1, gap: 1 },
});
