/** The server adds or overrides these texts. They are keyed by language code, then by translation key. */
export type ServerTranslations = Record<string, Record<string, string>>;
