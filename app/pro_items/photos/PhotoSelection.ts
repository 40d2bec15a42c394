/*
 * Keeps an item's photos and the choice of its cover as one immutable value, from the stored item
 * to the form that is sent. `storedPhotos` reads the item, edits return changed copies, and
 * `photosForm` compares the result with the stored selection. Edits match entries by id, since a
 * picked photo is replaced by another object once it is ready.
 */
import type { Item } from '@/catalogue/items/Item';
import { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';
import { type ChosenImage, type ImagePlace, isPending } from '@/ui/images/ChosenImage';
import { getDeletedImageIDs, getNewImages } from '@/ui/images/imageChanges';
import { withReadyImage } from '@/ui/images/withReadyImage';

import type { ItemForm } from '../saving/ItemForm';

/** The cover is one of the images. */
export type PhotoSelection<Entry extends ImagePlace = ImagePlace> = {
  images: readonly Entry[];
  cover?: Entry;
};

export const NO_PHOTOS: PhotoSelection<Image> = { images: [] };

/** The server may list the cover in the gallery too. */
export const storedPhotos = ({
  images,
  coverImage,
}: Pick<Item, 'images' | 'coverImage'>): PhotoSelection<Image> => ({
  images: images.filter((image, index) => images.findIndex(({ id }) => id === image.id) === index),
  cover: images.find(({ url }) => url === coverImage),
});

/**
 * The first photo becomes the cover if there was none. With no photos at all, the cover stays
 * undefined.
 */
export const withImages = (
  { images, cover }: PhotoSelection,
  added: readonly ImagePlace[],
): PhotoSelection => {
  const all = appendSelectedImages(images, added);
  return { images: all, cover: cover ?? all[0] };
};

/**
 * The cover is replaced along with the list entry, or it would still be the object from before the
 * photo was ready.
 */
export const withReady = ({ images, cover }: PhotoSelection, image: PickedImage): PhotoSelection => ({
  images: withReadyImage(images, image),
  cover: cover?.id === image.id ? image : cover,
});

/**
 * Removing the cover promotes the first photo that remains: images 1 and 2 with the cover 1 become
 * image 2 with the cover 2.
 */
export const withoutImage = ({ images, cover }: PhotoSelection, { id }: ImagePlace): PhotoSelection => {
  const rest = images.filter((image) => image.id !== id);
  return { images: rest, cover: cover?.id === id ? rest[0] : cover };
};

/** Photos can't be sent before this is true. */
export const arePhotosReady = (photos: PhotoSelection): photos is PhotoSelection<ChosenImage> =>
  !photos.images.some(isPending);

export const arePhotosEqual = (a: PhotoSelection, b: PhotoSelection) =>
  a.cover?.id === b.cover?.id &&
  a.images.length === b.images.length &&
  a.images.every(({ id }, index) => id === b.images[index]?.id);

/**
 * An image without an id adds an empty array, which `flatMap` drops.
 */
const idsOf = ({ images }: PhotoSelection) => images.flatMap(({ id }) => id ?? []);

/** Only the difference from the stored photos is sent. */
export const photosForm = (photos: PhotoSelection<ChosenImage>, stored: PhotoSelection<Image>): ItemForm => {
  const { images, cover } = photos;
  // A stored image is named by its id, while a picked one goes as a file and is therefore left out
  // of `images` below.
  const coverForm = cover instanceof Image ? { coverImageId: cover.id } : { coverImage: cover };
  return {
    images: getNewImages(images, stored.images).filter(({ id }) => id !== cover?.id),
    detached_images: getDeletedImageIDs(idsOf(photos), idsOf(stored)),
    ...(cover?.id !== stored.cover?.id && coverForm),
  };
};
