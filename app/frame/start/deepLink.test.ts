/*
 * Checks which links resolve to a target and which fall back to the default one. The cases pass
 * their own root, so they don't depend on the configured site address.
 */
import { getURLParams, readDeepLink } from './deepLink';

const ROOT = 'https://ulvara.example/';
const EMAIL = btoa('lea@example.com');
const toDefault = { to: 'default' };

// One unusable part sends the whole link to the default: `%%%` is not Base64, a lone `%E9` is not
// valid UTF-8, and `&` may not stand unescaped in an item slug.
test.each([
  [`resetpassword?pt=t0k&em=${EMAIL}`, { to: 'newPassword', token: 't0k', email: 'lea@example.com' }],
  ['resetpassword?pt=t0k', toDefault],
  [`resetpassword?em=${EMAIL}`, toDefault],
  ['resetpassword?pt=t0k&em=%%%', toDefault],
  [`resetpassword?pt=t0k&em=${btoa('no address')}`, toDefault],
  ['category/bars/item/chez-x?locale=fr', { to: 'item', categorySlug: 'bars', itemSlug: 'chez-x' }],
  ['category/bars/item/chez-x/more', { to: 'item', categorySlug: 'bars', itemSlug: 'chez-x' }],
  ['category/bars', { to: 'item', categorySlug: 'bars', itemSlug: undefined }],
  [
    'category/bars/item/h%C3%A9l%C3%A8ne_%26_co',
    { to: 'item', categorySlug: 'bars', itemSlug: 'hélène_&_co' },
  ],
  ['category/bars/item/%E9', toDefault],
  ['category/bars/item/a&search=b', toDefault],
  ['category/', toDefault],
  ['', toDefault],
  ['elsewhere?a=1', toDefault],
])('%s', (path, target) => {
  expect(readDeepLink(ROOT + path, ROOT)).toEqual(target);
});

test('a link to another site, or no link, leads to the default screen', () => {
  // The root counts only at the very start of a link, not further in.
  expect(readDeepLink(`https://evil.example/${ROOT}category/bars/item/x`, ROOT)).toEqual(toDefault);
  expect(readDeepLink(null, ROOT)).toEqual(toDefault);
});

test('the last duplicate of a query parameter wins, the fragment is ignored, and nothing is decoded', () => {
  // Everything from `#` on is cut first, so `a=3` never competes; `a=2` then overwrites `a=1`.
  expect(getURLParams('https://x.example/y?a=1&b=%20&a=2#&a=3')).toEqual({ a: '2', b: '%20' });
  expect(getURLParams('https://x.example/y')).toEqual({});
});
