/*
 * Shows who wrote an entry and when, with an optional badge and more button. Callers describe the
 * author or venue as a resource, and pressing it hands its ID back to them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { formatPostDateTime } from '@/core/dates/postDates';
import { isSmallScreenIphone } from '@/core/edition/layoutConstants';
import { cappedCount } from '@/core/numbers/mathUtils';
import { truncateToWord } from '@/core/texts/textHelpers';
import { useTranslation } from '@/localisation/useTranslation';
import { PersonButton } from '@/ui/cells/PersonButton';
import { Badge } from '@/ui/icons/Badge';
import { IconButton } from '@/ui/icons/IconButton';

import type { FanWallUser } from '../FanWallUser';
import { ENTRY_PADDING } from './entryStyles';

/**
 * The type of the ID is left open, and onPress receives the same type, so a caller needs no
 * conversion.
 */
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

/**
 * Adapts an author to the header. The placeholder for deleted accounts comes out disabled, so it
 * can't open a profile.
 */
export const resourceOf = (author: FanWallUser): Resource<string> => ({
  id: author.id,
  title: author.fullname,
  avatar: author.avatar,
  isDisabled: author.isDisabled(),
});

/**
 * The comma after ID is needed in a TSX file, where a bare <ID> would be read as an element.
 */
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
  // A missing date or flag is filtered out before joining, so no stray space is left. With both,
  // the caption is the date, a space and the edited label.
  const caption = [
    createdAt && formatPostDateTime(createdAt, locale),
    showEditedFlag && t('fan_wall_content_edited_label'),
  ]
    .filter(Boolean)
    .join(' ');

  // The dots are added only when truncation has made the title shorter. The label of the more
  // button uses the full title, so a screen reader gets the whole name. Without a handler for it
  // there is no more button, and zero updates show no badge.
  return (
    <View style={[styles.row, style]}>
      <PersonButton
        avatarURL={avatar}
        name={shownTitle.length < title.length ? `${shownTitle}...` : title}
        badge={updatesQuantity > 0 && <Badge text={String(cappedCount(updatesQuantity))} />}
        caption={caption}
        disabled={isDisabled}
        onPress={() => onPress(id)}
      />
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
});
