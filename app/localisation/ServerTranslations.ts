/** The texts that the server adds or replaces: by language code, then by key. */
export type ServerTranslations = Record<string, Record<string, string>>;
