import { File } from 'expo-file-system';

import type { AppendFile } from './fileParts';

/**
 * `fetch` refuses the plain record that React Native's own took, and names the part after the file itself,
 * whatever name it is given.
 */
export const appendFile: AppendFile = (form, field, { uri }) => form.append(field, new File(uri));
