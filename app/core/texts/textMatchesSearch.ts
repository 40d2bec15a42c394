import { normalizeText } from './normalizeText';

/** Ignores whitespace around the search, and what `normalizeText` does. An empty search matches every non-empty text. */
export const textMatchesSearch = (text: string | null | undefined, search: string) =>
  !!text && normalizeText(text).includes(normalizeText(search).trim());
