/*
 * Drives the real client against a scripted server function and checks three things: when a
 * request is repeated, which idempotency key it carries, and how an expired token is replaced.
 * `setUp` signs in ann and hands each request to the test's `serve` function along with a per-URL
 * count, so a test can answer the first try differently from later ones. Time is faked, so backoff
 * and timeouts pass only when a test advances the clock. A promise that may reject goes through
 * `outcomeOf` before the clock moves, and its result is asserted afterwards.
 */
import { otherTabs } from '@/platform/otherTabs';

import { serializeObjectAsFormData } from '../serialization/serializationHelpers';
import { waitDelay } from '../time/waitDelay';
import { AuthenticatedApiClient } from './AuthenticatedApiClient';
import { ifIsNetworkRequestFailedError } from './transportFailure';

const mockNotify = jest.fn();
// Jest hoists this call above the imports, so the factory may run before `mockNotify` is
// initialised. The arrow function reads the variable only when a report is made, and the `mock`
// prefix is what lets the factory refer to it.
jest.mock('../reporting/errorReportingClient', () => ({
  errorReportingClient: { notify: (...report: unknown[]) => mockNotify(...report) },
}));

const REFRESH = 'refresh';
const tokenOf = (name: string) => ({ access_token: name, refresh_token: `${name}-refresh` });
/**
 * The client looks for 401 and 4010 in the JSON body, so the HTTP status alone would not trigger a
 * refresh.
 */
const expired = () => responseOf(401, { status: 401, code: 4010 });
const responseOf = (status: number, body?: unknown) =>
  new Response(body === undefined ? null : JSON.stringify(body), { status });

type Call = { url: string; authorization?: string; body?: string };

/** Sets up a client that is signed in as ann, and records its requests. */
const setUp = (serve: (call: Call, count: number) => Response | Promise<Response>) => {
  const calls: Call[] = [];
  // Holds one entry per request in sending order, token refreshes included, and null for a request
  // without a key.
  const keys: (string | null)[] = [];
  const client = new AuthenticatedApiClient(REFRESH, async (url, { headers, body }) => {
    keys.push(new Headers(headers).get('Idempotency-Key'));
    const authorization = new Headers(headers).get('authorization') ?? undefined;
    const call = { url, authorization, body: body?.toString() };
    calls.push(call);
    // The call is already recorded here, so the count is 1 for the first request to a URL.
    return serve(call, calls.filter((other) => other.url === url).length);
  });
  // Goes through the setter and thus starts a session. Later tests end that session by assigning
  // bob's token the same way.
  client.authenticationToken = tokenOf('ann');
  const onToken = jest.fn();
  client.onAuthenticationTokenUpdated = onToken;
  const sent = (url: string) => calls.filter((call) => call.url === url);
  return { client, sent, keys, onToken };
};

/** Catches a rejection now, so that the test can assert on it later. */
const outcomeOf = (promise: Promise<unknown>) =>
  promise.then(
    () => 'succeeded',
    (failure: unknown) => failure,
  );

/**
 * Rejects instead of responding, which the client treats as a transport failure and retries. A 502
 * is a response and is not retried.
 */
const unreachable = () => Promise.reject(new Error('fetch failed: host unreachable'));
/**
 * Plays a server on which one token is valid. Any other token counts as expired, and a refresh
 * always yields ann2.
 */
const onlyFor = (authorization: string) => (call: Call) =>
  call.url === REFRESH
    ? responseOf(200, { data: tokenOf('ann2') })
    : call.authorization === authorization
      ? responseOf(200, {})
      : expired();

beforeEach(() => {
  // The fixed start time also covers code that compares dates, and the later advances move that
  // date along with the timers.
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  mockNotify.mockClear();
});

