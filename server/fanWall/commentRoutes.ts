/*
 * Lists, adds, edits, deletes and likes the comments of one post. Each route first resolves the
 * post, and the comment if the path names one, and then checks rights. Adding, editing and liking
 * need the venue among the caller's favourites; editing and deleting need the comment's author.
 */
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { datedPageOf } from '../http/paging';
import { queryOf } from '../http/query';
import { readBody, textField } from '../http/readBody';
import { refuseContent, requireAuthor, requireFavorite, requirePost, WALL } from './access';
import { createEntry, editEntry, withOrWithout } from './posts';
import { serializeComment, shownComments } from './serializeEntries';

const COMMENTS = `${WALL}/:post/comments`;

/**
 * Searches only the comments shown to the caller, so a hidden one is answered as not found.
 */
const requireComment = (c: Context) => {
  const found = requirePost(c);
  const comment = shownComments(c, found.post).find(({ id }) => id === c.req.param('comment'));
  if (!comment) throw notFound();
  return { ...found, comment };
};

const readText = async (c: Context) => {
  const text = textField(await readBody(c), 'body');
  if (text === '') throw refuseContent(c, 'Le commentaire est vide.', 'The comment is empty.');
  return text;
};

export const commentRoutes = router()
  .get(COMMENTS, (c) => {
    const { post } = requirePost(c);
    const { data, meta } = datedPageOf(shownComments(c, post), queryOf(c));
    return c.json({ data: data.map((comment) => serializeComment(c, comment, post)), meta });
  })
  .post(COMMENTS, async (c) => {
    const { user, post, venue } = requirePost(c);
    requireFavorite(c, venue);
    // The text is read after the favourite check, so a caller without the favourite gets that
    // refusal even when the comment is empty.
    const entry = createEntry(c.var.world, user.id, await readText(c), post.comments);
    // A comment by the post's own author starts as seen and doesn't raise that author's update
    // count.
    const comment = { ...entry, isUnseen: user.id !== post.author_id };
    post.comments.push(comment);
    return c.json({ data: serializeComment(c, comment, post) }, 201);
  })
  .put(`${COMMENTS}/:comment`, async (c) => {
    const { post, venue, comment } = requireComment(c);
    requireAuthor(c, comment);
    requireFavorite(c, venue);
    editEntry(c.var.world, comment, await readText(c));
    return c.json({ data: serializeComment(c, comment, post) });
  })
  .delete(`${COMMENTS}/:comment`, (c) => {
    const { post, comment } = requireComment(c);
    requireAuthor(c, comment);
    // Finds the comment by object identity, so shownComments has to return the stored objects. For
    // a copy, indexOf would give -1 and splice would remove the last comment.
    post.comments.splice(post.comments.indexOf(comment), 1);
    return c.json({ data: {} });
  })
  .patch(`${COMMENTS}/:comment/:verb{like|unlike}`, (c) => {
    const { user, venue, comment } = requireComment(c);
    requireFavorite(c, venue);
    comment.likes = withOrWithout(comment.likes, user.id, c.req.param('verb') === 'like');
    return c.json({ data: {} });
  });
