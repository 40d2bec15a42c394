export type LocaleState = {
  /** A language code; null until the first start has asked the device. */
  currentLocale: string | null;
};

export const getCurrentLocale = (state: LocaleState) => state.currentLocale;
