import type { Context } from './Context';
import { HttpError } from './HttpError';
import { tooLarge } from './tooLarge';

export type Body = Record<string, unknown>;

const parseFields = (text: string): Body | undefined => {
  try {
    const body: unknown = JSON.parse(text);
    return body && typeof body === 'object' ? { ...body } : undefined;
  } catch {
    return undefined;
  }
};

/** Multipart bodies have CRLF line breaks, whatever the app's text had, so a text would grow with every save. */
const withLineFeeds = <Value>(value: Value) =>
  typeof value === 'string' ? value.replaceAll('\r\n', '\n') : value;

/** The city is saved as one text, so without a limit a few requests could make it too long. No form needs as much. */
const MAX_TEXT_LENGTH = 100_000;

/** Reads a JSON, multipart or form-encoded body. The app sends the JSON content type even with an empty body. */
export const readBody = async (c: Context): Promise<Body> => {
  const type = c.req.header('Content-Type') ?? '';
  if (/multipart\/form-data|x-www-form-urlencoded/.test(type)) {
    const form = await c.req.parseBody({ all: true }).catch(() => {
      throw new HttpError(400, { description: 'The form can’t be read.' });
    });
    const texts = Object.entries(form)
      .flat(2)
      .filter((value) => typeof value === 'string');
    if (texts.join('').length > MAX_TEXT_LENGTH) throw tooLarge(c);
    return Object.fromEntries(
      Object.entries(form).map(([name, value]) => [
        name,
        Array.isArray(value) ? value.map(withLineFeeds) : withLineFeeds(value),
      ]),
    );
  }

  const text = await c.req.text();
  if (text.length > MAX_TEXT_LENGTH) throw tooLarge(c);
  const body = text.trim() ? parseFields(text) : {};
  if (!body) throw new HttpError(400, { description: 'The body is not a JSON object.' });
  return body;
};

/** Reads the values of a form's `name[]` field, which the parser only makes an array when there are several. */
export const listField = (body: Body, name: string): unknown[] => [body[`${name}[]`] ?? []].flat();

export const filesField = (body: Body, name: string): File[] =>
  listField(body, name).filter((value) => value instanceof File);

export const textField = (body: Body, name: string): string => {
  const value = body[name];
  return typeof value === 'string' ? value.trim() : '';
};
