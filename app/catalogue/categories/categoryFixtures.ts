import type { ServerCategory } from './categoryRecord';

/** Builds a minimal valid server category for tests. */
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
