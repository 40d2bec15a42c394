import type { Body } from '../http/readBody';

/** Tells whether a text arrives as it is stored. Otherwise the languages that weren't sent are out of date. */
export const isStoredText = (field: string, sent: readonly Body[], stored: readonly Body[]) =>
  sent.every(({ locale, [field]: text }) =>
    stored.some((one) => one.locale === locale && one[field] === text),
  );
