import { seedFavourites } from '../demo/activity';
import { slice } from '../World';

export type Favourite = { item_id: number; created_at: string };

/** By user, oldest first. Whoever likes an item follows it. */
export const favourites = slice<Record<string, Favourite[]>>('favourites', seedFavourites);
