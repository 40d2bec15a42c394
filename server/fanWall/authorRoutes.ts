/*
 * Lists one author's posts from all walls, totals the likes and comments the author hasn't seen,
 * and marks those of one post as seen. The list and the total share the same filter, so posts on
 * unpublished venues are missing from both.
 */
import { signedInUser, visitedUser } from '../accounts/viewer';
import { allItems } from '../catalogue/items';
import { serializeItems } from '../catalogue/serializeItems';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { datedPageOf } from '../http/paging';
import { queryOf } from '../http/query';
import { maySee } from '../profiles/privacy';
import type { Post } from './Post';
import { postsBy } from './posts';
import { isShownTo } from './reports';
import { serializePost, shownComments } from './serializeEntries';

/** Returns the posts of an author that the caller may open, each with its venue. */
const shownPostsBy = (c: Context, authorID: string) => {
  const { world } = c.var;
  const venues = new Map(allItems(world).map((item) => [item.id, item]));
  return postsBy(world, authorID)
    .filter(isShownTo(world, signedInUser(c).id, 'post'))
    .flatMap((post) => {
      const venue = venues.get(post.venue_id);
      // The spread makes a shallow copy, so assigning to its fields doesn't change the original
      // post. The route that marks updates as seen therefore starts from postsBy instead.
      return venue?.status === 'published' ? [{ ...post, venue }] : [];
    });
};

/**
 * Two unseen likes and one unseen comment among three shown ones give 3. Comments hidden from the
 * caller don't count.
 */
const countUpdates = (c: Context, post: Post) =>
  post.unseenLikes.length + shownComments(c, post).filter(({ isUnseen }) => isUnseen).length;

/** These routes serve the posts of one author across all walls, and what the author hasn't seen of them. */
export const authorRoutes = router()
  .get('/profile/content_management/posts', (c) => {
    const viewer = signedInUser(c);
    const owner = visitedUser(c, c.req.query('user_id'));
    // A private wall gives an empty page instead of an error.
    const posts = maySee(c, owner, 'content_privacy_fanwall') ? shownPostsBy(c, owner.id) : [];
    const { data, meta } = datedPageOf(posts, queryOf(c));
    // Only the venues of this page are serialized. They are matched to the posts by index below,
    // so the result must keep their order and number.
    const venues = serializeItems(
      c,
      data.map(({ venue }) => venue),
      viewer,
    );
    return c.json({
      data: data.map((post, index) => ({
        ...serializePost(c, post, post.venue),
        postable: venues[index],
        update_count: owner.id === viewer.id ? countUpdates(c, post) : 0,
      })),
      meta,
    });
  })
  .get('/content_management/total-updates', (c) => {
    const total = shownPostsBy(c, signedInUser(c).id).reduce((sum, post) => sum + countUpdates(c, post), 0);
    return c.json({ data: { total } });
  })
  .post('/content_management/post-update/:post', (c) => {
    const post = postsBy(c.var.world, signedInUser(c).id).find(({ id }) => id === c.req.param('post'));
    if (!post) throw notFound();
    post.unseenLikes = [];
    // Covers all comments of the post, not just those that shownComments returns.
    for (const comment of post.comments) comment.isUnseen = false;
    return c.json({ data: {} });
  });
