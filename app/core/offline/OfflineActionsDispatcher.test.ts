import { transportFailure } from '../http/transportFailure';
import { OfflineActionsDispatcher } from './OfflineActionsDispatcher';
import { ACTION_API_TYPE_CLIENT_APP, ACTION_API_TYPE_USER, type OfflineApiAction } from './OfflineApiAction';

const KEY = 'offline-actions-queue';

const request = (endpoint: string, type: OfflineApiAction['api']['type'] = ACTION_API_TYPE_USER) => ({
  api: { method: 'patch' as const, endpoint, body: { a: 1 }, headers: {}, type },
});

/** Simulates a device whose storage survives a relaunch. */
const createPhone = (stored?: unknown) => {
  const texts = new Map(stored === undefined ? [] : [[KEY, JSON.stringify(stored)]]);
  return {
    getItem: jest.fn(async (key: string) => texts.get(key) ?? null),
    setItem: jest.fn(async (key: string, text: string) => void texts.set(key, text)),
    queue: (): OfflineApiAction[] => JSON.parse(texts.get(KEY) ?? '[]'),
    endpoints: () => JSON.parse(texts.get(KEY) ?? '[]').map(({ api }: OfflineApiAction) => api.endpoint),
  };
};

const setUp = (phone = createPhone()) => {
  const user = { id: 'ann' as string | null };
  const send = jest.fn((_endpoint: string): Promise<unknown> => Promise.resolve());
  const apiOf = (name: string) => {
    const call = (endpoint: string) => send(`${name} ${endpoint}`);
    return { post: call, put: call, patch: call, delete: call } as never;
  };
  const dispatcher = new OfflineActionsDispatcher(apiOf('user'), apiOf('app'), () => user.id, phone, {
    log() {},
  });
  const sent = () => send.mock.calls.map(([endpoint]) => endpoint);
  return { dispatcher, phone, user, send, sent };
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
  expect(before.sent()).toEqual([]);

  const after = setUp(before.phone);
  expect(await after.dispatcher.initQueueFromStorage()).toBe(3);
  expect(after.sent()).toEqual([]);
  after.dispatcher.start();
  await jest.runAllTimersAsync();
  expect(after.sent()).toEqual(['user one', 'app two', 'user three']);
  expect(after.phone.queue()).toEqual([]);
});

test('keeps every write in storage until it has succeeded or been dropped', async () => {
  const { dispatcher, phone, send, sent } = setUp();
  let storedWhenSent: unknown;
  let answer = () => {};
  send.mockImplementationOnce(() => {
    storedWhenSent = phone.endpoints();
    return new Promise<void>((resolve) => (answer = resolve));
  });
  const kept = await dispatcher.keepWhileSending(request('by its caller'));
  dispatcher.start();
  dispatcher.queueAction(request('by the queue'));
  await jest.runAllTimersAsync();
  expect(storedWhenSent).toEqual(['by its caller', 'by the queue']);

  // If the app were closed now, it could not know which of them reached the server.
  dispatcher.queueAction(request('meanwhile'));
  await jest.runAllTimersAsync();
  expect(phone.endpoints()).toEqual(['by its caller', 'by the queue', 'meanwhile']);

  answer();
  await jest.runAllTimersAsync();
  expect(phone.endpoints()).toEqual(['by its caller']);
  kept.forget();
  await jest.runAllTimersAsync();
  expect(phone.endpoints()).toEqual([]);
  expect(sent()).toEqual(['user by the queue', 'user meanwhile']);
});

test('tries a failing write four times with backoff before it sends the next', async () => {
  const { dispatcher, phone, send, sent } = setUp();
  send.mockImplementation(async (endpoint) => {
    if (endpoint.endsWith('bad')) throw transportFailure(null);
  });
  dispatcher.queueAction(request('bad'));
  dispatcher.queueAction(request('good'));
  dispatcher.start();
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
    expect(phone.queue()).toMatchObject([{ retries: tries }, { retries: 0 }]);
  }
  await jest.advanceTimersByTimeAsync(1);
  expect(sent().slice(3)).toEqual(['user bad', 'user good']);
  expect(phone.queue()).toEqual([]);
});

