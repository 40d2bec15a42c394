import { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';

/** An image is either already on the server or picked and still to be uploaded. */
export type ChosenImage = Image | PickedImage;

export const urlOfImage = (image: ChosenImage) => (image instanceof Image ? image.url : image.uri);
