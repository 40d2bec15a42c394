import { mediaPicker, type PickOptions } from '@/platform/mediaPicker';

const FOR_UPLOADS = { maxSize: 1000 };

/** The promise resolves with an empty list when the user cancels. */
export const openPicker = (options: Partial<PickOptions> & { maxFiles: number }) =>
  mediaPicker.openLibrary({ ...FOR_UPLOADS, ...options });

/** The promise resolves with a list of one photo, or an empty list when the user cancels. */
export const openCamera = (options: Partial<PickOptions> = {}) =>
  mediaPicker.openCamera({ ...FOR_UPLOADS, ...options });
