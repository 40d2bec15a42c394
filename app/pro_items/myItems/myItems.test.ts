/*
 * Runs the thunks and reducers of own items against a real Redux store in which only the API is
 * mocked. `setUp` loads two approved places; a test then scripts the server's answers, dispatches,
 * and compares the owner's items with the ids in the public store. Several tests hold a response
 * back and release it by hand, to check what happens when reads, writes and a logout overlap. The
 * last test calls a reducer directly, without a store.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { setItemCache } from '@/catalogue/itemsStore/itemsActions';
import { catalogue } from '@/catalogue/state';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Dispatch, Thunk } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { currentUser } from '@/core/user/currentUserReducers';

import { createNotification } from '../followerNotifications/followerNotificationsActions';
import { createItem, updateItem } from '../saving/savingActions';
import { saveItemSection } from '../sections/sectionsActions';
import { SectionTemplate } from '../sections/SectionTemplate';
import { proItems } from '../state';
import { getMyPublishedItem } from './createdItemsSelectors';
import {
  changeMyItemStatus,
  deleteItem,
  fetchMyItem,
  fetchNotPublishedItems,
  syncMyItems,
  updatePublicCopy,
} from './myItemsActions';

const place = (id: number) => ({ id, slug: `place_${id}`, status: 'approved', rating: {}, translations: [] });
/**
 * The null is an entry that can't be parsed. It has to be dropped without failing the list, so
 * tests start with items 1 and 2 only.
 */
const LIST = { json: { data: [place(1), null, place(2)] } };

const MENU = new SectionTemplate(1, 'Menu', 'menu', 1, false, [], [], {});
const storedMenu = { id: 3, slug: 'menu', translations: [], attribute_values: [] };
/**
 * The server's version of place 1 with a section whose slug is that of `MENU`, so that saving an
 * empty `MENU` has something to delete.
 */
const placeWithMenu = { json: { data: { ...place(1), sections: [storedMenu] } } };

/**
 * Each call creates its own mocks and store, so no test sees the state of another.
 */
const setUp = async () => {
  // `get` answers each URL with the same list, so a test that depends on the content of a single
  // item has to replace it.
  const api = {
    get: jest.fn(async (_url: string): Promise<object> => LIST),
    post: jest.fn(async (_url: string, _body?: unknown, _headers?: object): Promise<object> => ({})),
    delete: jest.fn(async (_url: string) => ({})),
  };
  // Thunks receive the mocked API as their third argument, in place of the real client.
  const store = createStore(
    combineReducers({ ...catalogue.reducers, ...proItems.reducers, currentUser }),
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  );
  const dispatch = store.dispatch as Dispatch;
  // This read counts as a call of `api.get`, which matters to tests that count calls.
  await dispatch(fetchNotPublishedItems());
  // These are functions, so each call reads the state of that moment.
  const statuses = () =>
    store
      .getState()
      .createdItems.map(({ status }) => status)
      .toObject();
  const publicIDs = () => [...store.getState().itemsStore.items.keys()];
  return { api, store, dispatch, statuses, publicIDs };
};

test('puts a published item into the public store, and takes a concealed or deleted one out', async () => {
  const { api, dispatch, statuses, publicIDs } = await setUp();
  await dispatch(changeMyItemStatus(1, false, 'published'));
  await dispatch(changeMyItemStatus(2, false, 'published'));
  expect(publicIDs()).toEqual([1, 2]);

  // The server has concealed it, but its response was lost.
  api.post.mockRejectedValueOnce(new TypeError('Network request failed'));
  // After the lost response, the thunk reads the item again. The server's copy says `approved`,
  // and that takes the item out of the public store although the request itself has failed.
  api.get.mockResolvedValue({ json: { data: place(1) } });
  await dispatch(changeMyItemStatus(1, false, 'approved'));
  // `changeMyItemStatus` doesn't wait for that second read, so one turn of the event loop lets it
  // finish before the check.
  await new Promise((resolve) => setTimeout(resolve));
  expect(publicIDs()).toEqual([2]);
  await dispatch(deleteItem(2, false));
  expect([statuses(), publicIDs()]).toEqual([{ 1: 'approved' }, []]);
});

test('a place is published anew after a lost response, since another device may have hidden it again', async () => {
  const { api, dispatch } = await setUp();
  api.post.mockRejectedValue(new TypeError('Network request failed'));
  // The second press starts only after the first has failed, as with an owner who tries again.
  for (let press = 0; press < 2; press++) await dispatch(changeMyItemStatus(1, false, 'published'));
  // The headers are the third argument of `post`. Each press needs its own key, because a server
  // may take a request with a repeated key for the one it has already handled.
  const [first, second] = api.post.mock.calls.map(([, , headers]) => headers);
  expect(second).toEqual({ 'Idempotency-Key': expect.any(String) });
  expect(second).not.toEqual(first);
});

