import type { Image } from '@/core/media/Image';

/** What an image view loads. Browsers load a picture anew when this is another object: hand on the same one. */
export type ImageSource = { uri?: string; headers?: { Authorization: string } };

/** Where the thumbnail of an image is that fits a place of this size, in points. */
export type CreateThumbnailSource = (image: Image, width: number, height: number) => ImageSource;

const createWithToken = (accessToken?: string): CreateThumbnailSource => {
  const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
  const sources = new Map<string | undefined, ImageSource>();
  return (image, width, height) => {
    const uri = image.getThumbnailURLForSize(width, height);
    const source = sources.get(uri) ?? { uri, headers };
    sources.set(uri, source);
    return source;
  };
};

let latest: { accessToken?: string; create: CreateThumbnailSource } | undefined;

/** The same function as long as the token stays, since components get it as a prop. */
export const createThumbnailSourceCreatorFromAccessToken = (accessToken?: string) => {
  if (!latest || latest.accessToken !== accessToken) {
    latest = { accessToken, create: createWithToken(accessToken) };
  }
  return latest.create;
};
