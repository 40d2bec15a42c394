/*
 * These tests run a real Redux store and a `Persistor` against in-memory device stores, and judge
 * the result by the next launch or by the raw entries. `device` stands for one installation:
 * `beforeEach` replaces it, and each call of `launch` within a test acts as another start of the
 * app on the same data. The usual path is to launch, dispatch, `flush`, perhaps spoil the stored
 * data, and launch again. Timers are fake, so delayed writes, retries and time limits pass only
 * when a test advances the clock.
 */
import { List, Map, OrderedMap, OrderedSet, Record, Set } from 'immutable';
import { applyMiddleware, combineReducers, createStore } from 'redux';

import type { AnyAction as Action, Dispatch } from '../actions';
import { likeInitial } from './likeInitial';
import { mapInChunks } from './mapInChunks';
import { mapLike } from './mapLike';
import { createMemoryStores } from './memoryStores';
import { persistFirst } from './persistFirst';
import { Persistor, restorable } from './Persistor';
import { sliceWithSecret } from './sliceWithSecret';
import type { StorageConfig } from './StateStorage';
import { wholeSlice } from './wholeSlice';

/**
 * It has to be listed in `guide.records`, as must every `Record` type that a persisted slice
 * contains.
 */
const Page = Record({ ids: List<number>(), total: 0 }, 'Page');

type Items = Map<number, unknown>;
type User = { id: number; token?: string } | null;

/**
 * The open part holds just the id, and the secret part holds the whole user. `join` accepts a
 * secret only for the same id: an open `{ id: 1 }` with a secret of id 2 gives null, so nobody is
 * signed in.
 */
const userWithToken = sliceWithSecret<User, User, { id: number; token?: string }>({
  split: (user) => ({ open: user && { id: user.id }, secret: user }),
  join: (user, secret) => (user && secret?.id === user.id ? secret : null),
});

const root: StorageConfig = {
  name: 'root',
  slices: { user: userWithToken, settings: wholeSlice },
};
/**
 * `within` names the key of the state, while `name` prefixes the storage keys. Here both are
 * `guide`, so the first chunk of `items` is stored as `guide.items.0`.
 */
const guide: StorageConfig = {
  name: 'guide',
  within: 'guide',
  slices: { items: mapInChunks, shown: wholeSlice },
  records: [Page],
};

/**
 * The action's type is the name of the slice, and its payload becomes the new state. Any other
 * action returns the same reference, which is how the persistor recognises an unchanged slice.
 */
const slice =
  <State>(name: string, initial: State) =>
  (state = initial, { type, payload }: Action): State =>
    type === name ? (payload as State) : state;

/**
 * `notKept` appears in neither storage, so it shows what happens to state that is not persisted.
 */
const reducer = combineReducers({
  user: slice<User>('user', null),
  settings: slice<unknown>('settings', 'initial'),
  notKept: slice<unknown>('notKept', 'initial'),
  guide: combineReducers({ items: slice<Items>('items', Map()), shown: slice('shown', List<unknown>()) }),
});

type MemoryStores = ReturnType<typeof createMemoryStores>;

/**
 * It returns before anything is restored, and large storages stay unread until `restoreAll`. The
 * persistor gets the plain reducer and the store the wrapped one, since only the store has to
 * merge restored slices.
 */
const launch = (device: MemoryStores, storages = [root, guide]) => {
  const report = jest.fn();
  // An object holds the listener because `start` registers it last, after callers may have taken
  // `background` out of the result. Until then `enter` does nothing.
  const background: { enter: () => void } = { enter: () => undefined };
  const onBackground = (listener: () => void) => void (background.enter = listener);
  const persistor = new Persistor({ reducer, device, storages, report, onBackground });
  const store = createStore(restorable(reducer), applyMiddleware(persistor.middleware));
  const started = persistor.start(store);
  const set = (type: string, payload: unknown) => store.dispatch({ type, payload });
  return { persistor, store, set, report, background, started, getState: store.getState };
};

