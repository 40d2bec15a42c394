import { width } from '@/core/edition/layoutConstants';

const CAROUSEL_CARD_ASPECT_RATIO = 1.14;

export const CAROUSEL_CARD_WIDTH = Math.round(0.74 * width);
export const CAROUSEL_CARD_HEIGHT = CAROUSEL_CARD_ASPECT_RATIO * CAROUSEL_CARD_WIDTH;
export const CAROUSEL_CARD_BORDER_RADIUS = 15;

export const GRID_CARD_WIDTH = width / 2 - 20;
export const GRID_CARD_BORDER_RADIUS = 9;
/** Two cards leave three equal gaps in a row. */
export const GRID_GAP = (width - 2 * GRID_CARD_WIDTH) / 3;
