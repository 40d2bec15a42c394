/*
 * Checks which form fields come out of a change to the stored photos. The cases build their
 * selections with the functions under test and compare them with the same stored selection, so an
 * expected form holds only the difference.
 */
import { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';
import type { ChosenImage } from '@/ui/images/ChosenImage';

import { type PhotoSelection, photosForm, storedPhotos, withImages, withoutImage } from './PhotoSelection';

const image = (id: number) => new Image(id, `${id}.jpg`, `https://city.test/${id}.jpg`);
const [cover, other] = [image(1), image(2)];
const picked = { id: 'new', uri: 'file:///new.jpg' } as PickedImage;

// The gallery repeats the cover.
const stored = storedPhotos({ images: [cover, image(1), other], coverImage: cover.url });
/**
 * The stored cover stays, because `withImages` chooses one only when there is none. That is why
 * the first case expects no cover field.
 */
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
