import { platform } from '@/core/edition/layoutConstants';

export type Entry = string | number | Catalogue;
export type Catalogue = { [key: string]: Entry };

/** What each path leads to: "pairvo" to a whole catalogue, "pairvo.errors.generic" to a text in it. */
export type EntriesByPath = Map<string, Entry>;

const addEntries = (entries: EntriesByPath, catalogue: Catalogue, parent = '') => {
  for (const [key, entry] of Object.entries(catalogue)) {
    // A dot in a path leads into a catalogue, so a key that holds one itself can't be asked for.
    if (key.includes('.')) continue;
    entries.set(parent + key, entry);
    if (typeof entry === 'object') addEntries(entries, entry, `${parent}${key}.`);
  }
};

/** Where a text has a variant for this platform, the text's own path leads to that. */
const preferPlatformVariants = (entries: EntriesByPath) => {
  const suffix = `.${platform}`;
  for (const [path, entry] of entries) {
    if (path.endsWith(suffix) && entry !== '') entries.set(path.slice(0, -suffix.length), entry);
  }
};

/** Makes all choices between languages and platforms once, so that finding a text is one step. */
export const entriesByPath = (catalogue: Catalogue, fallback: Catalogue): EntriesByPath => {
  const entries: EntriesByPath = new Map();
  addEntries(entries, fallback);
  addEntries(entries, catalogue);
  preferPlatformVariants(entries);
  return entries;
};