/** Creates a store and waits until its state is restored. */
const launched = async (...parameters: Parameters<typeof launch>) => {
  const app = launch(...parameters);
  // Awaiting this here could block for good: a read that is retried after a delay needs the clock,
  // which only the next line moves.
  void app.persistor.restoreAll();
  await jest.advanceTimersByTimeAsync(10_000);
  await app.started;
  return app;
};

/**
 * Sixteen of these records make a chunk of about 16 × 3,700 = 59,200 characters, plus their
 * encoding.
 */
const itemsUpTo = (count: number): Items =>
  Map(Array.from({ length: count }, (_, id) => [id, { id, rating: 3, text: 'x'.repeat(3700) }] as const));

let device: MemoryStores;

beforeEach(() => {
  jest.useFakeTimers();
  device = createMemoryStores();
});

test('every supported type of value survives a round trip', async () => {
  // These are values that plain JSON or the entry's format would lose: the keys 12 and '12' side
  // by side, an order that is not sorted, undefined, NaN, a key that looks like the encoding's own
  // `@` tag, and a line break, although line breaks separate the slices of an entry.
  const value = {
    map: Map<unknown, unknown>([[12, 'by number'], ['12', undefined]]), // prettier-ignore
    pages: OrderedMap([['z', Page({ ids: List([3, 1]), total: 2 })], ['a', Page()]]), // prettier-ignore
    sets: [Set([1]), OrderedSet([9, 2, 5])],
    plain: {
      date: new Date(Date.UTC(2024, 1, 29)),
      none: undefined,
      null: null,
      numbers: [NaN, -Infinity, 0.1],
    },
    '@': 'Map',
    lines: 'one\ntwo',
  };
  const first = await launched(device);
  first.set('shown', List([value]));
  first.set('items', Map([[7, { at: new Date(5) }]]));
  first.set('notKept', 'changed');
  await first.persistor.flush();

  const { getState, report } = await launched(device);
  // `toStrictEqual` also notices a missing `none: undefined`, which `toEqual` would let pass.
  expect(getState().guide.shown.first()).toStrictEqual(value);
  expect(getState().guide.items.get(7)).toStrictEqual({ at: new Date(5) });
  expect(getState().notKept).toBe('initial');
  expect(report).not.toHaveBeenCalled();
});

test('a large storage is restored on demand, and actions wait for it, in order', async () => {
  const first = await launched(device);
  first.set('settings', 'of the last start');
  first.set('items', itemsUpTo(2));
  await first.persistor.flush();

  const { set, getState, store, persistor } = launch(device, [root, { ...guide, isLarge: true }]);
  const seen: unknown[] = [];
  store.subscribe(() => seen.push([getState().settings, getState().guide.items.size]));
  const onReady = jest.fn();
  void persistor.sessionRestored.then(onReady);
  // Both actions are dispatched before any restore has finished, so the middleware defers them.
  set('settings', 'first');
  set('settings', 'second');

  await jest.advanceTimersByTimeAsync(60_000);
  // A minute without `restoreAll` brings back the small storage only. The one notification is that
  // restore, and neither deferred action has run.
  expect(seen).toEqual([['of the last start', 0]]);
  expect(onReady).toHaveBeenCalledTimes(1);
  // The deferred actions wait for the same promise and were attached to it earlier, so both have
  // run when this line continues.
  await persistor.restoreAll();
  expect(seen.slice(1)).toEqual([
    ['of the last start', 2],
    ['first', 2],
    ['second', 2],
  ]);
});