test('a save that ends after the logout leaves the place in the lists of a guest', async () => {
  const { store, dispatch, publicIDs } = await setUp();
  // Read before the logout, as a save in progress would hold it; afterwards the map is empty.
  const record = getMyPublishedItem(store.getState(), { itemID: 1 });
  dispatch({ type: actionTypes.RESET });
  if (record) await dispatch(setItemCache(record));
  // With no own record left, this returns early. If it went on, it would remove the copy that now
  // belongs to the guest's lists.
  await dispatch(updatePublicCopy(1));
  expect(publicIDs()).toEqual([1]);
});

// For a deletion, 404 and 422 both mean that the item is already gone. After a 500 or a lost
// response nobody knows, so the item stays.
test.each([
  [{ status: 404 }, false],
  [{ status: 422 }, false],
  [{ status: 500 }, true],
  [new TypeError('Network request failed'), true],
])('keeps an item whose deletion fails with %j: %s', async (failure, isKept) => {
  const { api, store, dispatch } = await setUp();
  api.delete.mockRejectedValue(failure);
  await dispatch(deleteItem(1, false));
  expect(store.getState().createdItems.has(1)).toBe(isKept);
});

const notification = { title: '', content: '', selectedUsers: new Map() };

// Here, unlike with a deletion, 422 means that the server refuses the write, so only 404 may drop
// the item.
test.each([
  ['status change', (id: number) => changeMyItemStatus(id, false, 'approved')],
  ['save', (id: number) => updateItem({}, id)],
  ['notification', (id: number) => createNotification({ ...notification, itemID: id }, false)],
  ['new event', (id: number) => createItem({ placeID: id }, true)],
])('drops an item that a %s no longer finds, and keeps one that refuses it', async (_, write) => {
  const { api, dispatch, statuses, publicIDs } = await setUp();
  await dispatch(changeMyItemStatus(1, false, 'published'));
  // The rejections are used up in order: the write to item 1 gets the 404, the one to item 2 the
  // 422. They are queued after the publishing above, which needs a successful `post`.
  api.post.mockRejectedValueOnce({ status: 404 }).mockRejectedValueOnce({ status: 422 });
  await dispatch(write(1) as Thunk);
  await dispatch(write(2) as Thunk);
  expect([statuses(), publicIDs()]).toEqual([{ 2: 'approved' }, []]);
});

test('drops an item that was deleted on another device, but none that is only missing in the lists', async () => {
  const { api, dispatch, statuses, publicIDs } = await setUp();
  await dispatch(changeMyItemStatus(1, false, 'published'));
  // Both lists come back empty, so items 1 and 2 are each read on their own. Item 1 answers with
  // 404 and leaves both stores; item 2 is found and stays.
  api.get.mockImplementation(async (url: string) => {
    if (url.includes('places/1?')) throw { status: 404 };
    return url.includes('places/2?') ? { json: { data: place(2) } } : { json: { data: [] } };
  });
  await dispatch(syncMyItems(false));
  expect([statuses(), publicIDs()]).toEqual([{ 2: 'approved' }, []]);
});

test('a save reads its item once before it writes, and no list', async () => {
  const { api, dispatch } = await setUp();
  // `mockClear` forgets the list read of `setUp`, which would otherwise make the count 2.
  api.get.mockClear().mockResolvedValue({ json: { data: place(1) } });
  // Given as a function, the change is computed from the record that was just read, not from the
  // one the store had before.
  const putIntoLatest = jest.fn(() => ({}));
  await dispatch(updateItem(putIntoLatest, 1));
  expect(putIntoLatest).toHaveBeenCalledWith(expect.objectContaining({ id: 1 }));
  expect([api.get.mock.calls.length, api.post.mock.calls.length]).toEqual([1, 1]);
  expect(api.get).toHaveBeenCalledWith(expect.stringMatching(/places\/1\?skipCache=1$/));
});

test('a new item replaces the draft of an earlier attempt whose response was lost', async () => {
  const { api, dispatch } = await setUp();
  const drafts: object[] = [];
  const created_at = '2030-05-15T20:00:00Z';
  api.get.mockImplementation(async () => ({ json: { data: drafts } }));
  api.post.mockImplementation(async (_url, body) => {
    // The body is iterable as pairs of name and value, from which the mock takes the slug to store
    // it like a server.
    const { slug } = Object.fromEntries(body as Iterable<[string, string]>);
    // The three attempts get the ids 7, 8 and 9.
    const id = drafts.length + 7;
    // The owner has found the second one on another device, and continued there.
    const updated_at = id === 8 ? '2030-05-15T20:05:00Z' : created_at;
    // The draft is stored before the error is thrown: the server has handled the request and only
    // its response is lost.
    drafts.push({ ...place(id), slug, status: 'draft', created_at, updated_at });
    if (id < 9) throw new TypeError('Network request failed');
    return { json: { data: { id } } };
  });
  // The same object goes into all three calls, which makes them attempts of one form.
  const openForm = {};
  for (const name of ['Chez Ali', 'Chez Alice']) await dispatch(createItem({ name }, false, openForm));
  expect(api.delete).not.toHaveBeenCalled();
  // Only this attempt succeeds, as id 9. It may then delete draft 7, which is unchanged since its
  // creation, but not draft 8, whose `updated_at` is five minutes later.
  await dispatch(createItem({ name: 'Chez Alix' }, false, openForm));
  await new Promise((resolve) => setTimeout(resolve));

  // The two empty objects match any draft and fix the number at three. Only the first slug is
  // checked: the name, then one to four further characters.
  expect(drafts).toMatchObject([{ slug: expect.stringMatching(/^chez_ali_\w{1,4}$/) }, {}, {}]);
  expect(api.delete.mock.calls).toEqual([[expect.stringMatching(/places\/7$/)]]);
});

