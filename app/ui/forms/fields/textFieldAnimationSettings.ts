/** How the line under a field moves. */
export const textFieldAnimationSettings = {
  animationInDuration: 130,
  animationOutDuration: 130,
  animationOrder: 4,
};
