import type { PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/pickImages';

/** What a user has written to another and not sent. */
export type Draft = { text: string; images: readonly PickedImage[] };

export const joinDrafts = (first: Draft, second: Draft): Draft => ({
  text: [first.text, second.text].filter(Boolean).join('\n'),
  images: appendSelectedImages(first.images, second.images),
});
