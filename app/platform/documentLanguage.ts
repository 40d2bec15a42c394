/** Screen readers and the browser's translation offer rely on `<html lang>`. Phones have no document. */
export const setDocumentLanguage = (locale: string) => {
  if (typeof document !== 'undefined') document.documentElement.lang = locale;
};
