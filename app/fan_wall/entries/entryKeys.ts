import { recordKey } from '@/core/store/newerInStore';

export const postKey = (postID: string) => recordKey('post', postID);

/** Stands for the count of likes and comments that the author of a post hasn't seen yet. */
export const postUpdatesKey = (postID: string) => recordKey('postUpdates', postID);

export const commentKey = (commentID: string) => recordKey('comment', commentID);

/** Stands for everything that somebody has written. */
export const authorKey = (userID: string) => recordKey('author', userID);
