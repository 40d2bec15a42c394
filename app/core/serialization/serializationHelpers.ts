import { appendFile, type FilePart } from '@/platform/fileParts';

import { keepSource } from './contentOf';

/** Returns null when the text is missing or not JSON. */
export const parseOptionalJSON = (text: string | null | undefined): unknown =>
  tryWithDefault(() => JSON.parse(text ?? ''), null);

/** Checks an optional string from outside: a value of any other type counts as missing. */
export const parseOptionalString = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Like `parseOptionalString`, for a text that is always shown. */
export const parseText = (value: unknown) => parseOptionalString(value) ?? '';

/** Checks an object from outside, whose fields are still unchecked: a value of any other type has no fields. */
export const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {};

/** Parses the server's "2021-05-03 10:00:00" as well as ISO 8601. Returns null for a missing or invalid date. */
export const parseOptionalDate = (text: unknown): Date | null => {
  if (typeof text !== 'string') return null;
  const date = new Date(text.replace(' ', 'T'));
  return Number.isNaN(date.getTime()) ? null : date;
};

/** Use this for optional parts of a response, so that one malformed part doesn't fail the rest. */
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
 * Builds a multipart body with one field per key, and omits undefined values.
 * @param appendObjectsAsIs When false, an object's members become separate fields, such as "address[city]".
 * @param flatKeys These keys are never expanded, and their arrays always use "key[]", whatever the two flags say.
 * @param arraysAsBrackets When false, array elements are indexed, as in "key[0]", and their members are expanded.
 */
export const serializeObjectAsFormData = (
  object: Record<string, unknown>,
  appendObjectsAsIs = true,
  flatKeys: readonly string[] = [],
  arraysAsBrackets = true,
): FormData => {
  const form = new FormData();
  keepSource(form, object);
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
