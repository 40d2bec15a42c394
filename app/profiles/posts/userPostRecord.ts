import { hasID } from '@/fan_wall/entries/entryRecord';
import { parsePost, type PostRecord, type ServerPost } from '@/fan_wall/posts/postParser';

/** The update count is the number of likes and comments that the author hasn't seen yet. */
export type UserPostRecord = PostRecord & { update_count: number };

export const parseUserPosts = (
  posts: ((ServerPost & { update_count?: number }) | null)[],
): UserPostRecord[] =>
  posts.filter(hasID).map((post) => ({ ...parsePost(post), update_count: Number(post.update_count) || 0 }));
