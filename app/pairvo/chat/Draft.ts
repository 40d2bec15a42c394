import type { PendingImage, PickedImage } from '@/platform/mediaPicker';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';
import { type ImagePlace, isPending } from '@/ui/images/ChosenImage';
import { withReadyImage } from '@/ui/images/withReadyImage';

import type { MessageRecord } from './chatRecords';

type Message<Photo> = {
  /** A message of photos alone has no line in the field. */
  text?: string;
  images: readonly Photo[];
  /** The sending of this message failed. Unless it is changed, sending it again repeats that attempt. */
  failed?: MessageRecord;
};

/**
 * What a user has written to another and not sent. The field shows the messages one below the other, but they stay apart,
 * so that each of those that failed is sent again as what it was.
 */
export type Draft = readonly Message<PendingImage | PickedImage>[];

export const NO_DRAFT: Draft = [];

const hasContent = ({ text, images }: Message<unknown>) => Boolean(text?.trim()) || images.length > 0;

export type OutgoingMessage = Message<PickedImage>;

const isReady = (message: Draft[number]): message is OutgoingMessage => !message.images.some(isPending);

/** Returns undefined while a photo isn't ready, so that nothing goes out without it. */
export const messagesToSend = (draft: Draft) => (draft.every(isReady) ? draft.filter(hasContent) : undefined);

export const textOf = (draft: Draft) => draft.flatMap(({ text }) => text ?? []).join('\n');

/** Two messages may hold the same photo. */
export const imagesOf = (draft: Draft) =>
  appendSelectedImages(
    [],
    draft.flatMap(({ images }) => images),
  );

/** Returns `draft` with the field's new text. The messages that the change leaves whole stay apart from the others. */
export const withText = (draft: Draft, newText: string): Draft => {
  let text = newText;
  let [start, end] = [0, draft.length];
  const lineOf = (index: number, line: (text: string) => string) => {
    const message = draft[index];
    return message?.text === undefined ? '' : line(message.text);
  };
  for (; start < end - 1; start++) {
    const line = lineOf(start, (first) => `${first}\n`);
    if (!text.startsWith(line)) break;
    text = text.slice(line.length);
  }
  for (; start < end - 1; end--) {
    const line = lineOf(end - 1, (last) => `\n${last}`);
    if (!text.endsWith(line)) break;
    text = text.slice(0, text.length - line.length);
  }
  return [...draft.slice(0, start), { text, images: imagesOf(draft.slice(start, end)) }, ...draft.slice(end)];
};

/** New photos belong to the last message. */
export const withPhotos = (draft: Draft, photos: readonly PendingImage[]): Draft => {
  const { text = '', images } = draft.at(-1) ?? { images: [] };
  const known = new Set(imagesOf(draft).map(({ id }) => id));
  const added = photos.filter(({ id }) => !known.has(id));
  return added.length === 0 ? draft : [...draft.slice(0, -1), { text, images: [...images, ...added] }];
};

export const withReadyPhoto = (draft: Draft, photo: PickedImage): Draft =>
  draft.map((message) => ({ ...message, images: withReadyImage(message.images, photo) }));

export const withoutPhoto = (draft: Draft, { id }: Pick<ImagePlace, 'id'>): Draft =>
  draft.map((message) => {
    const images = message.images.filter((photo) => photo.id !== id);
    return images.length === message.images.length ? message : { text: message.text, images };
  });

/** Messages come back in the order of their sending, before what was written since. */
export const withFailed = (draft: Draft, failed: MessageRecord, images: readonly PickedImage[]): Draft => {
  const written = draft.filter(hasContent);
  const index = written.findLastIndex((message) => message.failed) + 1;
  const message = { text: failed.message || undefined, images, failed };
  return [...written.slice(0, index), message, ...written.slice(index)];
};

/** The failed messages behind `delivered` weren't sent before it had arrived. One of them may have the same text. */
export const withoutDelivered = (draft: Draft, delivered: Draft[number], id: number): Draft =>
  draft
    .filter((message) => message !== delivered)
    .map((message) =>
      message.failed ? { ...message, failed: { ...message.failed, sentAfter: id } } : message,
    );
