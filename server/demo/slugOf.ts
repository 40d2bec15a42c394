/**
 * Turns a name into lowercase ASCII words joined by hyphens, so 'Chez Hippolyte et Sœurs' becomes
 * 'chez-hippolyte-et-soeurs'. The ligature is replaced by hand because NFD splits accents from
 * letters but leaves œ whole. Runs of other characters become one hyphen, so trimming one at each
 * end is enough.
 */
export const slugOf = (name: string): string =>
  name
    .replaceAll('œ', 'oe')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
