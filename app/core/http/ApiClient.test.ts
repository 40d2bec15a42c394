import { waitDelay } from '../time/waitDelay';
import { ApiClient, type SendFunction } from './ApiClient';

const setUp = (response = new Response('{"data":1}')) => {
  const send = jest.fn(async (_url: string, _options: RequestInit) => response);
  return { client: new ApiClient(send), options: () => send.mock.calls[0]?.[1], send };
};

test('sends JSON, lets per-request headers override the defaults, and omits headers without a value', async () => {
  const { client, options } = setUp();
  client.authorization = undefined;
  client.headers.set('ACCEPT-language', 'fr');
  client.headers.set('X-Trace', '1');
  client.headers.set('x-trace', '2');
  await client.post('url', { a: 1 }, { Accept: 'text/plain', 'If-None-Match': undefined });
  expect(options()).toEqual({
    method: 'POST',
    body: '{"a":1}',
    signal: expect.any(AbortSignal),
    headers: {
      Accept: 'text/plain',
      'Content-Type': 'application/json',
      'X-Requested-With': 'XMLHttpRequest',
      'Accept-Language': 'fr',
      'X-Trace': '2',
      Connection: 'close',
      'Idempotency-Key': expect.any(String),
    },
  });
});

test.each([
  ['multipart/form-data', new FormData(), undefined],
  ['application/x-www-form-urlencoded', 'a=1', 'application/x-www-form-urlencoded'],
])('sends a %s body unchanged', async (type, body, sentType) => {
  const { client, options } = setUp();
  await client.post('url', body, { 'Content-Type': type });
  expect(options()?.body).toBe(body);
  expect(new Headers(options()?.headers).get('Content-Type')).toBe(sentType ?? null);
});

test.each([
  [200, '{"data":1}', { data: 1 }],
  [201, '', undefined],
  [200, '<html>', undefined],
  [304, null, undefined],
])('resolves for a %i with the body %s', async (status, body, json) => {
  const { client } = setUp(new Response(body, { status, headers: { ETag: '"a"' } }));
  const response = await client.get('url');
  expect(response.json).toEqual(json);
  expect(response.headers.get('etag')).toBe('"a"');
});

test('rejects with any other response, without a retry', async () => {
  const { client, send } = setUp(new Response('<html>', { status: 500 }));
  await expect(client.delete('url')).rejects.toMatchObject({ status: 500, json: undefined });
  expect(send).toHaveBeenCalledTimes(1);
});

test('a download that breaks off is a transport failure', async () => {
  const response = new Response('{"data":');
  jest.spyOn(response, 'text').mockRejectedValue(new Error('terminated'));
  await expect(setUp(response).client.get('url')).rejects.toThrow('Network request failed');
});

test('a read may take as long as parts of it arrive, or of one that began earlier', async () => {
  // Without these two, a stream stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const parts = ['{"data"', ':1', '}'].map((part) => new TextEncoder().encode(part));
  const pull = async (stream: ReadableStreamDefaultController) => {
    await waitDelay(15_000);
    const part = parts.shift();
    if (part) stream.enqueue(part);
    else stream.close();
  };
  const failed: string[] = [];
  const hang = (name: string) =>
    new ApiClient(() => new Promise(() => undefined)).get('url').catch(() => failed.push(name));
  void hang('earlier');
  const download = setUp(new Response(new ReadableStream({ pull }))).client.get('url');
  void hang('later');
  await jest.advanceTimersByTimeAsync(60_000);
  expect((await download).json).toEqual({ data: 1 });
  expect(failed).toEqual(['earlier']);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(failed).toEqual(['earlier', 'later']);
});

test('a write may take as long as it makes progress, and ends when it is cancelled', async () => {
  jest.useFakeTimers();
  const aborted = jest.fn();
  const send = jest.fn<Promise<Response>, Parameters<SendFunction>>(async (_, { signal }, onProgress) => {
    signal?.addEventListener('abort', aborted);
    for (let part = 0; part < 3; part++) await waitDelay(20_000).then(onProgress);
    return new Response('{"data":1}');
  });
  const client = new ApiClient(send);
  const upload = client.post('url');
  await jest.advanceTimersByTimeAsync(60_000);
  expect((await upload).json).toEqual({ data: 1 });

  const discarding = new AbortController();
  const form = { discarded: discarding.signal };
  const discarded = expect(client.post('url', {}, {}, form)).rejects.toThrow('Network request failed');
  discarding.abort();
  await discarded;
  expect(aborted).toHaveBeenCalledTimes(1);

  await expect(client.post('url', {}, {}, form)).rejects.toThrow('Network request failed');
  expect(send).toHaveBeenCalledTimes(2);
});
