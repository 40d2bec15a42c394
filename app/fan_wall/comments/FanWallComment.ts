/*
 * Models a comment as a wall entry that also knows its post and its author. The constructor is
 * private, so every comment is made through `fromJSON` and its `modelCache`.
 */
import { modelCache } from '@/core/store/modelCache';

import { FanWallEntry } from '../entries/FanWallEntry';
import { FanWallUser } from '../entries/FanWallUser';
import type { CommentRecord } from './commentParser';

export class FanWallComment extends FanWallEntry {
  /** This is the id of the post. */
  readonly commentableID: string;
  readonly commenter: FanWallUser;

  static readonly fromJSON = modelCache((record: CommentRecord) => new FanWallComment(record));

  private constructor(record: CommentRecord) {
    super(record);
    this.commentableID = record.commentable_id;
    this.commenter = FanWallUser.fromJSON(record.commenter);
  }
}
