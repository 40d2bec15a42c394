/*
 * Draws the top of an item's page: the gallery with its action buttons and categories laid over
 * it, then the name, location, next date and rating. A tap on an image hands the opener the image
 * list, the tapped index and a function that scrolls this gallery. A full-screen viewer can
 * thereby keep the gallery on the page in step with its own.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useLocationText } from '@/catalogue/items/useLocationText';
import { useNextDateText } from '@/catalogue/items/useNextDateText';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { capitalize } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';
import { StarRating } from '@/ui/icons/StarRating';
import { Gallery, type GalleryHandle } from '@/ui/images/Gallery';
import { Typography } from '@/ui/text/Typography';

import { ItineraryActionButtonContainer } from '../../itemActions/components/ItineraryActionButtonContainer';
import { ShareActionButtonContainer } from '../../itemActions/components/ShareActionButtonContainer';

/**
 * The height divided by the width. The top bar multiplies it by the screen width to time its fade,
 * so a width of 400 gives a gallery height of 352.
 */
export const GALLERY_ASPECT_RATIO = 0.88;

type Props = {
  item: ItemPropType;
  /** `scrollBy` moves the header's gallery by that many pages. */
  onGalleryTap: (images: readonly string[], index: number, scrollBy: (pages: number) => void) => void;
};

/**
 * The cover comes first and appears once: cover `a` with gallery `b, a` gives `a, b`. The index
 * reported on a tap counts in this merged list, which is why the same list is passed along with
 * it.
 */
export const ItemHeader = ({ item, onGalleryTap }: Props) => {
  // The ref is read when the opener scrolls, not when the image is tapped. If the header has been
  // unmounted by then, the call does nothing.
  const gallery = useRef<GalleryHandle>(null);
  // The gallery may contain the cover too.
  const images = item.coverImage ? [...new Set([item.coverImage, ...item.gallery])] : item.gallery;
  const actionProps = { itemID: item.id, item, alternative: true, alternativeSize: 'medium' } as const;
  return (
    <View>
      <View>
        <Gallery
          ref={gallery}
          images={images}
          aspectRatio={GALLERY_ASPECT_RATIO}
          gradient
          onImagePress={(index) =>
            onGalleryTap(images, index, (pages) => gallery.current?.scrollBy(pages, false))
          }
          style={styles.gallery}
        />
        <View style={styles.actions}>
          <ShareActionButtonContainer {...actionProps} />
          <ItineraryActionButtonContainer {...actionProps} />
        </View>
        <Typography variant="footnote-bold-3" align="center" numberOfLines={1} style={styles.categories}>
          {item.category.map(({ name }) => name).join(' / ')}
        </Typography>
      </View>
      <View style={styles.summary}>
        <Typography variant="title-2-bold" align="center" role="heading">
          {capitalize(item.name)}
        </Typography>
        <ItemHeaderLocation item={item} />
        <ItemHeaderRating item={item} />
      </View>
    </View>
  );
};

/**
 * The next date is a component of its own so that its hook runs for events alone without being
 * called conditionally here.
 */
const ItemHeaderLocation = ({ item }: Pick<Props, 'item'>) => (
  <>
    <Fact icon="marker2" text={useLocationText(item)} />
    {item.isAnEvent && <NextDate event={item} />}
  </>
);

const NextDate = ({ event }: { event: Event }) => <Fact icon="calendar" text={useNextDateText(event)} />;

const ItemHeaderRating = ({ item }: { item: ItemPropType }) => (
  <StarRating rating={item.averageRating} starSize={16} nativeColor="#FFCE00" />
);

/**
 * An empty text leaves out the whole row, icon included. The `!!` turns it into `false`, because
 * React Native expects bare strings to sit inside a text element.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) =>
  !!text && (
    <View style={styles.fact}>
      <Icon icon={icon} size={17} tintColor="brand" />
      <Typography variant="callout" align="center" style={styles.factText}>
        {text}
      </Typography>
    </View>
  );

/**
 * The overlays must not swallow the gallery's touches. `box-none` lets a touch between the action
 * buttons through to the image while the buttons still react, and `none` does so for the whole
 * category line. A fact is at most as wide as its parent and its text may shrink, so a long
 * address wraps beside its icon.
 */
const styles = StyleSheet.create({
  /** The colour shows until the image has loaded, and keeps the top bar's white icons visible without one. */
  gallery: { backgroundColor: nativeColor('grey-light') },
  actions: {
    position: 'absolute',
    top: '10%',
    bottom: 0,
    right: itemInformationHorizontalMargin,
    justifyContent: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
  categories: {
    position: 'absolute',
    bottom: 0,
    left: itemInformationHorizontalMargin,
    right: itemInformationHorizontalMargin,
    pointerEvents: 'none',
  },
  summary: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 4,
    paddingBottom: 6,
    paddingHorizontal: itemInformationHorizontalMargin,
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  factText: { flexShrink: 1 },
});
