/*
 * Lists the ended games that have results and bets, under a header with the user's points. The
 * list appears once the bets are known. Until then a refresh in progress shows a spinner, and
 * otherwise a failure offers to refresh again.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { ListFailure } from '@/ui/lists/ListFailure';
import { Spinner } from '@/ui/loading/Spinner';

import { type RefreshableTabProps, TournamentPage } from '../../tournaments/components/TournamentPage';
import { GameResultCell } from './GameResultCell';
import { UserPointsHeader } from './UserPointsHeader';

/**
 * The error is taken out of the props because the rest is spread onto TournamentPage.
 */
export const ResultsTab = ({ betsError, ...props }: RefreshableTabProps) => {
  const { venueTournament, refreshing, onRefresh } = props;
  // Having no bets and not knowing them are different cases: the message about no results needs
  // the bets to be known, or it would appear while they are still loading.
  const { areBetsKnown } = venueTournament;
  const { t } = useTranslation();
  const games = venueTournament.endedGamesWithResultsAndBets;
  return (
    <TournamentPage
      {...props}
      stickyHeader={<UserPointsHeader venueTournament={venueTournament} showRankingPosition={false} />}
      emptyMessage={
        areBetsKnown && games.length === 0 && t('pronostics_tournament_screen_no_results_message')
      }
    >
      {areBetsKnown ? (
        <View style={styles.results}>
          {games.map((game) => (
            <GameResultCell key={game.id} game={game} />
          ))}
        </View>
      ) : refreshing ? (
        <Spinner size="large" style={styles.spinner} />
      ) : (
        <ListFailure error={betsError} onRetry={onRefresh} />
      )}
    </TournamentPage>
  );
};

const styles = StyleSheet.create({
  results: { paddingTop: 16, paddingBottom: 28 },
  spinner: { flexGrow: 1, minHeight: 240 },
});
