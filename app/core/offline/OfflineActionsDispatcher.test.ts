/*
 * Drives `OfflineActionsDispatcher` with fake timers, a fake storage and two fake clients that
 * share one `send` mock. `createPhone` holds what survives a relaunch, and passing the same phone
 * to `setUp` again simulates that relaunch. Tests queue writes, start the dispatcher, let time
 * pass, and then compare the order of sent endpoints with what is left in storage. The signed-in
 * user and `isServerThere` can change halfway, because the dispatcher asks for them through
 * functions.
 */
import { otherTabs } from '@/platform/otherTabs';

import { ApiResponse } from '../http/ApiResponse';
import { transportFailure } from '../http/transportFailure';
import { errorReportingClient } from '../reporting/errorReportingClient';
import { OfflineActionsDispatcher } from './OfflineActionsDispatcher';
import { ACTION_API_TYPE_CLIENT_APP, ACTION_API_TYPE_USER, type OfflineApiAction } from './OfflineApiAction';

const KEY = 'offline-actions-queue';

const failedWith = (status: number) => new ApiResponse(new Response(null, { status }));

const request = (endpoint: string, type: OfflineApiAction['api']['type'] = ACTION_API_TYPE_USER) => ({
  api: { method: 'patch' as const, endpoint, body: { a: 1 }, headers: {}, type },
});

/** Simulates a device whose storage survives a relaunch. */
const createPhone = (stored?: unknown) => {
  // The queue is stored as one JSON text. With no argument the storage has no entry at all, as on
  // a first launch.
  const texts = new Map(stored === undefined ? [] : [[KEY, JSON.stringify(stored)]]);
  return {
    getItem: jest.fn(async (key: string) => texts.get(key) ?? null),
    setItem: jest.fn(async (key: string, text: string) => void texts.set(key, text)),
    queue: (): OfflineApiAction[] => JSON.parse(texts.get(KEY) ?? '[]'),
    endpoints: () => JSON.parse(texts.get(KEY) ?? '[]').map(({ api }: OfflineApiAction) => api.endpoint),
  };
};

/**
 * Call it twice with one phone for a relaunch or for two tabs. Each call has its own user and its
 * own `send`.
 */
const setUp = (phone = createPhone()) => {
  const user = { id: 'ann' as string | null };
  const send = jest.fn((_endpoint: string, _body?: object): Promise<unknown> => Promise.resolve({}));
  // The name goes in front of the endpoint, so `sent()` also shows which client a write used, as
  // in "app two".
  const apiOf = (name: string) => {
    const call = (endpoint: string, body: object) => send(`${name} ${endpoint}`, body);
    return { post: call, put: call, patch: call, delete: call } as never;
  };
  // By default a lost response counts as an outage, which uses up none of a write's tries. A test
  // has to switch this to true to have such failures counted.
  const isServerThere = jest.fn(async () => false);
  const dispatcher = new OfflineActionsDispatcher(
    apiOf('user'),
    apiOf('app'),
    () => user.id,
    phone,
    { log() {} },
    isServerThere,
  );
  const sent = () => send.mock.calls.map(([endpoint]) => endpoint);
  const write = (endpoint: string) => dispatcher.sendOrQueue(apiOf('user'), request(endpoint).api);
  return { dispatcher, phone, user, isServerThere, send, sent, write };
};

beforeEach(() => {
  jest.useFakeTimers();
});

test('replays queued writes in order after a relaunch', async () => {
  const before = setUp();
  before.dispatcher.queueAction(request('one'));
  before.dispatcher.queueAction(request('two', ACTION_API_TYPE_CLIENT_APP));
  before.dispatcher.queueAction(request('three'));
  await jest.runAllTimersAsync();
  // The first dispatcher is never started, so it only stores the writes.
  expect(before.sent()).toEqual([]);

  const after = setUp(before.phone);
  expect(await after.dispatcher.initQueueFromStorage()).toBe(3);
  // Loading the queue sends nothing. That takes a call to `start`.
  expect(after.sent()).toEqual([]);
  after.dispatcher.start();
  await jest.runAllTimersAsync();
  expect(after.sent()).toEqual(['user one', 'app two', 'user three']);
  expect(after.send).toHaveBeenLastCalledWith('user three', { a: 1 });
  expect(after.phone.queue()).toEqual([]);
});

