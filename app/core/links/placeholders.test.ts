/*
 * Checks how placeholders are filled in URLs and in HTML, where the escaping depends on the place
 * of the value.
 */
import { getHTMLWithParams, getURLWithParams } from './placeholders';

/**
 * A name may contain a dot: "#user.city.slug#" is split at its last one, into "user.city" and
 * "slug".
 */
const values = {
  user: { id: 5, name: 'Ann & Bob <3' },
  'user.city': { slug: 'lyon' },
  item: { website: 'https://bar.fr/?a=b' },
};

// The same website stays as it is at the start and is encoded further on. Unknown objects and keys
// leave nothing behind.
test.each([
  ['https://ulvara.com/a/#user.id#?city=#user.city.slug#', 'https://ulvara.com/a/5?city=lyon'],
  [
    'https://ulvara.com/?name=#user.name#&id=#user.id#',
    'https://ulvara.com/?name=Ann%20%26%20Bob%20%3C3&id=5',
  ],
  ['#item.website#&from=#item.website#', 'https://bar.fr/?a=b&from=https%3A%2F%2Fbar.fr%2F%3Fa%3Db'],
  ['https://ulvara.com/#user.email##other.id#', 'https://ulvara.com/'],
  ['https://ulvara.com/#top', 'https://ulvara.com/#top'],
  [undefined, ''],
])('fills the URL %s', (url, filled) => {
  expect(getURLWithParams(url, values)).toBe(filled);
});

test.each([
  ['#user.name#', 'Ann &amp; Bob &lt;3'],
  ['<a href="#item.website#">#user.name#</a>', '<a href="https://bar.fr/?a=b">Ann &amp; Bob &lt;3</a>'],
  ["<a href='https://a.fr/?n=#user.name#'>A</a>", "<a href='https://a.fr/?n=Ann%20%26%20Bob%20%3C3'>A</a>"],
  [
    '<p style="color:#333;margin:.5em;background:#eee">',
    '<p style="color:#333;margin:.5em;background:#eee">',
  ],
])('fills the HTML %s', (html, filled) => {
  expect(getHTMLWithParams(html, values)).toBe(filled);
});

// Two values make 40,000 characters, and a third would exceed the limit of 50,000. So the other
// 2,998 placeholders become empty, while the closing tag stays.
test('stops filling once the values get too long, and keeps the rest of the template', () => {
  const description = 'a'.repeat(20_000);
  const html = `<p>${'#item.description#'.repeat(3000)}</p>`;
  expect(getHTMLWithParams(html, { item: { description } })).toBe(`<p>${description.repeat(2)}</p>`);
});
