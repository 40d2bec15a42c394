/** Spacings are in points. */
export const spacings = {
  'xx-small': 3,
  'x-small': 6,
  tiny: 10,
  small: 20,
  base: 24,
  medium: 40,
  large: 48,
  'x-large': 64,
};

export type SpacingName = keyof typeof spacings;

/** Small screens have no room for the steps "xx-small", "x-small" and "medium". */
export const smallScreenSpacings: Partial<Record<SpacingName, number>> = {
  tiny: 6,
  small: 12,
  base: 24,
  large: 36,
  'x-large': 48,
};
