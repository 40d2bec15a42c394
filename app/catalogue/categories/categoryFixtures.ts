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

/** Lacks the fields that a category can't do without. */
export const malformedCategory = (id: number, fields: Partial<ServerCategory> = {}) =>
  ({ id, ...fields }) as ServerCategory;
