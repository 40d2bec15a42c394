import { getDeviceLocale } from '@/platform/deviceLocale';

import { fetchTranslations, setCurrentLocaleFromDevice } from './localeActions';
import { currentLocale } from './localeReducers';

jest.mock('@/platform/deviceLocale', () => ({ getDeviceLocale: jest.fn() }));

test.each([
  ['takes the language of the device', null, 'en', 'en'],
  ['takes French for a language that we have no texts in', null, 'de', 'fr'],
  ['keeps the language that was chosen before', 'en', 'fr', 'en'],
  ["takes French when the device's language is unreadable", null, null, 'fr'],
])('%s', (_, chosen, deviceLocale, expected) => {
  jest.mocked(getDeviceLocale).mockImplementation(() => {
    // The thunk must catch this and go on with French.
    if (deviceLocale === null) throw new TypeError();
    return deviceLocale;
  });
  // An unrelated action leaves the reducer's state at `chosen`. A null stays null and means that
  // no language has been chosen.
  let state = { currentLocale: currentLocale(chosen, { type: 'OTHER' }) };
  const dispatch = jest.fn((action) => {
    // Running the real reducer shows that the returned locale is also the stored one.
    state = { currentLocale: currentLocale(state.currentLocale, action) };
  });
  expect(setCurrentLocaleFromDevice()(dispatch as never, () => state, {} as never)).toBe(expected);
  expect(state.currentLocale).toBe(expected);
});

test('sends the app token without "Bearer"', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"data":[{"fields":[]}]}'));
  // Handing back the promise lets the test wait for the request.
  const dispatch = jest.fn(({ promise }) => promise);
  await fetchTranslations({ access_token: 'token' })(dispatch as never, () => ({}), {} as never);
  expect(send.mock.calls[0]?.[1]?.headers).toMatchObject({ Authorization: 'token' });
});
