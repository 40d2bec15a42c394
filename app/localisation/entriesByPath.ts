import { platform } from '@/core/edition/layoutConstants';

type Entry = string | number | Catalogue;
export type Catalogue = { [key: string]: Entry };

/** Maps dotted paths to entries: "pairvo" to a nested catalogue, "pairvo.errors.generic" to a text in it. */
export type EntriesByPath = Map<string, Entry>;

const addEntries = (entries: EntriesByPath, catalogue: Catalogue, parent = '') => {
  for (const [key, entry] of Object.entries(catalogue)) {
    // Dots separate path segments, so a key that contains one can't be looked up.
    if (key.includes('.')) continue;
    entries.set(parent + key, entry);
    if (typeof entry === 'object') addEntries(entries, entry, `${parent}${key}.`);
  }
};

/** When a text has a variant for this platform, the text's own path resolves to that variant. */
const preferPlatformVariants = (entries: EntriesByPath) => {
  const suffix = `.${platform}`;
  for (const [path, entry] of entries) {
    if (path.endsWith(suffix) && entry !== '') entries.set(path.slice(0, -suffix.length), entry);
  }
};

/** Resolves language fallbacks and platform variants up front, so that a lookup is a single map access. */
export const entriesByPath = (catalogue: Catalogue, fallback: Catalogue): EntriesByPath => {
  const entries: EntriesByPath = new Map();
  addEntries(entries, fallback);
  if (catalogue !== fallback) addEntries(entries, catalogue);
  preferPlatformVariants(entries);
  return entries;
};
