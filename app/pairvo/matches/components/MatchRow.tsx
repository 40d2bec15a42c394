/*
 * Draws a match request as a row with the other person and, in the signed-in user's own lists, the
 * match buttons. Whose list it is decides both who counts as the other person and whether there
 * are buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatPostDateTime } from '@/core/dates/postDates';
import { nativeColor } from '@/core/theme/currentTheme';
import type { MatchRequest } from '@/core/user/MatchRequest';
import { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { navigateToUserProfile } from '@/screen/navigation/navigateToUserProfile';
import { PersonButton } from '@/ui/cells/PersonButton';

import { ProfileMatchActions } from './ProfileMatchActions';

type Props = {
  match: MatchRequest;
  currentUserID: string;
  /** With this the row is one of that user's public matches, and has no buttons. */
  profileID?: string;
};

const Row = ({ match, currentUserID, profileID }: Props) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  // The owner of the list is the one to leave out. For a request between users 5 and 8 in the
  // public list of 5 this gives 8, whoever is signed in.
  const other = match.getOtherUser(profileID ?? currentUserID);
  // Null stands for an account that is gone: the row then has a substitute name, can't be pressed
  // and offers deletion as its main button.
  const profile = other?.id ? UserProfile.fromJSON(other) : null;
  // These rows have two answers, or the long word for deleting beside the chat button.
  const isWide = !profile || (match.status === 'pending' && match.isReceiver(currentUserID));

  return (
    <View style={styles.row}>
      <PersonButton
        avatarURL={profile?.avatar}
        name={profile?.fullName ?? t('pairvo.deleted_user_name')}
        nameLines={2}
        caption={match.updatedAt && formatPostDateTime(match.updatedAt, locale)}
        disabled={!profile}
        onPress={() => profile && navigateToUserProfile(profile.id, false, currentUserID, navigation)}
        style={styles.person}
      />
      {!profileID && (
        <View style={isWide ? styles.wideActions : styles.actions}>
          <ProfileMatchActions profile={profile} match={match} placement="row" />
        </View>
      )}
    </View>
  );
};

/**
 * While the match object and the ids stay the same, rendering the list passes this row by. A
 * changed request must therefore be a new object and not be altered in place.
 */
export const MatchRow = memo(Row);

/**
 * The actions have fixed widths and the person takes what is left, so the buttons line up from row
 * to row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 16,
    paddingRight: 12,
    borderBottomWidth: 0.5,
    borderColor: nativeColor('grey-light-2'),
  },
  person: { flex: 1, alignSelf: 'stretch' },
  actions: { width: 120 },
  wideActions: { width: 148 },
});
