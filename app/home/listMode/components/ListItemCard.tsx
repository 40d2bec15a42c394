/*
 * Draws one event or place as a card, large for the carousel and small for the grid. CardFrame
 * supplies the pressable cover image, and over it lie the category chips, the name, the details
 * and two buttons. One entry of LOOKS, chosen by the variant, is handed down to the parts so that
 * their sizes stay in step. Pressing the card passes the item back to the parent, while the
 * buttons get their actions from useItemActions.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Place } from '@/catalogue/items/Place';
import { useLocationText } from '@/catalogue/items/useLocationText';
import { useNextDateText } from '@/catalogue/items/useNextDateText';
import { includeItemFollowersCount } from '@/core/edition/appConfig';
import { capitalizeWords } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import { useItemActions } from '@/item_detail/itemActions/useItemActions';
import { useTranslation } from '@/localisation/useTranslation';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { StarRating } from '@/ui/icons/StarRating';
import { Typography } from '@/ui/text/Typography';

import { CardFrame, type CardVariant } from './CardFrame';

type Props = {
  item: ItemPropType;
  variant?: CardVariant;
  /**
   * The grid leaves it out, so there each card stays in the tab order.
   */
  isActive?: boolean;
  onPress: (item: ItemPropType) => void;
};

/**
 * The gap in content serves twice: between the chips and the texts, and between the lines of text.
 */
const LOOKS = {
  large: {
    texts: { chip: 'overline', name: 'title-3', detail: 'loading-label-regular' },
    button: { size: 32, iconSize: 16 },
    buttons: { top: 13, right: 13, gap: 10 },
    content: { left: 17, right: 17, bottom: 20, gap: 6 },
    chip: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 3 },
    iconSize: 14,
  },
  small: {
    texts: { chip: 'overline-small', name: 'title-3-small', detail: 'overline-regular' },
    // WCAG asks for touch targets of at least 24 points.
    button: { size: 26, iconSize: 13 },
    buttons: { top: 8, right: 8, gap: 10 },
    content: { left: 10, right: 10, bottom: 10, gap: 3 },
    chip: { borderRadius: 5, paddingHorizontal: 5, paddingVertical: 3 },
    iconSize: 10,
  },
} as const;

type Look = (typeof LOOKS)[CardVariant];

/**
 * The memo helps only while item and onPress keep their identity. Because onPress gets the item as
 * its argument, a parent can hand the same function to all its cards, where a closure per card
 * would redraw each of them.
 */
export const ListItemCard = memo(function ListItemCard({
  item,
  variant = 'large',
  isActive = true,
  onPress,
}: Props) {
  const look = LOOKS[variant];
  return (
    <CardFrame
      variant={variant}
      imageURL={item.coverImage}
      accessibilityLabel={item.name}
      isActive={isActive}
      onPress={() => onPress(item)}
    >
      <View style={[styles.content, look.content]}>
        <View style={styles.chips}>
          {item.category.map(({ id, name }) => (
            <View key={id} style={[styles.chip, look.chip]}>
              <Typography variant={look.texts.chip} color="primary" numberOfLines={1}>
                {name}
              </Typography>
            </View>
          ))}
        </View>
        <View style={[styles.texts, { gap: look.content.gap }]}>
          <Typography variant={look.texts.name} color="surface" numberOfLines={2}>
            {capitalizeWords(item.name)}
          </Typography>
          {item.isAnEvent ? (
            <EventDetails event={item} look={look} />
          ) : (
            <PlaceDetails place={item} look={look} />
          )}
        </View>
      </View>
      <CardButtons item={item} look={look} isActive={isActive} />
    </CardFrame>
  );
});

/**
 * Events and places have a component each, because their texts come from hooks, which must not be
 * called under a condition. The followers line needs both the app's setting and a count above 0.
 * The comparison yields false for 0, whereas a bare 0 would be rendered as text outside a
 * Typography.
 */
const EventDetails = ({ event, look }: { event: Event; look: Look }) => {
  const { t } = useTranslation();
  const { followersCount: count } = event;
  return (
    <>
      <DetailLine icon="calendar" text={useNextDateText(event)} look={look} />
      {includeItemFollowersCount && count > 0 && (
        <DetailLine icon="heart-filled" text={t('item_detail_people_followers', { count })} look={look} />
      )}
    </>
  );
};

/**
 * The space between the stars scales with the card: a size of 14 gives a gap of 4, and 10 gives
 * about 2.9.
 */
const PlaceDetails = ({ place, look }: { place: Place; look: Look }) => (
  <>
    <DetailLine icon="marker2" text={useLocationText(place)} look={look} />
    <StarRating rating={place.averageRating} starSize={look.iconSize} gap={look.iconSize / 3.5} />
  </>
);

/**
 * An empty text yields false, which React skips, so no lone icon is left behind.
 */
const DetailLine = ({ icon, text, look }: { icon: IconName; text: string; look: Look }) =>
  !!text && (
    <View style={styles.line}>
      <Icon icon={icon} size={look.iconSize} tintColor="surface" />
      <Typography variant={look.texts.detail} color="surface" numberOfLines={2} style={styles.lineText}>
        {text}
      </Typography>
    </View>
  );

/**
 * The item's name is added to both labels, so that a screen reader can tell one card's buttons
 * from those of the next.
 */
const CardButtons = ({ item, look, isActive }: { item: ItemPropType; look: Look; isActive: boolean }) => {
  const { t } = useTranslation();
  const { isFavorite, favoriteLabel, toggleFavorite, share } = useItemActions(item);
  // On a side card the buttons leave the tab order together with the image, so the Tab key skips
  // the whole card.
  const shared = { ...look.button, tabIndex: isActive ? 0 : -1 } as const;
  return (
    <View style={[styles.buttons, look.buttons]}>
      <RoundButton
        {...shared}
        icon="share2"
        accessibilityLabel={`${t('share_button_text')}, ${item.name}`}
        onPress={share}
      />
      <RoundButton
        {...shared}
        icon={isFavorite ? 'heart-filled' : 'heart'}
        iconColor={isFavorite ? 'links' : 'grey-extra-dark'}
        accessibilityLabel={`${favoriteLabel}, ${item.name}`}
        onPress={toggleFavorite}
      />
    </View>
  );
};

/**
 * The content is pinned to the bottom edge and has no top, so a longer name or more chips make it
 * grow upwards. The buttons come later in the tree and lie above it where the two meet.
 */
const styles = StyleSheet.create({
  // Presses go through the texts to the image below, while a chip takes its own and opens nothing.
  content: { position: 'absolute', pointerEvents: 'box-none' },
  texts: { pointerEvents: 'none' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, pointerEvents: 'box-none' },
  chip: { maxWidth: '100%', backgroundColor: nativeColor('grey-extra-light-2') },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  lineText: { flexShrink: 1 },
  buttons: { position: 'absolute', flexDirection: 'row' },
});
