import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { Icon } from './Icon';

type Props = {
  rating: number;
  starSize?: number;
  gap?: number;
  nativeColor?: string;
  /** Without it the stars are read-only. */
  onRate?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
};

const STARS = [1, 2, 3, 4, 5];

/** The rating is rounded to the nearest half star. */
const starIcon = (rating: number, star: number) => {
  const rounded = Math.round(rating * 2) / 2;
  if (rounded >= star) return 'star-filled';
  return rounded >= star - 0.5 ? 'star-half-filled' : 'star-empty';
};

export const StarRating = ({
  rating,
  starSize = 14,
  gap = 3,
  nativeColor = '#f8ce46',
  onRate,
  style,
}: Props) => {
  const { t } = useTranslation();
  const renderStar = (star: number) => (
    <Icon key={star} icon={starIcon(rating, star)} size={starSize} nativeTintColor={nativeColor} />
  );
  const rowStyle = [styles.stars, { gap }, style];

  if (!onRate) {
    const label = t('accessibility_rating', { rating: Math.round(rating * 10) / 10 });
    return (
      <View accessible role="img" accessibilityLabel={label} style={rowStyle}>
        {STARS.map(renderStar)}
      </View>
    );
  }
  return (
    <View style={rowStyle}>
      {STARS.map((star) => (
        <Touchable
          key={star}
          accessibilityLabel={t('accessibility_rate', { count: star })}
          onPress={() => onRate(star)}
        >
          {renderStar(star)}
        </Touchable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ stars: { flexDirection: 'row', alignItems: 'center' } });
