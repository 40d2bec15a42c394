import { useState } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { keyboard } from '@/platform/keyboard';
import { useActionCreators } from '@/screen/useActionCreators';

import { commentFailureText, postFailureText } from '../../entries/failureTexts';
import { useBanners } from '../../entries/useBanners';
import { useFocusAfterMenu } from '../../entries/useFocusAfterMenu';
import { type CommentsState, getComment } from '../commentSelectors';
import { CommentBar } from './CommentBar';

type Props = {
  postID: string;
  venueID: number;
  venueIsAnEvent: boolean;
  /** The bar edits this comment for as long as it exists, and otherwise writes a new one. */
  currentEditingCommentID?: string;
  onCommentCreated: () => void;
  /** This is called when an edit is saved or cancelled. After a failure the edit goes on. */
  onEditEnd: () => void;
};

export const CommentBarContainer = ({
  postID,
  venueID,
  venueIsAnEvent,
  currentEditingCommentID: commentID,
  onCommentCreated,
  onEditEnd,
}: Props) => {
  const { createCommentForPost, editComment } = useActionCreators();
  const { attempt } = useBanners();
  const currentUser = useSelector(getCurrentUser);
  const edited = useSelector((state: CommentsState) => (commentID ? getComment(state, { commentID }) : null));
  const [isSending, setIsSending] = useState(false);
  const input = useFocusAfterMenu(edited !== null);

  const send = async (text: string) => {
    setIsSending(true);
    const isSent = await (edited
      ? attempt(() => editComment(venueID, venueIsAnEvent, postID, edited.id, text), commentFailureText)
      : attempt(() => createCommentForPost(venueID, venueIsAnEvent, postID, text), postFailureText));
    setIsSending(false);
    if (isSent) (edited ? onEditEnd : onCommentCreated)();
    return isSent;
  };

  const cancelEdit = () => {
    keyboard.dismiss();
    onEditEnd();
  };

  return (
    <CommentBar
      key={edited?.id}
      inputRef={input}
      userImage={currentUser?.avatar}
      editedText={edited?.body}
      isSending={isSending}
      onSend={send}
      onCancel={cancelEdit}
    />
  );
};