describe('a change writes', () => {
  test('only the chunk of the changed record, and nothing when nothing has changed', async () => {
    const { set, persistor } = await launched(device);
    const writesAfter = async (type: string, payload: unknown) => {
      // The array is emptied in place and returned itself, so a result is valid only until the
      // next call.
      device.writes.length = 0;
      set(type, payload);
      await persistor.flush();
      return device.writes;
    };
    const items = itemsUpTo(1000);
    await writesAfter('items', items);

    const rated = items.set(432, { id: 432, rating: 5, text: 'x'.repeat(3700) });
    // Record 432 lies in one of 63 chunks. The line of `items` in the `guide` entry stays the
    // same, so that entry is not written either.
    const [write, ...others] = await writesAfter('items', rated);
    expect(others).toEqual([]);
    expect(write?.[1]).toBeLessThan(70_000);

    expect(await writesAfter('notKept', 'changed')).toEqual([]);
    // The copy is a new object with equal content. It fails the comparison by reference, and only
    // comparing the encoded texts avoids a write.
    expect(await writesAfter('items', rated.set(1, Object.assign({}, items.get(1))))).toEqual([]);

    // This leaves the 200 multiples of 5 and adds one record, so a single change removes, keeps
    // and places records.
    const fewer = rated.filter((_, id) => id % 5 === 0).set(9999, 'new');
    await writesAfter('items', fewer);
    expect((await launched(device)).getState().guide.items.toJS()).toEqual(fewer.toJS());

    await writesAfter('items', Map());
    // Emptied chunks are removed from the device, not stored as empty lists. There is no `root`
    // entry because its slices never left their initial values.
    expect([...device.entries.keys()]).toEqual(['guide']);
  });

  test('after a short delay, and at once when the app goes to the background', async () => {
    const { set, background } = await launched(device);
    set('settings', 'a');
    set('settings', 'b');
    await jest.advanceTimersByTimeAsync(1_000);
    expect(device.writes).toHaveLength(1);

    set('settings', 'c');
    background.enter();
    // Advancing by zero runs pending promises but not the delay of an ordinary write, so only the
    // background listener can have stored this.
    await jest.advanceTimersByTimeAsync(0);
    expect(device.entries.get('root')).toContain('"c"');
  });
});

describe('an action that is persisted first', () => {
  const signOut = { type: 'user', payload: null } as unknown as Parameters<typeof persistFirst>[0];

  /** Signs a user in, and then out while storage is still busy with another write. */
  const signOutDuringWrite = async () => {
    const { setItem } = device.keyValueStore;
    let turn = Promise.resolve();
    let finishWrite = () => {};
    // `turn` is read at each call, so replacing it later holds up the writes that start from then
    // on.
    device.keyValueStore.setItem = (key, text) => turn.then(() => setItem(key, text));
    const app = await launched(device);
    app.set('user', { id: 1, token: 'secret' });
    await app.persistor.flush();
    turn = new Promise((resolve) => (finishWrite = resolve));
    app.set('settings', 'changed');
    // It is not awaited, because this write can't end before `finishWrite` is called.
    void app.persistor.flush();
    const signedOut = persistFirst(signOut)(app.store.dispatch as Dispatch, app.getState, {} as never);
    // One second is half of the longest wait for a write ahead, so the sign-out is still pending
    // when this returns.
    await jest.advanceTimersByTimeAsync(1_000);
    return { ...app, finishWrite, signedOut };
  };

  test('reaches the reducers once its result is stored, which no other write undoes', async () => {
    const { getState, set, persistor, finishWrite, signedOut } = await signOutDuringWrite();
    expect(getState().user).toMatchObject({ token: 'secret' });
    // This write is requested while the sign-out is pending. It must include the sign-out's
    // result, or it would store the user again.
    set('settings', 'changed again');
    void persistor.flush();
    finishWrite();
    await signedOut;
    expect(getState().user).toBeNull();
    expect(device.secrets.size).toBe(0);
    expect((await launched(device)).getState()).toMatchObject({ user: null, settings: 'changed again' });
  });

  test('does not wait long for storage that hangs', async () => {
    const { getState } = await signOutDuringWrite();
    // With the second from the helper this reaches the limit of 2,000 ms. `finishWrite` is never
    // called, yet the sign-out goes through.
    await jest.advanceTimersByTimeAsync(1_000);
    expect(getState().user).toBeNull();
  });
});

