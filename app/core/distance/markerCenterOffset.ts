const BOTTOM_CENTER = { x: 0.5, y: 1 };

/** How far the middle of a square marker lies from the point of it that marks the place. */
export const markerCenterOffset = (size: number, anchor = BOTTOM_CENTER) => ({
  x: size / 2 - size * anchor.x,
  y: size / 2 - size * anchor.y,
});
