/*
 * Builds a gallery page for choosing and editing photos, using generated gradient pictures as
 * samples. The interactive examples seed useChosenImages with these pictures and pass its places
 * and actions on to the display components. The static ones hand over the pictures directly, to
 * show a state that does not change.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Image } from '@/core/media/Image';

import { AddMediaBar } from '../images/AddMediaBar';
import type { ImagePlace } from '../images/ChosenImage';
import { EditableImagesList } from '../images/EditableImagesList';
import { SelectedImagesStrip } from '../images/SelectedImagesStrip';
import { useChosenImages } from '../images/useChosenImages';
import type { GalleryPage } from './GalleryPage';

/** The images are inline SVGs, because the gallery runs without a server. */
const sky = (id: number, top: string, bottom: string) => {
  // The end point x2=0, y2=1 makes the gradient run from top to bottom. Its id must match the
  // url(#s) in the rectangle's fill.
  const gradient = `<linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="411"><defs>${gradient}</defs><rect width="600" height="411" fill="url(#s)"/></svg>`;
  // Encoding is required: a raw “#” from a colour or from url(#s) would start the URL's fragment
  // and cut the SVG short.
  return Image.fromJSON({ id, url: `data:image/svg+xml,${encodeURIComponent(svg)}` });
};

const SKIES = [sky(1, '#1b3b6f', '#f28f3b'), sky(2, '#8fd3f4', '#e6f7d9'), sky(3, '#2b1055', '#d53369')];

/**
 * The promise never settles, which keeps this image in its waiting state for as long as it is
 * shown.
 */
const PENDING: ImagePlace = { id: 'pending', toJPEG: () => new Promise(() => {}) };

const Strip = () => {
  const { places, removeImage } = useChosenImages(SKIES);
  return <SelectedImagesStrip images={places} onDeletePress={removeImage} />;
};

const Album = () => {
  const { places, takePhoto, choosePhotos, removeImage } = useChosenImages(SKIES.slice(0, 2));
  // The cover is state of its own, beside the list of places, and starts as the first of the two
  // seeded images.
  const [cover, setCover] = useState<ImagePlace | undefined>(SKIES[0]);
  return (
    <View>
      <AddMediaBar
        onPress={choosePhotos}
        onGalleryButtonPress={choosePhotos}
        onCameraButtonPress={takePhoto}
      />
      <EditableImagesList
        images={places}
        onDeletePress={removeImage}
        showSelectCoverButton
        selectedCover={cover}
        onSelectCoverPress={setCover}
      />
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Photos',
  states: [
    { name: 'Chosen, in a row', render: Strip },
    { name: 'Being scaled down', render: () => <SelectedImagesStrip images={[...SKIES, PENDING]} /> },
    { name: 'Being sent', render: () => <SelectedImagesStrip images={SKIES} disableDeleteButton /> },
    { name: 'Nothing can be added', render: () => <AddMediaBar disabled /> },
    { name: 'An album with its cover', render: Album },
  ],
};
