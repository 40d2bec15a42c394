import { applyMiddleware, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { ApiClient } from '@/core/http/ApiClient';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';

import { sendMatchRequestTo } from './matchRequestActions';

test('a request whose response was lost is sent anew, since the other may have refused it meanwhile', async () => {
  const keys = new Set<string | null>();
  const api = new ApiClient(async (_, { headers }) => {
    keys.add(new Headers(headers).get('Idempotency-Key'));
    return new Response(null, { status: 502 });
  });
  const { dispatch }: { dispatch: Dispatch } = createStore(
    () => ({ currentUser: null }),
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  );
  for (let press = 0; press < 2; press++) await dispatch(sendMatchRequestTo('2'));
  expect(keys.size).toBe(2);
});
