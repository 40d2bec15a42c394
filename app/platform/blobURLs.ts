const blobs = new Map<string, Blob>();

/** An address that can be drawn like that of a file. It holds as long as the page does. */
export const createBlobURL = (blob: Blob) => {
  const url = URL.createObjectURL(blob);
  blobs.set(url, blob);
  return url;
};

/** What the address stands for, at once: reading it back with `fetch` takes a while. */
export const getBlob = (url: string) => blobs.get(url);
