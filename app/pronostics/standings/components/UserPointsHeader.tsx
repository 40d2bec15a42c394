/*
 * Shows a strip with the signed-in user's figures for one tournament, read from the store by venue
 * and tournament. One flag picks between two sets: the total with the rank, or the points for
 * winners and for scores with their total. Figures that aren't available are drawn as a dash, so
 * the strip keeps its labels while the data is missing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { fonts } from '@/core/theme/fonts';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

import type { Tournament } from '../../tournaments/Tournament';
import {
  getVenueTournamentUserPosition,
  getVenueTournamentUserRankingInfo,
  type StandingsState,
} from '../standingsSelectors';

type Props = {
  venueTournament: Tournament;
  /** The header shows the total and the rank, instead of how the points were earned. */
  showRankingPosition: boolean;
};

export const UserPointsHeader = ({ venueTournament, showRankingPosition }: Props) => {
  const { t } = useTranslation();
  // The tournament's id alone isn't enough here: both selectors look the standings up by the pair.
  const key = { venueID: venueTournament.venueID, tournamentID: venueTournament.id };
  const points = useSelector((state: StandingsState) => getVenueTournamentUserRankingInfo(state, key));
  const position = useSelector((state: StandingsState) => getVenueTournamentUserPosition(state, key));
  // It is undefined while the points are unknown. The check is on the object and not on a number,
  // so a user with 0 and 0 gets a total of 0, which is shown as 0 and not as a dash.
  const total = points && points.winner_points + points.score_points;
  // Positions start at 1 and 0 stands for an unranked user, so only a positive one makes a rank:
  // position 3 among 25 participants gives 3/25.
  const rank = position > 0 ? `${position}/${venueTournament.totalParticipants}` : undefined;

  const title = showRankingPosition
    ? t('pronostics_tournament_screen_points_header_my_ranking_label')
    : t('pronostics_tournament_screen_points_header_my_points_label');
  // The label keys are also the React keys of the figures, so no key may appear twice in one set.
  // The label for the user's points is a figure's label in the first set and the title above the
  // second.
  const figures: [TextKey, number | string | undefined][] = showRankingPosition
    ? [
        ['pronostics_tournament_screen_points_header_my_points_label', total],
        ['pronostics_tournament_screen_points_header_my_rank_label', rank],
      ]
    : [
        ['pronostics_tournament_screen_points_header_match_label', points?.winner_points],
        ['pronostics_tournament_screen_points_header_score_label', points?.score_points],
        ['pronostics_tournament_screen_points_header_total_label', total],
      ];

  // Only null and undefined turn into a dash. The figure is a nested Text, so it gets the bold
  // font while staying on the line of its label.
  return (
    <View style={styles.header}>
      <Typography variant="loading-label-regular" style={styles.tight}>
        {title.toUpperCase()}
      </Typography>
      <View style={styles.figures}>
        {figures.map(([labelKey, figure]) => (
          <Typography key={labelKey} variant="caption" style={styles.tight}>
            {t('general_text_before_value', { label: t(labelKey) })}{' '}
            <Text style={styles.figure}>{figure ?? '-'}</Text>
          </Typography>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  /** On a narrow screen the figures move to a second line. */
  header: {
    minHeight: 34,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  figures: { flexDirection: 'row', gap: 14 },
  tight: { letterSpacing: 0.2 },
  figure: { fontFamily: fonts.RalewayBold },
});
