const blobs = new Map<string, Blob>();

/** Creates a URL that renders like a file URI. It stays valid until the page is closed. */
export const createBlobURL = (blob: Blob) => {
  const url = URL.createObjectURL(blob);
  blobs.set(url, blob);
  return url;
};

/** Returns the blob behind a URL synchronously, which `fetch` can't do. */
export const getBlob = (url: string) => blobs.get(url);
