/*
 * Fills the shared author header with a post's author, date and edited flag, and connects it to
 * the profile and the post's menu. The menu needs the kind of venue next to the post itself.
 */
import { useOpenProfile } from '@/screen/navigation/useOpenProfile';

import { PostAuthorHeader, resourceOf } from '../../entries/components/PostAuthorHeader';
import type { FanWallPost } from '../FanWallPost';
import { usePostMenuHandler } from '../usePostMenuHandler';

type Props = { post: FanWallPost; venueIsAnEvent: boolean };

export const PostHeader = ({ post, venueIsAnEvent }: Props) => {
  const openProfile = useOpenProfile();
  const openMenu = usePostMenuHandler();
  return (
    <PostAuthorHeader
      resource={resourceOf(post.author)}
      createdAt={post.createdAt}
      showEditedFlag={post.wasEdited}
      onPress={openProfile}
      onMoreButtonPress={() => openMenu(post, venueIsAnEvent)}
    />
  );
};
