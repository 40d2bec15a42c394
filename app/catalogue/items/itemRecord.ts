import { kindOfItemType, kindOfTypeTag } from '@/core/itemKinds';
import { parseOptionalString, tryWithDefault } from '@/core/serialization/serializationHelpers';
import {
  type LocalizedFields,
  parseTranslations,
  type TranslationRecord,
} from '@/localisation/localizedProperties';

import { SELECT_ATTRIBUTE_TYPE } from '../sections/attributes/attributeTypes';
import { parseItemSection, type ServerSection } from '../sections/parseItemSection';
import type { SectionRecord } from '../sections/sectionRecord';
import { type ItemAddressRecord, parseAddress, type ServerAddress } from './Address';
import { type OpeningSchedule, parseOpeningSchedule } from './openingSchedule';

type WithID = { id: number };
type Texts = 'name' | 'description';
type ServerImage = { id: number; path: string; url: string };

/** The dates are ISO 8601 strings. */
type DateRangeRecord = { starting_at?: string | null; ending_at?: string | null };

/** The server sends this shape in lists, on its own, and embedded in posts and visits. */
export type ServerItem = {
  id: number;
  slug: string;
  item_type?: string;
  owner_id?: number | string | null;
  featured?: unknown;
  /** It applies only to featured items. */
  featuring_rating?: number | null;
  category_id?: number | null;
  categories?: WithID[] | null;
  address?: ServerAddress | null;
  sections?: ServerSection[] | null;
  gallery?: { images: ServerImage[] } | null;
  cover_image?: ServerImage | null;
  tags?: WithID[] | null;
  translations?: TranslationRecord<Texts>[] | null;
  /** The server may send the numbers as strings. */
  rating?: { average?: number | string | null; count?: number | string | null } | null;
  /** This is the signed-in user's rating. */
  user_rating?: { rating: number } | null;
  status?: string;
  created_at?: string | null;
  updated_at?: string | null;
  /** It is in metres from the centre of the query. */
  distance?: number | null;
  followers_count?: number | string | null;
  /** Only a place has it. */
  events?: WithID[] | null;
  /** Only an event has it. */
  dates?: DateRangeRecord[] | null;
  place_id?: number | null;
};

/** A record takes these fields over unchanged, and has no others of the server's. */
const COPIED_FIELDS = [
  'id',
  'slug',
  'owner_id',
  'featuring_rating',
  'rating',
  'user_rating',
  'status',
  'created_at',
  'updated_at',
  'distance',
  'followers_count',
] as const satisfies (keyof ServerItem)[];

type CopiedFields = Pick<ServerItem, (typeof COPIED_FIELDS)[number]>;

const copyFields = (item: ServerItem) =>
  Object.fromEntries(COPIED_FIELDS.map((field) => [field, item[field]])) as CopiedFields;

type CommonRecord = CopiedFields & {
  featured: boolean;
  category_id: number[];
  address?: ItemAddressRecord;
  sections: SectionRecord[];
  /** These are image URLs, like the cover's. */
  gallery: string[];
  cover_image?: string;
  tags: number[];
  /** These are the selected options of all sections. */
  attribute_values: number[];
  translations: LocalizedFields<Texts>;
  /** The cover comes first, then the gallery, which may contain the cover again. */
  images: (ServerImage & { isLocal: boolean })[];
  /** The item was embedded in another response, so fields may be missing. */
  incomplete: boolean;
};

export type PlaceRecord = CommonRecord & {
  type: 'place';
  /** These are the events that the place hosts. */
  events: number[];
  opening_schedule?: OpeningSchedule;
};

export type EventRecord = CommonRecord & {
  type: 'event';
  dates?: DateRangeRecord[] | null;
  /** This is the event's venue. */
  place_id?: number | null;
};

/**
 * A record holds a place or an event in all languages. It is persisted, so its fields can't be renamed without a
 * migration. `ItemFactory` builds the model that screens read.
 */
export type ItemRecord = PlaceRecord | EventRecord;

const idsOf = (records?: WithID[] | null) => (records ?? []).map(({ id }) => id);

const categoryIDsOf = ({ categories, category_id }: ServerItem) => {
  if (categories) return idsOf(categories);
  return category_id ? [category_id] : [];
};

const parseCommon = (item: ServerItem, incomplete: boolean): CommonRecord => {
  const cover = item.cover_image;
  const gallery = item.gallery ? item.gallery.images : [];
  const sections = (item.sections ?? []).map(parseItemSection);
  const attributes = sections.flatMap((section) => section.attributes);
  return {
    ...copyFields(item),
    featured: !!item.featured,
    category_id: categoryIDsOf(item),
    address: item.address ? parseAddress(item.address) : undefined,
    sections,
    gallery: gallery.map(({ url }) => url).filter(parseOptionalString),
    cover_image: parseOptionalString(cover?.url),
    tags: idsOf(item.tags),
    attribute_values: attributes.flatMap((attribute) =>
      attribute.type === SELECT_ATTRIBUTE_TYPE ? idsOf(attribute.value) : [],
    ),
    translations: parseTranslations(item.translations ?? [], ['name', 'description']),
    images: (cover ? [cover, ...gallery] : gallery).map(({ id, path, url }) => ({
      id,
      path,
      url,
      isLocal: false,
    })),
    incomplete,
  };
};

export const parsePlace = (item: ServerItem, incomplete = false): PlaceRecord | undefined =>
  tryWithDefault(() => {
    const common = parseCommon(item, incomplete);
    return {
      ...common,
      type: 'place',
      events: idsOf(item.events),
      opening_schedule: parseOpeningSchedule(common.sections),
    };
  }, undefined);

const isDateRange = (range: unknown) => typeof range === 'object' && range !== null;

export const parseEvent = (item: ServerItem, incomplete = false): EventRecord | undefined =>
  tryWithDefault(
    () => ({
      ...parseCommon(item, incomplete),
      type: 'event',
      dates: item.dates?.filter(isDateRange),
      place_id: item.place_id,
    }),
    undefined,
  );

/** Parses the venue that is embedded in a visit or a post, so fields may be missing. */
export const parseVenue = (
  venue: ServerItem | null | undefined,
  typeTag: unknown,
): ItemRecord | undefined => {
  const kind = kindOfTypeTag(typeTag);
  return venue && kind ? { place: parsePlace, event: parseEvent }[kind](venue, true) : undefined;
};

/** Parses an element of a mixed list. One without a type counts as an event. */
export const itemsParser = (item: ServerItem): ItemRecord | undefined =>
  kindOfItemType(item.item_type) === 'place' ? parsePlace(item) : parseEvent(item);
