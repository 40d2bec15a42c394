/*
 * Connects the bets in the store to a paginated list on the profile. The first page, refreshes and
 * further pages go through useProfileList, while the rows and the hasMore flag come from the
 * selectors for the same user. Pressing a row opens that tournament at its venue.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { capitalize } from '@/core/texts/textHelpers';
import { useActionCreators } from '@/screen/useActionCreators';
import { PaginatedList } from '@/ui/lists/PaginatedList';

import { EmptyPage } from '../../profile/components/EmptyPage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { useProfileList } from '../../profile/useProfileList';
import { type BetsState, getUserBetsSelector, getUserHasMoreBets } from '../betsSelectors';
import type { UserBet } from '../UserBet';
import { UserBetCell } from './UserBetCell';

/** Lists a user's standing in each tournament that they have bet on. */
export const PronosticsTabContainer = (props: ProfilePageProps) => {
  const { userID } = props;
  const navigation = useNavigation();
  const { fetchUserBets, fetchMoreUserBets } = useActionCreators();
  const bets = useSelector((state: BetsState) => getUserBetsSelector(state, { userID }));
  const hasMore = useSelector((state: BetsState) => getUserHasMoreBets(state, { userID }));
  const loading = useProfileList(props, fetchUserBets, fetchMoreUserBets);

  // The callback depends on navigation alone, so renderItem keeps its identity while bets load.
  const renderItem = useCallback(
    ({ item }: { item: UserBet }) => {
      // The cell hands its bet back on press, so everything the route needs is read from that bet.
      // Both the tournament's own ID and venueTournamentID are passed, and they are not
      // interchangeable.
      const openTournament = ({ tournament, venueTournamentID, venue }: UserBet) =>
        navigation.navigate('pronosticsTournament', {
          title: capitalize(venue.name),
          venueID: venue.id,
          tournamentID: tournament.id,
          venueTournamentID,
        });
      return <UserBetCell bet={item} onPress={openTournament} />;
    },
    [navigation],
  );

  // An empty list counts as empty once loading has ended without an error. Otherwise the empty
  // page would flash during the first load or hide a failure.
  const isEmpty = bets.length === 0 && !loading.refreshing && !loading.loadError;

  // The top padding is applied when there are rows, so the empty page is not pushed down by it.
  return (
    <PaginatedList
      {...loading}
      items={bets}
      hasMoreItems={hasMore}
      renderItem={renderItem}
      containerStyle={bets.length > 0 && styles.list}
      ListHeaderComponent={isEmpty ? <EmptyPage {...props} page="pronostics" /> : null}
    />
  );
};

const styles = StyleSheet.create({ list: { paddingTop: 8 } });
