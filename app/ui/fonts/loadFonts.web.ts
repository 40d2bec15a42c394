import { fonts } from '@/core/theme/fonts';
import { waitDelay } from '@/core/time/waitDelay';

const LOAD_TIMEOUT = 2000;

const files: Record<string, string> = {
  [fonts.Raleway]: require('@fontsource/raleway/files/raleway-latin-400-normal.woff2'),
  [fonts.RalewayLight]: require('@fontsource/raleway/files/raleway-latin-300-normal.woff2'),
  [fonts.RalewayBold]: require('@fontsource/raleway/files/raleway-latin-700-normal.woff2'),
  [fonts.Calibri]: require('@fontsource/carlito/files/carlito-latin-400-normal.woff2'),
};

const FALLBACK_FONTS = ['Helvetica Neue', 'Arial', 'Roboto', 'Liberation Sans', 'Noto Sans', 'DejaVu Sans'];
const fallbackSources = FALLBACK_FONTS.map((font) => `local("${font}")`).join();

/**
 * The promise resolves when text can be rendered, with fallback fonts on a slow connection. A font that arrives late is
 * only used on the next launch, so that text does not reflow while it is being read.
 */
export const loadFonts = async () => {
  const faces = Object.entries(files).map(([family, url]) => new FontFace(family, `url("${url}")`));
  const loading = Promise.all(faces.map((face) => face.load()));
  const areLoaded = await Promise.race([
    loading.then(
      () => true,
      () => false,
    ),
    waitDelay(LOAD_TIMEOUT).then(() => false),
  ]);
  const shown = areLoaded ? faces : Object.keys(files).map((family) => new FontFace(family, fallbackSources));
  for (const face of shown) document.fonts.add(face);
};
