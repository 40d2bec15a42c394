import { parseText, tryWithDefault } from '@/core/serialization/serializationHelpers';
import { type LocalizedFields, parseTranslations } from '@/localisation/localizedProperties';

import { parseIcon, parseWebsiteURL, type ServerCategory } from './categoryRecord';

/** A link category is a web page that is listed among the categories. */
export type LinkCategoryRecord = {
  id: number;
  slug: string;
  icon?: string | null;
  /** Categories and link categories share one ordering. */
  sort_order: number;
  translations: LocalizedFields<'name'>;
  website_url?: string | null;
};

export const parse = (server: ServerCategory): LinkCategoryRecord => ({
  id: server.id,
  slug: parseText(server.slug),
  icon: parseIcon(server.icon_code, server.icon),
  sort_order: server.sort_order,
  translations: parseTranslations(server.translations, ['name']),
  website_url: parseWebsiteURL(server),
});

/** Malformed links are dropped, as malformed categories are. */
export const parseArray = (list: ServerCategory[]): LinkCategoryRecord[] =>
  list.filter(parseWebsiteURL).flatMap((link) => tryWithDefault(() => [parse(link)], []));
