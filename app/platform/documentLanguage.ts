/** Browsers read a page out, and offer to translate it, by this. Phones have no page. */
export const setDocumentLanguage = (locale: string) => {
  if (typeof document !== 'undefined') document.documentElement.lang = locale;
};
