import { useSyncExternalStore } from 'react';

import { useSelector } from '@/core/store/useSelector';

import { fallbackLanguage, onTranslationsChange, translatorFor } from './i18n';
import { getCurrentLocale } from './localeSelectors';

/**
 * Returns the translator for the user's locale. The launch doesn't wait for server translations, so components
 * re-render when they arrive.
 */
export const useTranslation = () => {
  const locale = useSelector(getCurrentLocale) || fallbackLanguage;
  const t = useSyncExternalStore(onTranslationsChange, () => translatorFor(locale));
  return { t, locale };
};
