/** For comparing what people type: without case, accents and the printer's apostrophe. */
export const foldCase = (text: string): string =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase().trim();
