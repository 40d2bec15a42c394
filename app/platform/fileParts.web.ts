/*
 * Resolves the URI to its blob before appending.
 */
import { getBlob } from './blobURLs';
import type { AppendFile } from './fileParts';

export const appendFile: AppendFile = (form, field, { uri, name, type }) => {
  const blob = getBlob(uri);
  if (!blob) throw new Error('The file is no longer there');
  // A multipart entry takes its type from the blob, hence the rewrapping.
  form.append(field, blob.type === type ? blob : new Blob([blob], { type }), name);
};
