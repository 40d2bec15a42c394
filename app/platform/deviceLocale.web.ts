/** This avoids expo-localization, whose web version also queries calendars and currencies and slows the launch. */
export const getDeviceLocale = (): string => navigator.language.split('-', 1)[0] ?? '';
