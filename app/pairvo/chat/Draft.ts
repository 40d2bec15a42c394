import type { PendingImage, PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';

/** What a user has written to another and not sent. */
export type Draft = { text: string; images: readonly (PendingImage | PickedImage)[] };

export const joinTexts = (first: string, second: string) => [first, second].filter(Boolean).join('\n');

export const joinDrafts = (first: Draft, second: Draft): Draft => ({
  text: joinTexts(first.text, second.text),
  images: appendSelectedImages(first.images, second.images),
});
