/*
 * Draws one message of a conversation: a day title if needed, then a row of avatar, bubble and
 * options button. Comparing the message with the previous one decides the title, the avatar and
 * the extra space, and comparing its sender with the logged-in user decides the side and the
 * colours. Presses lead to the sender's profile, the full-screen gallery or the caller's
 * onMorePress.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatChatMessageDate } from '@/core/dates/dateRanges';
import { nativeColor } from '@/core/theme/currentTheme';
import { useClock } from '@/core/time/useClock';
import type { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { navigateToUserProfile } from '@/screen/navigation/navigateToUserProfile';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';
import { IconButton } from '@/ui/icons/IconButton';
import { ImagesGrid } from '@/ui/images/ImagesGrid';
import type { CreateThumbnailSource } from '@/ui/images/thumbnailSource';
import { Typography } from '@/ui/text/Typography';

import { dayTitle } from '../dayTitle';
import type { PrivateMessage } from '../PrivateMessage';
import { AVATAR_SIZE, bubbleStyles } from './bubbleStyles';
import { MessageStatusIcon } from './MessageStatusIcon';

type Props = {
  message: PrivateMessage;
  /** This is the message above. It decides whether this one starts a day, or a run by the same sender. */
  previous?: PrivateMessage;
  /**
   * Null leaves the message readable: the avatar's label falls back to the deleted user's name,
   * its press is disabled, and the gallery gets a general title.
   */
  sender: UserProfile | null;
  loggedUserId: string | null;
  isHighlighted: boolean;
  createMessageImagesThumbnailSource: CreateThumbnailSource;
  onMorePress: (message: PrivateMessage) => void;
};

/**
 * This limits the tiles in the bubble, not the gallery, which gets the URLs of all files that have
 * one.
 */
const MAX_TILES = 3;

const MessageBubble = ({
  message,
  previous,
  sender,
  loggedUserId,
  isHighlighted,
  createMessageImagesThumbnailSource,
  onMorePress,
}: Props) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  const { createdAt, files } = message;
  const isOwn = message.isMyMessage(loggedUserId);
  // Days are compared in the device's time zone, so 23:59 and 00:01 fall on different days. The
  // first message has no previous one, so a date is enough to start a day. Two messages without a
  // date count as the same day.
  const startsDay = createdAt?.toDateString() !== previous?.createdAt?.toDateString();
  // A new day also starts a run, so the avatar shows again under the day title even if the sender
  // is the same.
  const startsRun = startsDay || message.senderUserId !== previous?.senderUserId;

  const openGallery = (initialIndex: number) =>
    navigation.navigate('fullScreenGalleryView', {
      title: sender?.fullName ?? t('user_profile_gallery_screen_title'),
      images: files.flatMap(({ url }) => url ?? []),
      initialIndex,
    });

  // The avatar's column keeps its width when it is empty, so the bubbles of a run stay in line.
  // Own messages use the same order of children, mirrored by row-reverse. A message without a date
  // below a dated one starts a run, but gets no day title.
  return (
    <View>
      {startsDay && createdAt && <DayTitle date={createdAt} />}
      <View
        style={[
          bubbleStyles.row,
          startsRun && styles.firstOfRun,
          isOwn && styles.mirrored,
          isHighlighted && styles.highlighted,
        ]}
      >
        <View style={styles.avatar}>
          {startsRun && (
            <Touchable
              disabled={!sender}
              accessibilityLabel={t('pairvo.chat.open_profile', {
                name: sender?.fullName ?? t('pairvo.deleted_user_name'),
              })}
              onPress={() => sender && navigateToUserProfile(sender.id, false, loggedUserId, navigation)}
            >
              <Avatar avatarURL={sender?.avatar} width={AVATAR_SIZE} />
            </Touchable>
          )}
        </View>

        <View
          style={[
            bubbleStyles.bubble,
            styles.bubble,
            isOwn && styles.own,
            files.length > 0 && styles.withImages,
          ]}
        >
          {message.message.trim() !== '' && (
            <Typography selectable variant="subhead" color={isOwn ? 'onPrimary' : 'grey-extra-dark-3'}>
              {message.message.trim()}
            </Typography>
          )}
          {files.length > 0 && (
            <View style={styles.images}>
              <ImagesGrid
                images={files}
                createThumbnailSource={createMessageImagesThumbnailSource}
                maxImagesToShow={MAX_TILES}
                noPadding
                onThumbnailPress={openGallery}
              />
            </View>
          )}
          <View style={styles.time}>
            <Typography variant="caption" color={isOwn ? 'onPrimary' : 'grey-date-caption'}>
              {createdAt && formatChatMessageDate(createdAt, locale)}
            </Typography>
            {isOwn && <MessageStatusIcon message={message} />}
          </View>
        </View>

        <IconButton
          icon="more"
          size={20}
          color="grey-more-icon"
          accessibilityLabel={t('pairvo.chat.message_options')}
          // The server doesn't know the message yet, so it can't be deleted.
          disabled={message.isPending}
          onPress={() => onMorePress(message)}
          style={styles.more}
        />
      </View>
    </View>
  );
};

/**
 * As a component of its own, it calls useClock just for the messages that show a title, not for
 * each bubble.
 */
const DayTitle = ({ date }: { date: Date }) => {
  const { t, locale } = useTranslation();
  const title = useClock(() => dayTitle(date, t, locale));
  return (
    <View style={styles.day}>
      <Typography variant="footnote-bold" color="grey-extra-dark-3">
        {title}
      </Typography>
    </View>
  );
};

/**
 * The props are compared shallowly, so a bubble skips a render only if message, previous, sender
 * and both functions are the same references as before.
 */
export const ChatMessage = memo(MessageBubble);

const styles = StyleSheet.create({
  day: {
    alignSelf: 'center',
    marginTop: 16,
    paddingVertical: 5,
    paddingHorizontal: 16,
    borderRadius: 30,
    backgroundColor: nativeColor('grey-light-2'),
  },
  firstOfRun: { marginTop: 10 },
  mirrored: { flexDirection: 'row-reverse' },
  highlighted: { backgroundColor: nativeColor('blue-light') },
  avatar: { width: AVATAR_SIZE },
  bubble: { paddingTop: 8, paddingBottom: 6, paddingHorizontal: 12, gap: 2 },
  own: { backgroundColor: nativeColor('brand') },
  withImages: { flex: 1 },
  images: { marginVertical: 4, borderRadius: 8, overflow: 'hidden' },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  more: { alignSelf: 'center', padding: 4 },
});
