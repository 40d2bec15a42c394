import { PixelRatio } from 'react-native';

import { parseOptionalString } from '../serialization/serializationHelpers';
import { settings } from '../settings';

export type ImageRecord = {
  id?: number | string;
  path?: string;
  url?: string;
  /** Only an image that is still on this device has a URI. */
  uri?: string;
};

/** An image of a post, profile, item or chat is either on the server, or local and not uploaded yet. */
export class Image {
  constructor(
    readonly id: number | string | undefined,
    /** The server builds thumbnails from this path. */
    readonly path: string | undefined,
    /** The image is rendered from this URL. */
    readonly url: string | undefined,
    readonly isLocal = false,
  ) {}

  static fromJSON({ id, path, url, uri }: ImageRecord) {
    return new Image(id, path, parseOptionalString(url ?? uri), !!uri);
  }

  /** Takes the size in points and converts it to device pixels. */
  getThumbnailURLForSize(width: number, height: number) {
    if (this.isLocal) return this.url;
    const [w, h] = [width, height].map((side) => PixelRatio.getPixelSizeForLayoutSize(side));
    return `${settings.BASE_URL}core/media/thumbnails/image/${this.path}/${w}x${h}`;
  }
}
