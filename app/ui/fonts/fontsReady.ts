import { defaultLogger } from '@/core/logging/logger';
import { lazily } from '@/platform/lazily';

import { loadFonts } from './loadFonts';

/** The first call starts loading the fonts. No text should be rendered before the promise resolves. */
export const fontsReady = lazily(() =>
  // The app still works with the system fonts.
  loadFonts().catch((error: unknown) => defaultLogger.log('The fonts could not be loaded', error)),
);
