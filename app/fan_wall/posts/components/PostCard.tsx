/*
 * Shows a shortened post as one pressable card with header, text, thumbnails and footer. A press
 * on the card calls the handler without an index, while a thumbnail passes its own, which lets the
 * parent tell the two apart.
 */
import { View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Card } from '@/ui/lists/Card';
import { Typography } from '@/ui/text/Typography';

import { entryStyles } from '../../entries/components/entryStyles';
import { EntryText } from '../../entries/components/EntryText';
import { previewOf } from '../../entries/textParts';
import type { FanWallPost } from '../FanWallPost';
import { PostFooter } from './PostFooter';
import { PostHeader } from './PostHeader';
import { PostImagesGrid } from './PostImagesGrid';
import { PostPressArea } from './PostPressArea';

type Props = {
  post: FanWallPost;
  venueIsAnEvent: boolean;
  /** A press on a thumbnail gives its index. */
  onPress: (imageIndex?: number) => void;
};

/**
 * Both limits apply, characters first, so a text well under 200 characters can still be cut for
 * its lines.
 */
const PREVIEW = { characters: 200, lines: 4 };

/** Previews a post on a venue's wall. */
export const PostCard = ({ post, venueIsAnEvent, onPress }: Props) => {
  const { t } = useTranslation();
  // Only the length of the preview is used. EntryText gets the whole body along with it, and the
  // label for more appears when the length falls short of the body's: 180 of 500 shows it, 120 of
  // 120 doesn't.
  const { length } = previewOf(post.body, PREVIEW);
  return (
    <Card role="article">
      <PostPressArea name={post.author.fullname} onPress={() => onPress()}>
        <PostHeader post={post} venueIsAnEvent={venueIsAnEvent} />
        {post.hasBody && (
          <View style={entryStyles.text}>
            <EntryText text={post.body} length={length} />
            {length < post.body.length && (
              <Typography variant="footnote" color="links">
                {t('fan_wall_post_show_more_label')}
              </Typography>
            )}
          </View>
        )}
        {post.hasImages && <PostImagesGrid post={post} onThumbnailPress={onPress} />}
        <PostFooter post={post} venueIsAnEvent={venueIsAnEvent} />
      </PostPressArea>
    </Card>
  );
};
