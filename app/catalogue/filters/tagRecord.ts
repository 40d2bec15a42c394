/*
 * Defines the tag's server and stored forms and converts one to the other.
 */
import { Map } from 'immutable';

import type { TranslationRecord } from '@/localisation/localizedProperties';

/** The server's texts are keyed by language code. */
export type TextsByLocale<Field extends string> = Map<string, { [Name in Field]?: string | null }>;

export type ServerTag = { id: number; slug: string; translations: TranslationRecord<'name'>[] };

export type TagRecord = { id: number; slug: string; translations: TextsByLocale<'name'> };

/**
 * The list of translations becomes a map by locale: { locale: 'fr', name: 'Zoo' } is stored as
 * 'fr' → { name: 'Zoo' }. If a locale occurs twice, the last entry wins.
 */
export const parseTag = ({ id, slug, translations }: ServerTag): TagRecord => ({
  id,
  slug,
  translations: Map(translations.map(({ locale, name }) => [locale, { name }])),
});
