/*
 * Opens the browser's share sheet, with the image attached if it arrives in time and can be
 * shared, or else copies the link.
 */
import type { OpenShareSheet } from './shareSheet';

/** In milliseconds. Safari only opens the sheet within about a second of the press. */
const IMAGE_TIMEOUT = 700;

const downloadShareableFiles = async (imageURL: string) => {
  try {
    const response = await fetch(imageURL, { signal: AbortSignal.timeout(IMAGE_TIMEOUT) });
    const image = await response.blob();
    // The type also gives the name, so `image/png` becomes `image.png`.
    const files = [new File([image], image.type.replace('/', '.'), { type: image.type })];
    return response.ok && navigator.canShare({ files }) ? files : undefined;
  } catch {
    // A timeout ends up here too, and the message is then shared without its image.
    return undefined;
  }
};

export const openShareSheet: OpenShareSheet = async ({ title, message, link, imageURL }) => {
  if (typeof navigator.share !== 'function') {
    await navigator.clipboard.writeText(link);
    return 'linkCopied';
  }
  const files = imageURL ? await downloadShareableFiles(imageURL) : undefined;
  await navigator.share({ title, text: message, files }).catch((error: unknown) => {
    const isDismissed = error instanceof DOMException && error.name === 'AbortError';
    if (!isDismissed) throw error;
  });
  return 'closed';
};