test('drops a write at once when there is no client for it', async () => {
  const phone = createPhone();
  const dispatcher = new OfflineActionsDispatcher(undefined, undefined, () => 'ann', phone, { log() {} });
  dispatcher.queueAction(request('one'));
  dispatcher.start();
  await jest.advanceTimersByTimeAsync(0);
  expect(phone.queue()).toEqual([]);
});

describe('a write by ann', () => {
  const queueOfAnn = async () => {
    const { dispatcher, phone } = setUp();
    dispatcher.queueAction(request('hers'));
    dispatcher.queueAction(request("the app's", ACTION_API_TYPE_CLIENT_APP));
    await jest.runAllTimersAsync();
    return phone;
  };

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

    user.id = 'ann';
    await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce();
    expect(sent().filter((endpoint) => endpoint === 'user hers')).toHaveLength(id === 'bob' ? 0 : 1);
  });

  test('is not sent as another user who signs in between two tries', async () => {
    const { dispatcher, phone, user, send, sent } = setUp();
    send.mockRejectedValue(transportFailure(null));
    dispatcher.queueAction(request('hers'));
    dispatcher.start();
    await jest.advanceTimersByTimeAsync(100);
    user.id = 'bob';
    await jest.runAllTimersAsync();
    expect(sent()).toEqual(['user hers']);
    expect(phone.queue()).toEqual([]);
  });

  test('is not lost when she signs out before its last try', async () => {
    const { dispatcher, phone, user, send, sent } = setUp();
    send.mockRejectedValue(transportFailure(null));
    dispatcher.queueAction(request('hers'));
    dispatcher.start();
    await jest.advanceTimersByTimeAsync(200 + 400);
    user.id = null;
    await jest.runAllTimersAsync();
    expect(sent()).toHaveLength(3);
    expect(phone.endpoints()).toEqual(['hers']);
  });

  test('is sent for any user when an older version stored it without a user id', async () => {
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
    expect(await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce()).toBe(true);
    dispatcher.queueAction(request('one'));
    dispatcher.queueAction(request('two'));
    expect(await dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce()).toBe(false);

    const answers: (() => void)[] = [];
    send.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(undefined))));
    dispatcher.start();
    await jest.advanceTimersByTimeAsync(0);
    const seen = jest.fn();
    void dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce().then(seen);
    dispatcher.queueAction(request('three'));
    answers[0]?.();
    await jest.advanceTimersByTimeAsync(0);
    expect(seen).not.toHaveBeenCalled();
    answers[1]?.();
    await jest.advanceTimersByTimeAsync(0);
    expect(seen).toHaveBeenCalledWith(true);
    expect(sent()).toHaveLength(3);

    const stopped = dispatcher.waitUntilPendingActionsAreProcessedAtLeastOnce();
    dispatcher.stop();
    expect(await stopped).toBe(false);
  });
});

test('never overwrites a queue that it could not read', async () => {
  const { dispatcher, phone } = setUp(createPhone([{ ...request('old'), retries: 0 }]));
  phone.getItem.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'));
  expect(await dispatcher.initQueueFromStorage()).toBe(0);
  dispatcher.queueAction(request('one'));
  await jest.runAllTimersAsync();
  expect(phone.endpoints()).toEqual(['old']);
  dispatcher.queueAction(request('two'));
  await jest.runAllTimersAsync();
  expect(phone.endpoints()).toEqual(['old', 'one', 'two']);
});

test.each(['no JSON', '{}', '[null, {"api":{"method":"constructor","endpoint":"x"},"retries":0}]'])(
  'starts with an empty queue when storage holds %s',
  async (text) => {
    const { dispatcher, phone } = setUp();
    phone.getItem.mockResolvedValue(text);
    expect(await dispatcher.initQueueFromStorage()).toBe(0);
  },
);
