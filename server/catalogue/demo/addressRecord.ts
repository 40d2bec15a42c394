/*
 * Turns a generated street address into the address stored with an item. Without a district, the
 * district fields are null and the postal code comes from the city. The city has the same name in
 * both languages, while the country has its own texts.
 */
import { type Address, houseOn } from '../../demo/geography/streets';
import { localized } from '../../demo/texts';
import type { ItemAddress } from '../Item';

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
