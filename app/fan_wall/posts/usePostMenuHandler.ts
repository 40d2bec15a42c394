import { useNavigation } from '@react-navigation/native';

import { useActionCreators } from '@/screen/connectScreen';

import { postFailureText } from '../entries/failureTexts';
import { useBanners } from '../entries/useBanners';
import { useEntryMenu } from '../entries/useEntryMenu';
import type { FanWallPost } from './FanWallPost';

/** Returns the handler of a post's more button. */
export const usePostMenuHandler = () => {
  const navigation = useNavigation();
  const { deletePost, reportPost } = useActionCreators();
  const { attempt } = useBanners();
  const openMenu = useEntryMenu('post');

  return ({ id: postID, venueID, author }: FanWallPost, isAnEvent: boolean) => {
    const meta = { postID, venueID, isAnEvent };
    openMenu({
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
