/*
 * Draws one card of the map's carousel, with the item's image, categories, name and a few facts
 * that depend on whether it is an event or a place. The card is a single button that reports the
 * item's id, and the share and favourite buttons are its siblings on top. A veil over everything
 * fades in and out as the card stops or starts being the current one. The size comes from
 * `carouselLayout`, which also uses the height to place the selected pin above the carousel.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Place } from '@/catalogue/items/Place';
import { useLocationText } from '@/catalogue/items/useLocationText';
import { useNextDateText } from '@/catalogue/items/useNextDateText';
import { showItemDescriptionInCarousel } from '@/core/edition/appConfig';
import { nativeColor } from '@/core/theme/currentTheme';
import { FavoriteActionButtonContainer } from '@/item_detail/itemActions/components/FavoriteActionButtonContainer';
import { ShareActionButtonContainer } from '@/item_detail/itemActions/components/ShareActionButtonContainer';
import { useTranslation } from '@/localisation/useTranslation';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { StarRating } from '@/ui/icons/StarRating';
import { useAutoFocus } from '@/ui/layout/useAutoFocus';
import { Typography } from '@/ui/text/Typography';

import { CardImage } from '../../overview/components/CardImage';
import { cardHeight, cardWidth } from '../carouselLayout';

const CORNER_RADIUS = 15;
/**
 * An item with five categories shows the first three.
 */
const MAX_CATEGORIES = 3;
const VEIL_OPACITY = 0.4;

type Props = {
  item: ItemPropType;
  /**
   * Decides only about the veil. A paled card can still be pressed.
   */
  isCurrentItem: boolean;
  /** The keyboard focus moves to the card whenever this becomes true. */
  takesFocus: boolean;
  /**
   * Takes the id, so that one function can serve all cards and keep its identity between renders.
   */
  onItemPress: (itemID: number) => void;
};

/**
 * An empty text renders nothing, so neither a lone icon nor an empty row remains.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) =>
  !!text && (
    <View style={styles.fact}>
      <Icon icon={icon} size={14} tintColor="surface" />
      <Typography variant="label-high" color="surface" numberOfLines={1} style={styles.factText}>
        {text}
      </Typography>
    </View>
  );

const EventFacts = ({ event }: { event: Event }) => {
  const { t } = useTranslation();
  // With no followers the row is left out instead of showing a zero.
  const { followersCount: count } = event;
  return (
    <>
      <Fact icon="calendar" text={useNextDateText(event)} />
      {count > 0 && <Fact icon="heart-filled" text={t('item_detail_people_followers', { count })} />}
    </>
  );
};

/**
 * A place without a location text shows its stars alone, since `Fact` then renders nothing.
 */
const PlaceFacts = ({ place }: { place: Place }) => (
  <>
    <Fact icon="marker2" text={useLocationText(place)} />
    <StarRating rating={place.averageRating} starSize={13} style={styles.stars} />
  </>
);

/** Pales a card that is not the current one. If the card itself were translucent, pins would show through it. */
const Veil = ({ isShown }: { isShown: boolean }) => {
  const toValue = isShown ? VEIL_OPACITY : 0;
  // Starts at its target, so a card that mounts as a neighbour is pale at once and doesn't fade
  // in. The state keeps the same animated value for the card's whole life.
  const [opacity] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue, duration: 150, ...nativeDriver });
    fade.start();
    // A quick swipe can flip `isShown` within the 150 ms. The running fade stops first, and the
    // next one goes on from the opacity reached.
    return () => fade.stop();
  }, [opacity, toValue]);
  return <Animated.View style={[styles.veil, { opacity }]} />;
};

/**
 * The layers are stacked by their order: the button, then the actions, then the veil, which has to
 * come last to pale them all. An item without a name shows a dash, so the line keeps its place.
 */
const ItemCard = ({ item, isCurrentItem, takesFocus, onItemPress }: Props) => {
  const button = useAutoFocus(takesFocus);
  return (
    <View style={styles.card}>
      <Touchable
        ref={button}
        activeOpacity={0.8}
        hitSlop={null}
        onPress={() => onItemPress(item.id)}
        style={styles.content}
      >
        <CardImage url={item.coverImage} borderRadius={CORNER_RADIUS} gradientTop="12%" />
        <View style={styles.chips}>
          {item.category.slice(0, MAX_CATEGORIES).map(({ id, name }) => (
            <View key={id} style={styles.chip}>
              <Typography variant="overline" color="grey-text-disabled" numberOfLines={1}>
                {name}
              </Typography>
            </View>
          ))}
        </View>
        <Typography variant="title-3" color="surface" numberOfLines={1}>
          {item.name || '-'}
        </Typography>
        {showItemDescriptionInCarousel && item.hasDescription && (
          <Typography variant="footnote" color="surface" numberOfLines={1}>
            {item.description}
          </Typography>
        )}
        {item.isAnEvent ? <EventFacts event={item} /> : <PlaceFacts place={item} />}
      </Touchable>
      {/* These lie over the card's button instead of inside it, where a screen reader could not reach them. */}
      <View style={styles.actions}>
        <ShareActionButtonContainer itemID={item.id} alternative />
        <FavoriteActionButtonContainer itemID={item.id} alternative />
      </View>
      <Veil isShown={!isCurrentItem} />
    </View>
  );
};

/**
 * A swipe changes `isCurrentItem` for few cards, and the others skip the render. This works only
 * while the parent passes the same `item` and `onItemPress` objects, because `memo` compares props
 * by identity.
 */
export const CarouselCard = memo(ItemCard);

/**
 * The card doesn't clip its children, so the content, the image and the veil each repeat
 * `CORNER_RADIUS`. The veil covers the whole card even when it is transparent, and needs
 * `pointerEvents: 'none'` to let touches through to the buttons below.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: cardWidth,
    height: cardHeight,
    borderRadius: CORNER_RADIUS,
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.25)',
  },
  content: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: 12,
    paddingBottom: 7,
    borderRadius: CORNER_RADIUS,
    outlineOffset: 2,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderRadius: CORNER_RADIUS,
    backgroundColor: nativeColor('surface'),
  },
  actions: { position: 'absolute', top: 11, right: 10, flexDirection: 'row', gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, rowGap: 4, marginBottom: 6 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 1.5,
    borderRadius: 8,
    backgroundColor: nativeColor('grey-extra-light-2'),
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  factText: { flexShrink: 1 },
  stars: { marginBottom: 5 },
});
