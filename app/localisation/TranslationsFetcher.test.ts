/*
 * Runs the fetcher with a real `CacheStorage` and a real `ApiClient`, and replaces only the
 * function that sends requests. The clock is faked before each test, and `setUp` then stores an
 * entry at that moment, so a test makes the entry stale by moving the clock before it calls
 * `fetch`. Most checks look at both the returned texts and what the storage holds afterwards.
 */
import { CacheStorage } from '@/core/cache/CacheStorage';
import { ApiClient } from '@/core/http/ApiClient';

import type { ServerTranslations } from './ServerTranslations';
import { TranslationsFetcher } from './TranslationsFetcher';

const MARCH_1 = new Date('2021-03-01T12:00:00Z');
const SEVEN_DAYS = 7 * 24 * 60 * 60 * 1000;

const stored = { fr: { login_title: 'Entrez' } };

/**
 * `answer` is a function, so that each request would get a new `Response`, because a body can be
 * read only once.
 */
const setUp = async (answer: () => Response, etag?: string) => {
  const send = jest.fn(async (_url: string, _options: RequestInit) => answer());
  const storage = new CacheStorage<ServerTranslations>('translations');
  await storage.set(stored, etag);
  return { send, storage, fetcher: new TranslationsFetcher(new ApiClient(send), storage) };
};

const answerWith = (body: unknown, headers = {}) => new Response(JSON.stringify(body), { headers });

beforeEach(() => jest.useFakeTimers({ now: MARCH_1 }));

test('makes no request for seven days, then revalidates with the ETag', async () => {
  const { fetcher, send, storage } = await setUp(() => new Response(null, { status: 304 }), 'tag');
  // An age of exactly seven days still counts as fresh. One millisecond more, as set below, makes
  // the entry stale.
  jest.setSystemTime(+MARCH_1 + SEVEN_DAYS);
  await expect(fetcher.fetch()).resolves.toEqual(stored);
  expect(send).not.toHaveBeenCalled();

  jest.setSystemTime(+MARCH_1 + SEVEN_DAYS + 1);
  await expect(fetcher.fetch()).resolves.toEqual(stored);
  expect(send.mock.calls[0]?.[1].headers).toMatchObject({ 'If-None-Match': 'tag' });
  // A 304 brings no texts, so data and tag stay, but `savedAt` moves to the current time and
  // another seven days begin.
  expect(await storage.get()).toEqual({ data: stored, etag: 'tag', savedAt: new Date() });
});

test('caches new translations by language with their ETag, and keeps the last of duplicate keys', async () => {
  const { fetcher, send, storage } = await setUp(() =>
    answerWith(
      {
        data: [
          {
            fields: [
              { slug: 'a.b', translations: [{ locale: 'fr', content: ' un ' }] },
              { slug: 'c', translations: [{ locale: 'fr', content: 'deux' }] },
              {
                slug: 'c',
                translations: [
                  { locale: 'en', content: 'two' },
                  { locale: 'fr', content: 'trois' },
                ],
              },
            ],
          },
        ],
      },
      { ETag: 'W/"new"' },
    ),
  );
  jest.setSystemTime(+MARCH_1 + SEVEN_DAYS + 1);
  // For French, `c` comes first as "deux" and then as "trois", and the later one wins. The key
  // `a.b` stays flat, and the spaces around " un " are kept.
  const texts = { fr: { 'a.b': ' un ', c: 'trois' }, en: { c: 'two' } };
  await expect(fetcher.fetch()).resolves.toEqual(texts);
  // The entry was stored without a tag here, so there is nothing to revalidate against.
  expect(send.mock.calls[0]?.[1].headers).not.toHaveProperty('If-None-Match');
  // The tag is stored without its weak prefix and quotes: `W/"new"` becomes `new`.
  expect(await storage.get()).toMatchObject({ data: texts, etag: 'new' });
});

test.each([
  ['without the list', () => answerWith({ data: [] }), { message: 'Invalid translations response.' }],
  ['that is no JSON', () => new Response('<html>'), { message: 'Invalid translations response.' }],
  ['that is an error', () => new Response('', { status: 500 }), { status: 500 }],
])('rejects on a response %s, and leaves the cache unchanged', async (_, answer, failure) => {
  const { fetcher, storage } = await setUp(answer, 'tag');
  jest.setSystemTime(+MARCH_1 + SEVEN_DAYS + 1);
  await expect(fetcher.fetch()).rejects.toMatchObject(failure);
  // `savedAt` is still the old time, so the entry remains stale and the next call asks the server
  // again.
  expect(await storage.get()).toEqual({ data: stored, etag: 'tag', savedAt: MARCH_1 });
});

test('refetches when the cache is unreadable', async () => {
  // An empty list of fields is a valid answer that gives no texts, unlike a missing list, which is
  // rejected.
  const { fetcher, storage } = await setUp(() => answerWith({ data: [{ fields: [] }] }));
  jest.spyOn(storage, 'get').mockRejectedValue(new SyntaxError());
  await expect(fetcher.fetch()).resolves.toEqual({});
});
