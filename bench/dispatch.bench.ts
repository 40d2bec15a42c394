import { createStore } from 'redux';

import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { createAppStore } from '@/frame/createAppStore';
import { rootReducer } from '@/frame/rootReducer';

import { compare } from './harness/compare';

const user = { id: '7', first_name: 'Ada', last_name: 'Martin', email: 'ada@example.com' };
const signIn = setCurrentUser({
  ...user,
  authentication: { access_token: 'a', refresh_token: 'r' },
} as CurrentUserRecord);
const unrelated = { type: 'NOTHING_LISTENS_TO_THIS' } as never;

const plain = createStore(rootReducer);
plain.dispatch(signIn);

const { store, persistor } = createAppStore({
  api: new AuthenticatedApiClient(),
  device: createMemoryStores(),
  onBackground: () => undefined,
});
await persistor.restoreAll();
store.dispatch(signIn);
await persistor.flush();

const unobserved = createAppStore({
  api: new AuthenticatedApiClient(),
  device: createMemoryStores(),
  onBackground: () => undefined,
});
await unobserved.persistor.restoreAll();
unobserved.store.dispatch(signIn);
await unobserved.persistor.flush();
unobserved.authTokenUpdater.stop();
unobserved.languageHeaderUpdater.stop();
unobserved.bugsnagUserUpdater.stop();
unobserved.firebaseUserTracker.stop();

await compare(
  { label: 'A dispatch with the reducers alone', run: () => plain.dispatch(unrelated) },
  { label: 'with the middlewares and the persistence', run: () => unobserved.store.dispatch(unrelated) },
  { label: 'with the four observers, too', run: () => store.dispatch(unrelated) },
);
