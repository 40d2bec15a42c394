import type { PendingImage, PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';

/** What a user has written to another and not sent. */
export type Draft = { text: string; images: readonly (PendingImage | PickedImage)[] };

export const joinDrafts = (first: Draft, second: Draft): Draft => ({
  text: [first.text, second.text].filter(Boolean).join('\n'),
  images: appendSelectedImages(first.images, second.images),
});
