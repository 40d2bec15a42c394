import { useSelector } from 'react-redux';

import { fallbackLanguage, translatorFor } from './i18n';
import { getCurrentLocale } from './localeSelectors';

/** The texts in the user's language. */
export const useTranslation = () => {
  // The compiler would keep the translator for as long as the locale stays, but the server's texts change it too.
  'use no memo';
  const locale = useSelector(getCurrentLocale) || fallbackLanguage;
  return { t: translatorFor(locale), locale };
};
