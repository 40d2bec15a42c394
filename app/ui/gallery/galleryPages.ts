import type { GalleryPage } from './GalleryPage';

const modules = require.context('../..', true, /\.gallery\.tsx$/);

/** Any `*.gallery.tsx` file in the app becomes a page, without being registered. */
export const galleryPages = modules
  .keys()
  .map((path) => (modules(path) as { gallery: GalleryPage }).gallery)
  .sort((a, b) => a.title.localeCompare(b.title));
