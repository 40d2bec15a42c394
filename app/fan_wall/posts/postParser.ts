/*
 * Turns the server's posts into the records that the store keeps, and a new or edited post into
 * form data for the way back. Missing or malformed parts are dropped or replaced on the way in, so
 * the other code can rely on the record's types.
 */
import { type ItemRecord, parseVenue, type ServerItem } from '@/catalogue/items/itemRecord';
import { serializeImage, serializeObjectAsFormData } from '@/core/serialization/serializationHelpers';
import type { PickedImage } from '@/platform/mediaPicker';

import { type EntryRecord, hasID, parseEntry, type ServerEntry } from '../entries/entryRecord';
import { type FanWallUserRecord, parseFanWallUser, type ServerAuthor } from '../entries/FanWallUser';

type PostImageRecord = { id: number | string; path: string; url: string };

/**
 * Nearly all fields may be missing or null here, in contrast to `PostRecord`.
 */
export type ServerPost = ServerEntry & {
  postable_id: number;
  postable_type?: string;
  postable?: ServerItem | null;
  poster?: ServerAuthor | null;
  images?: (PostImageRecord | null)[] | null;
  comments_quantity?: number;
};

export type PostRecord = EntryRecord & {
  postable_id: number;
  /** Only the posts of a profile carry their venue. */
  postable?: ItemRecord;
  poster: FanWallUserRecord;
  images: PostImageRecord[];
  comments_quantity: number;
  /** Comments that the user no longer sees may be counted, since only the server knows them all. */
  is_count_outdated?: true;
};

/**
 * Anything but an array gives an empty list. An image without an id or with a url that isn't a
 * string is dropped, and just three fields of the others are kept.
 */
const parseImages = (images: ServerPost['images']) =>
  (Array.isArray(images) ? images : [])
    .filter(hasID)
    .filter(({ url }) => typeof url === 'string')
    .map(({ id, path, url }) => ({ id, path, url }));

/**
 * The count becomes a number in any case: '7' gives 7, while a missing count gives NaN and so 0.
 */
export const parsePost = (post: ServerPost): PostRecord => ({
  ...parseEntry(post),
  postable_id: post.postable_id,
  postable: parseVenue(post.postable, post.postable_type),
  poster: parseFanWallUser(post.poster),
  images: parseImages(post.images),
  comments_quantity: Number(post.comments_quantity) || 0,
});

/**
 * The filter must come first, because `parsePost` reads the fields of its argument and would throw
 * on null.
 */
export const parsePosts = (posts: (ServerPost | null)[]) => posts.filter(hasID).map(parsePost);

export const serializePost = (
  body: string | undefined,
  images: PickedImage[],
  detachedImageIDs: unknown[] = [],
) =>
  serializeObjectAsFormData({ body, images: images.map(serializeImage), detached_images: detachedImageIDs });
