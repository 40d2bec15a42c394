import type { Section } from './demo/attributes';

export type ItemType = 'places' | 'events';
/** Visits and posts name the kind of their venue with these tags. */
export const VENUE_TYPES = {
  places: 'DataManagement\\Models\\Place',
  events: 'DataManagement\\Models\\Event',
};
export const itemStatuses = ['draft', 'in_review', 'approved', 'rejected', 'paid', 'published'] as const;
export type ItemStatus = (typeof itemStatuses)[number];

export type ItemAddress = {
  address_street: string | null;
  complementary?: string | null;
  district: string | null;
  postal_code: string | null;
  district_object: { id: number; name: string } | null;
  city: { id: number; translations: { locale: string; name: string }[] };
  country: { alpha_2: string; translations: { locale: string; name: string }[] };
  lat: number;
  lng: number;
};

/** This is the stored form of a place or an event. `serializeItems` adds the fields that depend on the caller. */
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
  /** An event names its venue when that is a place in the catalogue. */
  place_id?: number | null;
  dates?: { starting_at: string; ending_at: string }[];
  sections: Section[];
  tags: { id: number }[];
  /** The first image is the cover. */
  imagePaths: string[];
  rating: { average: number; count: number };
  created_at: string;
  updated_at: string;
};
