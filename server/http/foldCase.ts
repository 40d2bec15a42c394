/** Normalises user input for comparison: it ignores case, accents and typographic apostrophes. */
export const foldCase = (text: string): string =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase().trim();
