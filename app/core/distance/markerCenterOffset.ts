const BOTTOM_CENTER = { x: 0.5, y: 1 };

/** Returns the offset of a square marker's centre from its anchor. */
export const markerCenterOffset = (size: number, anchor = BOTTOM_CENTER) => ({
  x: size / 2 - size * anchor.x,
  y: size / 2 - size * anchor.y,
});
