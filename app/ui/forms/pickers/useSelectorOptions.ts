import { useEffect, useState } from 'react';

import { getCitiesForCountry, getCountries, getDistrictsForCity } from '@/core/location/locationApi';
import { useReconnect } from '@/core/react/useReconnect';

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

type Outcome = { parentID: PlaceID; options?: PickerItem<PlaceID>[]; error?: unknown };

/** The options are empty while the request is pending and after it has failed. Without a parent, none is sent. */
export const useSelectorOptions = (kind: SelectorKind, parentID: PlaceID | undefined) => {
  const [latest, setLatest] = useState<Outcome>();
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    if (parentID === undefined) return;
    let isCurrent = true;
    const finish = (outcome: Omit<Outcome, 'parentID'>) => {
      if (isCurrent) setLatest({ parentID, ...outcome });
    };
    load[kind](parentID).then(
      (options) => finish({ options }),
      (error: unknown) => finish({ error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [kind, parentID, retries]);

  const outcome = latest?.parentID === parentID ? latest : undefined;
  const retry = () => {
    setLatest(undefined);
    setRetries(retries + 1);
  };
  useReconnect(retry, !!outcome?.error);

  return {
    options: outcome?.options ?? NO_OPTIONS,
    isLoaded: outcome?.options !== undefined,
    isLoading: parentID !== undefined && !outcome,
    error: outcome?.error,
    retry,
  };
};