test('a discarded save ends while the item is still being read again, and sends nothing', async () => {
  const { api, dispatch } = await setUp();
  // This read never settles, so the save can end only through the abort.
  api.get.mockReturnValue(new Promise(() => {}));
  const discarding = new AbortController();
  const saving = dispatch(updateItem(() => ({}), 1, false, { discarded: discarding.signal }));
  discarding.abort();
  // The discarded save resolves to a failure instead of rejecting, so callers need no catch.
  await expect(saving).resolves.toMatchObject({ error: true });
  expect(api.post).not.toHaveBeenCalled();
});

test.each([
  ['texts', () => updateItem(() => ({}), 1)],
  ['section', () => saveItemSection(1, false, { section: MENU, opened: {}, entered: {} })],
])(
  'sends no %s of a place as the next user, when its owner signs out while it is read again',
  async (_, save) => {
    const { api, dispatch } = await setUp();
    // Signs an owner in first, so that the reset below is a real change of user during the save.
    dispatch({ type: actionTypes.SET_CURRENT_USER, payload: { id: 'owner' } as CurrentUserRecord });
    let respond = () => {};
    // The promise runs its function at once, so `respond` is already replaced when the test calls
    // it after the logout.
    api.get.mockReturnValue(new Promise((resolve) => (respond = () => resolve(placeWithMenu))));
    const saving = dispatch(save() as Thunk);
    dispatch({ type: actionTypes.RESET });
    respond();
    await saving;
    // Deletions count too, since saving an emptied section sends a delete instead of a post.
    expect([...api.post.mock.calls, ...api.delete.mock.calls]).toEqual([]);
  },
);

test('lets no slow list undo a status change or a deletion', async () => {
  const { api, dispatch, statuses } = await setUp();
  let respond = () => {};
  // The list is answered last but shows the state from before both changes, with items 1 and 2
  // approved. Neither record may be stored from it.
  api.get.mockReturnValue(new Promise((resolve) => (respond = () => resolve(LIST))));
  const fetching = dispatch(fetchNotPublishedItems());
  await dispatch(changeMyItemStatus(1, false, 'published'));
  await dispatch(deleteItem(2, false));
  respond();
  await fetching;
  expect(statuses()).toEqual({ 1: 'published' });
});

test('lets no slow read bring back a section that was emptied meanwhile', async () => {
  const { api, store, dispatch } = await setUp();
  let respond = () => {};
  // The answers are used in order of the calls: the slow one goes to `fetchMyItem`, the second to
  // the read that the save makes itself. The slow read therefore has to be dispatched first.
  api.get
    .mockReturnValueOnce(new Promise((resolve) => (respond = () => resolve(placeWithMenu))))
    .mockResolvedValueOnce(placeWithMenu);
  const reading = dispatch(fetchMyItem(1, false));
  await dispatch(saveItemSection(1, false, { section: MENU, opened: {}, entered: {} }));
  expect(api.delete).toHaveBeenCalled();
  respond();
  await reading;
  // The late response still contains the menu, but it was requested before the section was
  // deleted.
  expect(store.getState().createdItems.get(1)?.sections).toEqual([]);
});

test('keeps its state through an equal response, and empties it at logout', async () => {
  const { store, dispatch, statuses } = await setUp();
  const { createdItems } = store.getState();
  await dispatch(fetchNotPublishedItems());
  // `toBe` compares identity: not just the records but the map itself has to stay the same object,
  // or selectors would compute again.
  expect(store.getState().createdItems).toBe(createdItems);

  dispatch({ type: actionTypes.RESET });
  expect(statuses()).toEqual({});
});

test('stores a shared section template once, however often the categories arrive', () => {
  const templates = [4, 9].map((id) => ({ id: 1, category_ids: [id] }));
  const action = { type: actionTypes.SET_CATEGORIES, payload: { section_templates: templates } };
  // The explicit undefined makes the reducer start from its own default state. Template 1 arrives
  // twice per action, for categories 4 and 9, and the repeated action must not lengthen the list
  // to four ids.
  const state = [action, action].reduce(proItems.reducers.sectionTemplates, undefined as never);
  expect(state.toList().toJS()).toEqual([{ id: 1, category_ids: [4, 9] }]);
});
