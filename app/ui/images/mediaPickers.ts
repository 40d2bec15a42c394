import { mediaPicker, type PickOptions } from '@/platform/mediaPicker';

const FOR_UPLOADS = { maxSize: 1000 };

/** Lets the user choose photos to send. Gives none when they change their mind. */
export const openPicker = (options: Partial<PickOptions & { maxFiles: number }> = {}) =>
  mediaPicker.openLibrary({ ...FOR_UPLOADS, maxFiles: 10, ...options });

/** Lets the user take a photo to send: a list of one, or of none when they change their mind. */
export const openCamera = (options: Partial<PickOptions> = {}) =>
  mediaPicker.openCamera({ ...FOR_UPLOADS, ...options });
