/*
 * Turns the server's address into a stored record, and that record into text for one language.
 * parseAddress cleans up the raw fields and keeps the city and country names in all their
 * languages. getAddressDataFromAddressSerialization then picks the names for a locale, and
 * stringifyAddress joins the remaining parts into one line. None of them changes its input, so one
 * record can serve several locales.
 */
import type { Coordinates } from '@/core/distance/Coordinates';
import { numberFrom } from '@/core/numbers/mathUtils';
import {
  getLocalizedProperty,
  type LocalizedFields,
  parseTranslations,
  type TranslationRecord,
} from '@/localisation/localizedProperties';

type Text = string | null;
/**
 * The server sends names as a list, which parseNames turns into fields keyed by language, such as
 * { fr: { name: 'Lyon' } }.
 */
type Names = TranslationRecord<'name'>[];
type District = { id: number; name: string };

export type ServerAddress = {
  address_street?: Text;
  complementary?: Text;
  district?: Text;
  district_object?: District | null;
  postal_code?: Text;
  city?: { id: number; translations: Names } | null;
  country?: { alpha_2: string; translations: Names } | null;
  lat?: number | Text;
  lng?: number | Text;
};

/** The item record stores the address in all languages. */
export type ItemAddressRecord = Coordinates & {
  street: Text;
  /** This is the second address line, which only the owner's address form shows. */
  addressComplementary?: string;
  district: Text;
  postal_code: Text;
  district_object?: District | null;
  city: { id: number; translations: LocalizedFields<'name'> } | null;
  country: { alpha_2: string; slug?: string; translations: LocalizedFields<'name'> } | null;
};

/** This is the address localised to one language. */
export type ItemAddressData = {
  street: Text;
  district?: string;
  city?: Text;
  districtID?: number;
  cityID?: number;
  country: Text;
  postalCode: Text;
};

/** The server sends this string for some missing address fields. */
const textOrNull = (text?: Text) => (text && text !== 'NULL' ? text : null);

const parseNames = (names: Names) => parseTranslations(names, ['name']);

export const parseAddress = (address: ServerAddress): ItemAddressRecord => {
  const { city, country } = address;
  // This text also decides whether district_object is kept: when it is 'NULL', empty or missing,
  // both end up null, even if the server sent an object.
  const district = textOrNull(address.district);
  return {
    street: textOrNull(address.address_street),
    ...(textOrNull(address.complementary) && { addressComplementary: String(address.complementary) }),
    district,
    postal_code: textOrNull(address.postal_code),
    district_object: district === null ? null : address.district_object,
    city: city ? { id: city.id, translations: parseNames(city.translations) } : null,
    country: country ? { alpha_2: country.alpha_2, translations: parseNames(country.translations) } : null,
    latitude: numberFrom(address.lat),
    longitude: numberFrom(address.lng),
  };
};

/**
 * The district's name and id come from district_object, not from the district text, and that name
 * isn't translated. A country without a name in the locale falls back to its slug and then to
 * null, whereas a missing city gives undefined.
 */
export const getAddressDataFromAddressSerialization = (
  { street, district_object: district, city, country, postal_code }: ItemAddressRecord,
  locale: string | null | undefined,
): ItemAddressData => ({
  street,
  district: district?.name,
  city: city ? getLocalizedProperty(city.translations, 'name', locale) : undefined,
  districtID: district?.id,
  cityID: city?.id,
  country: (country && (getLocalizedProperty(country.translations, 'name', locale) || country.slug)) || null,
  postalCode: postal_code,
});

type AddressLine = { street?: Text; district?: Text; city?: Text; country?: Text };

/** Formats an address as "12 rue Neuve, Vieux Lyon, Lyon". */
export const stringifyAddress = ({ street, district, city, country }: AddressLine) =>
  [street, district, city, country].filter((part) => !!part).join(', ');
