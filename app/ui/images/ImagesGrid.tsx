import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Image } from '@/core/media/Image';

import { CONTAINER_HEIGHT, IMAGES_PADDING, stylesForImage, stylesForSubContainer } from './imagesGridStyles';
import { layoutForImagesCount } from './imagesLayouts';
import { ImageTile } from './ImageTile';
import type { CreateThumbnailSource } from './thumbnailSource';

type Props = {
  images: readonly Image[];
  createThumbnailSource: CreateThumbnailSource;
  onThumbnailPress?: (index: number) => void;
  noPadding?: boolean;
  /** Layouts only exist for up to five images. */
  maxImagesToShow?: number;
};

const SIDE_PADDING = 20;

/** The grid previews the first images of a post or a message. */
export const ImagesGrid = ({
  images,
  createThumbnailSource,
  onThumbnailPress,
  noPadding = false,
  maxImagesToShow = 5,
}: Props) => {
  const [width, setWidth] = useState(0);
  const shown = images.slice(0, maxImagesToShow);
  const hiddenCount = images.length - shown.length;

  const renderTiles = () => {
    const layout = layoutForImagesCount(shown.length, width, CONTAINER_HEIGHT, IMAGES_PADDING);
    const tiles = shown.map((image, index) => {
      const isOverlaid = !layout.isOneContainerLayout && index === maxImagesToShow - 1 && hiddenCount > 0;
      // The "+N" tile opens the first image, so that the user can go through all of them.
      const target = isOverlaid ? 0 : index;
      const style = stylesForImage(index, layout);
      return (
        <ImageTile
          // A tile that stays mounted shows a local photo until its uploaded copy has loaded.
          key={index}
          source={createThumbnailSource(image, style.width, style.height)}
          number={index + 1}
          count={images.length}
          hiddenCount={isOverlaid ? hiddenCount : 0}
          onPress={onThumbnailPress && (() => onThumbnailPress(target))}
          style={style}
        />
      );
    });
    // The row gets the measured width, because the real one may be a fraction of a point narrower and would wrap the
    // tiles.
    if (layout.isOneContainerLayout) return <View style={[styles.tiles, { width }]}>{tiles}</View>;
    return (
      <>
        <View style={stylesForSubContainer('left', layout)}>{tiles[0]}</View>
        <View style={stylesForSubContainer('right', layout)}>{tiles.slice(1)}</View>
      </>
    );
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - (noPadding ? 0 : 2 * SIDE_PADDING))}
      style={[styles.block, !noPadding && styles.padded]}
    >
      {width > 0 && shown.length > 0 && renderTiles()}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { height: CONTAINER_HEIGHT, flexDirection: 'row', overflow: 'hidden' },
  padded: { marginVertical: 8, paddingHorizontal: SIDE_PADDING },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 0 },
});
