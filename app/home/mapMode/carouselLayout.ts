import type { Region } from '@/catalogue/mapCenter/mapCenterReducer';
import type { Coordinates } from '@/core/distance/Coordinates';
import { isOriginalCategoriesBarLayout } from '@/core/edition/appConfig';
import { isIOS } from '@/core/edition/layoutConstants';
import { mapLayout } from '@/map/mapLayout';

const { carousel, insets } = mapLayout;

export const SLIDE_GAP = 10;
/** The map's attribution shows in this space below the current card. */
export const CAROUSEL_BOTTOM_MARGIN = 18;
/** On a narrow screen the card shrinks, so that its neighbours still peek in. */
export const cardWidth = Math.min(carousel.card.width, carousel.width - 5 * SLIDE_GAP);
export const cardHeight = carousel.card.height - insets.bottom;

const SELECTED_ITEM_LATITUDE_OFFSET = isIOS && isOriginalCategoriesBarLayout ? -0.0012 : -0.0005;
const SELECTED_ITEM_REGION_DELTAS = { latitudeDelta: 0.005, longitudeDelta: 0.004 };
const PIN_CLEARANCE = 14;

/** Returns the region that shows a selected item above the map's middle, or as far above as the carousel requires. */
export const regionOfSelectedItem = ({ latitude, longitude }: Coordinates, mapHeight: number): Region => {
  const visibleHeight = mapHeight - insets.top - insets.bottom;
  const coveredShare =
    visibleHeight > 0 ? (cardHeight + CAROUSEL_BOTTOM_MARGIN + PIN_CLEARANCE) / visibleHeight : 0;
  const offsetAboveCarousel = (0.5 - Math.min(coveredShare, 1)) * SELECTED_ITEM_REGION_DELTAS.latitudeDelta;
  return {
    latitude: latitude + Math.min(SELECTED_ITEM_LATITUDE_OFFSET, offsetAboveCarousel),
    longitude,
    ...SELECTED_ITEM_REGION_DELTAS,
  };
};
