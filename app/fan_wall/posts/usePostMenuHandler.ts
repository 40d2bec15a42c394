/*
 * Builds the entries of a post's menu and opens the drawer that shows them. Editing navigates to
 * another screen, while deletion runs as an attempt that has its own failure and success texts.
 * Reporting passes on the target and a callback that sends the text.
 */
import { useNavigation } from '@react-navigation/native';

import { useActionCreators } from '@/screen/useActionCreators';

import { postKey } from '../entries/entryKeys';
import { postFailureText } from '../entries/failureTexts';
import { useBanners } from '../entries/useBanners';
import type { FanWallPost } from './FanWallPost';

/** Returns the handler of a post's more button. After a deletion that has failed, the post may be gone all the same. */
export const usePostMenuHandler = (onDeletionEnd?: () => void) => {
  const navigation = useNavigation();
  const { deletePost, reportPost, openFanWallPostMenuDrawer } = useActionCreators();
  const { attempt } = useBanners();

  return ({ id: postID, venueID, author }: FanWallPost, isAnEvent: boolean) => {
    // One object serves both as the route parameters for editing and as the target of a report.
    const meta = { postID, venueID, isAnEvent };
    openFanWallPostMenuDrawer({
      key: postKey(postID),
      author,
      onEdit: () => navigation.navigate('fanWallEditPost', meta),
      onDelete: () =>
        attempt(
          () => deletePost(postID, venueID, isAnEvent),
          postFailureText,
          'fan_wall_delete_post_success_banner_message',
        ).finally(onDeletionEnd),
      report: { meta, onSaveButtonPress: (text) => reportPost(meta, text) },
    });
  };
};
