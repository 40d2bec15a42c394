/*
 * Converts the server's comments into the records that the store keeps. The shared entry fields go
 * through `parseEntry`, and the author, who may be missing, through `parseFanWallUser`.
 */
import { type EntryRecord, hasID, parseEntry, type ServerEntry } from '../entries/entryRecord';
import { type FanWallUserRecord, parseFanWallUser, type ServerAuthor } from '../entries/FanWallUser';

type ServerComment = ServerEntry & { commentable_id: string; commenter?: ServerAuthor | null };

export type CommentRecord = EntryRecord & { commentable_id: string; commenter: FanWallUserRecord };

export const parseComment = (comment: ServerComment): CommentRecord => ({
  ...parseEntry(comment),
  commentable_id: comment.commentable_id,
  commenter: parseFanWallUser(comment.commenter),
});

/**
 * The filter has to come first, because the list may contain null, which `parseComment` cannot
 * read.
 */
export const parseComments = (comments: (ServerComment | null)[]) => comments.filter(hasID).map(parseComment);