test('keeps every write in storage until the server has responded, and sends one at a time', async () => {
  const { phone, send, sent, write } = setUp();
  let respond = () => {};
  // The first write hangs until `respond` is called, and the second is refused with 422.
  send.mockImplementationOnce(() => new Promise((resolve) => (respond = () => resolve({}))));
  send.mockRejectedValueOnce(failedWith(422));
  const outcomes = Promise.allSettled([write('add'), write('remove')]);
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()).toEqual(['user add']);
  // Both writes are stored although only the first has gone out, so closing the app now would lose
  // neither.
  expect(phone.endpoints()).toEqual(['add', 'remove']);

  respond();
  expect(await outcomes).toMatchObject([{ status: 'fulfilled' }, { reason: { status: 422 } }]);
  // A refusal is an answer too. The 422 goes to the caller, and the write leaves the queue instead
  // of being tried again.
  expect(phone.endpoints()).toEqual([]);
});

// A 502 is treated like a lost response: the call still resolves, and the write stays for a
// replay.
test.each([
  ['is lost', transportFailure(null)],
  ['comes from a gateway', failedWith(502)],
])('a write whose response %s is queued, and no newer one overtakes it', async (_, failure) => {
  const { dispatcher, send, sent, write } = setUp();
  send.mockRejectedValueOnce(failure);
  await Promise.all([write('add'), write('remove')]);
  await write('add again');
  dispatcher.start();
  await jest.runAllTimersAsync();
  // Only the first `add` went out directly. The later writes lined up behind it, because `add
  // again` before `remove` would leave the item removed.
  expect(sent()).toEqual(['user add', 'user add', 'user remove', 'user add again']);
});

// The last column is how long a try takes to fail. A request that never settles is given up after
// 30 seconds, and only then does the wait begin.
test.each([
  ['is unreachable', () => Promise.reject(transportFailure(null)), 0],
  ['responds with 503', () => Promise.reject(failedWith(503)), 0],
  ['never responds', () => new Promise(() => undefined), 30_000],
])('loses nothing while the server %s, and tries again after a growing wait', async (_, serve, duration) => {
  const { dispatcher, phone, send, sent } = setUp();
  send.mockImplementation(serve);
  dispatcher.queueAction(request('one'));
  dispatcher.queueAction(request('two'));
  dispatcher.start();
  // The wait starts at 5 seconds and doubles. The first try plus one after each of the five waits
  // makes six.
  for (const wait of [5000, 10_000, 20_000, 40_000, 80_000])
    await jest.advanceTimersByTimeAsync(duration + wait);
  expect(sent()).toEqual(Array(6).fill('user one'));
  // An outage counts against no write, however long it lasts, and `two` isn't tried before `one`
  // is through.
  expect(phone.queue()).toMatchObject([{ retries: 0 }, { retries: 0 }]);

  send.mockResolvedValue({});
  await jest.runAllTimersAsync();
  expect(sent().slice(6)).toEqual(['user one', 'user two']);
});

test('a write without a response is dropped after four tries that others got through, and the next is sent', async () => {
  const { dispatcher, phone, isServerThere, send, sent } = setUp();
  send.mockImplementation((endpoint) =>
    endpoint.endsWith('bad') ? Promise.reject(transportFailure(null)) : Promise.resolve({}),
  );
  dispatcher.queueAction(request('bad'));
  dispatcher.queueAction(request('good'));
  dispatcher.start();
  // This first try fails while `isServerThere` still says false, so `retries` stays at 0.
  await jest.advanceTimersByTimeAsync(0);
  expect(phone.queue()).toMatchObject([{ retries: 0 }, { retries: 0 }]);
  isServerThere.mockResolvedValue(true);
  await jest.runAllTimersAsync();
  // One uncounted try and four counted ones make five. Then `bad` is dropped, so that it can't
  // block `good` forever.
  expect(sent()).toEqual([...Array(5).fill('user bad'), 'user good']);
  expect(phone.queue()).toEqual([]);
});

test('a stop ends the running pass after its current write', async () => {
  const { dispatcher, phone, send, sent } = setUp();
  // Calls `stop` while `one` is in flight. That write still completes and leaves the storage,
  // while `two` stays there for the next start.
  send.mockImplementation(async () => dispatcher.stop());
  dispatcher.queueAction(request('one'));
  dispatcher.queueAction(request('two'));
  dispatcher.start();
  await jest.runAllTimersAsync();
  expect(sent()).toEqual(['user one']);
  expect(phone.endpoints()).toEqual(['two']);
});

