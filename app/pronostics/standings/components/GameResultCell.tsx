/*
 * Draws one game as a cell with a verdict, the score between its two participants, and the points
 * split by where they came from. Whether the bet earned anything decides the verdict and the
 * colours of the verdict and the badge. The highlighted participant depends on the game's winner
 * instead, so it stands out even when the bet earned nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { capitalizeWords } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

import { Flag } from '../../games/components/Flag';
import { GameBar } from '../../games/components/GameBar';
import type { Game } from '../../games/Game';
import type { Participant } from '../../games/Participant';

/** Shows the result of a game, and what the user's bet on it has earned. */
export const GameResultCell = memo(function GameResultCell({ game }: { game: Game }) {
  // Because of memo, a new game object is what makes the cell redraw. A game changed in place
  // would keep showing its old points.
  const { t } = useTranslation();
  // One source is enough: 0 points for the winner and 2 for the goals still count as earned.
  const earnedSome = game.earnedPointsByCorrectWinner > 0 || game.earnedPointsByGoals > 0;
  const verdict = earnedSome
    ? t('pronostics_tournament_screen_points_earned_label')
    : t('pronostics_tournament_screen_points_not_earned_label');
  // The first participant stands left of the score but is aligned right, and the second the other
  // way round, so both lean towards the badge. As both take an equal share of the width, the badge
  // stays centred however long the names are.
  return (
    <View style={styles.cell}>
      <GameBar game={game} phaseVariant="footnote-bold" />
      <Typography
        variant="overline"
        color={earnedSome ? 'success' : 'grey-dark'}
        align="center"
        style={styles.verdict}
      >
        {verdict.toUpperCase()}
      </Typography>
      <View style={styles.result}>
        <ResultParticipant
          participant={game.firstParticipant}
          align="right"
          highlighted={game.isFirstParticipantWinner}
        />
        <View style={[styles.badge, earnedSome && styles.earnedBadge]}>
          <Typography variant="headline" color={earnedSome ? 'onPrimary' : 'error'} align="center">
            {`${game.firstParticipantGoals} - ${game.secondParticipantGoals}`}
          </Typography>
        </View>
        <ResultParticipant
          participant={game.secondParticipant}
          align="left"
          highlighted={game.isSecondParticipantWinner}
        />
      </View>
      <View style={styles.points}>
        <EarnedPoints
          labelKey="pronostics_tournament_screen_points_earned_by_winner_label"
          points={game.earnedPointsByCorrectWinner}
          align="left"
        />
        <EarnedPoints
          labelKey="pronostics_tournament_screen_points_earned_by_exact_score_label"
          points={game.earnedPointsByGoals}
          align="right"
        />
      </View>
    </View>
  );
});

/**
 * For a participant this is the alignment of the name, which is the opposite of the side of the
 * score it stands on.
 */
type Side = 'left' | 'right';

/**
 * Without a participant the flag gets no image and the name is empty, but the half of the row is
 * still taken up, so the score doesn't move.
 */
type ResultParticipantProps = { participant?: Participant; align: Side; highlighted: boolean };

/** The flag stands next to the score, and the name on the outside. */
const ResultParticipant = ({ participant, align, highlighted }: ResultParticipantProps) => (
  <View style={[styles.participant, align === 'right' && styles.mirrored]}>
    <Flag
      imageURL={participant?.imageURL}
      size={20}
      ringSize={26}
      ringStyle={highlighted && styles.winnerRing}
    />
    <Typography
      variant={highlighted ? 'footnote-bold' : 'footnote'}
      color={highlighted ? 'primary' : 'grey-dark'}
      align={align}
      numberOfLines={2}
      style={styles.name}
    >
      {participant?.shortName}
    </Typography>
  </View>
);

/**
 * The label is lowercased before its words are capitalized, so the casing of the translation makes
 * no difference. Points above zero get a plus sign and the success colour: 3 shows as +3, while 0
 * stays a grey 0.
 */
const EarnedPoints = ({ labelKey, points, align }: { labelKey: TextKey; points: number; align: Side }) => {
  const { t } = useTranslation();
  // The points are nested in the label's text rather than placed beside it, so the two flow and
  // align as one line of text.
  return (
    <Typography variant="overline" color="grey-dark" align={align} style={styles.earned}>
      {t('general_text_before_value', { label: capitalizeWords(t(labelKey).toLowerCase()) })}{' '}
      <Typography variant="overline" color={points > 0 ? 'success' : 'grey-dark'}>
        {points > 0 ? `+${points}` : points}
      </Typography>
    </Typography>
  );
};

/**
 * The badge has the error border by default, and earnedBadge has to come after it in the style
 * array to replace that colour. The zero minWidth lets a long name shrink and wrap instead of
 * pushing against the flag.
 */
const styles = StyleSheet.create({
  cell: { minHeight: 120, borderTopWidth: 1, borderBottomWidth: 1, borderColor: nativeColor('primary') },
  verdict: { marginTop: 10, marginBottom: 6 },
  result: { flexDirection: 'row', alignItems: 'center' },
  participant: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  mirrored: { flexDirection: 'row-reverse' },
  winnerRing: { borderWidth: 1, borderColor: nativeColor('primary') },
  badge: {
    minWidth: 58,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: nativeColor('error'),
  },
  earnedBadge: { borderColor: nativeColor('success'), backgroundColor: nativeColor('success') },
  points: { flexDirection: 'row', gap: 4, margin: 10 },
  name: { flex: 1, minWidth: 0 },
  /** The tighter letters keep the points on their label's line on a narrow phone. */
  earned: { flex: 1, letterSpacing: 0 },
});
