/*
 * Exercises the wall through its HTTP routes, as three demo users. Each test starts with `setUp`,
 * which makes a client and has `main` publish a post with two photos on the lively venue's wall.
 * The tests then follow that post through edits, refusals, paging, unseen counts and blocks, and
 * check mostly what a later read returns, so that they cover the stored state as well as the
 * answers.
 */
import { accountID, personID } from '../accounts/demo/people';
import { demoAccounts } from '../demo/accounts';
import { LIVELY_VENUE } from '../demo/livelyVenue';
import { testClient } from '../testClient';
import { TYPE_TAGS } from './reports';

/**
 * The tests need `main` and `friend` to have the venue among their favourites, and `newcomer` not
 * to: that is why the latter's requests are refused below.
 */
const { main, friend, newcomer } = demoAccounts;
const WALL = `api/content_management/places/${LIVELY_VENUE.id}/posts`;
/**
 * These opening bytes are enough for an upload to be accepted as a JPEG image.
 */
const JPEG = new Uint8Array([0xff, 0xd8, 0xff, 0xe0]);

/**
 * An undefined body leaves the field out of the form, which keeps the stored text on an edit. An
 * empty string would send the field and clear the text.
 */
const formOf = (body: string | undefined, files: BlobPart[] = [], detached: number[] = []) => {
  const form = new FormData();
  if (body !== undefined) form.append('body', body);
  // Every file is called `photo.jpg`, even the one that holds '<script>', so that its refusal
  // can't come from its name.
  files.forEach((bytes) => form.append('images[]', new File([bytes], 'photo.jpg')));
  detached.forEach((id) => form.append('detached_images[]', String(id)));
  return form;
};

/**
 * The post is created by `main`, so `main` is the author in every test and `friend` is the other
 * person.
 */
const setUp = async () => {
  const { fetchJSON, call } = testClient();
  const send = (as: string, method: string, path: string, body?: unknown) =>
    fetchJSON(path, { as, method, body });
  const read = async (as: string, path: string) => (await fetchJSON(path, { as })).body.data;
  const post = (await send(main, 'POST', WALL, formOf('Deux\nlignes', [JPEG, JPEG]))).body.data;
  return { call, send, read, post, path: `${WALL}/${post.id}` };
};

test('an edit keeps, removes and adds photos, keeps a text that it lacks, and only an edit changes the date', async () => {
  const { call, send, read, post, path } = await setUp();
  expect(post.body).toBe('Deux\nlignes');
  await send(friend, 'PATCH', `${path}/like`);
  // The second like changes nothing, because `withOrWithout` removes the user before adding them
  // again.
  await send(friend, 'PATCH', `${path}/like`);
  expect(await read(main, path)).toMatchObject({
    likes_quantity: 1,
    user_has_liked: false,
    updated_at: post.created_at,
  });

  // The form has no text, detaches the first of two photos and adds one: 2 - 1 + 1 = 2. The photo
  // that was kept moves to the front.
  const edited = (await send(main, 'POST', path, formOf(undefined, [JPEG], [post.images[0].id]))).body.data;
  expect(edited.body).toBe(post.body);
  expect(edited.images).toHaveLength(2);
  expect(edited.images[0]).toEqual(post.images[1]);
  // This holds even within one millisecond, since `editEntry` sets a date at least 1 ms after the
  // creation.
  expect(edited.updated_at).not.toBe(post.created_at);
  const thumbnail = await call(`api/core/media/thumbnails/image/${edited.images[1].path}/90x90`, {
    as: main,
  });
  expect(thumbnail.headers.get('Content-Type')).toBe('image/jpeg');
});

test('refusals never use the statuses that make the app drop an entry that still exists', async () => {
  const { send, read, post, path } = await setUp();
  const comment = (await send(main, 'POST', `${path}/comments`, { body: 'Moi' })).body.data;
  const commentPath = `${path}/comments/${comment.id}`;
  // Detaching all of these with a blank text would leave the post empty, which is one of the
  // refusals below.
  const imageIDs = post.images.map(({ id }: { id: number }) => id);
  // Each row is the expected status followed by the arguments of `send`.
  const refusals: [number, ...Parameters<typeof send>][] = [
    [403, friend, 'POST', path, formOf('Pas à moi')],
    [403, friend, 'DELETE', path],
    [403, friend, 'PUT', commentPath, { body: 'Pas à moi' }],
    [403, friend, 'DELETE', commentPath],
    [403, newcomer, 'POST', WALL, formOf('Pas un favori')],
    [403, newcomer, 'PATCH', `${path}/like`],
    [403, newcomer, 'POST', `${path}/comments`, { body: 'Pas un favori' }],
    [400, main, 'POST', path, formOf(' ', [], imageIDs)],
    [400, main, 'POST', path, formOf('Texte', ['<script>'])],
    [400, main, 'PUT', commentPath, { body: ' ' }],
  ];
  // The requests run one after the other, and user, method and path are part of the comparison so
  // that a failure shows which row it was.
  for (const [status, ...request] of refusals) {
    expect([...request.slice(0, 3), (await send(...request)).status]).toEqual([
      ...request.slice(0, 3),
      status,
    ]);
  }
  // No refused request may leave a trace. Only the comment count differs, because the comment was
  // added after `post` was read.
  expect(await read(main, path)).toEqual({ ...post, comments_quantity: 1 });
});

