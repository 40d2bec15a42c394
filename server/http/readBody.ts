import type { Context } from './Context';
import { Refusal } from './Refusal';

export type Body = Record<string, unknown>;

/** The fields of a JSON, multipart or form-encoded body. The app says "JSON" also when it sends nothing. */
export const readBody = async (c: Context): Promise<Body> => {
  const type = c.req.header('Content-Type') ?? '';
  if (/multipart\/form-data|x-www-form-urlencoded/.test(type)) return c.req.parseBody({ all: true });

  const text = await c.req.text();
  if (!text.trim()) return {};
  try {
    const body: unknown = JSON.parse(text);
    if (body && typeof body === 'object') return { ...body };
  } catch {
    // Refused below, like every other text that holds no fields.
  }
  throw new Refusal(400, { description: 'The body is not a JSON object.' });
};

export const textField = (body: Body, name: string): string => {
  const value = body[name];
  return typeof value === 'string' ? value.trim() : '';
};
