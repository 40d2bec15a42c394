/*
 * Derives the sizes and offsets that place pins, buttons, labels and the carousel on the map. The
 * categories bar's height goes to one edge and zero to the other, so sums for either edge need no
 * condition.
 */
import { categoriesBarHeight, categoriesBarIsAtBottom, isIOS, width } from '@/core/edition/layoutConstants';
import type { Edges } from '@/platform/map/camera';

export const markerSize = 40;
export const selectedMarkerSize = 81;

/** The home screen's categories bar lies over one edge of the map. */
const barAtTop = categoriesBarIsAtBottom ? 0 : categoriesBarHeight;
const barAtBottom = categoriesBarIsAtBottom ? categoriesBarHeight : 0;

const FIT_MARGIN = 30;
const BUTTON_MARGIN = 13;
/**
 * A pin is centred over its point, so half the widest one, 40.5, plus 30 leaves 70.5 on each side.
 */
const sideMargins = { left: selectedMarkerSize / 2 + FIT_MARGIN, right: selectedMarkerSize / 2 + FIT_MARGIN };

/**
 * Pins rise from their point, so only the top needs room for a pin's height: 40 + 30, plus the bar
 * if it is there.
 */
export const EDGE_PADDING: Edges = {
  ...sideMargins,
  top: markerSize + FIT_MARGIN + barAtTop,
  bottom: FIT_MARGIN + barAtBottom,
};

export const EDGE_PADDING_DIRECTIONS_SCREEN: Edges = {
  ...sideMargins,
  top: selectedMarkerSize + FIT_MARGIN,
  bottom: FIT_MARGIN,
};

const carouselHeight = 203 + barAtBottom;

export const mapLayout = {
  insets: { top: markerSize + barAtTop, right: 0, bottom: barAtBottom, left: 0 },
  currentLocationButton: { position: 'absolute', right: 8 },
  buttonPosition: { top: { top: BUTTON_MARGIN + barAtTop }, bottom: { bottom: BUTTON_MARGIN + barAtBottom } },
  searchButton: { position: 'absolute', top: BUTTON_MARGIN + categoriesBarHeight, alignSelf: 'center' },
  /** It lies below the buttons, since the one for the search comes and goes. */
  notice: { position: 'absolute', top: BUTTON_MARGIN + categoriesBarHeight + 48, alignSelf: 'center' },
  legalLabel: { position: 'absolute', bottom: barAtBottom, alignSelf: 'center' },
  carousel: { width, height: carouselHeight, card: { width: isIOS ? 308 : 295, height: carouselHeight } },
} as const;
