/*
 * Tests `usePagedList` together with `PaginatedList` through a first page that fails, a retry, a
 * change of key and a return of the connection. Requests stay pending until `respond` settles
 * them, and `reportConnection` plays the part of the network.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { transportFailure } from '@/core/http/transportFailure';
import type { ActionResult } from '@/core/store/actions';
import { InEnglish } from '@/localisation/localeFixtures';

import { PaginatedList } from './PaginatedList';
import { usePagedList } from './usePagedList';

/**
 * Holds the resolvers of pending requests, oldest first.
 */
const responders: ((result: ActionResult) => void)[] = [];
const fetchPage = jest.fn((_key: string) => new Promise<ActionResult>((resolve) => responders.push(resolve)));
/**
 * Settles the oldest pending request, and does nothing if there is none. The async `act` lets the
 * resulting state updates finish before the test goes on.
 */
const respond = (result: ActionResult) => act(async () => responders.shift()?.(result));

/**
 * Collects the listeners registered with the mocked NetInfo, so that a test can call them.
 */
const listeners = new Set<(state: NetInfoState) => void>();
jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
});

const reportConnection = (isConnected: boolean) =>
  act(async () =>
    listeners.forEach((listener) =>
      listener({ isConnected, isInternetReachable: isConnected } as NetInfoState),
    ),
  );

type Props = { listKey: string; added?: string[] };

/**
 * Both fetch arguments are the same mock, so its calls list every request in order. Rows in
 * `added` come with `isLoaded` false, as rows that exist before any page has loaded.
 */
const List = ({ listKey, added = [] }: Props) => (
  <PaginatedList
    {...usePagedList(fetchPage, fetchPage, listKey)}
    items={added.map((id) => ({ id }))}
    renderItem={({ item }) => <Text>{item.id}</Text>}
    isLoaded={added.length === 0}
    emptyMessage={{ icon: 'image', text: 'Nothing here' }}
  />
);

test('tells a failed first page from an empty list, and loads again on a press, for another key and once online', async () => {
  await render(<List listKey="a" />, { wrapper: InEnglish });
  await respond({ error: true, payload: transportFailure(undefined) });
  expect(screen.getByText(/lost internet connection/)).toBeOnTheScreen();
  expect(screen.queryByText('Nothing here')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await respond({ payload: [] });
  expect(screen.getByText('Nothing here')).toBeOnTheScreen();

  await screen.rerender(<List listKey="b" />);
  expect(fetchPage.mock.calls).toEqual([['a'], ['a'], ['b']]);

  await respond({ error: true, payload: transportFailure(undefined) });
  // With a row present the failure must not replace the list, so both the row and the error are
  // expected.
  await screen.rerender(<List listKey="b" added={['My own']} />);
  expect(screen.getByText('My own')).toBeOnTheScreen();
  expect(screen.getByText(/lost internet connection/)).toBeOnTheScreen();

  // The connection has to go away first, so that its return is a change.
  await reportConnection(false);
  await reportConnection(true);
  // Skips the three requests checked above. Coming back online adds exactly one, for the current
  // key.
  expect(fetchPage.mock.calls.slice(3)).toEqual([['b']]);
});
