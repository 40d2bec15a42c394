import { PostAuthorHeader, resourceOf } from '../../entries/components/PostAuthorHeader';
import { useAuthorPress } from '../../entries/useAuthorPress';
import type { FanWallPost } from '../FanWallPost';
import { usePostMenuHandler } from '../usePostMenuHandler';

type Props = { post: FanWallPost; venueIsAnEvent: boolean };

export const PostHeader = ({ post, venueIsAnEvent }: Props) => {
  const openProfile = useAuthorPress();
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
