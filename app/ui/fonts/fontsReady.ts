import { defaultLogger } from '@/core/logging/logger';
import { lazily } from '@/platform/lazily';

import { loadFonts } from './loadFonts';

/** Resolves as soon as texts can be drawn: before that, show none. The first call starts the loading. */
export const fontsReady = lazily(() =>
  // Without its fonts the app still works, in the system's own.
  loadFonts().catch((error: unknown) => defaultLogger.log('The fonts could not be loaded', error)),
);
