/*
 * Creates the cache that `fetchTranslations` hands to its fetcher.
 */
import { CacheStorage } from '@/core/cache/CacheStorage';

import type { ServerTranslations } from './ServerTranslations';

export const translationsStorage = () => new CacheStorage<ServerTranslations>('translations');
