/*
 * Runs the address field against a fake `fetch` and fake timers. Every request is added to
 * `requests` in the order it was sent, so an index stands for a step of the scenario. A test
 * types, lets the debounce pass with `pause`, and then answers or fails a request by its index to
 * see what the field shows.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import type { PlaceSuggestion } from '@/core/location/placesApi';
import { InEnglish } from '@/localisation/localeFixtures';

import { AddressSearchInput } from './AddressSearchInput';
import type { AddressSearchResult } from './parsePlacesResult';

const place = {
  result: { address_components: [{ types: ['route'], short_name: 'Rue A', long_name: 'Rue A' }] },
};

/** The test settles each request by hand, which lets it choose the order of the responses. */
let requests: { url: string; respond: (body: object) => void; fail: () => void }[];

// A new list for each test makes the indexes start at 0 again.
beforeEach(() => {
  jest.useFakeTimers();
  requests = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (url) =>
      new Promise((resolve, reject) => {
        requests.push({
          url: String(url),
          // Only `ok` and `json` exist on this response, so code that reads its status or headers
          // would get `undefined`.
          respond: (body) => resolve({ ok: true, json: async () => body } as Response),
          fail: () => reject(new TypeError('Network request failed')),
        });
      }),
  );
});

/**
 * The description doubles as `place_id`, which is the list's React key, so the streets of one call
 * must differ.
 */
const suggest = (...streets: string[]) => ({
  predictions: streets.map((description) => ({ place_id: description, description })),
});
/**
 * This plays the owner that keeps the choice. Without the state, `chosen` would stay undefined and
 * no details would be fetched.
 */
const Search = ({ onSelectResult }: { onSelectResult: (result: AddressSearchResult) => void }) => {
  const [chosen, setChosen] = useState<PlaceSuggestion>();
  return (
    <AddressSearchInput locale="en" chosen={chosen} onChoose={setChosen} onSelectResult={onSelectResult} />
  );
};
/**
 * One second is well over the 200 ms debounce.
 */
const pause = () => act(() => jest.advanceTimersByTime(1000));

// Requests 0 and 1 are the searches for "ru" and "rue", 2 fetches the details of Rue A, and 3
// repeats that after the reconnect.
test('suggests addresses for the latest text, and reports the one that is chosen, also after a failure', async () => {
  const onSelectResult = jest.fn();
  const user = userEvent.setup();
  await render(<Search onSelectResult={onSelectResult} />, { wrapper: InEnglish });
  const input = screen.getByLabelText('Search an address');
  await user.type(input, 'ru');
  await pause();
  await user.type(input, 'e');
  await pause();
  expect(requests[1]?.url).toMatch(/maps\/api\/place\/autocomplete\/json\?input=rue&language=en&key=/);
  await act(() => requests[1]?.respond(suggest('Rue A', 'Rue B')));
  // The older search answers last. It was aborted when the text changed, so its result must not
  // replace the newer list.
  await act(() => requests[0]?.respond(suggest('Ruben')));
  expect(screen.queryByText('Ruben')).toBeNull();

  await user.press(screen.getByText('Rue A'));
  expect(input).toHaveDisplayValue('Rue A');
  await act(() => requests[2]?.respond({ status: 'ZERO_RESULTS' }));
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  // The listener registered last hears of a lost connection and then of its return, which sets off
  // the retry.
  for (const isConnected of [false, true])
    await act(() =>
      jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]({ isConnected } as NetInfoState),
    );
  await act(() => requests[3]?.respond(place));
  expect(onSelectResult.mock.calls).toEqual([[expect.objectContaining({ street: 'Rue A' })]]);
  expect(screen.queryByText('Rue B')).toBeNull();
});

test('shows an error when the service cannot be reached or denies the request', async () => {
  const user = userEvent.setup();
  await render(<Search onSelectResult={jest.fn()} />, { wrapper: InEnglish });
  const input = screen.getByLabelText('Search an address');
  await user.type(input, 'rue');
  await pause();
  await act(() => requests[0]?.fail());
  // The first failure stays silent, because the search is sent once more before an error appears.
  expect(screen.queryByRole('alert')).toBeNull();
  await pause();
  await act(() => requests[1]?.fail());
  expect(screen.getByRole('alert')).toHaveTextContent(/lost internet connection/);
  // The stored error belongs to "rue", so it disappears as soon as the query is "rues", before any
  // new response.
  await user.type(input, 's');
  expect(screen.queryByRole('alert')).toBeNull();
  await pause();
  await act(() => requests[2]?.respond({ status: 'REQUEST_DENIED', predictions: [] }));
  expect(screen.getByRole('alert')).not.toHaveTextContent(/connection/);
});
