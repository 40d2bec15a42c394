import { signedInUser } from '../accounts/viewer';
import { favorites } from '../catalogue/favorites';
import type { Item } from '../catalogue/Item';
import { findItem } from '../catalogue/items';
import type { Context } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import { translate } from '../http/translate';
import type { Entry } from './Post';
import { walls } from './posts';
import { isShownTo } from './reports';

export const WALL = '/content_management/:type{places|events}/:venue/posts';

/** Only a published venue has a wall. */
export const findVenue = (c: Context) => {
  const venue = findItem(c.var.world, c.req.param('type') ?? '', c.req.param('venue') ?? '');
  return venue?.status === 'published' ? venue : undefined;
};

/** Returns the caller with the venue and the post that the path names. */
export const requirePost = (c: Context) => {
  const user = signedInUser(c);
  const venue = findVenue(c);
  const post = walls(c.var.world).posts.find(({ id }) => id === c.req.param('post'));
  if (!venue || post?.venue_id !== venue.id || !isShownTo(c.var.world, user.id, 'post')(post)) {
    throw notFound(translate(c, 'Ce post n’existe plus.', 'This post doesn’t exist anymore.'));
  }
  return { user, venue, post };
};

/** Reads are not checked, because the app adds the favourite and reads the wall at the same moment. */
export const requireFavorite = (c: Context, venue: Item) => {
  if (favorites(c.var.world)[signedInUser(c).id]?.some(({ item_id }) => item_id === venue.id)) return;
  throw new HttpError(403, {
    message: translate(c, 'Ce lieu n’est pas dans vos favoris.', 'This venue is not in your favorites.'),
  });
};

export const requireAuthor = (c: Context, entry: Entry) => {
  if (entry.author_id === signedInUser(c).id) return;
  throw new HttpError(403, {
    message: translate(c, 'Seul son auteur peut modifier ce contenu.', 'Only its author can change this.'),
  });
};

/** The status is not 422, which would tell the app that the post or comment is gone. */
export const refuseContent = (c: Context, fr: string, en: string) =>
  new HttpError(400, { message: translate(c, fr, en) });
