import { PixelRatio } from 'react-native';

import { settings } from '../settings';

export type ImageRecord = {
  id?: number | string;
  path?: string;
  url?: string;
  /** The address of an image on this device. */
  uri?: string;
};

/** A picture of a post, a profile, an item or a chat: the server's, or one on this device that is yet to be sent. */
export class Image {
  constructor(
    readonly id: number | string | undefined,
    /** Where the server keeps it. */
    readonly path: string | undefined,
    /** Where to show it from. */
    readonly url: string | undefined,
    readonly isLocal = false,
  ) {}

  static fromJSON({ id, path, url, uri }: ImageRecord) {
    return new Image(id, path, url ?? uri, !!uri);
  }

  /** Takes points: the device knows how many pixels they are. */
  getThumbnailURLForSize(width: number, height: number) {
    if (this.isLocal) return this.url;
    const [w, h] = [width, height].map((side) => PixelRatio.getPixelSizeForLayoutSize(side));
    return `${settings.BASE_URL}core/media/thumbnails/image/${this.path}/${w}x${h}`;
  }
}
