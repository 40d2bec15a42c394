/*
 * Wraps a parsed post record in a read-only model for the components. The base class takes the
 * shared entry fields, and the constructor turns the nested images and the poster into models of
 * their own.
 */
import { Image } from '@/core/media/Image';
import { modelCache } from '@/core/store/modelCache';

import { FanWallEntry } from '../entries/FanWallEntry';
import { FanWallUser } from '../entries/FanWallUser';
import type { PostRecord } from './postParser';

export class FanWallPost extends FanWallEntry {
  readonly venueID: number;
  readonly images: readonly Image[];
  readonly author: FanWallUser;
  readonly commentsQuantity: number;
  /** The post has to be read again for its count of comments. */
  readonly isCountOutdated: boolean;

  /**
   * With a private constructor, this is the way for other code to get a post, so creation goes
   * through the cache.
   */
  static readonly fromJSON = modelCache((record: PostRecord) => new FanWallPost(record));

  private constructor(record: PostRecord) {
    super(record);
    this.venueID = record.postable_id;
    this.images = record.images.map(Image.fromJSON);
    this.author = FanWallUser.fromJSON(record.poster);
    this.commentsQuantity = record.comments_quantity;
    // A record without the field counts as up to date.
    this.isCountOutdated = record.is_count_outdated ?? false;
  }

  get hasBody() {
    return this.body !== '';
  }

  get hasImages() {
    return this.images.length > 0;
  }

  get hasComments() {
    return this.commentsQuantity > 0;
  }
}
