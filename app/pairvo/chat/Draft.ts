import type { PendingImage, PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';

export type DraftText = {
  /** Failed sends gave this back. It comes before what was typed since. */
  returned: string;
  typed: string;
};

/** What a user has written to another and not sent. */
export type Draft = DraftText & { images: readonly (PendingImage | PickedImage)[] };

export const NO_TEXT: DraftText = { returned: '', typed: '' };

export const NO_DRAFT: Draft = { ...NO_TEXT, images: [] };

export type DraftListeners = {
  /** Gets what was written before and not sent. */
  onTake: (draft: Draft) => void;
  /** Gets a message whose sending failed. */
  onReturn: (draft: Draft) => void;
};

const joinLines = (...lines: string[]) => lines.filter(Boolean).join('\n');

export const textOf = ({ returned, typed }: DraftText) => joinLines(returned, typed);

export const joinTexts = (earlier: DraftText, later: DraftText): DraftText => ({
  returned: joinLines(earlier.returned, later.returned),
  typed: joinLines(earlier.typed, later.typed),
});

export const joinDrafts = (earlier: Draft, later: Draft): Draft => ({
  ...joinTexts(earlier, later),
  images: appendSelectedImages(earlier.images, later.images),
});