describe('a token', () => {
  test('is stored only in the secret store, and is restored with its user', async () => {
    const { set, persistor } = await launched(device);
    set('user', { id: 1, token: 'secret' });
    await persistor.flush();
    expect([...device.entries.values()].join()).not.toContain('secret');
    expect((await launched(device)).getState().user).toEqual({ id: 1, token: 'secret' });

    set('user', null);
    await persistor.flush();
    expect(device.secrets.size).toBe(0);
  });

  // Each `spoil` runs between two launches and touches the secret alone, so `settings` must
  // survive. Unlike an unreadable entry, an unreadable secret still leaves the storage writable.
  test.each([
    ['of another user', () => device.secrets.set('root.user', '{"id":2,"token":"theirs"}')],
    ['that is corrupt', () => device.secrets.set('root.user', '{"id":1,"tok')],
    [
      'that can no longer be decrypted',
      () => (device.secretStore.getItem = () => Promise.reject(new Error())),
    ],
  ])('%s leaves nobody signed in, and the next token is persisted', async (_, spoil) => {
    const first = await launched(device);
    first.set('user', { id: 1, token: 'mine' });
    first.set('settings', 'kept');
    await first.persistor.flush();
    spoil();

    const { getState, set, persistor } = await launched(device);
    expect(getState()).toMatchObject({ user: null, settings: 'kept' });
    set('user', { id: 3, token: 'next' });
    await persistor.flush();
    expect(device.secrets.get('root.user')).toContain('next');
  });
});

describe('failing storage', () => {
  test('is read again, and is not overwritten while it is unreadable', async () => {
    const first = await launched(device);
    first.set('settings', 'good copy');
    await first.persistor.flush();
    const { getItem } = device.keyValueStore;

    device.keyValueStore.getItem = jest.fn(getItem).mockRejectedValueOnce(new Error('busy'));
    expect((await launched(device)).getState().settings).toBe('good copy');

    // Now every read fails, so the persistor creates no writer for `root`, and the flush below has
    // nothing to write with.
    device.keyValueStore.getItem = () => Promise.reject(new Error('broken'));
    const { getState, set, persistor, report } = await launched(device, [root]);
    expect(getState().settings).toBe('initial');
    expect(report).toHaveBeenCalledTimes(1);
    set('settings', 'new');
    await persistor.flush();
    expect(device.entries.get('root')).toContain('good copy');
  });

  test('gets a failed write again, and the failure is reported once', async () => {
    const { setItem } = device.keyValueStore;
    let isFull = true;
    // Only keys of `guide` fail, its chunks included. Each storage has its own writer, so `root`
    // is still written.
    device.keyValueStore.setItem = (key, text) =>
      isFull && key.startsWith('guide') ? Promise.reject(new Error('full')) : setItem(key, text);
    const { set, report } = await launched(device);
    set('items', itemsUpTo(20));
    set('settings', 'not held up');
    await jest.advanceTimersByTimeAsync(600_000);
    expect(report).toHaveBeenCalledTimes(1);
    expect(device.entries.get('root')).toContain('not held up');

    isFull = false;
    await jest.advanceTimersByTimeAsync(60_000);
    expect((await launched(device)).getState().guide.items.size).toBe(20);
  });
});

