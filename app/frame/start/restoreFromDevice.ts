/*
 * Runs the restore once and shares its promise, while a flag gives `afterRestore` an immediate
 * answer for a screen's first render.
 */
import { updateTranslations } from '@/localisation/i18n';
import { setCurrentLocaleFromDevice } from '@/localisation/localeActions';
import { translationsStorage } from '@/localisation/translationsStorage';
import { fontsReady } from '@/ui/fonts/fontsReady';

import { persistor, store } from '../store';
import { loadCachedDataToState } from './loadCachedDataToState';

const restoreTranslations = async () => {
  const stored = await translationsStorage().get();
  // With nothing stored, the translations already in use stay.
  if (stored) updateTranslations(stored.data);
};

let isRestored = false;
export const hasRestored = () => isRestored;

const restore = async () => {
  // Every dispatch waits for this.
  void persistor.restoreAll();
  await Promise.allSettled([store.dispatch(loadCachedDataToState()), restoreTranslations(), fontsReady()]);
  store.dispatch(setCurrentLocaleFromDevice());
  isRestored = true;
};

/**
 * Kept after it settles, so a late caller gets the finished promise instead of starting a second
 * restore.
 */
let restoration: Promise<void> | undefined;

/** Restores all stored data, so the launch never waits for the server. */
export const restoreFromDevice = () => (restoration ??= restore());
