/*
 * Checks that categories keep the order of the response and that the last valid list outlives an
 * empty or malformed answer. Only the HTTP get is faked, with one queued response for each call;
 * the cache and the response parsing are real. Both tests share one cache.
 */
import { Cache } from '@/core/cache/Cache';
import type { ApiClient } from '@/core/http/ApiClient';
import { ApiResponse } from '@/core/http/ApiResponse';

import { CategoriesApi } from './CategoriesApi';
import { malformedCategory, serverCategory } from './categoryFixtures';
import type { ServerCategory } from './categoryRecord';

/**
 * Without data the body stays undefined, which a 304 requires: the Response constructor throws if
 * that status has a body.
 */
const response = (status: number, data?: ServerCategory[], etag = 'new') =>
  ApiResponse.fromFetchResponse(
    new Response(data && JSON.stringify({ data }), { status, headers: { ETag: `"${etag}"` } }),
  );

const get = jest.fn();
const cache = new Cache<ServerCategory>('categories');
const api = CategoriesApi.forApi({ get } as unknown as ApiClient, cache);

const orderOfCategories = async () =>
  (await api.get()).establishments.categories.map(({ id, sort_order }) => [id, sort_order]);

test('keeps the order of the last valid list after a 304 or a malformed response', async () => {
  get.mockReturnValueOnce(response(200, [serverCategory(9), serverCategory(3)], 'good'));
  // Id 9 comes first in the response and so gets 1, and id 3 gets 2. Descending ids make the test
  // fail if the list comes back in id order.
  const inOrder = [
    [9, 1],
    [3, 2],
  ];
  expect(await orderOfCategories()).toEqual(inOrder);

  get.mockReturnValueOnce(response(304));
  expect(await orderOfCategories()).toEqual(inOrder);

  get.mockReturnValueOnce(response(200, [malformedCategory(3)]));
  expect(await orderOfCategories()).toEqual(inOrder);
  // The malformed response had the tag "new". Storing that tag beside the old list would let a
  // later 304 confirm a list that was never accepted.
  expect(await cache.getAll()).toMatchObject({ etag: 'good' });
});

test('fails when the first response is malformed', async () => {
  // The first test leaves a valid list behind, so the cache is emptied to leave nothing to fall
  // back on.
  await cache.clear();
  get.mockReturnValueOnce(response(200, [malformedCategory(3)]));
  await expect(api.get()).rejects.toBeDefined();
  expect(await cache.getAll()).toBeUndefined();
});
