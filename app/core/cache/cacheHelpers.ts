import type { HeaderValues } from '../http/ApiHeaders';
import type { CacheEntry } from './CacheStorage';

/** Takes only the quoted part, so that weak and strong ETags compare equal. */
export const extractEtagFromHeaders = (headers: { get(name: string): string | null }): string | undefined =>
  headers.get('etag')?.match(/"(.+)"/)?.[1];

export const headersForCachedData = (entry?: Pick<CacheEntry<unknown>, 'etag'>): HeaderValues =>
  entry?.etag ? { 'If-None-Match': entry.etag } : {};

export const isCachedDataStale = (
  { savedAt }: Partial<Pick<CacheEntry<unknown>, 'savedAt'>>,
  timeoutInSeconds: number,
) => !savedAt || Date.now() - savedAt.getTime() > timeoutInSeconds * 1000;
