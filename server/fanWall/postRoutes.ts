/*
 * Lets users read, publish, edit, delete and like the posts of a venue's wall. The handlers share
 * the list in `walls(world)` and change it in place. Each one resolves the venue or post and
 * checks the user's rights first, then reads the form if there is one, and changes the post or the
 * list last, so a refusal leaves the posts as they were. Creation and editing both go through
 * `readPostForm`, which works out the text and images to store.
 */
import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import { datedPageOf } from '../http/paging';
import { queryOf } from '../http/query';
import { filesField, listField, readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { storeUpload } from '../images/uploads';
import { findVenue, refuseContent, requireAuthor, requireFavorite, requirePost, WALL } from './access';
import type { Post } from './Post';
import { createEntry, editEntry, nextID, walls, withOrWithout } from './posts';
import { isShownTo } from './reports';
import { serializePost } from './serializeEntries';

const storeImage = async (c: Context, file: File) => {
  const path = await storeUpload(c.var.world, file, 'images').catch((error: unknown) => {
    // Only an `HttpError` is reworded for the user. Other failures, such as a full disk, must not
    // be reported as a bad image.
    if (!(error instanceof HttpError)) throw error;
    throw refuseContent(c, 'Ce fichier n’est pas une image.', 'This file is not an image.');
  });
  // The number is taken once the file is stored, from the counter that posts and comments use too.
  return { id: nextID(c.var.world), path };
};

/** Resolves to the text and the images that a post has once the form is applied to those it had. */
const readPostForm = async (c: Context, stored: Pick<Post, 'body' | 'images'> = { body: '', images: [] }) => {
  const form = await readBody(c);
  // Form values are text while image ids are numbers, so ids are compared as strings. An id that
  // the post doesn't have is ignored.
  const detached = listField(form, 'detached_images');
  const files = filesField(form, 'images');

  // A missing field keeps the stored text, whereas an empty one clears it.
  const body = 'body' in form ? textField(form, 'body') : stored.body;
  // Kept images stay in front in their old order. `Promise.all` then adds the new ones in the
  // order of the form, whichever upload finishes first.
  const images = [
    ...stored.images.filter(({ id }) => !detached.includes(String(id))),
    ...(await Promise.all(files.map((file) => storeImage(c, file)))),
  ];
  // The check is on the result, so an edit may remove every photo as long as a text remains.
  if (body === '' && images.length === 0) {
    throw refuseContent(c, 'Ajoutez un texte ou une photo.', 'Add a text or a photo.');
  }
  return { body, images };
};

/** The app closes the form on this code. */
const wallClosed = (c: Context) =>
  new HttpError(422, {
    code: 4219,
    message: translate(c, 'Ce lieu n’est plus publié.', 'This venue is no longer published.'),
  });

export const postRoutes = router()
  .get(WALL, (c) => {
    const { world } = c.var;
    const user = signedInUser(c);
    const venue = findVenue(c);
    if (!venue) throw notFound();
    // Hidden posts are removed before paging, so that they don't take up places on a page.
    const posts = walls(world)
      .posts.filter(({ venue_id }) => venue_id === venue.id)
      .filter(isShownTo(world, user.id, 'post'));
    const { data, meta } = datedPageOf(posts, queryOf(c));
    return c.json({ data: data.map((post) => serializePost(c, post, venue)), meta });
  })
  .post(WALL, async (c) => {
    const { world } = c.var;
    const user = signedInUser(c);
    const venue = findVenue(c);
    // A reader gets a 404 for a missing venue, but here the app has a form open and needs the code
    // that closes it.
    if (!venue) throw wallClosed(c);
    // This comes before the form is read, so that a refused user's photos are never stored.
    requireFavorite(c, venue);
    const { body, images } = await readPostForm(c);
    const { posts } = walls(world);
    // Posts of all venues count as siblings, so their dates differ across walls too. There must be
    // no `await` between this and the `push`, or two requests could be given the same date.
    const entry = createEntry(world, user.id, body, posts);
    const post: Post = { ...entry, venue_id: venue.id, images, comments: [], unseenLikes: [] };
    posts.push(post);
    return c.json({ data: serializePost(c, post, venue) }, 201);
  })
  .get(`${WALL}/:post`, (c) => {
    const { post, venue } = requirePost(c);
    return c.json({ data: serializePost(c, post, venue) });
  })
  .post(`${WALL}/:post`, async (c) => {
    const { post, venue } = requirePost(c);
    requireAuthor(c, post);
    // Editing needs the venue to be a favourite still, unlike deleting.
    requireFavorite(c, venue);
    const { body, images } = await readPostForm(c, post);
    // Text and images are set only once the whole form has been accepted.
    editEntry(c.var.world, post, body);
    post.images = images;
    return c.json({ data: serializePost(c, post, venue) });
  })
  // Authors may take back what they wrote even after they have left the venue.
  .delete(`${WALL}/:post`, (c) => {
    const { post } = requirePost(c);
    requireAuthor(c, post);
    const { posts } = walls(c.var.world);
    // `indexOf` compares by identity, so `post` has to be the stored object and not a copy: -1
    // would make `splice` remove the last post.
    posts.splice(posts.indexOf(post), 1);
    return c.json({ data: {} });
  })
  .patch(`${WALL}/:post/:verb{like|unlike}`, (c) => {
    const { user, post, venue } = requirePost(c);
    requireFavorite(c, venue);
    const isLike = c.req.param('verb') === 'like';
    // Repeating a request is harmless: a user is in the list once after any number of likes, and
    // absent after any number of unlikes.
    post.likes = withOrWithout(post.likes, user.id, isLike);
    // The author's own like is never unseen, and an unlike withdraws the notice. If B likes A's
    // post the list gains B, and it loses B again on an unlike.
    post.unseenLikes = withOrWithout(post.unseenLikes, user.id, isLike && user.id !== post.author_id);
    return c.json({ data: {} });
  });
