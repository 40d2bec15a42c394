/*
 * Builds the request addresses for posts, comments, read marks and reports. Most of them grow from
 * one another: a venue's posts, then one post, then its comments, then one comment, so a change to
 * an early step reaches all that follow.
 */
import { venuePath } from '@/core/http/apiURLs';
import { settings } from '@/core/settings';
import { pageQuery } from '@/core/store/pagination';

const POSTS_ENTRIES_PER_PAGE = 10;
const COMMENTS_ENTRIES_PER_PAGE = 20;

/**
 * Nothing separates the two parts, so BASE_URL has to end in a slash.
 */
const CONTENT_URL = `${settings.BASE_URL}content_management`;

export const venuePostsBaseURL = (venueID: number, isAnEvent: boolean) =>
  `${CONTENT_URL}/${venuePath(isAnEvent)}/${venueID}/posts`;

export const venuePostsURLFor = (venueID: number, isAnEvent: boolean, page = 1, olderThan?: Date) =>
  `${venuePostsBaseURL(venueID, isAnEvent)}?${pageQuery(page, POSTS_ENTRIES_PER_PAGE, olderThan)}` +
  '&with=poster;images';

/**
 * Encoding keeps an id with a slash within one path segment.
 */
export const venuePostURLFor = (venueID: number, isAnEvent: boolean, postID: string) =>
  `${venuePostsBaseURL(venueID, isAnEvent)}/${encodeURIComponent(postID)}`;

export const postCommentsBaseURL = (postID: string, venueID: number, isAnEvent: boolean) =>
  `${venuePostURLFor(venueID, isAnEvent, postID)}/comments`;

export const postCommentsURLFor = (
  postID: string,
  venueID: number,
  isAnEvent: boolean,
  page = 1,
  olderThan?: Date,
) =>
  `${postCommentsBaseURL(postID, venueID, isAnEvent)}?${pageQuery(page, COMMENTS_ENTRIES_PER_PAGE, olderThan)}` +
  '&orderBy=created_at&sortBy=desc&with=commenter';

/**
 * Both ids are strings, so the compiler won't notice if they are swapped.
 */
export const commentURLFor = (venueID: number, isAnEvent: boolean, postID: string, commentID: string) =>
  `${postCommentsBaseURL(postID, venueID, isAnEvent)}/${encodeURIComponent(commentID)}`;

export const markPostAsReadURLFor = (postID: string) =>
  `${CONTENT_URL}/post-update/${encodeURIComponent(postID)}`;

export const reportURL = () => `${settings.BASE_URL}report`;
