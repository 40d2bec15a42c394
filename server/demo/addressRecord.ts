/*
 * Turns a generated address into the nested record that catalogue items carry.
 */
import type { ItemAddress } from '../catalogue/Item';
import { type Address, houseOn } from './geography/streets';
import { localized } from './texts';

/**
 * A street without a district, such as one in Bron, takes the postal code of its city (69500) and
 * has null in both district fields.
 */
export const addressRecord = ({ street, number, lat, lng }: Address): ItemAddress => {
  const { city, district } = street;
  return {
    address_street: houseOn(street.name, number),
    district: district?.name ?? null,
    postal_code: district?.postalCode ?? city.postalCode,
    district_object: district ? { id: district.id, name: district.name } : null,
    city: { id: city.id, translations: localized('name', [city.name, city.name]) },
    country: { alpha_2: city.country.alpha_2, translations: localized('name', city.country.texts) },
    lat,
    lng,
  };
};
