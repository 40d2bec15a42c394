/*
 * Shows one tournament of a venue in four tabs and keeps its data fresh. The screen reads the
 * tournament from the store, while `useTournamentUpdate` runs the requests that fill it, so
 * results reach the tabs through the selector and not through the hook. `useHasJoined` watches the
 * same tournament for the user's first bet, which triggers another update and remounts the
 * ranking. Until there is a tournament, the screen shows a spinner or, once the update has ended,
 * a failure message with a retry.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { appState } from '@/platform/appState';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { TabBarContainer } from '@/screen/network/TabBarContainer';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { Spinner } from '@/ui/loading/Spinner';
import { TabPages } from '@/ui/tabs/TabPages';

import { GamesTab } from '../../games/components/GamesTab';
import { PrizesTab } from '../../prizes/components/PrizesTab';
import { RankingTab } from '../../standings/components/RankingTab';
import { ResultsTab } from '../../standings/components/ResultsTab';
import type { RefreshableTabProps } from '../components/TournamentPage';
import type { Tournament } from '../Tournament';
import { getVenueTournament, type PronosticsState } from '../tournamentsSelectors';

export const PronosticsTournament = () => {
  const { navigationParams } = useBaseScreen<'pronosticsTournament'>();
  const venueTournament = useSelector((state: PronosticsState) =>
    getVenueTournament(state, navigationParams),
  );
  const hasJoined = useHasJoined(venueTournament);
  const { updating, betsError, updateVenueTournament } = useTournamentUpdate(navigationParams, hasJoined);
  // The condition also holds while the tournament itself is missing, because the optional chaining
  // then gives `undefined`.
  useReconnect(updateVenueTournament, !venueTournament?.areBetsKnown);

  return (
    <View style={containerStyles}>
      {venueTournament ? (
        <TournamentTabView
          venueTournament={venueTournament}
          onRefresh={updateVenueTournament}
          refreshing={updating}
          betsError={betsError}
          hasJoined={hasJoined}
        />
      ) : updating ? (
        <Spinner size="large" style={styles.spinner} />
      ) : (
        <FailureMessage failure="unknown" onRetry={updateVenueTournament} />
      )}
    </View>
  );
};

// The title comes from the route, so the header has one before the tournament is loaded.
PronosticsTournament.navigationOptions = createLocalizedNavigationOptions<'pronosticsTournament'>(
  ({ route }) => ({
    title: route.params?.title,
    headerLeft: () => <HeaderCloseButton />,
  }),
);

/** Whether the user has placed their first bet since the screen opened, which ranks them among the players. */
const useHasJoined = (venueTournament?: Tournament) => {
  const isPlayer = !!venueTournament?.games.some(({ hasCurrentBet }) => hasCurrentBet);
  // Once set, this stays true for as long as the screen is mounted.
  const [wasNewcomer, setWasNewcomer] = useState(false);
  // Bets that aren't loaded yet look like no bets, so without `areBetsKnown` a returning player
  // would pass for a newcomer. Setting state during rendering makes React render again at once,
  // and `!wasNewcomer` keeps that from repeating forever.
  if (venueTournament?.areBetsKnown && !isPlayer && !wasNewcomer) setWasNewcomer(true);
  // A newcomer gives false until the first bet and true from then on. Someone who already had a
  // bet when the bets arrived never becomes a newcomer, so the result stays false.
  return wasNewcomer && isPlayer;
};

type Update = { updating: boolean; betsError?: unknown };

/**
 * Refreshes everything but the ranking: on mount, after the first bet, when the app returns to the foreground, and on
 * demand. A failed request leaves the stored data on screen.
 */
const useTournamentUpdate = (
  { venueID, tournamentID, venueTournamentID }: RouteParams['pronosticsTournament'],
  hasJoined: boolean,
) => {
  const actions = useActionCreators();
  // It starts as updating because the effect below fetches on mount; otherwise the failure message
  // would flash before the first response.
  const [{ updating, betsError }, setUpdate] = useState<Update>({ updating: true });

  // A ref keeps the count across renders without causing one.
  const lastRun = useRef(0);

  // The bets' request has to stay first in the list, because its result alone is taken out and
  // reported. The last two requests need a `venueTournamentID`; without one, `Promise.all` passes
  // the falsy value through as it is.
  const fetchAll = useCallback(async (): Promise<Update | undefined> => {
    // If run 2 begins while run 1 is pending, run 1 finds 2 in `lastRun` and returns `undefined`.
    // The status then waits for run 2, whichever of them ends first.
    const run = ++lastRun.current;
    // One after the other, they would take twice as long to fail without a network.
    const [{ error, payload }] = await Promise.all([
      actions.fetchVenueTournamentUserInfo(venueID, tournamentID),
      actions.fetchVenueTournaments(venueID),
      actions.fetchVenueTournamentsSpecs(venueID),
      actions.fetchVenueTournamentUserPosition(venueID, tournamentID),
      actions.fetchVenueTournamentTotalParticipants(venueID, tournamentID),
      venueTournamentID && actions.fetchTournament(tournamentID),
      venueTournamentID && actions.fetchVenueTournament(venueTournamentID),
    ]);
    // A reconnect may have begun a newer update, which then says how it went.
    return run === lastRun.current ? { updating: false, betsError: error && payload } : undefined;
  }, [actions, venueID, tournamentID, venueTournamentID]);

  // An overtaken run has nothing to report and must not end the newer run's `updating`.
  const settle = (ended?: Update) => ended && setUpdate(ended);

  // `hasJoined` isn't used inside, but as a dependency it runs the effect again after the first
  // bet. The returned function ends the old subscription before a new one begins, so refreshes
  // don't pile up.
  useEffect(() => {
    // This leaves `updating` as it is, so a return to the foreground refreshes the data without
    // showing an indicator.
    const refresh = () => void fetchAll().then(settle);
    refresh();
    // A game may have ended meanwhile, and the user may have bet on another device.
    return appState.subscribe((status) => status === 'active' && refresh());
  }, [fetchAll, hasJoined]);

  const updateVenueTournament = () => {
    // Replacing the whole status also clears the bets error of the previous update.
    setUpdate({ updating: true });
    void fetchAll().then(settle);
  };
  return { updating, betsError, updateVenueTournament };
};

/**
 * `hasJoined` is taken out of the properties so that it isn't passed on to the tabs. It serves as
 * the ranking's key instead: when it turns from 'false' to 'true', React discards that tab's state
 * and mounts it anew.
 */
const TournamentTabView = ({ hasJoined, ...props }: RefreshableTabProps & { hasJoined: boolean }) => {
  const { t } = useTranslation();
  const { venueTournament } = props;
  return (
    <TabPages
      pages={[
        {
          key: 'games',
          label: t('pronostics_tournament_screen_pronostics_tab_label'),
          content: <GamesTab {...props} />,
        },
        {
          key: 'results',
          label: t('pronostics_tournament_screen_results_tab_label'),
          content: <ResultsTab {...props} />,
        },
        {
          key: 'ranking',
          label: t('pronostics_tournament_screen_ranking_tab_label'),
          // The first bet changes the ranking, which would otherwise start over when its next page loads.
          content: <RankingTab key={String(hasJoined)} venueTournament={venueTournament} />,
        },
        {
          key: 'prizes',
          label: t('pronostics_tournament_screen_prizes_tab_label'),
          content: <PrizesTab venueTournament={venueTournament} />,
        },
      ]}
      renderTabBar={(bar) => <TabBarContainer {...bar} spacing="spread" />}
    />
  );
};

const styles = StyleSheet.create({ spinner: { flex: 1 } });
