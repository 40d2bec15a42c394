import { useEffect, useState } from 'react';

import { defaultLogger } from '@/core/logging/logger';

import { loadFonts } from './loadFonts';

/** True as soon as texts can be drawn: before that, show none. */
export const useFonts = () => {
  const [areReady, setAreReady] = useState(false);
  useEffect(() => {
    // Without its fonts the app still works, in the system's own.
    loadFonts()
      .catch((error: unknown) => defaultLogger.log('The fonts could not be loaded', error))
      .finally(() => setAreReady(true));
  }, []);
  return areReady;
};
