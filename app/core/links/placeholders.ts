/**
 * "#user.id#": the object's name, the last dot, the key. Only names may stand there, since texts hold other hash
 * signs: two colours, "we are #1".
 */
const PLACEHOLDER = /#([\w.-]+)\.([\w-]+)#/g;

type Values = Record<string, unknown>;

/** `encode` keeps a value from changing what surrounds it. It gets the text before the placeholder, too. */
const fillPlaceholders = (
  template: string,
  values: Values,
  encode: (value: string, before: string) => string,
) =>
  template.replace(PLACEHOLDER, (_placeholder, object: string, key: string, position: number) => {
    const value = (values[object] as Values | null | undefined)?.[key];
    return encode(String(value ?? ''), template.slice(0, position));
  });

/** Fills the placeholders of an address. A value at its very beginning may be a whole address itself. */
export const getURLWithParams = (url?: string | null, values: Values = {}) =>
  fillPlaceholders(url ?? '', values, (value, before) => (before ? encodeURIComponent(value) : value));

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const escapeHTML = (text: string) =>
  text.replace(/[&<>"']/g, (character) => ENTITIES[character] ?? character);

/** The end of a text that breaks off in the middle of a link's or a picture's address. */
const UNFINISHED_URL_ATTRIBUTE = /<[^<>]*\b(?:href|src)\s*=\s*(?:"[^"<>]+|'[^'<>]+)$/i;

/** Fills the placeholders of an HTML text, and of the addresses in it. */
export const getHTMLWithParams = (html?: string | null, values: Values = {}) =>
  fillPlaceholders(html ?? '', values, (value, before) =>
    escapeHTML(UNFINISHED_URL_ATTRIBUTE.test(before) ? encodeURIComponent(value) : value),
  );
