import { File } from 'expo-file-system';

import type { AppendFile } from './fileParts';

/**
 * Expo's `fetch` rejects the plain `{ uri }` object that React Native's accepts. It also names the part after the
 * file, whatever name is passed.
 */
export const appendFile: AppendFile = (form, field, { uri }) => form.append(field, new File(uri));
