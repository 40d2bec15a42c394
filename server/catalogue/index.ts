/*
 * Gathers the catalogue's routers into one feature, with itemSwitches listed under standIn, apart
 * from the routers under api.
 */
import type { Feature } from '../http/Context';
import { categoryRoutes } from './categoryRoutes';
import { checkInRoutes } from './checkIns';
import { favoriteRoutes } from './favoriteRoutes';
import { followerRoutes } from './followers';
import { itemRoutes } from './itemRoutes';
import { itemSwitches } from './itemSwitches';
import { ratingRoutes } from './ratings';

export const catalogueFeature: Feature = {
  api: [categoryRoutes, favoriteRoutes, followerRoutes, ratingRoutes, checkInRoutes, itemRoutes],
  standIn: [itemSwitches],
};
