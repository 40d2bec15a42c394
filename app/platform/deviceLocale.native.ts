/*
 * Takes the first listed locale, with its full tag as fallback.
 */
import { getLocales } from 'expo-localization';

export const getDeviceLocale = (): string => {
  const [locale] = getLocales();
  return locale.languageCode ?? locale.languageTag;
};
