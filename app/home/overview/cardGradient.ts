/** The gradient runs from a card's bottom edge upwards. */
export const CAROUSEL_CARD_GRADIENT_COLORS = [
  '#000',
  'rgba(53, 53, 53, 0.49)',
  'rgba(94, 94, 94, 0)',
] as const;
export const CAROUSEL_CARD_GRADIENT_LOCATIONS = [0, 0.57, 1] as const;
