import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';

import { fallbackLanguage, onTranslationsChange, translatorFor } from './i18n';
import { getCurrentLocale } from './localeSelectors';

/** The texts in the user's language. The first screens don't wait for the server's: what is drawn follows them. */
export const useTranslation = () => {
  const locale = useSelector(getCurrentLocale) || fallbackLanguage;
  const t = useSyncExternalStore(onTranslationsChange, () => translatorFor(locale));
  return { t, locale };
};
