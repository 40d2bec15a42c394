import type { GalleryPage } from './GalleryPage';

const modules = require.context('../..', true, /\.gallery\.tsx$/);

/** Every `*.gallery.tsx` of the app, in alphabetical order. */
export const galleryPages = modules
  .keys()
  .map((path) => (modules(path) as { gallery: GalleryPage }).gallery)
  .sort((a, b) => a.title.localeCompare(b.title));
