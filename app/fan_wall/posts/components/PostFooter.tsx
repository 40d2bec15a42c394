/*
 * Draws the like button and the comment count under a post. Both come from the `post` prop, so a
 * like or a new count reaches the footer through the store and not through local state. While the
 * stored count is marked as outdated, the footer also refetches the post, and it asks again after
 * a reconnect.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { cappedCount } from '@/core/numbers/mathUtils';
import { useReconnect } from '@/core/react/useReconnect';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { Typography } from '@/ui/text/Typography';

import { entryStyles } from '../../entries/components/entryStyles';
import { LikePostButton } from '../../entries/components/LikePostButton';
import { postLikeFailureText } from '../../entries/failureTexts';
import { useBanners } from '../../entries/useBanners';
import type { FanWallPost } from '../FanWallPost';

type Props = {
  post: FanWallPost;
  venueIsAnEvent: boolean;
  /** The label only counts the comments, without inviting the user to view them. */
  showShortCommentsCount?: boolean;
};

export const PostFooter = ({ post, venueIsAnEvent, showShortCommentsCount = false }: Props) => {
  const { t } = useTranslation();
  const { fetchPost, likePost, unlikePost } = useActionCreators();
  const { attempt } = useBanners();

  const { id, venueID, isCountOutdated } = post;
  // Depends on the two ids and not on `post`, so a new post object with the same ids doesn't send
  // another request through the effect below.
  const countAgain = useCallback(
    () => void fetchPost(id, venueID, venueIsAnEvent),
    [fetchPost, id, venueID, venueIsAnEvent],
  );
  // A failed request leaves the flag set without running this effect again, which is why the
  // reconnect hook gets the same callback.
  useEffect(() => {
    if (isCountOutdated) countAgain();
  }, [isCountOutdated, countAgain]);
  useReconnect(countAgain, isCountOutdated);

  const toggleLike = () => {
    // The stored like decides the direction: a post that the user has liked gets `unlikePost`.
    const toggle = post.userHasLiked ? unlikePost : likePost;
    void attempt(() => toggle(post.venueID, venueIsAnEvent, post.id), postLikeFailureText);
  };

  return (
    <View style={entryStyles.footer}>
      <LikePostButton count={post.likesQuantity} liked={post.userHasLiked} onPress={toggleLike} />
      {post.hasComments && (
        <Typography variant="fan-wall-post-footer" color="grey-extra-dark" align="right">
          {t(showShortCommentsCount ? 'fan_wall_post_comments_quantity' : 'fan_wall_post_view_comments', {
            count: cappedCount(post.commentsQuantity),
          })}
        </Typography>
      )}
    </View>
  );
};
