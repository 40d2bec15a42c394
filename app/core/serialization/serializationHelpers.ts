import { appendFile, type FilePart } from '@/platform/fileParts';

/** Null for a text that is absent or not JSON. */
export const parseOptionalJSON = (text: string | null | undefined): unknown =>
  tryWithDefault(() => JSON.parse(text ?? ''), null);

/** Reads the server's "2021-05-03 10:00:00" as well as ISO 8601. Null for a text that is absent or no date. */
export const parseOptionalDate = (text: string | null | undefined): Date | null => {
  if (!text) return null;
  const date = new Date(text.replace(' ', 'T'));
  return Number.isNaN(date.getTime()) ? null : date;
};

/** For parts of an answer that the rest can do without. */
export const tryWithDefault = <Result, Fallback>(run: () => Result, fallback: Fallback) => {
  try {
    return run();
  } catch {
    return fallback;
  }
};

export const serializeImage = ({
  uri,
  fileName,
  type,
}: {
  uri: string;
  fileName: string;
  type: string;
}): FilePart => ({ uri, name: fileName, type });

const isFilePart = (value: object): value is FilePart => 'uri' in value && 'name' in value && 'type' in value;

const append = (form: FormData, name: string, value: unknown) => {
  if (typeof value === 'object' && value !== null && isFilePart(value)) appendFile(form, name, value);
  else form.append(name, String(value ?? ''));
};

const appendNested = (form: FormData, name: string, value: unknown) => {
  if (typeof value !== 'object' || value === null || value instanceof Date || isFilePart(value))
    append(form, name, value);
  else Object.entries(value).forEach(([member, inner]) => appendNested(form, `${name}[${member}]`, inner));
};

/**
 * A multipart body with one field for each key, but for those without a value.
 * @param appendObjectsAsIs Off: the members of a record become fields of their own, "address[city]".
 * @param flatKeys Keys whose values go in whole, and their lists as "key[]", whatever the two switches say.
 * @param arraysAsBrackets Off: the elements of a list get numbers, "key[0]", and their members fields of their own.
 */
export const serializeObjectAsFormData = (
  object: Record<string, unknown>,
  appendObjectsAsIs = true,
  flatKeys: readonly string[] = [],
  arraysAsBrackets = true,
): FormData => {
  const form = new FormData();
  for (const [key, value] of Object.entries(object)) {
    const isFlat = flatKeys.includes(key);
    if (value === undefined) continue;
    if (Array.isArray(value) && (arraysAsBrackets || isFlat))
      value.forEach((element) => append(form, `${key}[]`, element));
    else if (Array.isArray(value) || !(appendObjectsAsIs || isFlat)) appendNested(form, key, value);
    else append(form, key, value);
  }
  return form;
};
