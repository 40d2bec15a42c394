/*
 * Starts the demo without favourites: each call returns a new empty record.
 */
import type { Favourite } from '../catalogue/favourites';
import type { World } from '../World';

export const seedFavourites = (_world: World): Record<string, Favourite[]> => ({});