describe('a request without a response', () => {
  test('is sent four times with backoff, then fails with the same error on every platform', async () => {
    const { client, sent } = setUp(unreachable);
    const outcome = outcomeOf(client.post('save', { a: 1 }));
    // Each row advances the clock by `wait` and then expects `sends` requests in total. The pauses
    // are 1000, 2000 and 4000 ms, so 999 ms still shows one request and one more millisecond shows
    // the second. The fourth failure reaches the retry limit and is passed on.
    for (const [wait, sends] of [
      [0, 1],
      [999, 1],
      [1, 2],
      [2000, 3],
      [3999, 3],
      [1, 4],
    ] as const) {
      await jest.advanceTimersByTimeAsync(wait);
      expect(sent('save')).toHaveLength(sends);
    }
    const failure = await outcome;
    expect(ifIsNetworkRequestFailedError(failure)).toBe(true);
    expect(failure).toHaveProperty('cause.message', 'fetch failed: host unreachable');
  });

  test('times out after 20 seconds for a read and 30 for a write, retries included', async () => {
    // The first try fails after 10 s, the second starts at 11 s and never settles. The read still
    // ends at 20 s and the write at 30 s, which shows that one time limit spans the tries. A fresh
    // limit for the second try would end the read at 31 s.
    const { client, sent } = setUp((_, count) =>
      count === 1 ? waitDelay(10_000).then(unreachable) : new Promise(() => undefined),
    );
    const reading = outcomeOf(client.get('read'));
    const writing = outcomeOf(client.post('save'));
    await jest.advanceTimersByTimeAsync(20_000);
    expect(ifIsNetworkRequestFailedError(await reading)).toBe(true);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(ifIsNetworkRequestFailedError(await writing)).toBe(true);
    expect([sent('read').length, sent('save').length]).toEqual([2, 2]);
  });

  test('is not retried once another user has signed in', async () => {
    const { client, sent } = setUp(unreachable);
    const outcome = outcomeOf(client.post('save'));
    // Bob signs in halfway through the 1000 ms pause before the first retry. The client compares
    // sessions after the pause and gives up with the original failure.
    await jest.advanceTimersByTimeAsync(500);
    client.authenticationToken = tokenOf('bob');
    await jest.runAllTimersAsync();
    expect(ifIsNetworkRequestFailedError(await outcome)).toBe(true);
    expect(sent('save').map((call) => call.authorization)).toEqual(['Bearer ann']);
  });
});