test('two browser tabs share one queue, and each write goes out once', async () => {
  const locks = new Map<string, Promise<unknown>>();
  // Stands in for a lock between tabs: a task waits for the previous one of the same name. Both
  // dispatchers live in one process here, so they need this shared map.
  const exclusively = jest.spyOn(otherTabs, 'exclusively').mockImplementation((name, task) => {
    const result = Promise.resolve(locks.get(name)).then(task);
    locks.set(name, result);
    return result;
  });
  const phone = createPhone();
  const [left, right] = [setUp(phone), setUp(phone)];
  // Sends of both tabs end up in the one mock on the left, which gives a single order to compare.
  right.send.mockImplementation(left.send);
  for (const number of [1, 2, 3]) {
    left.dispatcher.queueAction(request(`left ${number}`));
    right.dispatcher.queueAction(request(`right ${number}`));
  }
  await jest.runAllTimersAsync();
  const stored: string[] = phone.endpoints();
  expect(stored).toHaveLength(6);

  left.dispatcher.start();
  right.dispatcher.start();
  await jest.runAllTimersAsync();
  // Equal lists prove two things: no write went out twice, and the order in storage was kept
  // across the tabs.
  expect(left.sent()).toEqual(stored.map((endpoint) => `user ${endpoint}`));
  expect(phone.queue()).toEqual([]);
  // `otherTabs` is shared by all tests here, so the fake lock has to go.
  exclusively.mockRestore();
});

test('tries a failing write four times with backoff, then reports it and sends the next', async () => {
  const { dispatcher, phone, send, sent } = setUp();
  send.mockImplementation(async (endpoint) => {
    if (endpoint.endsWith('bad')) throw failedWith(500);
  });
  // The client is shared as well, and `mockClear` drops reports that earlier tests may have
  // caused.
  const notify = jest.spyOn(errorReportingClient, 'notify').mockClear();
  dispatcher.queueAction(request('bad'));
  dispatcher.queueAction(request('good'));
  dispatcher.start();
  // Each row gives the milliseconds to advance and the tries made by then. The waits are 200, 400
  // and 600 ms, each checked 1 ms before its end and at its end.
  for (const [wait, tries] of [
    [0, 1],
    [199, 1],
    [1, 2],
    [399, 2],
    [1, 3],
    [599, 3],
  ] as const) {
    await jest.advanceTimersByTimeAsync(wait);
    expect(sent()).toEqual(Array(tries).fill('user bad'));
    // A 500 comes from the server itself, so it does count as a try, and the count is stored each
    // time.
    expect(phone.queue()).toMatchObject([{ retries: tries }, { retries: 0 }]);
  }
  // The last millisecond of the 600 brings the fourth try. It fails, the write is dropped with one
  // report, and `good` follows without a wait.
  await jest.advanceTimersByTimeAsync(1);
  expect(sent().slice(3)).toEqual(['user bad', 'user good']);
  expect(notify).toHaveBeenCalledTimes(1);
  expect(phone.queue()).toEqual([]);
});

test('drops a write at once when there is no client for it', async () => {
  const phone = createPhone();
  const dispatcher = new OfflineActionsDispatcher(undefined, undefined, () => 'ann', phone, { log() {} });
  dispatcher.queueAction(request('one'));
  dispatcher.start();
  // No time passes, so the write was dropped without any backoff.
  await jest.advanceTimersByTimeAsync(0);
  expect(phone.queue()).toEqual([]);
});

describe('a write by ann', () => {
  // Leaves one write of each type in storage. The dispatcher isn't started, so nothing has been
  // sent yet.
  const queueOfAnn = async () => {
    const { dispatcher, phone } = setUp();
    dispatcher.queueAction(request('hers'));
    dispatcher.queueAction(request("the app's", ACTION_API_TYPE_CLIENT_APP));
    await jest.runAllTimersAsync();
    return phone;
  };

  // Each row gives the signed-in user, what is sent and what stays stored. The app's own write
  // belongs to no user and goes out in every case.
  test.each([
    ['goes out when she is signed in', 'ann', ['user hers', "app the app's"], []],
    ['is dropped when somebody else is', 'bob', ["app the app's"], []],
    ['waits, and holds up nothing, while nobody is', null, ["app the app's"], ['hers']],
  ])('%s', async (_, id, sentNow, stored) => {
    const { dispatcher, phone, user, sent } = setUp(await queueOfAnn());
    user.id = id;
    await dispatcher.initQueueFromStorage();
    dispatcher.start();
    await jest.runAllTimersAsync();
    expect(sent()).toEqual(sentNow);
    expect(phone.endpoints()).toEqual(stored);

    // Ann is back. Her write must have gone out exactly once by now, whether earlier or in this
    // pass, except where bob's session had it dropped.
    user.id = 'ann';
    await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce();
    expect(sent().filter((endpoint) => endpoint === 'user hers')).toHaveLength(id === 'bob' ? 0 : 1);
  });

  test('is not sent as another user who signs in between two tries', async () => {
    const { dispatcher, phone, user, send, sent } = setUp();
    send.mockRejectedValue(failedWith(500));
    dispatcher.queueAction(request('hers'));
    dispatcher.start();
    // 100 ms fall within the 200 ms wait after the first try, so bob is signed in before the
    // second is due.
    await jest.advanceTimersByTimeAsync(100);
    user.id = 'bob';
    await jest.runAllTimersAsync();
    expect(sent()).toEqual(['user hers']);
    expect(phone.queue()).toEqual([]);
  });

  test('is not lost when she signs out before its last try', async () => {
    const { dispatcher, phone, user, send, sent } = setUp();
    send.mockRejectedValue(failedWith(500));
    dispatcher.queueAction(request('hers'));
    dispatcher.start();
    // Tries come at 0, 200 and 600 ms, so three have failed. The fourth is due 600 ms later, after
    // she has signed out.
    await jest.advanceTimersByTimeAsync(200 + 400);
    user.id = null;
    await jest.runAllTimersAsync();
    expect(sent()).toHaveLength(3);
    expect(phone.endpoints()).toEqual(['hers']);
  });

  test('uses up no try when her session ends while it is in flight', async () => {
    // Three tries are already used up, so if this failure counted, it would be the fourth and the
    // write would be dropped.
    const { dispatcher, phone, user, send } = setUp(
      createPhone([{ ...request('hers'), retries: 3, userID: 'ann' }]),
    );
    send.mockImplementation(async () => {
      // The user is gone before the 401 arrives, so the failure is due to the ended session and
      // not to the write.
      user.id = null;
      throw failedWith(401);
    });
    await dispatcher.initQueueFromStorage();
    dispatcher.start();
    await jest.runAllTimersAsync();
    expect(phone.endpoints()).toEqual(['hers']);
  });

  test('is sent for any user when an older version stored it without a user id', async () => {
    // The stored action has no `userID`, so there is no owner to compare with bob.
    const { dispatcher, user, sent } = setUp(createPhone([{ ...request('old'), retries: 0 }]));
    user.id = 'bob';
    await dispatcher.initQueueFromStorage();
    dispatcher.start();
    await jest.runAllTimersAsync();
    expect(sent()).toEqual(['user old']);
  });
});

