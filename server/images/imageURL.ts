import type { Context } from '../http/Context';
import { originOf } from '../http/originOf';

/** Every stored image path, of a demo image or an upload, is relative to `/images`. */
export const imageURL = (c: Context, path: string) => `${originOf(c)}/images/${path}`;

/** The app loads `url` directly, and builds thumbnail URLs from `path`. */
export const serializeImage = (c: Context, id: number, path: string) => ({
  id,
  path,
  url: imageURL(c, path),
});
