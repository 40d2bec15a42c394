/*
 * Offers the thumbnails as API routes and the images as root routes.
 */
import type { Feature } from '../http/Context';
import { imageRoutes, thumbnailRoutes } from './imageRoutes';

export const imagesFeature: Feature = { api: [thumbnailRoutes], root: [imageRoutes] };
