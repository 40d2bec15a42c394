/*
 * Runs each validator over a table of texts that it must accept, then over near misses that it
 * must reject.
 */
import { isEmail, isMapLocation, isPhoneNumber, isURL } from './formatValidators';

test.each([
  ['isEmail', isEmail, ['a@b.fr', "jean.d'oe@b.fr", '"any thing"@b.fr', 'é@mail.co.uk', 'a@[1.2.3.4]']],
  ['isPhoneNumber', isPhoneNumber, ['+33 7 08 09 10', '(022) 34-56', '01.02.03', '12']],
  ['isMapLocation', isMapLocation, ['0', '-5.1', '45.1234567891', '180']],
  ['isURL', isURL, ['https://ulvara.com/a', 'see www.ulvara.com today', 'HTTP://www.a-b.org', 'http://a.io']],
])('%s accepts valid input', (_, accepts, texts) => {
  // Filtering leaves just the offending texts, so a failure shows which ones they are.
  expect(texts.filter((text) => !accepts(text))).toEqual([]);
});

// The number 0 fails because a falsy value is refused before the pattern is tried, whereas the
// text "0" passes above.
test.each([
  ['isEmail', isEmail, ['', 'a@b', 'a@b.f', '.a@b.fr', 'a..b@b.fr', 'a b@c.fr', 'a@b.fr ', 'a@é.fr', null]],
  ['isPhoneNumber', isPhoneNumber, ['', '01 ab', '+', '++', undefined]],
  ['isMapLocation', isMapLocation, ['+45', '.5', '1000', '1e2', '1,5', '45.12345678901', '5.\n', 0]],
  ['isURL', isURL, ['', 'ulvara.com', 'http://localhost', 'heart', 'www.a', undefined]],
])('%s rejects near misses', (_, accepts, texts) => {
  expect(texts.filter((text) => accepts(text))).toEqual([]);
});
