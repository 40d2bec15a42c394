import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { fetchCheckInsForUser, fetchMoreCheckInsForUser } from '@/profiles/visits/visitsActions';
import { getUserCheckInsListData, getUserHasMoreCheckIns } from '@/profiles/visits/visitsSelectors';
import { showSuccessMessage } from '@/screen/banners/infoMessageActions';

import { createAppStore } from './createAppStore';

const visit = (id: number, kind = 'Place') => ({
  id,
  venue_id: 100 + id,
  venue_type: `DataManagement\\Models\\${kind}`,
  venue: {
    id: 100 + id,
    slug: `bouchon-${id}`,
    status: 'published',
    translations: [{ locale: 'fr', name: `Bouchon ${id}` }],
    categories: [],
    rating: { average: 4, count: 1 },
  },
  created_at: `2026-05-0${id}T10:00:00.000Z`,
});

const launch = async (
  device: ReturnType<typeof createMemoryStores>,
  data: object[],
  total_records: number,
) => {
  const meta = { total_records, current_page: 1, total_pages: 1, per_page: 15 };
  const send = jest.fn(async (_url: string) => new Response(JSON.stringify({ data, meta })));
  const api = new AuthenticatedApiClient(undefined, send);
  const { store, persistor } = createAppStore({ api, device, onBackground: () => undefined });
  await persistor.restoreAll();
  const rows = () => getUserCheckInsListData(store.getState(), { userID: '2', navigation: null });
  return { ...store, persistor, send, rows };
};

test('after a restart the visits continue from the date of the last one shown', async () => {
  const device = createMemoryStores();
  const first = await launch(device, [visit(9), visit(8), visit(7, 'Brand')], 4);
  await first.dispatch(fetchCheckInsForUser('2'));
  await first.persistor.flush();

  const { dispatch, getState, persistor, send, rows } = await launch(
    device,
    [visit(7, 'Brand'), visit(6)],
    2,
  );
  const restoredRows = rows();
  dispatch(showSuccessMessage('', 'Unrelated'));
  expect(rows()).toBe(restoredRows);
  expect(getUserHasMoreCheckIns(getState(), { userID: '2' })).toBe(true);

  await dispatch(fetchMoreCheckInsForUser('2'));
  expect(send.mock.lastCall?.[0]).toMatch(/user_id=2&page=1&per_page=15&olderThan=2026-05-08T10:00:00.000Z$/);
  expect(rows().map(({ title }) => title)).toEqual(['Bouchon 9', 'Bouchon 8', 'Bouchon 6']);
  expect(getUserHasMoreCheckIns(getState(), { userID: '2' })).toBe(false);
  await persistor.flush();
});
