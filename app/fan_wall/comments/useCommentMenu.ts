import { useActionCreators } from '@/screen/connectScreen';

import { commentFailureText } from '../entries/failureTexts';
import { useBanners } from '../entries/useBanners';
import { useEntryMenu } from '../entries/useEntryMenu';
import type { FanWallComment } from './FanWallComment';

/** Returns the handler of a comment's more button. */
export const useCommentMenu = (onEditPress: (commentID: string) => void) => {
  const { deleteComment, reportComment } = useActionCreators();
  const { attempt } = useBanners();
  const openMenu = useEntryMenu('comment');

  return (
    { id: commentID, commentableID: postID, commenter }: FanWallComment,
    venueID: number,
    isAnEvent: boolean,
  ) => {
    const meta = { commentID, postID, venueID, isAnEvent };
    openMenu({
      author: commenter,
      onEdit: () => onEditPress(commentID),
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