test('posts of the same instant can all be reached by the date cursor', async () => {
  const { send, read } = await setUp();
  // Sent together, these may fall within the same millisecond. `createEntry` then moves each date
  // past the latest one.
  await Promise.all([1, 2, 3].map((number) => send(main, 'POST', WALL, formOf(`Post ${number}`))));
  // The wall has at most 18 posts here: 14 from the demo, one from `setUp` and these three.
  const all = await read(main, `${WALL}?per_page=200`);
  const walked = [];
  let [post] = await read(main, `${WALL}?per_page=1`);
  while (post) {
    walked.push(post);
    // The cursor is the date of the last post read, so two posts with equal dates would make the
    // walk miss one. It ends at the first empty page.
    [post] = await read(main, `${WALL}?per_page=1&olderThan=${post.created_at}`);
  }
  expect(walked).toEqual(all);
});

test('an author is told of other people’s likes and comments until they have read the post', async () => {
  const { send, read, post, path } = await setUp();
  const total = async () => (await read(main, 'api/content_management/total-updates')).total;
  // Demo posts can have unseen likes and comments of their own, so the test compares with the
  // total at the start.
  const before = await total();
  for (const user of [main, friend]) {
    await send(user, 'PATCH', `${path}/like`);
    await send(user, 'POST', `${path}/comments`, { body: 'Bravo' });
  }
  // Four actions add only two updates: the author's own like and comment don't count.
  expect(await total()).toBe(before + 2);
  const profile = `api/profile/content_management/posts?user_id=${accountID(main)}`;
  expect((await read(main, profile))[0]).toMatchObject({
    update_count: 2,
    postable: { id: LIVELY_VENUE.id },
  });
  // The same post shows no updates to `friend`, as the count is meant for its author.
  expect((await read(friend, profile))[0].update_count).toBe(0);
  expect(await read(main, `api/profile/content_management/posts?user_id=${personID('Solène')}`)).toEqual([]);

  const markAsRead = (as: string) => send(as, 'POST', `api/content_management/post-update/${post.id}`);
  // Somebody else can't mark the post as read. The total falls back only after the author does.
  expect((await markAsRead(friend)).status).toBe(404);
  await markAsRead(main);
  expect(await total()).toBe(before);
});

test('a block hides a user’s posts and comments from the blocker alone, until it is lifted in Pairvo', async () => {
  const { send, read, path } = await setUp();
  const report = (reportable_type: string, reportable_id: string) =>
    send(main, 'POST', 'api/report', { content: 'Spam', reportable_type, reportable_id });
  // `poster` is null when the author's account is gone, hence the optional access.
  const hasPostsByFriend = async (as: string) =>
    (await read(as, WALL)).some(
      ({ poster }: { poster?: { id: string } }) => poster?.id === accountID(friend),
    );
  await send(friend, 'POST', `${path}/comments`, { body: 'Achetez !' });

  await report(TYPE_TAGS.user, accountID(friend));
  // Reporting a user also blocks them, for the reporter only: `newcomer` still sees the posts.
  expect([await hasPostsByFriend(main), await hasPostsByFriend(newcomer)]).toEqual([false, true]);
  expect(await read(main, `${path}/comments`)).toEqual([]);
  // The count must leave out the hidden comment too, or it would disagree with the empty list
  // above.
  expect((await read(main, path)).comments_quantity).toBe(0);
  expect((await report(TYPE_TAGS.post, 'gone')).body.errors.reportable_id[0].code).toBe('4222');

  const pairvo = (method: string, route: string) =>
    send(main, method, `api/pairvo/${route}`, { receiver_user_id: accountID(friend) });
  const { blocked_requests } = (await send(main, 'GET', 'api/pairvo/profile?types=blocked_requests')).body;
  expect(blocked_requests.data[0].requesterUser.id).toBe(accountID(friend));
  await pairvo('DELETE', 'requests/unblock');
  // The report on the user is still stored, but `isShownTo` looks only at the block and at reports
  // on single entries, so lifting the block is enough.
  expect(await hasPostsByFriend(main)).toBe(true);
  // A block made in Pairvo has the same effect as one made by a report.
  await pairvo('PUT', 'requests/block');
  expect(await hasPostsByFriend(main)).toBe(false);
});
