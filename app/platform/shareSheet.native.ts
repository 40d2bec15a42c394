import { File, Paths } from 'expo-file-system';
import Share from 'react-native-share';

import type { OpenShareSheet } from './shareSheet';

/** The receiving app reads the format from the data, so the label may stay PNG for any image. */
const downloadAsDataURL = async (imageURL: string, file: File) => {
  try {
    await File.downloadFileAsync(imageURL, file, { idempotent: true });
    return `data:image/png;base64,${await file.base64()}`;
  } catch {
    return undefined;
  }
};

export const openShareSheet: OpenShareSheet = async ({ title, subject, message, imageURL }) => {
  const file = new File(Paths.cache, `shared-image-${Date.now()}`);
  try {
    const url = imageURL ? await downloadAsDataURL(imageURL, file) : undefined;
    await Share.open({ title, subject, message, url, failOnCancel: false });
    return 'closed';
  } finally {
    if (file.exists) file.delete();
  }
};
