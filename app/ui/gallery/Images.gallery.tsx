/*
 * Builds a gallery page that shows image components in fixed states: a paging gallery, a zoomable
 * one and thumbnail grids. The grids cut their pictures from one array of Image objects made when
 * the module loads, while the galleries get plain source lists made during rendering. Examples
 * that hold state are small components with their own hooks, and the page's state list refers to
 * them or wraps them in arrow functions that supply props.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Image } from '@/core/media/Image';

import { Button } from '../buttons/Button';
import { Gallery, type GalleryHandle } from '../images/Gallery';
import { ImagesGrid } from '../images/ImagesGrid';
import { createThumbnailSourceCreatorFromAccessToken } from '../images/thumbnailSource';
import { ZoomableGallery } from '../images/ZoomableGallery';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';
import { sampleImage } from './sampleImage';

const imageURLs = (count: number) => Array.from({ length: count }, (_, index) => sampleImage(index));
/**
 * Ids equal array positions, 0 to 7. The grids slice this array, so a count above 8 would still
 * show 8 images.
 */
const images = imageURLs(8).map((uri, id) => Image.fromJSON({ id, uri }));
const createThumbnailSource = createThumbnailSourceCreatorFromAccessToken();

const Grid = ({ count, maxImagesToShow }: { count: number; maxImagesToShow?: number }) => {
  // Undefined means that nothing was pressed yet. The test below compares with undefined and not
  // for truthiness, so a reported 0 still appears as “→ 0”.
  const [pressed, setPressed] = useState<number>();
  return (
    <>
      <ImagesGrid
        images={images.slice(0, count)}
        maxImagesToShow={maxImagesToShow}
        createThumbnailSource={createThumbnailSource}
        onThumbnailPress={setPressed}
        noPadding
      />
      {pressed !== undefined && <Typography role="status">{`→ ${pressed}`}</Typography>}
    </>
  );
};

const ControlledGallery = () => {
  // The buttons move the gallery by one step through this handle. Until the ref is set, optional
  // chaining turns a press into no action.
  const pages = useRef<GalleryHandle>(null);
  return (
    <>
      <Gallery ref={pages} images={imageURLs(4)} index={2} loop={false} />
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Button text="Back" type="text" color="brand" onPress={() => pages.current?.scrollBy(-1)} />
        <Button text="On" type="text" color="brand" onPress={() => pages.current?.scrollBy(1)} />
      </View>
    </>
  );
};

const Zoomable = () => {
  // This must start at the same value as initialIndex, because the label reads only this state. It
  // is zero-based, so 1 is shown as “2 / 4”.
  const [index, setIndex] = useState(1);
  return (
    <View style={{ height: 320, backgroundColor: '#f2f1f1' }}>
      <ZoomableGallery images={imageURLs(4)} initialIndex={1} onIndexChange={setIndex} />
      <Typography role="status" align="center">{`${index + 1} / 4`}</Typography>
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Images',
  states: [
    {
      name: 'Gallery that fades',
      render: () => <Gallery images={imageURLs(4)} aspectRatio={0.88} gradient />,
    },
    { name: 'Gallery moved through its ref, without a loop', render: ControlledGallery },
    { name: 'Gallery without images', render: () => <Gallery aspectRatio={0.2} gradient /> },
    { name: 'Zoomable', render: Zoomable },
    ...[1, 2, 3, 4, 5, 8].map((count) => ({
      name: `Grid of ${count}`,
      render: () => <Grid count={count} />,
    })),
    { name: 'Grid in a chat', render: () => <Grid count={4} maxImagesToShow={3} /> },
  ],
};
