import type { Item } from '../catalogue/Item';
import { buildPlaces } from './buildPlaces';

export type Catalogue = { items: Item[] };

/** The demo city as it is on one day. */
export const buildCatalogue = (today: Date): Catalogue => ({ items: buildPlaces(today) });
