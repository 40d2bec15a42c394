/*
 * Puts a post, its comments and the comment bar on one screen and loads them together. One paged
 * list drives the first load and further pages, while the shown records come from the store. The
 * list and the bar share two things through this component: the id of the comment being edited,
 * which the list sets and the bar clears, and the measured height of the post, which tells where
 * to scroll after a new comment.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { isPostNotFoundError } from '@/core/store/missingRecords';
import { isLoaded } from '@/core/store/pagination';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { usePagedList } from '@/ui/lists/usePagedList';

import { type CommentsState, getCommentPages, getCommentsForPost } from '../../comments/commentSelectors';
import { CommentBarContainer } from '../../comments/components/CommentBarContainer';
import { CommentsList } from '../../comments/components/CommentsList';
import type { FanWallComment } from '../../comments/FanWallComment';
import { postFailureText } from '../../entries/failureTexts';
import { useBanners } from '../../entries/useBanners';
import { useRefill } from '../../entries/useRefill';
import type { FanWallPost } from '../FanWallPost';
import { FullPostCard } from './FullPostCard';

type Props = {
  post: FanWallPost;
  venueIsAnEvent: boolean;
  shouldMarkAsRead: boolean;
  initialImageIndex?: number;
};

/** Lists a post and its comments above the comment bar, and keeps both up to date. */
export const PostThread = ({
  post,
  venueIsAnEvent: isAnEvent,
  shouldMarkAsRead,
  initialImageIndex,
}: Props) => {
  const { id: postID, venueID } = post;
  const { fetchPost, fetchCommentsForPost, fetchMoreCommentsForPost, markPostAsRead } = useActionCreators();
  const { showFailure } = useBanners();
  const comments = useSelector((state: CommentsState) => getCommentsForPost(state, { postID }));
  const pages = useSelector((state: CommentsState) => getCommentPages(state, { postID }));
  const [editedCommentID, setEditedCommentID] = useState<string>();
  /** By the time an edit is saved, the user may be editing another comment. */
  const endEdit = (id: string) => setEditedCommentID((current) => (current === id ? undefined : current));

  // Starts the post request before waiting for the comments, so the two run side by side. The
  // comments' result is the one returned, since it is the one that the paged list has to judge.
  const fetchThread = useCallback(async () => {
    const postRequest = fetchPost(postID, venueID, isAnEvent);
    const result = await fetchCommentsForPost(postID, venueID, isAnEvent);
    // A post that is gone has closed this screen by now.
    if (isPostNotFoundError(result.payload)) showFailure(result, postFailureText);
    // Holds the returned promise back until the post has been answered too, so a reload doesn't
    // end while the post is still on its way.
    await postRequest;
    return result;
  }, [fetchPost, fetchCommentsForPost, showFailure, postID, venueID, isAnEvent]);
  const thread = usePagedList(fetchThread, fetchMoreCommentsForPost, postID, venueID, isAnEvent);
  useRefill(comments.length, pages, thread);

  // Any other failure that comes after the post was left is none of the next screen's business.
  const { loadError } = thread;
  // Tied to the error itself, so other renders don't show the same banner again.
  useEffect(() => {
    if (loadError) showFailure({ error: true, payload: loadError }, postFailureText);
  }, [loadError, showFailure]);

  useEffect(() => {
    if (shouldMarkAsRead) void markPostAsRead(postID);
  }, [shouldMarkAsRead, postID, markPostAsRead]);

  const list = useRef<FlatList<FanWallComment>>(null);
  // A ref, because a new height needs no render. The post is the list's header, so its height is
  // the offset of the first comment: with a post 640 high, scrolling to 640 puts that comment at
  // the top.
  const postHeight = useRef(0);
  const scrollToNewestComment = () => list.current?.scrollToOffset({ offset: postHeight.current });

  return (
    <AboveKeyboard>
      <CommentsList
        ref={list}
        items={comments}
        venueID={venueID}
        venueIsAnEvent={isAnEvent}
        onEditPress={setEditedCommentID}
        ListHeaderComponent={
          <FullPostCard
            post={post}
            venueIsAnEvent={isAnEvent}
            initialImageIndex={initialImageIndex}
            onLayout={({ nativeEvent }) => (postHeight.current = nativeEvent.layout.height)}
          />
        }
        {...thread}
        isLoaded={isLoaded(pages)}
        hasMoreItems={pages?.hasMore}
      />
      <CommentBarContainer
        postID={postID}
        venueID={venueID}
        venueIsAnEvent={isAnEvent}
        currentEditingCommentID={editedCommentID}
        onCommentCreated={scrollToNewestComment}
        onEditEnd={endEdit}
      />
    </AboveKeyboard>
  );
};
