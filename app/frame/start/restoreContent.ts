/*
 * Puts cached responses, translations and fonts in place once per process, and keeps a flag that
 * tells without waiting whether this has ended.
 */
import { updateTranslations } from '@/localisation/i18n';
import { setCurrentLocaleFromDevice } from '@/localisation/localeActions';
import { translationsStorage } from '@/localisation/translationsStorage';
import { fontsReady } from '@/ui/fonts/fontsReady';

import { persistor, store } from '../store';
import { loadCachedDataToState } from './loadCachedDataToState';

const restoreTranslations = async () => {
  const stored = await translationsStorage().get();
  if (stored) updateTranslations(stored.data);
};

let isRestored = false;
export const isContentRestored = () => isRestored;

const restore = async () => {
  // Every dispatch waits for this.
  void persistor.restoreAll();
  // A failed read or font doesn't reject here, so the steps below still run.
  await Promise.allSettled([store.dispatch(loadCachedDataToState()), restoreTranslations(), fontsReady()]);
  store.dispatch(setCurrentLocaleFromDevice());
  // Set last, so that true also means the device's locale has been dispatched.
  isRestored = true;
};

let restoration: Promise<void> | undefined;

/** The launch's second milestone: all that the device has stored is in the store. */
export const restoreContent = () => (restoration ??= restore());
