/*
 * Offers the profile routes to the server as one feature.
 */
import type { Feature } from '../http/Context';
import { profileRoutes } from './profileRoutes';

export const profilesFeature: Feature = { api: [profileRoutes] };
