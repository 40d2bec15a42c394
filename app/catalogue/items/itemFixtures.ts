/*
 * Builds complete place and event records for tests from shared defaults, with the caller's fields
 * spread last so that they win.
 */
import type { EventRecord, PlaceRecord } from './itemRecord';

/**
 * The spread copies only the top level, so all records share these arrays and nested objects, and
 * a test must not mutate them.
 */
const common = {
  slug: 'le-zinc',
  featured: false,
  category_id: [],
  sections: [],
  gallery: [],
  tags: [],
  attribute_values: [],
  translations: { fr: { name: 'Le Zinc' } },
  rating: { average: 0, count: 0 },
  images: [],
  incomplete: false,
};

/** These are minimal displayable records for tests. */
export const placeRecord = (fields: Partial<PlaceRecord> = {}): PlaceRecord => ({
  ...common,
  id: 1,
  type: 'place',
  events: [],
  ...fields,
});

/**
 * Its default id differs from a place's, so one of each can share a collection keyed by id.
 */
export const eventRecord = (fields: Partial<EventRecord> = {}): EventRecord => ({
  ...common,
  id: 2,
  type: 'event',
  ...fields,
});
