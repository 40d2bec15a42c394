/*
 * Lists the games of one phase of a tournament, below a picker that switches between the phases.
 * The phases come from the tournament model in the current locale, and the chosen one is
 * remembered by its translated name. Each game gets its own container, which sends the bet.
 */
import { useState } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { PronosticableGameContainer } from '../../bets/components/PronosticableGameContainer';
import { UserPointsHeader } from '../../standings/components/UserPointsHeader';
import { type RefreshableTabProps, TournamentPage } from '../../tournaments/components/TournamentPage';
import { sortPhaseNames } from '../matchPhases';
import { PhasesPicker } from './PhasesPicker';

export const GamesTab = (props: RefreshableTabProps) => {
  const { venueTournament, refreshing, onRefresh } = props;
  const { t, locale } = useTranslation();
  const [chosenPhase, setChosenPhase] = useState<string>();

  const entries = venueTournament.getPhasesDict(locale);
  // The names are the keys of the entries and already translated, so the sorting has to use the
  // same locale to recognise them.
  const phases = sortPhaseNames(Object.keys(entries), locale).map((name) => ({ name, ...entries[name] }));
  // Falls back to the first phase when nothing is chosen yet or the chosen name is gone, for
  // instance after a change of language. With no phases it is undefined, and the page gets its
  // empty message.
  const selected = phases.find(({ name }) => name === chosenPhase) ?? phases[0];
  // The first selection is kept, so that a refresh that adds an earlier phase doesn't take the boxes away.
  if (selected && selected.name !== chosenPhase) setChosenPhase(selected.name);

  // Known bets stay known during a refresh; only unknown ones are shown as loading, or as failed
  // once no refresh is running. A retry is the same refresh as that of the whole tab.
  return (
    <TournamentPage
      {...props}
      stickyHeader={<UserPointsHeader venueTournament={venueTournament} showRankingPosition={false} />}
      emptyMessage={!selected && t('pronostics_tournament_screen_no_games_message')}
    >
      <PhasesPicker phases={phases} selectedPhase={selected?.name} onPhaseChange={setChosenPhase}>
        {selected?.games?.map((game) => (
          <PronosticableGameContainer
            key={game.id}
            venueID={venueTournament.venueID}
            tournamentID={venueTournament.id}
            game={game}
            betStatus={venueTournament.areBetsKnown ? 'known' : refreshing ? 'loading' : 'failed'}
            onRetry={onRefresh}
          />
        ))}
      </PhasesPicker>
    </TournamentPage>
  );
};
