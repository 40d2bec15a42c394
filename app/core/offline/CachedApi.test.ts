/*
 * Runs `CachedApi` with a real `Cache`, `OfflineActionsDispatcher` and key-value store, so that
 * only the HTTP client is a mock. Each test gets its objects from `setUp`, then scripts `send` to
 * play the server, a lost connection or an event during a request. Reads are judged by the
 * returned list and the cache, writes also by what stays in the dispatcher's queue. The store
 * outlives a `setUp` call, so the queue has to be removed before each test.
 */
import { keyValueStore } from '@/platform/keyValueStore';

import { Cache } from '../cache/Cache';
import { ApiResponse } from '../http/ApiResponse';
import { transportFailure } from '../http/transportFailure';
import { CachedApi } from './CachedApi';
import { OfflineActionsDispatcher } from './OfflineActionsDispatcher';
import { OfflineApiActionHandler } from './OfflineApiActionHandler';

type Place = { id: number; read?: boolean };

/**
 * The header carries the ETag in quotes, as HTTP requires, while the tests expect the cached one
 * without them.
 */
const responseOf = (status: number, body?: string, etag = 'new') =>
  ApiResponse.fromFetchResponse(new Response(body, { status, headers: { ETag: `"${etag}"` } }));
/**
 * Throws the response itself, so a test can match the failure by its `status`.
 */
const refusal = async (status: number) => {
  throw await responseOf(status, '{}');
};
const noNetwork = () => Promise.reject(transportFailure(null));
const dataOf = (json: { data: Place[] }) => json.data;

/** Sets up a cache that holds the places 3 and 7. */
const setUp = async () => {
  // One mock serves all five methods, so its calls show reads and writes in the order they were
  // sent.
  const send = jest.fn((..._request: unknown[]) => responseOf(200, '{}'));
  const api = { get: send, post: send, put: send, patch: send, delete: send } as never;
  // The dispatcher isn't started here, so a queued write stays in `actionsQueue` until a test
  // calls `start`.
  const dispatcher = new OfflineActionsDispatcher(api, api, () => 'ann', undefined, { log() {} });
  const cache = new Cache<Place>('places');
  await cache.saveAll([{ id: 3 }, { id: 7 }], 'old');
  const cachedApi = new CachedApi(api, cache, new OfflineApiActionHandler(dispatcher));
  return { cachedApi, cache, dispatcher, send, api };
};

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  await keyValueStore.removeItem('offline-actions-queue');
});

