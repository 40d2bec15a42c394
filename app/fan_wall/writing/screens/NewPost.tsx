/*
 * Shows the post editor in create mode and hands what it sends to the upload action, with the
 * venue and the event flag taken from the route's parameters; a missing text goes out as an empty
 * string.
 */
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { WritePostContainer } from '../components/WritePostContainer';

export const NewPost = () => {
  const { venueID, isAnEvent, openCamera, openGallery } = useBaseScreen<'fanWallNewPost'>().navigationParams;
  const { uploadPost } = useActionCreators();
  return (
    <WritePostContainer
      mode="create"
      shortcut={{ openCamera, openGallery }}
      onSend={(text = '', images, _, form) => uploadPost(venueID, isAnEvent, text, images, form)}
    />
  );
};