describe('the key of a write', () => {
  // A body containing "lost" gets a 502, which leaves open whether the server has handled the
  // write.
  const answer = ({ body }: { body?: string }) => responseOf(body?.includes('lost') ? 502 : 200, {});
  const photo = (uri: string) => ({ uri, name: 'a.jpg', type: 'image/jpeg' });
  // The random slug makes two forms differ even when they hold the same photo, yet the row for the
  // same photo expects one key.
  const formOf = (uri: string) => serializeObjectAsFormData({ slug: Math.random(), images: [photo(uri)] });

  /** Checks out in another tab of the same browser. */
  const checkOutElsewhere = (client: AuthenticatedApiClient) => {
    const tabs: ((message: never) => void)[] = [];
    // Stands in for the browser channel: a message reaches every joined client except its sender.
    // The spy must be in place before either client joins, and the first client must have joined
    // before the second one posts.
    jest.spyOn(otherTabs, 'join').mockImplementation((_channel, onMessage) => {
      tabs.push(onMessage);
      return (message) => tabs.forEach((receive) => receive !== onMessage && receive(message as never));
    });
    client.followOtherTabs();
    return setUp(answer).client.followOtherTabs().post('visits/check_out');
  };

  test('stays the same through retries and a token refresh', async () => {
    const { client, keys } = setUp((call, count) =>
      call.url === 'save' && count === 1 ? unreachable() : onlyFor('Bearer ann2')(call),
    );
    const outcome = outcomeOf(client.post('save'));
    await jest.runAllTimersAsync();
    expect(await outcome).toBe('succeeded');
    // The first try finds no connection, the retry is refused because ann's token has expired,
    // then come the refresh and the final try with ann2. The three tries share a key, while the
    // refresh has one of its own.
    const [first, retry, refresh, last] = keys;
    expect([retry, last, keys.length]).toEqual([first, first, 4]);
    expect(new Set([null, first, refresh]).size).toBe(3);
  });

  // The boolean says whether the repeated check-in must reuse the key of the lost one. The
  // function is what happens in between, and the two optional bodies default to the same `{ place:
  // 1 }`.
  test.each<[string, boolean, (client: AuthenticatedApiClient) => unknown, unknown?, unknown?]>([
    ['the same content', true, () => undefined],
    ['the same photo', true, () => undefined, formOf('blob:1'), formOf('blob:1')],
    ['another photo', false, () => undefined, formOf('blob:1'), formOf('blob:2')],
    ['the same content after unrelated writes', true, (client) => client.patch('visits/like')],
    ['what has been liked meanwhile', true, (client) => client.patch('visits/check_in/7/like')],
    ['what another verb has undone', false, (client) => client.post('visits/check_out')],
    [
      'what has perhaps been undone',
      false,
      (client) => outcomeOf(client.post('visits/check_out', { response: 'lost' })),
    ],
    ['what another browser tab has undone', false, checkOutElsewhere],
    ['what other content has replaced', false, (client) => client.post('visits/check_in', { place: 2 })],
    ['what has been edited', false, (client) => client.post('visits/check_in/7', { place: 2 })],
    ['what has been deleted', false, (client) => client.delete('visits/check_in/7')],
    ['the same content a day later', false, () => jest.advanceTimersByTimeAsync(24 * 3600_000)],
    ['the same content as another user', false, (client) => (client.authenticationToken = tokenOf('bob'))],
  ])(
    'after a lost response, %s is sent again with the same key: %s',
    async (_, isSame, change, first = { place: 1 }, second = first) => {
      let serve: typeof answer = () => responseOf(502);
      // The wrapper looks up `serve` on every call, so the reassignment below takes effect on a
      // client that already exists.
      const { client, keys } = setUp((call) => serve(call));
      await outcomeOf(client.post('visits/check_in', first));
      serve = answer;
      await change(client);
      await client.post('visits/check_in', second);
      // The check-in before this one was answered, so its key is used up and identical content now
      // counts as a new write.
      await client.post('visits/check_in', second);
      // Counted from the end, because some of the changes send requests of their own.
      expect(keys.at(-2) === keys[0]).toBe(isSame);
      expect(keys.at(-1)).not.toBe(keys.at(-2));
    },
  );
});

test('what a form sends again unchanged keeps its key, and the same content from the next form gets a new one', async () => {
  const { client, keys } = setUp(({ body }) => responseOf(body?.includes('Goal') ? 502 : 200));
  // The forms are told apart by object identity alone, so two empty objects are enough.
  const [first, second] = [{}, {}];
  const send = (body: string, form = first) => outcomeOf(client.post('posts', { body }, {}, form));
  await send('Goal!');
  await send('Half-time', second);
  await send('Goal!');
  await send('Goal!', second);
  const [lost, other, repeated, anew] = keys;
  expect(repeated).toBe(lost);
  expect(new Set([lost, other, anew]).size).toBe(3);
});

test('a deletion that finds nothing left is done when an earlier try may have succeeded', async () => {
  // The answers are 404, 504 and 404. The first 404 is an error, since no earlier deletion could
  // have succeeded. After the 504 one might have, so the same 404 then counts as success.
  const { client } = setUp((_, count) => (count === 2 ? responseOf(504) : responseOf(404)));
  expect(await outcomeOf(client.delete('post'))).toHaveProperty('status', 404);
  expect(await outcomeOf(client.delete('post'))).toHaveProperty('status', 504);
  expect(await outcomeOf(client.delete('post'))).toBe('succeeded');
});

