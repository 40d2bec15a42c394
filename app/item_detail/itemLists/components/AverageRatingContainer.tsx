/*
 * Draws one row with an item's average rating as a number and as stars, then the count of ratings
 * in brackets unless the caller turns it off. The number keeps one decimal, so 4 reads "4.0",
 * while the stars receive the unrounded value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { StarRating } from '@/ui/icons/StarRating';
import { Typography } from '@/ui/text/Typography';

type Props = { item: ItemPropType; showRateCount?: boolean; style?: StyleProp<ViewStyle> };

export const AverageRatingContainer = ({ item, showRateCount = true, style }: Props) => (
  <View style={[styles.row, style]}>
    <Typography variant="caption" aria-hidden>
      {item.averageRating.toFixed(1)}
    </Typography>
    <StarRating rating={item.averageRating} starSize={12} gap={2} />
    {showRateCount && <Typography variant="caption">({item.rateCount})</Typography>}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
