import type { Texts } from '../../../demo/texts';

/** Append new cuisines at the end, because the index is the id. */
const names = {
  lyonnaise: ['Lyonnaise', 'Lyonnaise'],
  french: ['Française', 'French'],
  italian: ['Italienne', 'Italian'],
  levantine: ['Levantine', 'Levantine'],
  japanese: ['Japonaise', 'Japanese'],
  vietnamese: ['Vietnamienne', 'Vietnamese'],
  indian: ['Indienne', 'Indian'],
  latinAmerican: ['Latino-américaine', 'Latin American'],
  plantBased: ['Végétale', 'Plant-based'],
  chinese: ['Chinoise', 'Chinese'],
  korean: ['Coréenne', 'Korean'],
  persian: ['Iranienne', 'Persian'],
  spanish: ['Espagnole', 'Spanish'],
  westAfrican: ['Ouest-africaine', 'West African'],
} satisfies Record<string, Texts>;

export type Cuisine = keyof typeof names;

export const cuisineNames: Texts[] = Object.values(names);
export const cuisineIndex = (cuisine: Cuisine): number => Object.keys(names).indexOf(cuisine);