describe('an expired token', () => {
  test('is refreshed once for all concurrent requests, whether they fail early or late', async () => {
    let respondLate = (_: Response) => {};
    const serve = onlyFor('Bearer ann2');
    const { client, sent, onToken } = setUp((call, count) =>
      call.url === 'late' && count === 1 ? new Promise((resolve) => (respondLate = resolve)) : serve(call),
    );
    const late = client.get('late');
    await Promise.all([client.get('one'), client.post('two', { b: 2 }), client.get('three')]);
    // The shared refresh is over by now, so joining it can't prevent a second one. The client
    // notices that the request left with ann's token while it now holds ann2's, and just sends it
    // again.
    respondLate(expired());
    await late;

    expect(sent(REFRESH)).toEqual([
      { url: REFRESH, authorization: 'Bearer ann', body: '{"refresh_token":"ann-refresh"}' },
    ]);
    expect(sent('two')).toEqual([
      { url: 'two', authorization: 'Bearer ann', body: '{"b":2}' },
      { url: 'two', authorization: 'Bearer ann2', body: '{"b":2}' },
    ]);
    expect(onToken.mock.calls).toEqual([[tokenOf('ann2')]]);
  });

  test('is refreshed again when the new one expires too', async () => {
    let valid = 'ann2';
    const { client, sent } = setUp((call) => {
      if (call.url === REFRESH) return responseOf(200, { data: tokenOf(valid) });
      return call.authorization === `Bearer ${valid}` ? responseOf(200, {}) : expired();
    });
    await client.get('read');
    // The server now refuses ann2. The second refresh must present the refresh token that came
    // with ann2, not the one from sign-in.
    valid = 'ann3';
    await client.get('read');
    expect(sent(REFRESH).map(({ body }) => body)).toEqual([
      '{"refresh_token":"ann-refresh"}',
      '{"refresh_token":"ann2-refresh"}',
    ]);
  });

  test('is refreshed anew after a refresh that got no response for 30 seconds', async () => {
    const serve = onlyFor('Bearer ann2');
    const { client } = setUp((call, count) =>
      call.url === REFRESH && count === 1 ? new Promise(() => undefined) : serve(call),
    );
    const outcome = outcomeOf(client.get('read'));
    // The timeout aborts the hanging refresh, which also rules out its retries and clears the
    // shared promise. Otherwise the next read would wait for the stuck refresh instead of starting
    // its own.
    await jest.advanceTimersByTimeAsync(30_000);
    expect(ifIsNetworkRequestFailedError(await outcome)).toBe(true);
    expect((await client.get('read')).status).toBe(200);
  });

  test('is refreshed after a transport failure too, but never twice for one request', async () => {
    const { client, sent } = setUp((call, count) => {
      if (call.url === REFRESH) return responseOf(200, { data: tokenOf('ann2') });
      return count === 1 ? unreachable() : expired();
    });
    const outcome = outcomeOf(client.get('read'));
    await jest.runAllTimersAsync();
    expect(await outcome).toMatchObject({ status: 401, json: { code: 4010 } });
    // The three reads are the one without a connection, its retry, which is refused and leads to
    // the refresh, and the one after the refresh. That last one may not refresh again, so its 401
    // is passed on.
    expect(sent('read')).toHaveLength(3);
    expect(sent(REFRESH)).toHaveLength(1);
  });

  test("signs out once when the server rejects the refresh, and the logout's own request starts no new refresh", async () => {
    const { client, sent, onToken } = setUp((call) =>
      call.url === REFRESH ? responseOf(400, { a: 1 }) : expired(),
    );
    let logout: Promise<unknown> | undefined;
    // The client drops the token before it calls this, so the refused logout request finds no
    // token to refresh and fails with its own 401.
    onToken.mockImplementation(() => {
      logout = outcomeOf(client.patch('dissociate'));
    });
    const outcomes = await Promise.all([outcomeOf(client.get('one')), outcomeOf(client.get('two'))]);
    expect(outcomes).toMatchObject([{ status: 401 }, { status: 401 }]);
    expect(await logout).toMatchObject({ status: 401 });
    // The empty argument list is the signal that the user must sign in again.
    expect(onToken.mock.calls).toEqual([[]]);
    expect(sent(REFRESH)).toHaveLength(1);

    expect(mockNotify).toHaveBeenCalledTimes(1);
    // The second argument is a callback that fills in the report, so the test runs it on a stub to
    // see what would be sent.
    const [error, fill] = mockNotify.mock.calls[0];
    const report = { context: '', addMetadata: jest.fn() };
    fill(report);
    expect(error.message).toBe("Can't refresh token");
    expect(report.context).toBe('Refresh Token Error');
    expect(report.addMetadata).toHaveBeenCalledWith('data', { refresing_retry_count: 0, response: { a: 1 } });
  });

  // The columns after the answer are the refreshes sent, the milliseconds needed and the failure
  // the caller sees. Without a connection two retry loops nest, and the inner one starts at the
  // outer one's count: 4 + 3 + 2 + 1 = 10 requests. The pauses are 7 + 6 + 4 s inside and 1 + 2 +
  // 4 s between the rounds, 24 s together.
  test.each([
    ['no connection', unreachable, 10, 24_000, { message: 'Network request failed' }],
    ['a gateway error', () => responseOf(503, {}), 1, 0, { status: 503 }],
    ['a server error', () => responseOf(500, {}), 1, 0, { status: 500 }],
    ['a rate limit', () => responseOf(429, {}), 1, 0, { status: 429 }],
    ['a captive portal page', () => new Response('<html>'), 1, 0, { name: 'Error' }],
  ])(
    'keeps the user signed in when the refresh gets %s',
    async (_, refresh, refreshes, duration, failure) => {
      const { client, sent, onToken } = setUp((call) => (call.url === REFRESH ? refresh() : expired()));
      const outcome = outcomeOf(client.get('read'));
      await jest.advanceTimersByTimeAsync(duration);
      // The caller gets the failure of the refresh rather than the 401 that led to it.
      expect(await outcome).toMatchObject(failure);
      expect(sent(REFRESH)).toHaveLength(refreshes);
      expect(client.authenticationToken).toEqual(tokenOf('ann'));
      expect(onToken).not.toHaveBeenCalled();
      expect(mockNotify).toHaveBeenCalledTimes(1);
    },
  );

  test.each([
    ['a new token', () => responseOf(200, { data: tokenOf('ann2') })],
    ['a refusal', () => responseOf(401, {})],
  ])('ignores %s once another user has signed in', async (_, refresh) => {
    let respondToRefresh = () => {};
    const { client, sent, onToken } = setUp((call) =>
      call.url === REFRESH
        ? new Promise<Response>((resolve) => (respondToRefresh = () => resolve(refresh())))
        : expired(),
    );
    const outcome = outcomeOf(client.post('save'));
    // Lets the 401 arrive and the refresh go out without moving the clock. Before that,
    // `respondToRefresh` still does nothing.
    await jest.advanceTimersByTimeAsync(0);
    client.authenticationToken = tokenOf('bob');
    respondToRefresh();
    // The refresh belongs to ann's ended session, so its result is dropped and the write fails
    // with its first 401. Sending it again would post ann's content as bob.
    expect(await outcome).toMatchObject({ status: 401 });
    expect(client.authorization).toBe('Bearer bob');
    expect(sent('save')).toHaveLength(1);
    expect(onToken).not.toHaveBeenCalled();
  });

  test.each([
    ['another code', responseOf(401, { status: 401, code: 1 }), REFRESH, true],
    ['no body', responseOf(401), REFRESH, true],
    ['a client that never refreshes', expired(), undefined, true],
    ['a client without a token', expired(), REFRESH, false],
  ])('is not refreshed for %s', async (_, refusal, refreshURL, hasToken) => {
    const send = jest.fn(async () => refusal);
    // Built without `setUp`, which always passes a refresh URL and signs in ann. The table creates
    // each response once, and a body can be read only once, which suffices because a single
    // request is expected.
    const client = new AuthenticatedApiClient(refreshURL, send);
    if (hasToken) client.authenticationToken = tokenOf('ann');
    await expect(client.get('read')).rejects.toHaveProperty('status', 401);
    expect(send).toHaveBeenCalledTimes(1);
  });
});
