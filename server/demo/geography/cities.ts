/*
 * Lists the countries and cities that addresses can refer to, and looks cities up by ID.
 * Everything is built once on load, with Lyon's districts taken from the quarters.
 */
import type { Texts } from '../texts';
import { quarters } from './quarters';

type Country = { id: number; name: string; alpha_2: string; slug: string; texts: Texts };
export type District = { id: number; name: string; postalCode: string };
export type City = { id: number; name: string; postalCode: string; country: Country; districts: District[] };

const france: Country = {
  id: 1,
  name: 'France',
  alpha_2: 'FR',
  slug: 'france',
  texts: ['France', 'France'],
};
const switzerland: Country = {
  id: 2,
  name: 'Suisse',
  alpha_2: 'CH',
  slug: 'suisse',
  texts: ['Suisse', 'Switzerland'],
};
export const countries = [france, switzerland];

/**
 * District ID 101 becomes 1, then '001', then postal code 69001. Quarters without a district give
 * an empty list, which `flatMap` drops.
 */
const districts = quarters.flatMap(({ districtID, name }) =>
  districtID ? { id: districtID, name, postalCode: `69${String(districtID - 100).padStart(3, '0')}` } : [],
);

const city = (
  id: number,
  name: string,
  postalCode: string,
  country = france,
  districts: District[] = [],
): City => ({
  id,
  name,
  postalCode,
  country,
  districts,
});

export const cities = [
  city(1, 'Lyon', '69001', france, districts),
  city(2, 'Villeurbanne', '69100'),
  city(3, 'Bron', '69500'),
  city(4, 'Saint-Didier-au-Mont-d’Or', '69370'),
  city(5, 'Miribel', '01700'),
  city(6, 'Grenoble', '38000'),
  city(7, 'Saint-Étienne', '42000'),
  city(8, 'Annecy', '74000'),
  city(20, 'Genève', '1201', switzerland),
  city(21, 'Lausanne', '1003', switzerland),
];

/**
 * A null or unknown ID gives undefined, which `layOut` turns into an error.
 */
export const findCity = (id: number | null): City | undefined => cities.find((known) => known.id === id);
