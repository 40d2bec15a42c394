import { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';
import type { ChosenImage } from '@/ui/images/ChosenImage';

import {
  mergePhotos,
  type PhotoSelection,
  photosForm,
  storedPhotos,
  withImages,
  withoutImage,
} from './PhotoSelection';

const image = (id: number) => new Image(id, `${id}.jpg`, `https://city.test/${id}.jpg`);
const [cover, other] = [image(1), image(2)];
const picked = { id: 'new', uri: 'file:///new.jpg' } as PickedImage;

// The gallery repeats the cover.
const stored = storedPhotos({ images: [cover, image(1), other], coverImage: cover.url });
const added = withImages(stored, [picked]);

test.each<[string, PhotoSelection, object]>([
  ['a new photo', added, { images: [picked], detached_images: [] }],
  [
    'a new cover only as the cover',
    { ...added, cover: picked },
    { images: [], detached_images: [], coverImage: picked },
  ],
  [
    'the next photo for a removed cover',
    withoutImage(stored, cover),
    { images: [], detached_images: [1], coverImageId: 2 },
  ],
  [
    'no cover without photos',
    withoutImage(withoutImage(stored, cover), other),
    { images: [], detached_images: [1, 2] },
  ],
])('sends %s', (_, photos, form) =>
  expect(photosForm(photos as PhotoSelection<ChosenImage>, stored)).toEqual(form),
);

const next = { id: 'next', uri: 'file:///next.jpg' } as PickedImage;
const arrived = image(9);
const withArrived = { images: [arrived, cover, other], cover: arrived };

test.each<[string, PhotoSelection, PhotoSelection, unknown[], unknown, PickedImage[]?]>([
  ['a sent photo only as the server has it', { ...added, cover: picked }, withArrived, [9, 1, 2], 9],
  ['a photo that was added since', withImages(added, [next]), withArrived, [9, 1, 2, 'next'], 9],
  ['a sent photo that has not arrived', withImages(added, [next]), stored, [1, 2, 'new', 'next'], 1],
  [
    'a photo whose own save was refused',
    withImages(added, [next]),
    withArrived,
    [9, 1, 2, 'next'],
    9,
    [picked, next],
  ],
  ['no photo that was removed', withoutImage(added, cover), withArrived, [9, 2], 2],
])('keeps %s', (_, edited, latest, ids, coverID, sent = [picked]) => {
  const merged = mergePhotos(stored, edited, latest, sent);
  expect(merged.images.map(({ id }) => id)).toEqual(ids);
  expect(merged.cover?.id).toBe(coverID);
});
