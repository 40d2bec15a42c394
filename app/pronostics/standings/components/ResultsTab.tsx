import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { type RefreshableTabProps, TournamentPage } from '../../tournaments/components/TournamentPage';
import { GameResultCell } from './GameResultCell';
import { UserPointsHeader } from './UserPointsHeader';

export const ResultsTab = (props: RefreshableTabProps) => {
  const { venueTournament } = props;
  const { t } = useTranslation();
  const games = venueTournament.endedGamesWithResultsAndBets;
  return (
    <TournamentPage
      {...props}
      stickyHeader={<UserPointsHeader venueTournament={venueTournament} showRankingPosition={false} />}
      emptyMessage={games.length === 0 && t('pronostics_tournament_screen_no_results_message')}
    >
      <View style={styles.results}>
        {games.map((game) => (
          <GameResultCell key={game.id} game={game} />
        ))}
      </View>
    </TournamentPage>
  );
};

const styles = StyleSheet.create({
  results: { paddingTop: 16, paddingBottom: 28 },
});
