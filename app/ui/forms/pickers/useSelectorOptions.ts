import { useEffect, useState } from 'react';

import { getCitiesForCountry, getCountries, getDistrictsForCity } from '@/core/location/locationApi';

import type { PickerItem } from './PickerItem';

export const COUNTRY_SELECTOR = 'country_selector';
export const CITY_SELECTOR = 'city_selector';
export const DISTRICT_SELECTOR = 'district_selector';

/** A selector lists all countries, the cities of a country or the districts of a city. */
type SelectorKind = typeof COUNTRY_SELECTOR | typeof CITY_SELECTOR | typeof DISTRICT_SELECTOR;

/** Countries are identified by their two-letter code, cities and districts by a numeric id. */
export type PlaceID = string | number;

type Load = (parentID: PlaceID) => Promise<PickerItem<PlaceID>[]>;

const load: Record<SelectorKind, Load> = {
  country_selector: async () =>
    (await getCountries()).map(({ alpha_2, name, translations, slug }) => ({
      value: alpha_2,
      label: name || translations?.[0]?.name || slug || '',
    })),
  city_selector: async (countryID) =>
    (await getCitiesForCountry(String(countryID))).map(({ id, name, translations, default_name }) => ({
      value: id,
      label: name || translations?.[0]?.name || default_name || '',
    })),
  district_selector: async (cityID) =>
    (await getDistrictsForCity(cityID)).map(({ id, name }) => ({ value: id, label: name })),
};

const NO_OPTIONS: PickerItem<PlaceID>[] = [];

/** The options are empty while the request is pending and after it has failed. */
export const useSelectorOptions = (kind: SelectorKind, parentID: PlaceID | undefined) => {
  const [list, setList] = useState<{ parentID: PlaceID; options: PickerItem<PlaceID>[] }>();

  useEffect(() => {
    if (parentID === undefined) return;
    let isCurrent = true;
    const store = (options: PickerItem<PlaceID>[]) => {
      if (isCurrent) setList({ parentID, options });
    };
    load[kind](parentID).then(store, () => store(NO_OPTIONS));
    return () => {
      isCurrent = false;
    };
  }, [kind, parentID]);

  const isLoaded = list !== undefined && list.parentID === parentID;
  return { options: isLoaded ? list.options : NO_OPTIONS, isLoaded };
};
