/*
 * Checks truncation, title case and search matching on texts with accents, double spaces and
 * emoji, where counting code units or comparing plainly would go wrong.
 */
import { capitalizeWords, truncateToLines, truncateToWord } from './textHelpers';
import { textMatchesSearch } from './textMatchesSearch';

// Lengths count UTF-16 code units. A wine glass takes two, so a limit of 3 leaves room for one
// glass. A space at index 0 is no word boundary, or the cut would be empty.
test.each([
  ['Old town square', 15, 'Old town square'],
  ['Old town square', 10, 'Old town'],
  ['Old town square', 8, 'Old town'],
  ['Croix-Rousse hill', 5, 'Croix'],
  [' Fourvière hill', 5, ' Four'],
  ['🍷🍷🍷', 3, '🍷'],
  ['🇫🇷🇫🇷', 6, '🇫🇷'],
  ['👍🏽👩‍👩‍👧', 11, '👍🏽'],
  ['🍷🏴󠁧󠁢󠁥󠁮󠁧󠁿', 6, '🍷'],
])('truncates "%s" at a word boundary within %i characters', (text, length, cut) => {
  expect(truncateToWord(text, length)).toBe(cut);
});

test('truncates to a number of lines', () => {
  expect(truncateToLines('one\ntwo\nthree', 2)).toBe('one\ntwo');
});

test('capitalises the given number of words', () => {
  // The double space survives because the empty word between the spaces is joined back in.
  expect(capitalizeWords('BARS and  CLUBS')).toBe('Bars And  Clubs');
  expect(capitalizeWords('BARS and CLUBS', 1)).toBe('Bars and CLUBS');
});

test('a search ignores all that people type differently, and surrounding whitespace', () => {
  expect(textMatchesSearch('L’Épicerie', "l'epicerie")).toBe(true);
  expect(textMatchesSearch('La Croix-Rousse', 'croix rousse')).toBe(true);
  expect(textMatchesSearch('Œuf mollet', 'oeuf')).toBe(true);
  expect(textMatchesSearch('Le Café du Parc', ' café ')).toBe(true);
  expect(textMatchesSearch('Le Café du Parc', ' ')).toBe(true);
  expect(textMatchesSearch('Le Café du Parc', 'bar')).toBe(false);
  expect(textMatchesSearch(undefined, '')).toBe(false);
});
