import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { getPost, type PostsState } from '../../posts/postSelectors';
import { WritePostContainer } from '../components/WritePostContainer';

export const EditPost = () => {
  const { venueID, isAnEvent, postID } = useBaseScreen<'fanWallEditPost'>().navigationParams;
  const { editPost } = useActionCreators();
  const post = useSelector((state: PostsState) => getPost(state, { postID }));
  return (
    <WritePostContainer
      mode="edit"
      initialDraft={post ? { text: post.body, images: post.images } : undefined}
      onSend={(text, images, detachedIDs, discarded) =>
        editPost(venueID, isAnEvent, postID, text, images, detachedIDs, discarded)
      }
    />
  );
};
