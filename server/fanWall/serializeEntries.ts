/*
 * Turns stored posts and comments into the JSON that the app receives. The result depends on the
 * signed-in user, who decides whether an entry counts as liked and which comments are counted.
 * Posts and comments share `serializeEntry` and `serializeAuthor`, and add their own links to a
 * venue or a post.
 */
import { findAccount } from '../accounts/accounts';
import { serializePerson } from '../accounts/serializePerson';
import { signedInUser } from '../accounts/viewer';
import { type Item, VENUE_TYPES } from '../catalogue/Item';
import type { Context } from '../http/Context';
import { serializeImage } from '../images/imageURL';
import type { Comment, Entry, Post } from './Post';
import { isShownTo, TYPE_TAGS } from './reports';

/**
 * An entry outlives its author's account and then has null here.
 */
const serializeAuthor = (c: Context, { author_id }: Entry) => {
  const account = findAccount(c.var.world, author_id);
  return account ? serializePerson(c, account) : null;
};

/**
 * The list of likes is reduced to a number and the viewer's own state, so the ids of those who
 * liked aren't sent.
 */
const serializeEntry = (c: Context, { id, body, likes, created_at, updated_at }: Entry) => ({
  id,
  body,
  likes_quantity: likes.length,
  user_has_liked: likes.includes(signedInUser(c).id),
  created_at,
  updated_at,
});

export const shownComments = (c: Context, post: Post) =>
  post.comments.filter(isShownTo(c.var.world, signedInUser(c).id, 'comment'));

/**
 * The caller passes the post's own venue. The comment count uses `shownComments`, so it leaves out
 * what is hidden from this viewer.
 */
export const serializePost = (c: Context, post: Post, venue: Item) => ({
  ...serializeEntry(c, post),
  postable_id: venue.id,
  postable_type: VENUE_TYPES[venue.item_type],
  poster: serializeAuthor(c, post),
  images: post.images.map(({ id, path }) => serializeImage(c, id, path)),
  comments_quantity: shownComments(c, post).length,
});

export const serializeComment = (c: Context, comment: Comment, post: Post) => ({
  ...serializeEntry(c, comment),
  commentable_id: post.id,
  commentable_type: TYPE_TAGS.post,
  commenter: serializeAuthor(c, comment),
});
