import { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';

/** One that the server has already, or one that is yet to be sent. */
export type ChosenImage = Image | PickedImage;

export const urlOfImage = (image: ChosenImage) => (image instanceof Image ? image.url : image.uri);
