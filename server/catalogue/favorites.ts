import { slice } from '../world/World';
import { seedFavorites } from './demo/activity';
import type { Favorite } from './Favorite';

/** Favourites are keyed by user id, oldest first. A user follows the items in this list. */
export const favorites = slice<Record<string, Favorite[]>>('favorites', seedFavorites);
