/*
 * Connects the comment bar of one post to the store. The text lives in a stored draft rather than
 * in this component: typing writes the draft, and sending creates or edits a comment with the text
 * that is shown. The parent hears through the callbacks when the work has succeeded or the edit
 * was cancelled.
 */
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { keyboard } from '@/platform/keyboard';
import { useActionCreators } from '@/screen/useActionCreators';

import { commentKey, postKey } from '../../entries/entryKeys';
import { editedCommentFailureText, newCommentFailureText } from '../../entries/failureTexts';
import { useBanners } from '../../entries/useBanners';
import { useFocusAfterMenu } from '../../entries/useFocusAfterMenu';
import { type CommentDraftsState, getCommentDraft } from '../commentDrafts';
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
  onEditEnd: (commentID: string) => void;
};

export const CommentBarContainer = ({
  postID,
  venueID,
  venueIsAnEvent,
  currentEditingCommentID: commentID,
  onCommentCreated,
  onEditEnd,
}: Props) => {
  const { createCommentForPost, editComment, keepCommentDraft, dropCommentDraft } = useActionCreators();
  const { attempt } = useBanners();
  const currentUser = useSelector(getCurrentUser);
  const edited = useSelector((state: CommentsState) => (commentID ? getComment(state, { commentID }) : null));
  // A new comment and an edit keep their drafts under different keys, so starting an edit leaves a
  // half-written new comment untouched.
  const draftKey = edited ? commentKey(edited.id) : postKey(postID);
  const draft = useSelector((state: CommentDraftsState) => getCommentDraft(state, { key: draftKey }));
  // A stored draft with empty text still wins, because ?? passes over only null and undefined.
  // Somebody who clears the field while editing "Hello" doesn't get "Hello" back.
  const text = draft?.text ?? edited?.body ?? '';
  const input = useFocusAfterMenu(edited !== null);

  const create = () => createCommentForPost(venueID, venueIsAnEvent, postID, text);
  const save = (commentID: string) => editComment(venueID, venueIsAnEvent, postID, commentID, text);

  const send = async () => {
    if (edited) {
      if (await attempt(() => save(edited.id), editedCommentFailureText)) onEditEnd(edited.id);
    } else if (await attempt(create, newCommentFailureText)) {
      onCommentCreated();
    }
  };

  const cancelEdit = () => {
    if (!edited) return;
    keyboard.dismiss();
    // Without this, the abandoned text would be found under the same key when the comment is next
    // edited.
    dropCommentDraft(draftKey);
    onEditEnd(edited.id);
  };

  // The key makes React mount a new bar when the edited comment changes, so no local state passes
  // from one comment to another.
  return (
    <CommentBar
      key={edited?.id}
      inputRef={input}
      userImage={currentUser?.avatar}
      text={text}
      onChangeText={(typed) => keepCommentDraft(draftKey, typed)}
      editedText={edited?.body}
      isSending={draft?.isSending ?? false}
      onSend={send}
      onCancel={cancelEdit}
    />
  );
};
