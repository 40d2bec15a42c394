import { Image } from '@/core/media/Image';
import type { PendingImage, PickedImage } from '@/platform/mediaPicker';

/** An image is either already on the server or picked and still to be uploaded. */
export type ChosenImage = Image | PickedImage;

/** A photo has its place in a list as soon as it is picked. Until its JPEG is ready, it can only be removed. */
export type ImagePlace = ChosenImage | PendingImage;

export const isPending = (place: ImagePlace): place is PendingImage => 'toJPEG' in place;

export const urlOfImage = (image: ChosenImage) => (image instanceof Image ? image.url : image.uri);
