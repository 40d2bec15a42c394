/*
 * Checks which addresses are handed to the device, and that a failure to open one resolves to
 * false instead of rejecting.
 */
import { links } from '@/platform/links';

import { openSafeURL } from './openSafeURL';

const openURL = jest.spyOn(links, 'openURL');

// Calls recorded by an earlier case would otherwise break `not.toHaveBeenCalled`.
beforeEach(() => openURL.mockReset());

test.each(['https://ulvara.com', 'HTTP://ulvara.com', 'mailto:hello@ulvara.com', 'tel:+33478000000'])(
  'opens %s',
  async (url) => {
    openURL.mockResolvedValue();
    expect(await openSafeURL(url)).toBe(true);
    expect(openURL).toHaveBeenCalledWith(url);
  },
);

// The pattern is anchored, so a leading space is enough for a refusal. "telprompt:" is accepted
// only on iOS.
test.each([
  'javascript:alert(1)',
  ' file:///etc/hosts',
  'intent://scan',
  'telprompt:1',
  '//ulvara.com',
  'https://',
  '',
  null,
])('does not open %s', async (url) => {
  expect(await openSafeURL(url)).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
});

test("resolves to false when the device can't open the URL", async () => {
  openURL.mockRejectedValue(new Error('No app can open it'));
  expect(await openSafeURL('mailto:hello@ulvara.com')).toBe(false);
});
