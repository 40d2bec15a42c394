import type { ActionResult } from '@/core/store/actions';

export type PostTarget = { postID: string; venueID: number; isAnEvent: boolean };
export type CommentTarget = PostTarget & { commentID: string };
export type UserTarget = { authorID: string };

export type ReportKind = 'post' | 'comment' | 'user';

export type ReportDrawerInfo = {
  type: ReportKind;
  meta: PostTarget | CommentTarget | UserTarget;
  /** Sends the report with the text that the user typed. */
  onSaveButtonPress: (text: string) => Promise<ActionResult>;
};
