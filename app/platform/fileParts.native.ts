import type { AppendFile } from './fileParts';

/** React Native's forms take a file by its URI, and read it only while it is being sent. */
export const appendFile: AppendFile = (form, field, part) => form.append(field, part as unknown as Blob);
