import { getLocales } from 'expo-localization';

/** The language that the device is set to, as "en" or "fr", without its region. */
export const getDeviceLocale = (): string => {
  const [locale] = getLocales();
  return locale.languageCode ?? locale.languageTag;
};
