/** Not by the package that phones use: in a browser it also asks for calendars and currencies, which holds up the start. */
export const getDeviceLocale = (): string => navigator.language.split('-', 1)[0] ?? '';
