import { slice } from '../world/World';
import { seedFavorites } from './demo/activity';
import type { Favorite } from './Favorite';

/** By user, oldest first. Whoever likes an item follows it. */
export const favorites = slice<Record<string, Favorite[]>>('favorites', seedFavorites);
