import { useNavigation } from '@react-navigation/native';

import { useActionCreators } from '@/screen/useActionCreators';

import { postKey } from '../entries/entryKeys';
import { postFailureText } from '../entries/failureTexts';
import { useBanners } from '../entries/useBanners';
import type { FanWallPost } from './FanWallPost';

/** Returns the handler of a post's more button. */
export const usePostMenuHandler = () => {
  const navigation = useNavigation();
  const { deletePost, reportPost, openFanWallPostMenuDrawer } = useActionCreators();
  const { attempt } = useBanners();

  return ({ id: postID, venueID, author }: FanWallPost, isAnEvent: boolean) => {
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
        ),
      report: { meta, onSaveButtonPress: (text) => reportPost(meta, text) },
    });
  };
};
