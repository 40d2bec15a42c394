import type { Image } from '@/core/media/Image';

/** On the web an image reloads when its source's identity changes, so sources are cached and reused. */
export type ImageSource = { uri?: string; headers?: { Authorization: string } };

/** The function returns the source of the thumbnail that fits the given size in points. */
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

/** The function's identity is stable while the token is, because components receive it as a prop. */
export const createThumbnailSourceCreatorFromAccessToken = (accessToken?: string) => {
  if (!latest || latest.accessToken !== accessToken) {
    latest = { accessToken, create: createWithToken(accessToken) };
  }
  return latest.create;
};
