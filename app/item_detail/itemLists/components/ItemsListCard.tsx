/*
 * Draws the card of one place or event: a cover image, its texts and two buttons for sharing and
 * marking as favourite. Pressing the card hands the item to the caller, while the buttons run the
 * actions from useItemActions. The isAnEvent flag decides which dates appear: a place shows its
 * opening status beside the category, an event its dates below the name.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { capitalize } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import { useClock } from '@/core/time/useClock';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { IconButton } from '@/ui/icons/IconButton';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Typography } from '@/ui/text/Typography';

import { useItemActions } from '../../itemActions/useItemActions';
import { AverageRatingContainer } from './AverageRatingContainer';
import { ItemDates } from './ItemDates';

/**
 * These are widths divided by heights. A card 150 wide with the small ratio gets an image about
 * 121 high (150 / 1.242), and a card 300 wide with the big ratio one about 195 high (300 / 1.54).
 */
const imageAspectRatios = { small: 1.242, big: 1.54 };

type Props = {
  item: ItemPropType;
  /**
   * It also picks the wording of a place's dates: a small card uses the short text, a big one the
   * verbose text.
   */
  height?: keyof typeof imageAspectRatios;
  /** An "auto" card fills its cell. */
  width?: 'small' | 'auto';
  /**
   * Without it the card still reacts to touch, but a press does nothing.
   */
  onItemPress?: (item: ItemPropType) => void;
};

/**
 * The gradient is darkest at the top edge, behind the buttons, and fades out downwards. It is
 * drawn even when the item has no cover image, over the grey background.
 */
export const ItemsListCard = ({ item, height = 'small', width = 'small', onItemPress }: Props) => {
  const { t } = useTranslation();
  const { isFavorite, favoriteLabel, toggleFavorite, share } = useItemActions(item);
  return (
    <View style={[styles.card, width === 'small' ? styles.small : styles.auto]}>
      <Touchable activeOpacity={0.7} hitSlop={null} onPress={() => onItemPress?.(item)}>
        <View style={[styles.image, { aspectRatio: imageAspectRatios[height] }]}>
          {item.coverImage && (
            <RemoteImage source={item.coverImage} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          )}
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.36)', 'rgba(0, 0, 0, 0)']}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={styles.texts}>
          <View style={styles.overline}>
            <Typography variant="overline" color="grey-extra-dark" numberOfLines={1} style={styles.category}>
              {item.category[0]?.name?.toUpperCase()}
            </Typography>
            {!item.isAnEvent && <ItemDates item={item} useShortMode={height === 'small'} />}
          </View>
          <Typography variant="headline" numberOfLines={2}>
            {capitalize(item.name)}
          </Typography>
          {item.isAnEvent && <NextDate event={item} />}
          <AverageRatingContainer item={item} style={styles.rating} />
        </View>
      </Touchable>
      {/* The buttons are siblings of the card's own, since screen readers can't reach a button inside a button. */}
      <View style={styles.actions}>
        <IconButton
          icon="share"
          color="onPrimary"
          size={22}
          accessibilityLabel={t('share_button_text')}
          onPress={share}
        />
        <IconButton
          icon={isFavorite ? 'heart-filled' : 'heart'}
          color="onPrimary"
          size={22}
          accessibilityLabel={favoriteLabel}
          onPress={toggleFavorite}
        />
      </View>
    </View>
  );
};

/**
 * This is a component of its own so that its clock hook runs for events alone. A hook can't be
 * called conditionally inside the card.
 */
const NextDate = ({ event }: { event: Event }) => {
  const { t, locale } = useTranslation();
  // The fallback text replaces null or undefined only, so an empty string would be shown as it is.
  const dates = useClock(() => event.getEventDatesTextForCarousel(locale));
  return (
    <Typography variant="caption" color="grey-extra-dark">
      {dates ?? t('no_upcoming_event')}
    </Typography>
  );
};

/**
 * The actions overlay spans the top of the image, and box-none lets touches between its two
 * buttons reach the card below. The image hides its overflow so that the cover and the gradient
 * follow the rounded top corners. The category may shrink, so a long one is cut short before it
 * pushes the dates out of the row.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 6,
    borderRadius: 6,
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.22)',
  },
  small: { width: 150 },
  auto: { flex: 1 },
  image: {
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: nativeColor('grey-light'),
  },
  texts: { gap: 4, padding: 8 },
  overline: { flexDirection: 'row', alignItems: 'baseline' },
  category: { flexShrink: 1 },
  rating: { marginTop: 4 },
  actions: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