describe('a read', () => {
  test('sends the ETag, and caches the new list', async () => {
    const { cachedApi, cache, send } = await setUp();
    send.mockReturnValueOnce(responseOf(200, '{"data":[{"id":9}]}'));
    expect(await cachedApi.get('url', dataOf, 0, { A: 'b' })).toEqual([{ id: 9 }]);
    // `old` is the ETag that `setUp` saved. The caller's own header has to survive next to it.
    expect(send).toHaveBeenCalledWith('url', { A: 'b', 'If-None-Match': 'old' });
    expect(await cache.getAll()).toMatchObject({ data: [{ id: 9 }], etag: 'new' });
  });

  test('renews the cache on a 304, and skips the request while the cache is fresh', async () => {
    const { cachedApi, send } = await setUp();
    // The list is now 61 seconds old and the limit is 60, so the first read has to ask. The 304
    // renews its age, and the second read sends nothing.
    jest.advanceTimersByTime(61_000);
    send.mockReturnValueOnce(responseOf(304));
    expect(await cachedApi.get('url', dataOf, 60)).toEqual([{ id: 3 }, { id: 7 }]);
    expect(await cachedApi.get('url', dataOf, 60)).toEqual([{ id: 3 }, { id: 7 }]);
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('does not restore a record that was deleted while a 304 was in flight', async () => {
    const { cachedApi, cache, send } = await setUp();
    send.mockImplementationOnce(async () => {
      await cache.delete(3);
      return responseOf(304);
    });
    expect(await cachedApi.get('url', dataOf)).toEqual([{ id: 7 }]);
    // The ETag stood for the list with record 3 in it, so it may not be kept for the shorter list.
    expect(await cache.getAll()).toMatchObject({ data: [{ id: 7 }], etag: undefined });
  });

  test('asks again when a write has overtaken its response', async () => {
    const { cachedApi, cache, send } = await setUp();
    // The three answers go to the first read, to the delete that runs inside it, and to the
    // repeated read. The first list still holds record 3, and saving it would undo the delete.
    send
      .mockImplementationOnce(async () => {
        await cachedApi.delete('remove/3', 3);
        return responseOf(200, '{"data":[{"id":3},{"id":9}]}');
      })
      .mockReturnValueOnce(responseOf(200, '{}'))
      .mockReturnValueOnce(responseOf(200, '{"data":[{"id":9}]}'));
    expect(await cachedApi.get('url', dataOf)).toEqual([{ id: 9 }]);
    expect(await cache.getAll()).toMatchObject({ data: [{ id: 9 }] });
  });

  // In each case the server did respond, but without a usable list. The last body parses well, yet
  // `dataOf` finds no `data` in it.
  test.each([
    ['a server error', () => refusal(500)],
    ['a captive portal page', () => responseOf(200, '<html>')],
    ['an empty response', () => responseOf(200, '')],
    ['a response of another shape', () => responseOf(200, '{}')],
  ])('falls back to the cache on %s, and leaves it unchanged', async (_, serve) => {
    const { cachedApi, cache, send } = await setUp();
    const before = await cache.getAll();
    // Moves the clock, so that a cache saved again with a new time would differ from `before`.
    jest.advanceTimersByTime(1000);
    send.mockImplementation(serve);
    expect(await cachedApi.get('url', dataOf)).toEqual([{ id: 3 }, { id: 7 }]);
    expect(await cache.getAll()).toEqual(before);
    // Without a cached copy there is nothing to fall back to, so the same failure has to reach the
    // caller.
    await cache.clear();
    await expect(cachedApi.get('url', dataOf)).rejects.toBeDefined();
  });

  test('fails offline, even with a cached list', async () => {
    const { cachedApi, send } = await setUp();
    // Unlike a bad response, a lost connection is passed on, so the caller learns that the app is
    // offline.
    send.mockImplementation(noNetwork);
    await expect(cachedApi.get('url', dataOf)).rejects.toThrow('Network request failed');
  });

  test('caches nothing when its response arrives after a logout', async () => {
    const { cachedApi, cache, send } = await setUp();
    // The logout happens during the request. Neither the cache nor the caller may get a list that
    // belongs to the previous user.
    send.mockImplementationOnce(async () => {
      await cache.clear();
      return responseOf(200, '{"data":[{"id":9}]}');
    });
    await expect(cachedApi.get('url', dataOf)).rejects.toThrow('signed out');
    expect(await cache.getAll()).toBeUndefined();
  });

  test('replays queued writes first', async () => {
    const { cachedApi, dispatcher, send } = await setUp();
    // Only the first request fails. The delete is therefore queued, and succeeds when it is
    // replayed after `start`.
    send.mockImplementationOnce(noNetwork);
    await cachedApi.delete('remove/3', 3, undefined, 'patch');
    dispatcher.start();
    await cachedApi.get('url', () => []);
    // The failed try, its replay, and only then the read.
    expect(send.mock.calls.map(([url]) => url)).toEqual(['remove/3', 'remove/3', 'url']);
  });

  test('waits at most 30 seconds for queued writes', async () => {
    const { cachedApi, dispatcher, send } = await setUp();
    // This promise never settles, so only the time limit lets the read go on.
    jest
      .spyOn(dispatcher, 'waitUntilPendingActionsAreProcessedAtLeastOnce')
      .mockReturnValue(new Promise(() => undefined));
    const reading = cachedApi.get('url', () => []);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(send).toHaveBeenCalledTimes(1);
    expect(await reading).toEqual([]);
  });
});

describe('a write', () => {
  type Write = (api: CachedApi<Place>) => Promise<unknown>;
  // Each row holds the HTTP method, the call, its result, the body sent and the cached list
  // afterwards. The `put` also names record 4, which isn't cached and must not be added. The
  // `post` gets its record from `transform` even without a response, which is why it works offline
  // too.
  const writes: [string, Write, unknown, object, Place[]][] = [
    [
      'post',
      (api) => api.post('url', { a: 1 }, () => ({ id: 5 })),
      { id: 5 },
      { a: 1 },
      [{ id: 3 }, { id: 5 }, { id: 7 }],
    ],
    [
      'put',
      (api) => api.put('url', { a: 1 }, [3, 4], { read: true }),
      [3, 4],
      { a: 1 },
      [{ id: 3, read: true }, { id: 7 }],
    ],
    ['delete', (api) => api.delete('url', 3), 3, {}, [{ id: 7 }]],
    ['delete', (api) => api.bulkDelete('url', { a: 1 }, [3, 7]), [3, 7], { a: 1 }, []],
  ];

  test.each(writes)(
    '(%s) updates the cache, online and offline',
    async (method, write, result, body, list) => {
      for (const serve of [() => responseOf(200, '{}'), noNetwork]) {
        // The loop runs twice within one test, so `beforeEach` doesn't separate the two rounds.
        await keyValueStore.removeItem('offline-actions-queue');
        const { cachedApi, cache, dispatcher, send } = await setUp();
        send.mockImplementation(serve);
        expect(await write(cachedApi)).toEqual(result);
        // A queued write is replayed with the same key.
        const headers = send.mock.lastCall?.[2];
        expect(headers).toEqual({ 'Idempotency-Key': expect.any(String) });
        expect(send).toHaveBeenCalledWith('url', body, headers);
        expect((await cache.getAll())?.data).toEqual(list);
        const action = {
          api: { method, endpoint: 'url', body, headers, type: 'ACTION_API_TYPE_USER' },
          retries: 0,
          userID: 'ann',
        };
        // `toMatchObject` compares the length of arrays, so `[]` demands an empty queue after the
        // online round.
        expect(dispatcher.actionsQueue).toMatchObject(serve === noNetwork ? [action] : []);
      }
    },
  );

  test.each(writes)('(%s) that the server rejects changes nothing', async (_, write) => {
    const { cachedApi, cache, dispatcher, send } = await setUp();
    // The cache changes before the response arrives, so an unchanged list here means that the
    // change was undone.
    send.mockImplementation(() => refusal(422));
    await expect(write(cachedApi)).rejects.toMatchObject({ status: 422 });
    expect((await cache.getAll())?.data).toEqual([{ id: 3 }, { id: 7 }]);
    expect(dispatcher.actionsQueue).toEqual([]);
  });

  test('survives when the app is closed while it is in flight', async () => {
    const { cachedApi, cache, send, api } = await setUp();
    // The request never settles, as when the app is closed before the server responds.
    send.mockImplementation(() => new Promise(() => undefined));
    void cachedApi.delete('url', 3);
    // Advancing by 0 lets the pending promises run without any time passing.
    await jest.advanceTimersByTimeAsync(0);
    expect(send).toHaveBeenCalledTimes(1);
    expect((await cache.getAll())?.data).toEqual([{ id: 7 }]);
    // Stands for the next launch: a second dispatcher that knows only what was stored, and has to
    // find the one write.
    const nextStart = new OfflineActionsDispatcher(api, api, () => 'ann', undefined, { log() {} });
    expect(await nextStart.initQueueFromStorage()).toBe(1);
  });

  test('fails offline when there is no queue', async () => {
    const { cache, api, send } = await setUp();
    send.mockImplementation(noNetwork);
    // Without a dispatcher nothing can keep the write for later, so reporting a success would lose
    // it.
    const handler = new OfflineApiActionHandler(undefined);
    await expect(new CachedApi(api, cache, handler).delete('url', 3)).rejects.toThrow(
      'Network request failed',
    );
  });
});
