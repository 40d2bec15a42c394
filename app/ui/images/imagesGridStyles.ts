/*
 * Turns the numbers of an `ImagesLayout` into style objects, for single images and for the two
 * halves of a split container.
 */
import type { ViewStyle } from 'react-native';

import type { ImagesLayout } from './imagesLayouts';

export const CONTAINER_HEIGHT = 200;
export const IMAGES_PADDING = 4;

export const stylesForImage = (index: number, layout: ImagesLayout) => ({
  width: layout.widthForImage(index),
  height: layout.heightForImage(index),
  marginRight: layout.marginRightForImage(index),
  marginBottom: layout.marginBottomForImage(index),
  /** This placeholder colour shows until the image has loaded. */
  backgroundColor: '#d2d2d2',
});

/**
 * The left half carries the gap between the halves, and the right one wraps its images into rows
 * within the fixed height.
 */
export const stylesForSubContainer = (side: 'left' | 'right', layout: ImagesLayout): ViewStyle => ({
  width: layout.subcontainersWidth,
  ...(side === 'left'
    ? { marginRight: IMAGES_PADDING }
    : { height: CONTAINER_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' }),
});
