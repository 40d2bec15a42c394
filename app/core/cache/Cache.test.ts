/*
 * Tests the cache of entities against the key-value store, together with the helpers for ETags and
 * staleness. Most tests start from a list saved with an ETag, make a change, and read the list
 * back to see both the data and whether the tag survived.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { Cache } from './Cache';
import { extractEtagFromHeaders, headersForCachedData, isCachedDataStale } from './cacheHelpers';

const NAME = 'places';
const entity = (id: number, name = `no. ${id}`) => ({ id, name });

const setUp = async (...ids: number[]) => {
  const cache = new Cache<{ id: number; name: string }>(NAME);
  await cache.saveAll(
    ids.map((id) => entity(id)),
    'tag',
  );
  return cache;
};
const idsIn = async (cache: Cache<{ id: number }>) => (await cache.getAll())?.data.map(({ id }) => id);

// The fixed time makes the save date predictable. Returning the promise makes Jest wait until the
// entry of the previous test is gone.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  return keyValueStore.removeItem(NAME);
});

test('returns lists sorted by id, including an empty list', async () => {
  const cache = await setUp(12, 3, 7);
  expect(await cache.getAll()).toEqual({
    data: [entity(3), entity(7), entity(12)],
    etag: 'tag',
    savedAt: new Date('2026-05-04T10:00:00Z'),
  });
  expect(await idsIn(await setUp())).toEqual([]);
});

// The rows cover an absent entry, text that can't be parsed, and JSON without a list in its data.
// Reading such an entry gives undefined and doesn't throw.
test.each([null, 'no JSON', 'null', '{"data":null,"savedAt":"2026-05-04T10:00:00.000Z"}', '{"data":{}}'])(
  'is a cache miss when storage holds %s',
  async (text) => {
    if (text) await keyValueStore.setItem(NAME, text);
    expect(await new Cache(NAME).getAll()).toBeUndefined();
  },
);

// The columns are the name, the change, its result, the ids that remain and the ETag that remains.
// The tag stands for the list as the server sent it, so it may outlive a call only if the call
// changed nothing. Updating 8 and 9 in a list of 8 and 15 ignores the unknown 9 and returns the
// whole list.
test.each<[string, (cache: Cache) => Promise<unknown>, unknown, number[], string | undefined]>([
  ['save', (cache) => cache.save(entity(5)), entity(5), [5, 8, 15], undefined],
  [
    'updateAll',
    (cache) => cache.updateAll([8, 9], { name: 'x' }),
    [entity(8, 'x'), entity(15)],
    [8, 15],
    undefined,
  ],
  ['updateAll of none', (cache) => cache.updateAll([9], { name: 'x' }), undefined, [8, 15], 'tag'],
  ['delete', (cache) => cache.delete(8), 8, [15], undefined],
  ['delete of none', (cache) => cache.delete(9), false, [8, 15], 'tag'],
  ['bulkDelete', (cache) => cache.bulkDelete([4, 15, 8]), [15, 8], [], undefined],
  ['bulkDelete of none', (cache) => cache.bulkDelete([4]), false, [8, 15], 'tag'],
])('%s drops the ETag when it changes anything', async (_, change, result, ids, etag) => {
  const cache = await setUp(8, 15);
  expect(await change(cache)).toEqual(result);
  expect(await idsIn(cache)).toEqual(ids);
  expect((await cache.getAll())?.etag).toBe(etag);
});

// The changes start without waiting for each other. If each read the list before the others had
// written it, the last write would undo the rest. In the second round the clearing is requested
// last, so nothing may remain.
test('loses neither of two concurrent changes', async () => {
  const cache = await setUp(1, 2);
  await Promise.all([cache.save(entity(3)), cache.delete(1), cache.updateAll([2], { name: 'x' })]);
  expect((await cache.getAll())?.data).toEqual([entity(2, 'x'), entity(3)]);
  await Promise.all([cache.save(entity(4)), cache.clear()]);
  expect(await cache.getAll()).toBeUndefined();
});

// The broken text makes the save fail while it reads the list. The next change must still run, and
// saveAll can replace the broken entry.
test('keeps working after a failed change', async () => {
  const cache = await setUp(1);
  await keyValueStore.setItem(NAME, 'no JSON');
  await expect(cache.save(entity(2))).rejects.toThrow(SyntaxError);
  await cache.saveAll([entity(3)]);
  expect(await idsIn(cache)).toEqual([3]);
});

// The timeout is in seconds: at 2000 ms the entry is still fresh, and at 2001 ms it is stale. An
// entry without a save date counts as stale.
test('is fresh until its timeout has passed', () => {
  const entry = { savedAt: new Date() };
  jest.advanceTimersByTime(2000);
  expect(isCachedDataStale(entry, 2)).toBe(false);
  jest.advanceTimersByTime(1);
  expect(isCachedDataStale(entry, 2)).toBe(true);
  expect(isCachedDataStale({}, 2)).toBe(true);
});

// The weak prefix and the quotes are removed, while a value without quotes or with nothing between
// them gives no tag.
test.each([
  ['W/"abc"', 'abc'],
  ['"abc"', 'abc'],
  ['abc', undefined],
  ['""', undefined],
  [undefined, undefined],
])('reads the ETag %s as %s', (value, etag) => {
  expect(extractEtagFromHeaders(new Headers(value ? { ETag: value } : {}))).toBe(etag);
  // Without a tag there is no conditional header at all.
  expect(headersForCachedData({ etag })).toEqual(etag ? { 'If-None-Match': etag } : {});
});
