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

/** This is the key of the comment that doesn't exist yet. */
const NEW = 'new';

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
  /** Each comment keeps what was typed, also while the user edits another one. */
  const [drafts, setDrafts] = useState<Partial<Record<string, string>>>({});
  const draftKey = edited?.id ?? NEW;
  const text = drafts[draftKey] ?? edited?.body ?? '';
  const setDraft = (draft?: string) => setDrafts((current) => ({ ...current, [draftKey]: draft }));
  const input = useFocusAfterMenu(edited !== null);

  const send = async () => {
    setIsSending(true);
    const isSent = await (edited
      ? attempt(() => editComment(venueID, venueIsAnEvent, postID, edited.id, text), commentFailureText)
      : attempt(() => createCommentForPost(venueID, venueIsAnEvent, postID, text), postFailureText));
    setIsSending(false);
    if (!isSent) return;
    setDraft(undefined);
    (edited ? onEditEnd : onCommentCreated)();
  };

  const cancelEdit = () => {
    keyboard.dismiss();
    setDraft(undefined);
    onEditEnd();
  };

  return (
    <CommentBar
      key={edited?.id}
      inputRef={input}
      userImage={currentUser?.avatar}
      text={text}
      onChangeText={setDraft}
      editedText={edited?.body}
      isSending={isSending}
      onSend={send}
      onCancel={cancelEdit}
    />
  );
};
