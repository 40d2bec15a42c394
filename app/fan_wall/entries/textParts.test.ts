/*
 * Checks how textParts finds links, completes their addresses and shortens what is shown of them.
 */
import { textParts } from './textParts';

/**
 * The address has 25 + 45 = 70 characters, above the 50 that a link may show.
 */
const LONG_URL = `https://lyon.example.com/${'a'.repeat(45)}`;

test.each([
  [
    'Voir www.lyon.fr.',
    [{ text: 'Voir ' }, { text: 'www.lyon.fr', url: 'https://www.lyon.fr' }, { text: '.' }],
  ],
  [LONG_URL, [{ text: `${LONG_URL.slice(0, 50)}…`, url: LONG_URL }]],
  ['ftp://lyon.fr/a javascript:alert(1)', [{ text: 'ftp://lyon.fr/a javascript:alert(1)' }]],
])('finds the web links in %s', (text, parts) => {
  expect(textParts(text)).toEqual(parts);
});

// The second link starts at 71, past the limit of 40, so it yields no part.
test('a link that the preview cuts short still opens its full address', () => {
  expect(textParts(`${LONG_URL} www.lyon.fr`, 40)).toEqual([{ text: LONG_URL.slice(0, 40), url: LONG_URL }]);
});
