/*
 * Draws one row of the bets list: the venue's picture and name, the tournament, then the user's
 * points and ranking. The whole row is one press target that returns its bet to the caller, so the
 * row itself knows nothing about navigation.
 */
import { StyleSheet, View } from 'react-native';

import { ordinalOf } from '@/core/numbers/mathUtils';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/icons/Avatar';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

import type { UserBet } from '../UserBet';

type Props = { bet: UserBet; onPress: (bet: UserBet) => void };

/** The points and the ranking deliberately read the same in every language. */
export const UserBetCell = ({ bet, onPress }: Props) => {
  // Units follow the number: 1 point reads "My Points: 1pt", while 0 and 5 read "0pts" and "5pts".
  // In the same way, 1 player gives "player" and any other total gives "players".
  const { venue, tournament, points, position, totalPlayers } = bet;
  return (
    <Touchable hitSlop={null} onPress={() => onPress(bet)} style={styles.cell}>
      <Avatar avatarURL={venue.coverImage} width={40} style={styles.image} />
      <View style={styles.texts}>
        <Typography variant="overline-regular" color="grey-extra-dark" style={styles.venue}>
          {venue.name.toUpperCase()}
        </Typography>
        <Typography variant="headline" style={styles.tournament}>
          {tournament.name}
        </Typography>
        <Typography variant="caption" color="grey-extra-dark">
          {`My Points: ${points}${points === 1 ? 'pt' : 'pts'}`}
        </Typography>
        <Typography variant="caption" color="grey-extra-dark">
          {`My Ranking: ${ordinalOf(position)} out of ${totalPlayers} ${totalPlayers === 1 ? 'player' : 'players'}`}
        </Typography>
      </View>
      <Icon icon="arrow-right-simple" size={16} style={styles.arrow} />
    </Touchable>
  );
};

/**
 * The text column takes the width left between picture and arrow, so a long name wraps instead of
 * pushing the arrow out. The row sets no vertical alignment, so the top margins place the picture
 * and the arrow.
 */
const styles = StyleSheet.create({
  cell: { flexDirection: 'row', paddingHorizontal: 15, paddingTop: 8, paddingBottom: 16 },
  image: { marginTop: 12, marginRight: 16 },
  texts: { flex: 1 },
  venue: { marginBottom: 4 },
  tournament: { marginBottom: 8 },
  arrow: { marginTop: 25 },
});
