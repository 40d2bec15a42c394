import type { Section } from './demo/attributes';

export type ItemType = 'places' | 'events';
export const itemStatuses = ['draft', 'in_review', 'approved', 'rejected', 'paid', 'published'] as const;
type ItemStatus = (typeof itemStatuses)[number];

export type ItemAddress = {
  address_street: string | null;
  district: string | null;
  postal_code: string | null;
  district_object: { id: number; name: string } | null;
  city: { id: number; translations: { locale: string; name: string }[] };
  country: { alpha_2: string; translations: { locale: string; name: string }[] };
  lat: number;
  lng: number;
};

/** A place or an event as the server keeps it. What depends on who asks is added by `serializeItems`. */
export type Item = {
  id: number;
  item_type: ItemType;
  slug: string;
  owner_id: string | null;
  status: ItemStatus;
  featured: boolean;
  featuring_rating: number;
  category_id: number | null;
  categories: { id: number }[];
  translations: { locale: string; name: string; description: string }[];
  address: ItemAddress;
  /** Events held at a place. */
  events?: { id: number }[];
  /** Where an event is held, when that is a place of the guide. */
  place_id?: number | null;
  dates?: { starting_at: string; ending_at: string }[];
  sections: Section[];
  tags: { id: number }[];
  /** Paths of its imagePaths; the first is the cover. */
  imagePaths: string[];
  rating: { average: number; count: number };
  created_at: string;
  updated_at: string;
};