describe('corrupt data', () => {
  // The version line is checked first, which rejects 'not ours' as a whole. The last two have a
  // valid version, but a value that is cut off or has an unknown tag.
  test.each(['', 'not ours', '0\nsettings {"cut o', '0\nsettings {"@":"Gone","of":1}'])(
    'is left in storage until new state replaces it: %j',
    async (damaged) => {
      device.entries.set('root', damaged);
      const { getState, set, background, persistor, report } = await launched(device);
      expect(getState().settings).toBe('initial');
      expect(report).toHaveBeenCalledTimes(1);
      background.enter();
      await jest.advanceTimersByTimeAsync(1_000);
      expect(device.entries.get('root')).toBe(damaged);

      set('settings', 'new');
      await persistor.flush();
      expect((await launched(device)).getState().settings).toBe('new');
    },
  );

  test('includes a value of another type than its slice has, which would break whatever reads it', async () => {
    device.entries.set('guide', '0\nitems {}\nshown {"a":1}');
    const { items, shown } = (await launched(device)).getState().guide;
    expect([items, shown]).toEqual([Map(), List()]);
  });

  test('includes entries of a map that lack a part of its example', async () => {
    // Only record 1 matches the example `{ at: [{}] }`: 2 is null, 3 lacks `at`, and 4 has null
    // where the list should hold an object.
    const entries = '[[1,{"at":[{}]}],[2,null],[3,{}],[4,{"at":[null]}]]';
    device.entries.set('guide', `0\nitems {"@":"Map","of":${entries}}`);
    const { getState } = await launched(device, [{ ...guide, slices: { items: mapLike({ at: [{}] }) } }]);
    expect(getState().guide.items).toEqual(Map([[1, { at: [{}] }]]));
  });

  test('loses only the chunk or the slice that it is in', async () => {
    const first = await launched(device);
    first.set('items', itemsUpTo(40));
    first.set('shown', List([1]));
    await first.persistor.flush();
    device.entries.set('guide.items.0', '[[0,{');
    const { getState } = await launched(device);
    // Forty records fill chunks of 16, 16 and 8, so losing the first leaves 24.
    expect(getState().guide.items.size).toBe(24);
    expect(getState().guide.shown).toEqual(List([1]));
  });
});

test('a field that was added to a slice has its initial value in an existing installation', () => {
  expect(likeInitial({ push: false }, { push: true, mail: true })).toEqual({ push: false, mail: true });
});

describe('a new version', () => {
  // Each migration appends its own number, so a wrong order or a second run would show in the
  // value.
  const migrations = {
    2: ({ settings }: { settings?: unknown }) => ({ settings: `${settings}, 2` }),
    3: ({ settings }: { settings?: unknown }) => ({ settings: `${settings}, 3` }),
  };

  test('runs each migration once', async () => {
    device.entries.set('root', '1\nsettings "1"');
    for (const start of ['first', 'second']) {
      const { getState } = await launched(device, [{ ...root, version: 3, migrations }]);
      // The name of the launch is part of the comparison so that a failure tells which one it was.
      expect([start, getState().settings]).toEqual([start, '1, 2, 3']);
    }
    expect(device.entries.get('root')).toBe('3\nsettings "1, 2, 3"');
  });

  test('moves the value of a renamed slice', async () => {
    // `former` must stay among the slices, because only lines of configured slices are read and
    // handed to a migration.
    device.entries.set('root', '0\nformer "kept"');
    const renaming = {
      ...root,
      slices: { ...root.slices, former: wholeSlice },
      version: 1,
      migrations: { 1: ({ former, ...others }: { former?: unknown }) => ({ ...others, settings: former }) },
    };
    for (const start of ['first', 'second'])
      expect([start, (await launched(device, [renaming])).getState().settings]).toEqual([start, 'kept']);
  });

  test('starts empty when a migration fails, and stores no old data under the new version', async () => {
    device.entries.set('root', '1\nsettings "old"\nuser null');
    const fail = () => {
      throw new Error('unexpected');
    };
    const { getState, set, persistor } = await launched(device, [
      { ...root, version: 2, migrations: { 2: fail } },
    ]);
    expect(getState().settings).toBe('initial');
    expect(device.entries.get('root')).toContain('old');
    set('user', { id: 1, token: 'a' });
    await persistor.flush();
    // The stored version differs from the new one, so no line is taken over from the old entry.
    // The failed migration also cleared the lines in memory, which leaves only the user that was
    // set since.
    expect(device.entries.get('root')).toBe('2\nuser {"id":1}');
  });
});
