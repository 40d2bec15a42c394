/*
 * Draws a post that can be expanded in place. Collapsed, it shows a short preview or a hint that
 * there are images; expanded, it shows the full text, the images and the footer. The expanded
 * state is local to each card, and one toggle moves both the arrow and the layout. Every other
 * press goes to the caller.
 */
import { useState } from 'react';
import { Animated, LayoutAnimation, StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { ENTRY_PADDING, entryStyles } from '@/fan_wall/entries/components/entryStyles';
import { EntryText } from '@/fan_wall/entries/components/EntryText';
import { PostAuthorHeader } from '@/fan_wall/entries/components/PostAuthorHeader';
import { previewOf } from '@/fan_wall/entries/textParts';
import { PostFooter } from '@/fan_wall/posts/components/PostFooter';
import { PostImagesGrid } from '@/fan_wall/posts/components/PostImagesGrid';
import { PostPressArea } from '@/fan_wall/posts/components/PostPressArea';
import type { FanWallPost } from '@/fan_wall/posts/FanWallPost';
import { useTranslation } from '@/localisation/useTranslation';
import { nativeDriver } from '@/ui/animation/nativeDriver';
import { IconButton } from '@/ui/icons/IconButton';
import { Typography } from '@/ui/text/Typography';

type Props = {
  post: FanWallPost;
  venue: ItemPropType;
  updatesQuantity?: number;
  onPress: () => void;
  onThumbnailPress: (index: number) => void;
  onVenuePress: () => void;
  onMoreButtonPress?: () => void;
};

/**
 * Limits for the collapsed text; previewOf turns them into the length at which the body is cut.
 */
const PREVIEW = { characters: 40, lines: 1 };

/** Shows a post under its venue's name: one line at first, and all of it once expanded. */
export const UserPostCard = ({
  post,
  venue,
  updatesQuantity,
  onPress,
  onThumbnailPress,
  onVenuePress,
  onMoreButtonPress,
}: Props) => {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // The initialiser runs once, so the same animated value survives renders and the arrow does not
  // jump back when the card redraws.
  const [openness] = useState(() => new Animated.Value(0));
  // The icon points up, so 0 (collapsed) turns it by 180 degrees to point down, and 1 (expanded)
  // leaves it upright. Halfway it stands at 90 degrees.
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '0deg'] });

  const toggle = () => {
    // isExpanded still holds the old value here: a collapsed card has false and animates towards
    // 1.
    Animated.timing(openness, { toValue: isExpanded ? 0 : 1, duration: 200, ...nativeDriver }).start();
    // Must come before the state change, because it animates the next layout. Called afterwards,
    // it could miss the change in height.
    LayoutAnimation.configureNext(LayoutAnimation.create(100, 'easeIn', 'opacity'));
    setIsExpanded(!isExpanded);
  };

  // A body takes precedence over the images hint, so a collapsed post with both shows just its
  // text. An undefined length shows the whole body. The images and the footer are mounted on
  // expansion, so a long list of collapsed posts does not draw them.
  return (
    <View role="article">
      <PostPressArea name={venue.name} onPress={onPress}>
        <View style={styles.header}>
          <Animated.View style={{ transform: [{ rotate }] }}>
            <IconButton
              icon="arrow-up-simple"
              size={22}
              color="primary"
              aria-expanded={isExpanded}
              accessibilityLabel={t(isExpanded ? 'general_text_hide' : 'fan_wall_post_show_more_label')}
              onPress={toggle}
            />
          </Animated.View>
          <PostAuthorHeader
            resource={{ id: venue.id, title: venue.name, avatar: venue.coverImage }}
            createdAt={post.createdAt}
            updatesQuantity={updatesQuantity}
            onPress={onVenuePress}
            onMoreButtonPress={onMoreButtonPress}
            style={styles.venue}
          />
        </View>
        <View style={[entryStyles.text, !isExpanded && styles.collapsed]}>
          {post.hasBody && (
            <EntryText
              text={post.body}
              length={isExpanded ? undefined : previewOf(post.body, PREVIEW).length}
            />
          )}
          {!post.hasBody && post.hasImages && !isExpanded && (
            <Typography variant="footnote" color="grey-dark">
              {t('user_profile_fanwall_see_images')}
            </Typography>
          )}
        </View>
        {isExpanded && post.hasImages && <PostImagesGrid post={post} onThumbnailPress={onThumbnailPress} />}
        {isExpanded && <PostFooter post={post} venueIsAnEvent={venue.isAnEvent} showShortCommentsCount />}
      </PostPressArea>
    </View>
  );
};

/**
 * The collapsed card has no footer, so extra padding closes it at the bottom. The venue header
 * fills the row beside the arrow.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: ENTRY_PADDING - 4 },
  venue: { flex: 1, paddingLeft: 10 },
  collapsed: { paddingBottom: 24 },
});
