/**
 * A placeholder looks like "#user.id#": an object's name, a dot and a key. The pattern allows only identifiers,
 * because texts contain other hash signs, as in two hex colours or "we are #1".
 */
const PLACEHOLDER = /#([\w.-]+)\.([\w-]+)#/g;

/** A template that repeats a placeholder for a long value could otherwise grow until rendering hangs. */
const MAX_FILLED_LENGTH = 50_000;

type Values = Record<string, unknown>;

/**
 * `encode` escapes a value for its context, which it can tell from the text before the placeholder. Once the
 * values exceed the limit, the remaining placeholders are left empty.
 */
const fillPlaceholders = (
  template: string,
  values: Values,
  encode: (value: string, before: string) => string,
) => {
  let filledLength = 0;
  return template.replace(PLACEHOLDER, (_placeholder, object: string, key: string, position: number) => {
    const value = String((values[object] as Values | null | undefined)?.[key] ?? '');
    filledLength += value.length;
    return value && filledLength <= MAX_FILLED_LENGTH ? encode(value, template.slice(0, position)) : '';
  });
};

/** Fills the placeholders of a URL. A value at the very start isn't encoded, since it may be a whole URL. */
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

/** Matches text that ends inside an `href` or `src` value. */
const UNFINISHED_URL_ATTRIBUTE = /<[^<>]*\b(?:href|src)\s*=\s*(?:"[^"<>]+|'[^'<>]+)$/i;

/** Fills the placeholders of an HTML string, including those inside its URLs. */
export const getHTMLWithParams = (html?: string | null, values: Values = {}) =>
  fillPlaceholders(html ?? '', values, (value, before) => {
    const lastTag = before.slice(Math.max(before.lastIndexOf('<'), 0));
    return escapeHTML(UNFINISHED_URL_ATTRIBUTE.test(lastTag) ? encodeURIComponent(value) : value);
  });
