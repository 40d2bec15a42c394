/*
 * Tests when StatusButton offers a request for approval, and that its question about concealing
 * closes by itself. The first test runs one status and one edition flag per row. The second
 * changes the status from outside while the question is open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { Item } from '@/catalogue/items/Item';
import * as layoutConstants from '@/core/edition/layoutConstants';
import { renderScreen } from '@/screen/screenFixtures';

import { StatusButton } from './StatusButton';

// Copying the real module into a plain object keeps its values and lets a test replace a single
// one.
jest.mock('@/core/edition/layoutConstants', () => ({
  __esModule: true,
  ...jest.requireActual('@/core/edition/layoutConstants'),
}));

jest.useFakeTimers();
// This puts the replaced flag back, so that one row's edition doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

// A paid item has a next status but no button in CONFIG_BY_STATUS, and the unknown status has no
// entry at all, so both expect 0.
test.each([
  ['rejected', false, 1],
  ['rejected', true, 0],
  ['paid', false, 0],
  ['a status of a later version', false, 0],
])('offers for "%s", in an edition with payments: %s, %i action', async (status, hasPayments, count) => {
  jest.replaceProperty(
    layoutConstants as { hideRequestApprovalButton: boolean },
    'hideRequestApprovalButton',
    hasPayments,
  );
  await renderScreen(() => <StatusButton item={{ status } as Item} />, {
    name: 'myPlaces',
    params: undefined,
  });
  expect(screen.queryAllByRole('button', { name: 'Request Approval' })).toHaveLength(count);
});

test('the question whether to conceal an item goes when a reading finds it concealed', async () => {
  // The component hands its setter out while it renders, so the test can call it only after
  // renderScreen.
  let setStatus!: (status: string) => void;
  const Detail = () => {
    const [status, change] = useState('published');
    setStatus = change;
    return <StatusButton item={{ status, isPublished: status === 'published' } as Item} />;
  };
  await renderScreen(Detail, { name: 'myPlaces', params: undefined });
  await fireEvent.press(screen.getByRole('button', { name: 'Conceal' }));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeOnTheScreen();
  // The new status makes isPublished false, as a fresh reading from the server would.
  await act(() => setStatus('approved'));
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
});
