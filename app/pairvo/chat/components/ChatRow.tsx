/*
 * Draws one row of the chat list: the other user's avatar and name above a one-line preview of the
 * last message, with its date and time at the end of the two lines. Whether the chat is unread for
 * the current user changes the background, the preview's weight and colour, and the dot.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatPostDateTime, formatPostTime } from '@/core/dates/postDates';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';
import { Typography } from '@/ui/text/Typography';

import type { Chat } from '../Chat';

/**
 * The row hands its chat to onRowPress, so one function can serve all rows.
 */
type Props = { chat: Chat; currentUserID: string | null; onRowPress: (chat: Chat) => void };

const Row = ({ chat, currentUserID, onRowPress }: Props) => {
  const { t, locale } = useTranslation();
  const other = chat.getOtherUser(currentUserID);
  const isUnread = chat.isUnreadFor(currentUserID);
  const { lastMessage } = chat;
  const date = lastMessage?.createdAt;

  // A last message of nothing but spaces trims to an empty string, so the photo label takes its
  // place. Without a last message the preview stays empty, and date and time are left out. The dot
  // carries a label, because colour and weight alone tell a screen reader nothing.
  return (
    <Touchable
      hitSlop={null}
      activeOpacity={0.6}
      onPress={() => onRowPress(chat)}
      style={[styles.row, isUnread && styles.unread]}
    >
      <Avatar avatarURL={other?.avatar} width={36} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Typography variant="headline" numberOfLines={1} style={styles.wide}>
            {other?.fullName ?? t('pairvo.deleted_user_name')}
          </Typography>
          {date && (
            <Typography variant="caption" color="grey-extra-dark">
              {formatPostDateTime(date, locale)}
            </Typography>
          )}
        </View>
        <View style={styles.line}>
          <Typography
            variant={isUnread ? 'footnote-bold' : 'footnote'}
            color={isUnread ? 'primary' : 'grey-extra-dark'}
            numberOfLines={1}
            style={styles.wide}
          >
            {lastMessage && (lastMessage.message.trim() || t('pairvo.chat.photo'))}
          </Typography>
          {isUnread && <View role="img" aria-label={t('pairvo.chat.unread')} style={styles.dot} />}
          {date && (
            <Typography variant="caption" color="grey-extra-dark">
              {formatPostTime(date, locale)}
            </Typography>
          )}
        </View>
      </View>
    </Touchable>
  );
};

/**
 * An onRowPress created anew in each render of the parent would defeat this shallow comparison.
 */
export const ChatRow = memo(Row);

const styles = StyleSheet.create({
  row: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: nativeColor('grey-light-2'),
  },
  unread: { backgroundColor: nativeColor('grey-extra-light-buttons') },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: nativeColor('brand') },
});
