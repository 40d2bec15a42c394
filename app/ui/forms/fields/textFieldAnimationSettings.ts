/**
 * Holds the animation durations and order that text fields share.
 */
export const textFieldAnimationSettings = {
  animationInDuration: 130,
  animationOutDuration: 130,
  animationOrder: 4,
};
