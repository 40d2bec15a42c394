import { capitalizeWords, truncateToLines, truncateToWord } from './textHelpers';
import { textMatchesSearch } from './textMatchesSearch';

test.each([
  ['Old town square', 15, 'Old town square'],
  ['Old town square', 10, 'Old town'],
  ['Old town square', 8, 'Old town'],
  ['Croix-Rousse hill', 5, 'Croix'],
  [' Fourvière hill', 5, ' Four'],
])('cuts "%s" at a word within %i characters', (text, length, cut) => {
  expect(truncateToWord(text, length)).toBe(cut);
});

test('cuts at lines', () => {
  expect(truncateToLines('one\ntwo\nthree', 2)).toBe('one\ntwo');
});

test('capitalises as many words as asked', () => {
  expect(capitalizeWords('BARS and  CLUBS')).toBe('Bars And  Clubs');
  expect(capitalizeWords('BARS and CLUBS', 1)).toBe('Bars and CLUBS');
});

test('searches without regard to case and outer blanks', () => {
  expect(textMatchesSearch('Le Café du Parc', ' café ')).toBe(true);
  expect(textMatchesSearch('Le Café du Parc', ' ')).toBe(true);
  expect(textMatchesSearch('Le Café du Parc', 'bar')).toBe(false);
  expect(textMatchesSearch(undefined, '')).toBe(false);
});
