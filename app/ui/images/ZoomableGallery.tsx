import { lazyComponent } from '../loading/lazyComponent';

/** Shows one image at a time, as large as there is room, with pinch to zoom. */
export const ZoomableGallery = lazyComponent(async () => (await import('./ZoomablePages')).ZoomablePages);
