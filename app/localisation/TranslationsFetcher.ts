/*
 * Serves the stored translations while they are fresh, and otherwise asks the server and stores
 * the outcome. A new answer is parsed into texts by language, while a 304 keeps the old texts and
 * only renews their age. Failures of the request, the parsing or the saving reach the caller.
 */
import { extractEtagFromHeaders, headersForCachedData, isCachedDataStale } from '@/core/cache/cacheHelpers';
import type { CacheStorage } from '@/core/cache/CacheStorage';
import type { ApiClient } from '@/core/http/ApiClient';
import { translationsURL } from '@/core/http/apiURLs';

import type { ServerTranslations } from './ServerTranslations';

type TranslationsResponse = {
  data?: { fields?: { slug: string; translations: { locale: string; content: string }[] }[] }[];
};

const SEVEN_DAYS_IN_SECONDS = 7 * 24 * 60 * 60;

/** Collects into maps, because a server key may collide with an `Object.prototype` member. */
const parseResponse = (response?: TranslationsResponse): ServerTranslations => {
  // Only the first element of `data` is read. An empty `fields` passes the check below and gives
  // an empty object.
  const fields = response?.data?.[0]?.fields;
  if (!fields) throw new Error('Invalid translations response.');
  const textsByLocale = new Map<string, Map<string, string>>();
  for (const { slug, translations } of fields) {
    for (const { locale, content } of translations) {
      const texts = textsByLocale.get(locale) ?? new Map<string, string>();
      // `set` returns the map itself, so a repeated slug overwrites the earlier text for that
      // language.
      textsByLocale.set(locale, texts.set(slug, content));
    }
  }
  return Object.fromEntries([...textsByLocale].map(([locale, texts]) => [locale, Object.fromEntries(texts)]));
};

/** Fetches the server's translations at most once a week, and revalidates them by ETag. */
export class TranslationsFetcher {
  constructor(
    readonly api: ApiClient,
    readonly storage: CacheStorage<ServerTranslations>,
    /** The timeout is in seconds. */
    readonly cacheTimeout = SEVEN_DAYS_IN_SECONDS,
  ) {}

  async fetch(): Promise<ServerTranslations> {
    // An unreadable cache counts as a miss.
    const cached = await this.storage.get().catch(() => undefined);
    if (cached && !isCachedDataStale(cached, this.cacheTimeout)) return cached.data;

    // A stale entry is still handed over, because its ETag lets the server answer 304 instead of
    // sending all texts again.
    const response = await this.api.get(translationsURL, headersForCachedData(cached));
    if (response.status !== 304) {
      // Parsing runs before `set`, so an invalid answer throws while the old entry is still in
      // place.
      return this.storage.set(parseResponse(response.json), extractEtagFromHeaders(response.headers));
    }
    if (!cached) throw new Error('The server confirmed translations that are not stored.');
    // Storing the same data again renews its `savedAt`. Without this, each later call would send a
    // request.
    return this.storage.set(cached.data, cached.etag);
  }
}
