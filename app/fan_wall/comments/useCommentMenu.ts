/*
 * Opens the menu drawer for a comment and gives it the handlers for editing, deleting and
 * reporting. Editing is handed to the caller, while the other two go to the store.
 */
import { useActionCreators } from '@/screen/useActionCreators';

import { commentKey } from '../entries/entryKeys';
import { commentFailureText } from '../entries/failureTexts';
import { useBanners } from '../entries/useBanners';
import type { FanWallComment } from './FanWallComment';

/** Returns the handler of a comment's more button. */
export const useCommentMenu = (onEditPress: (commentID: string) => void) => {
  const { deleteComment, reportComment, openFanWallCommentMenuDrawer } = useActionCreators();
  const { attempt } = useBanners();

  return (
    { id: commentID, commentableID: postID, commenter }: FanWallComment,
    venueID: number,
    isAnEvent: boolean,
  ) => {
    // The reducers find a reported comment by the commentID in the action's meta, so this object
    // has to carry it.
    const meta = { commentID, postID, venueID, isAnEvent };
    openFanWallCommentMenuDrawer({
      key: commentKey(commentID),
      author: commenter,
      onEdit: () => onEditPress(commentID),
      // The promise of the attempt is returned, so the drawer can wait for the deletion to finish.
      onDelete: () =>
        attempt(
          () => deleteComment(commentID, postID, venueID, isAnEvent),
          commentFailureText,
          'fan_wall_delete_comment_success_banner_message',
        ),
      report: { meta, onSaveButtonPress: (text) => reportComment(meta, text) },
    });
  };
};
