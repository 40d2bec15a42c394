/** An entry is a post or a comment. */
export type Entry = {
  id: string;
  author_id: string;
  body: string;
  /** These are the ids of the users who like the entry. */
  likes: string[];
  created_at: string;
  updated_at: string;
};

export type Comment = Entry & {
  /** The post's author hasn't seen the comment yet. */
  isUnseen: boolean;
};

export type Post = Entry & {
  venue_id: number;
  images: { id: number; path: string }[];
  comments: Comment[];
  /** The author hasn't seen the likes of these users yet. */
  unseenLikes: string[];
};

/** Posts, comments and images take their ids from one counter, so that the id of a deleted one never returns. */
export type Walls = { posts: Post[]; lastID: number };
