/*
 * Loads the post named by the route from the store into the form and sends the changes back
 * through an action, together with the venue, the event flag and the post's ID.
 */
import { useState } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { getPost, type PostsState } from '../../posts/postSelectors';
import { WritePostContainer } from '../components/WritePostContainer';

export const EditPost = () => {
  const { venueID, isAnEvent, postID } = useBaseScreen<'fanWallEditPost'>().navigationParams;
  const { editPost } = useActionCreators();
  const post = useSelector((state: PostsState) => getPost(state, { postID }));
  // The form keeps its content when a refused edit drops the post from the store.
  const [lastPost, setLastPost] = useState(post);
  // Setting state during a render makes React repeat it at once. The comparison ends this as soon
  // as the selector returns the same object again.
  if (post && post !== lastPost) setLastPost(post);

  return (
    <WritePostContainer
      mode="edit"
      stored={lastPost ? { text: lastPost.body, images: lastPost.images } : undefined}
      onSend={(text, images, detachedIDs, form) =>
        editPost(venueID, isAnEvent, postID, text, images, detachedIDs, form)
      }
    />
  );
};
