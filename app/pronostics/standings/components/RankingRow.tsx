/*
 * Draws the header and the rows of the ranking table. Both use the same row style, a flexible
 * player column and three points columns of fixed width, which is what keeps the figures under
 * their titles. A row shows the points for winners, the points for scores and their sum, and its
 * player can be pressed unless the account is disabled.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

import type { RankingUser } from '../RankingUser';
import type { RankingEntry } from '../standingsRecords';

/**
 * RankingTab also multiplies this by the number of rows to tell whether they fill the screen. It
 * is a minimum, as a name on two lines can make a row taller.
 */
export const RANKING_ROW_HEIGHT = 40;

/**
 * The order has to match the points cells of RankingRow: winners, scores, total. The label keys
 * also serve as React keys, so they must differ.
 */
const POINTS_COLUMNS = [
  ['pronostics_tournament_screen_ranking_matches_points_column_label', 'bet-result'],
  ['pronostics_tournament_screen_ranking_scores_points_column_label', 'bet-result'],
  ['pronostics_tournament_screen_ranking_total_points_column_label', 'bet-result-bold'],
] as const;

export const RankingHeader = () => {
  const { t } = useTranslation();
  return (
    <View role="row" style={[styles.row, styles.header]}>
      <Typography role="columnheader" variant="overline-regular" style={styles.player}>
        {t('pronostics_tournament_screen_ranking_player_column_label').toUpperCase()}
      </Typography>
      {POINTS_COLUMNS.map(([key, variant]) => (
        <Typography key={key} role="columnheader" variant={variant} align="center" style={styles.points}>
          {t(key).toUpperCase()}
        </Typography>
      ))}
    </View>
  );
};

type Props = {
  /**
   * Counted from 1, as it is printed before the name.
   */
  position: number;
  data: RankingEntry<RankingUser>;
  /** The row is the signed-in user's own. */
  highlighted: boolean;
  onPlayerPress: (userID: string, disabled: boolean) => void;
};

/**
 * The memo only helps while every prop keeps its identity, so a callback created anew at each
 * render of the parent would redraw all the rows.
 */
export const RankingRow = memo(function RankingRow({ position, data, highlighted, onPlayerPress }: Props) {
  // The total isn't part of the entry but is added up below: 6 for winners and 3 for scores show
  // as 9.
  const { user, winner_points, score_points } = data;
  // The look is spread first in each cell, so the total can override the variant and stay bold in
  // every row while still taking the row's colour.
  const look = highlighted ? LOOKS.own : LOOKS.other;
  return (
    <View role="row" style={styles.row}>
      <View role="cell" style={styles.player}>
        <Touchable
          hitSlop={null}
          disabled={user.isDisabled()}
          onPress={() => onPlayerPress(user.id, user.isDisabled())}
          style={styles.playerButton}
        >
          <Typography
            {...look}
            numberOfLines={2}
            style={styles.name}
          >{`${position}. ${user.fullname}`}</Typography>
        </Touchable>
      </View>
      <Typography {...look} role="cell" align="center" style={styles.points}>
        {winner_points}
      </Typography>
      <Typography {...look} role="cell" align="center" style={styles.points}>
        {score_points}
      </Typography>
      <Typography {...look} role="cell" variant="subhead-bold" align="center" style={styles.points}>
        {winner_points + score_points}
      </Typography>
    </View>
  );
});

const LOOKS = {
  own: { variant: 'subhead-bold', color: 'error' },
  other: { variant: 'subhead', color: 'primary' },
} as const;

/**
 * The button's minimum height leaves one unit for the row's bottom border, so it fills a row of 40
 * without stretching it. Its negative margin and its padding cancel out, which leaves the name in
 * line with the header.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: RANKING_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: nativeColor('grey-extra-light'),
  },
  header: { borderColor: nativeColor('grey-extra-dark-4') },
  player: { flex: 1 },
  /** The button reaches into the row's padding, so that its focus ring stays clear of the text. */
  playerButton: {
    minHeight: RANKING_ROW_HEIGHT - 1,
    justifyContent: 'center',
    marginLeft: -8,
    paddingLeft: 8,
  },
  name: { letterSpacing: 0.2 },
  points: { width: 48 },
});
