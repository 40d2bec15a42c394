import { recordKey } from '@/core/store/newerInStore';

export const postKey = (postID: string) => recordKey('post', postID);

/** Stands for the count of likes and comments that the author of a post hasn't seen yet. */
export const postUpdatesKey = (postID: string) => recordKey('postUpdates', postID);

export const commentKey = (commentID: string) => recordKey('comment', commentID);

/** Stands for the user's like alone, which other changes of the entry leave as it is. */
export const likeKey = (entryID: string) => recordKey('like', entryID);

/** Stands for everything that somebody has written. */
export const authorKey = (userID: string) => recordKey('author', userID);
