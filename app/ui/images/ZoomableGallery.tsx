import { lazyComponent } from '../loading/lazyComponent';

/** This gallery fits one image at a time to its container and supports pinch to zoom. */
export const ZoomableGallery = lazyComponent(async () => (await import('./ZoomablePages')).ZoomablePages);
