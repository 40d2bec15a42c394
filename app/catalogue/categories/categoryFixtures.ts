import type { ServerCategory } from './categoryRecord';

/** The smallest element of the server's list that can be parsed, for tests. */
export const serverCategory = (id: number, fields: Partial<ServerCategory> = {}): ServerCategory => ({
  id,
  slug: `category_${id}`,
  sort_order: 0,
  has_items: true,
  descendants: [],
  translations: [{ locale: 'fr', name: `Catégorie ${id}` }],
  filter_sections: [],
  section_templates: [],
  ...fields,
});
