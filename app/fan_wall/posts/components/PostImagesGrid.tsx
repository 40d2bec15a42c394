/*
 * Shows a post's images as thumbnails whose sources are made with the current user's access token.
 * A press hands the thumbnail's index to the parent, which decides what to open.
 */
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserAccessToken } from '@/core/user/currentUserSelectors';
import { ImagesGrid } from '@/ui/images/ImagesGrid';
import { createThumbnailSourceCreatorFromAccessToken } from '@/ui/images/thumbnailSource';

import type { FanWallPost } from '../FanWallPost';

type Props = { post: FanWallPost; onThumbnailPress: (index: number) => void };

export const PostImagesGrid = ({ post, onThumbnailPress }: Props) => {
  // Can be null, which becomes undefined for the source creator.
  const accessToken = useSelector(getCurrentUserAccessToken);
  return (
    <ImagesGrid
      images={post.images}
      createThumbnailSource={createThumbnailSourceCreatorFromAccessToken(accessToken ?? undefined)}
      onThumbnailPress={onThumbnailPress}
    />
  );
};
