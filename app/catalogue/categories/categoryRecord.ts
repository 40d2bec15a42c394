import { Map } from 'immutable';

import {
  fieldsOf,
  parseOptionalJSON,
  parseOptionalString,
  parseText,
  tryWithDefault,
} from '@/core/serialization/serializationHelpers';
import { capitalize } from '@/core/texts/textHelpers';
import type { TranslationRecord } from '@/localisation/localizedProperties';

import {
  type AttributeValueOptionRecord,
  type FilterRecord,
  parseFilterAttribute,
  parseFilterSection,
  parseValueOption,
  type ServerFilterAttribute,
  type ServerFilterSection,
} from '../filters/filterRecord';
import { parseTag, type TagRecord, type TextsByLocale } from '../filters/tagRecord';
import {
  parseSections,
  type SectionTemplateRecord,
  type ServerSectionTemplate,
} from '../sections/sectionTemplateRecord';
import { type HomeViewMode, parseViewMode } from './homeViewModes';

/** The server's list mixes categories and link categories. */
export type ServerCategory = {
  id: number;
  slug?: string | null;
  name?: string | null;
  description?: string | null;
  /** This is the index in the list, which overwrites the server's value. */
  sort_order: number;
  has_items: boolean;
  icon_code?: string | null;
  icon?: { url?: string | null } | null;
  /** This is a JSON-encoded object. */
  colors?: string | null;
  mobile_default_display_mode?: string | null;
  parent_id?: number | null;
  descendants: { id: number; is_top_10?: boolean }[];
  translations: TranslationRecord<'name' | 'description'>[];
  filter_sections: ServerFilterSection[];
  filter_attributes?: ServerFilterAttribute[] | null;
  section_templates: ServerSectionTemplate[];
  cover_image?: unknown;
  is_top_10?: boolean;
  /** Its presence makes the element a link category. */
  website_url?: string | null;
};

export type CategoryRecord = {
  id: number;
  slug: string;
  name: string;
  description: string;
  /** This is a URL or the name of a built-in icon. */
  icon?: string | null;
  color?: string;
  tint_color?: string;
  sort_order: number;
  view_mode: HomeViewMode;
  parent_id?: number;
  descendants: number[];
  translations: TextsByLocale<'name' | 'description'>;
  /** The ids of the parent's filters are not included. */
  filters: number[];
  has_items: boolean;
  sections: SectionTemplateRecord[];
  tags: number[];
  is_top_10?: boolean;
  cover_image?: unknown;
  top_10_id?: number;
};

export type ParsedCategories = {
  categories: CategoryRecord[];
  filters: FilterRecord[];
  tags: TagRecord[];
  section_templates: SectionTemplateRecord[];
  attribute_values: AttributeValueOptionRecord[];
};

/** "night_clubs" becomes "Night clubs". */
export const slugToName = (slug: string) => capitalize(slug.trim()).replaceAll('_', ' ');

export const parseIcon = (code: ServerCategory['icon_code'], icon: ServerCategory['icon']) =>
  parseOptionalString(icon?.url) || parseOptionalString(code);

/** A link category opens this page. */
export const parseWebsiteURL = ({ website_url }: ServerCategory) => parseOptionalString(website_url);

export const parse = (server: ServerCategory) => {
  const { filter_sections } = server;
  const filter_attributes = server.filter_attributes ?? [];
  // Templates are parsed first, because the filters' types are resolved from them.
  const section_templates = parseSections(server.section_templates);
  const tags = filter_sections.flatMap((section) => section.tags.map(parseTag));
  const filters = [
    ...filter_sections.map(parseFilterSection),
    ...filter_attributes.map(parseFilterAttribute),
  ];
  const colors = fieldsOf(parseOptionalJSON(server.colors));
  const slug = parseText(server.slug);

  const category: CategoryRecord = {
    id: server.id,
    slug,
    name: parseOptionalString(server.name) || slugToName(slug),
    description: parseText(server.description),
    icon: parseIcon(server.icon_code, server.icon),
    color: parseOptionalString(colors.primary) || undefined,
    tint_color: parseOptionalString(colors.primary_tint_1) || undefined,
    sort_order: server.sort_order,
    view_mode: parseViewMode(server.mobile_default_display_mode),
    parent_id: server.parent_id || undefined,
    descendants: server.descendants.map(({ id }) => id),
    translations: Map(
      server.translations.map(({ locale, name, description }) => [locale, { name, description }]),
    ),
    filters: filters.map(({ id }) => id),
    has_items: server.has_items,
    sections: section_templates,
    tags: tags.map(({ id }) => id),
    is_top_10: server.is_top_10,
    cover_image: server.cover_image,
    top_10_id: server.descendants.find(({ is_top_10 }) => is_top_10)?.id,
  };
  const attribute_values = filter_attributes.flatMap(({ items }) => items.map(parseValueOption));
  return { category, filters, tags, section_templates, attribute_values };
};

/**
 * Drops links, malformed categories, and those whose ancestors include one of these, a missing category or a cycle. A list
 * of nothing but malformed categories throws, because it must not look as if there were none.
 */
export const parseCachedCategories = (list: ServerCategory[]): ParsedCategories => {
  const categories = list.filter((category) => !parseWebsiteURL(category));
  const wellFormed = categories.flatMap((category) => tryWithDefault(() => [parse(category)], []));
  if (categories.length > 0 && wellFormed.length === 0) throw new Error('All categories are malformed');
  const parentIDs = Map(wellFormed.map(({ category }) => [category.id, category.parent_id]));
  const reachesRoot = (id: number, unvisited = parentIDs): boolean => {
    const parentID = unvisited.get(id);
    return parentID ? reachesRoot(parentID, unvisited.delete(id)) : unvisited.has(id);
  };
  const parsed = wellFormed.filter(({ category }) => reachesRoot(category.id));
  return {
    categories: parsed.map(({ category }) => category),
    filters: parsed.flatMap(({ filters }) => filters),
    tags: parsed.flatMap(({ tags }) => tags),
    section_templates: parsed.flatMap(({ section_templates }) => section_templates),
    attribute_values: parsed.flatMap(({ attribute_values }) => attribute_values),
  };
};
