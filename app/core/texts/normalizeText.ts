/** Ignores case, accents, ligatures, hyphens and the form of apostrophes, so that what people type finds what others wrote. */
export const normalizeText = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .replaceAll('æ', 'ae')
    .replaceAll('’', "'")
    .replace(/[\u2010-\u2015\u00a0\u202f-]/g, ' ');
