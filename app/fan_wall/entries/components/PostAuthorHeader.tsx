import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { formatPostDateTime } from '@/core/dates/postDates';
import { isSmallScreenIphone } from '@/core/edition/layoutConstants';
import { truncateToWord } from '@/core/texts/textHelpers';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';
import { Badge } from '@/ui/icons/Badge';
import { IconButton } from '@/ui/icons/IconButton';
import { Typography } from '@/ui/text/Typography';

import type { FanWallUser } from '../FanWallUser';
import { ENTRY_PADDING } from './entryStyles';

type Resource<ID> = { id: ID; title: string; avatar?: string | null; isDisabled?: boolean };

type Props<ID> = {
  /** This is an author, or the venue in the posts of a profile. A disabled one is grey and can't be pressed. */
  resource: Resource<ID>;
  createdAt?: Date | null;
  updatesQuantity?: number;
  showEditedFlag?: boolean;
  onPress: (id: ID) => void;
  onMoreButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const MAX_TITLE_LENGTH = isSmallScreenIphone ? 25 : 30;

export const resourceOf = (author: FanWallUser): Resource<string> => ({
  id: author.id,
  title: author.fullname,
  avatar: author.avatar,
  isDisabled: author.isDisabled(),
});

export const PostAuthorHeader = <ID,>({
  resource: { id, title, avatar, isDisabled = false },
  createdAt,
  updatesQuantity = 0,
  showEditedFlag = false,
  onPress,
  onMoreButtonPress,
  style,
}: Props<ID>) => {
  const { t, locale } = useTranslation();
  const shownTitle = truncateToWord(title, MAX_TITLE_LENGTH);
  const caption = [
    createdAt && formatPostDateTime(createdAt, locale),
    showEditedFlag && t('fan_wall_content_edited_label'),
  ]
    .filter(Boolean)
    .join(' ');

  return (
    <View style={[styles.row, style]}>
      <Touchable disabled={isDisabled} onPress={() => onPress(id)} hitSlop={null} style={styles.author}>
        <Avatar avatarURL={avatar} width={36} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Typography variant="subhead-bold" disabled={isDisabled} numberOfLines={1} style={styles.texts}>
              {shownTitle.length < title.length ? `${shownTitle}...` : title}
            </Typography>
            {updatesQuantity > 0 && <Badge text={String(updatesQuantity)} />}
          </View>
          {caption !== '' && (
            <Typography variant="caption" color="grey-dark">
              {caption}
            </Typography>
          )}
        </View>
      </Touchable>
      {onMoreButtonPress && (
        <IconButton
          icon="more"
          size={26}
          color="primary"
          accessibilityLabel={t('fan_wall_accessibility_options', { name: title })}
          onPress={onMoreButtonPress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    height: 60,
    paddingHorizontal: ENTRY_PADDING,
  },
  author: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 10, paddingVertical: 8 },
  texts: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