describe('waiting for pending actions', () => {
  test('takes one replay per pending action, and none when the queue is empty or stopped', async () => {
    const { dispatcher, send, sent } = setUp();
    // An empty queue resolves to true even before `start`, since there is nothing to wait for.
    expect(await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce()).toBe(true);
    dispatcher.queueAction(request('one'));
    dispatcher.queueAction(request('two'));
    // Two writes are pending, but the dispatcher isn't running. It answers false at once instead
    // of waiting for a start that may not come.
    expect(await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce()).toBe(false);

    // Collects one function per request, so the test decides when each write gets its response.
    const responders: (() => void)[] = [];
    send.mockImplementation(() => new Promise((resolve) => responders.push(() => resolve(undefined))));
    dispatcher.start();
    await jest.advanceTimersByTimeAsync(0);
    const seen = jest.fn();
    void dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce().then(seen);
    // Queued after the wait began, so the wait covers only `one` and `two`.
    dispatcher.queueAction(request('three'));
    responders[0]?.();
    await jest.advanceTimersByTimeAsync(0);
    expect(seen).not.toHaveBeenCalled();
    responders[1]?.();
    await jest.advanceTimersByTimeAsync(0);
    // The second response ends the wait, although `three` has only just been sent and is still
    // unanswered.
    expect(seen).toHaveBeenCalledWith(true);
    expect(sent()).toHaveLength(3);

    // The request for `three` never gets a response here, so only `stop` can end this wait.
    const stopped = dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce();
    dispatcher.stop();
    expect(await stopped).toBe(false);
  });
});

test('never overwrites a queue that it could not read', async () => {
  const { dispatcher, phone } = setUp(createPhone([{ ...request('old'), retries: 0 }]));
  // One failure hits the initial load, and the other the attempt to store `one`.
  phone.getItem.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'));
  expect(await dispatcher.initQueueFromStorage()).toBe(0);
  dispatcher.queueAction(request('one'));
  await jest.runAllTimersAsync();
  // Writing now would replace `old`, which the dispatcher has not seen yet, so `one` stays in
  // memory only.
  expect(phone.endpoints()).toEqual(['old']);
  dispatcher.queueAction(request('two'));
  await jest.runAllTimersAsync();
  // Once reading works again, the stored write comes first and `one` is caught up on, so neither
  // is lost and the order holds.
  expect(phone.endpoints()).toEqual(['old', 'one', 'two']);
});

// The three texts fail at different steps: one doesn't parse, one isn't a list, and one is a list
// of unusable entries. `constructor` exists on every ordinary object, so merely looking the method
// up on the client would accept it.
test.each(['no JSON', '{}', '[null, {"api":{"method":"constructor","endpoint":"x"},"retries":0}]'])(
  'starts with an empty queue when storage holds %s',
  async (text) => {
    const { dispatcher, phone } = setUp();
    phone.getItem.mockResolvedValue(text);
    expect(await dispatcher.initQueueFromStorage()).toBe(0);
  },
);
