/*
 * Keeps the cuisines in one table from which the type, the list of names and the ids are derived,
 * so they cannot drift apart.
 */
import type { Texts } from '../../../demo/texts';
import type { SceneName } from '../../../images/scenes';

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

/**
 * `satisfies` checks the texts yet keeps the literal keys for this union.
 */
export type Cuisine = keyof typeof names;

/**
 * Partial: a cuisine without an entry, such as `french`, yields `undefined`.
 */
export const cuisineCovers: Partial<Record<Cuisine, SceneName[]>> = {
  italian: ['pasta', 'pizza'],
  levantine: ['mezze', 'greenBowl'],
  japanese: ['bowl'],
  vietnamese: ['bowl', 'greenBowl'],
  indian: ['mezze'],
  latinAmerican: ['tacos', 'mezze'],
  chinese: ['bowl'],
  korean: ['bowl'],
};

/**
 * Has the same order as `cuisineIndex`, so `cuisineNames[4]` is Japanese.
 */
export const cuisineNames: Texts[] = Object.values(names);
/**
 * The `Cuisine` type rules out -1 for checked callers.
 */
export const cuisineIndex = (cuisine: Cuisine): number => Object.keys(names).indexOf(cuisine);
