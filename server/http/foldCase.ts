/** Normalises user input for comparison: it ignores case, accents, ligatures, hyphens and typographic apostrophes. */
export const foldCase = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .replaceAll('æ', 'ae')
    .replaceAll('’', "'")
    .replace(/\p{Pd}|\u00a0|\u202f/gu, ' ')
    .trim();
