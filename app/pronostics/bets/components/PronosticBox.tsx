/*
 * Draws a game with the user's bet between its two participants, and turns presses into edits or
 * into a payload to send. The box keeps no edits itself: each press hands the next ones to the
 * parent, and they show once they come back as a prop. EditingBet lays them over the stored bet,
 * and the score, the selected winner and the payload are all read from it. What can be changed
 * depends on the time and on whether the stored bet is known.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useClock } from '@/core/time/useClock';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import { GameBar } from '../../games/components/GameBar';
import type { Game } from '../../games/Game';
import type { Participant } from '../../games/Participant';
import type { BetPayload } from '../betRecord';
import { type BetEdits, EditingBet } from '../EditingBet';
import { showBetAlert } from '../showBetAlert';
import { PronosticParticipant } from './PronosticParticipant';
import { ScoreStepper } from './ScoreStepper';
import { TieLabel } from './TieLabel';

export type PronosticBoxProps = {
  game: Game;
  /** A bet that isn't known can't be edited, or its replacement would start from a score of 0 - 0. */
  betStatus: 'known' | 'loading' | 'failed';
  /**
   * It is offered only once loading the bet has failed.
   */
  onRetry: () => void;
  /** They are missing until the user changes something. */
  edits?: BetEdits;
  /**
   * It receives the complete next edits rather than a difference, so they can take the place of
   * the former ones.
   */
  onEdit: (edits: BetEdits) => void;
  /** The user can go on editing while the bet is being sent. */
  sending: boolean;
  /**
   * The payload holds the goals of both sides, including a side the user never touched.
   */
  onValidate: (payload: BetPayload) => void;
};

/** Shows the user's bet on a game, and lets them edit it while the betting window is open. */
export const PronosticBox = ({
  game,
  betStatus,
  onRetry,
  edits,
  onEdit,
  sending,
  onValidate,
}: PronosticBoxProps) => {
  const { t } = useTranslation();

  const { hasCurrentBet, firstParticipant, secondParticipant } = game;
  // These three can change while the box is on screen without any new props, so they are read
  // through the clock hook.
  const { isOpen, isOnGoing, hasEnded } = useClock(() => ({
    isOpen: game.canBeBet,
    isOnGoing: game.isOnGoing,
    hasEnded: game.hasEnded,
  }));
  const isKnown = betStatus === 'known';
  // An open window isn't enough for editing. While the bet is still loading, the box already has
  // its open height, but shows a spinner and no validate button.
  const canBeBet = isOpen && isKnown;
  // A game may lack a participant, and then nothing is drawn. The return has to stay below the
  // hooks, which React needs to run in the same order on every render.
  if (!firstParticipant || !secondParticipant) return null;

  // Edits that weren't sent in time must not pass for the bet that counts.
  const bet = canBeBet
    ? new EditingBet(game, edits?.editingScore, edits?.editingTieWinnerID)
    : new EditingBet(game);
  // What counts is whether there are edits, not whether they differ from the stored bet. While an
  // edits object is passed, the button asks for validation, even if the score is back at the
  // stored one.
  const scoreValidated = hasCurrentBet && !edits;

  // A tie without a winner is stopped here, in games that need one, and nothing is sent. This
  // includes an untouched new bet, which stands at 0 - 0 and so is a tie.
  const submit = () => {
    if (bet.lacksTieWinner) showBetAlert(t('pronostics_must_select_winner_message'));
    else onValidate(bet.payload);
  };

  // The side can be pressed while the score isn't a tie too. At 2 - 1, EditingBet then returns the
  // winner unchanged, so the press selects nobody.
  const renderParticipant = (participant: Participant, index: number) => (
    <PronosticParticipant
      participant={participant}
      selectable={canBeBet && game.shouldSelectWinnerOnTie}
      selected={bet.isParticipantWithIndexTheWinner(index)}
      active={!hasEnded}
      onPress={() => onEdit(bet.setTieWinnerIdToParticipantWithIndex(index))}
    />
  );

  // Without a stored bet, and with no way to place one, the value is undefined, so that a made-up
  // 0 - 0 doesn't pass for a bet. While betting is possible, 0 is the starting point. Negative
  // goals are ignored, so a step down from 0 changes nothing.
  const renderStepper = (participant: Participant, index: number) => (
    <ScoreStepper
      name={participant.shortName}
      value={canBeBet || hasCurrentBet ? bet.scoreList[index] : undefined}
      canChange={canBeBet}
      active={!hasEnded}
      onChange={(goals) => goals >= 0 && onEdit(bet.updateGoalsForParticipantWithIndex(index, goals))}
    />
  );

  // The buttons come after the bordered box instead of inside it, because the box hides its
  // overflow and they reach over its bottom border. They never show together: validating needs a
  // known bet, and retrying a failed one.
  return (
    <View
      role="group"
      aria-label={`${firstParticipant.shortName} - ${secondParticipant.shortName}`}
      style={styles.game}
    >
      <View style={[styles.box, isOpen && styles.openBox, hasEnded && styles.endedBox]}>
        {hasEnded ? (
          <GameBar game={game} surfaceColor="grey-medium" color="onSurface" />
        ) : (
          <GameBar game={game} />
        )}
        <View style={styles.row}>
          {renderParticipant(firstParticipant, 0)}
          <View style={[styles.centre, canBeBet && styles.openCentre]}>
            {isOnGoing && <LiveLabel />}
            {isKnown ? (
              <View style={styles.score}>
                {renderStepper(firstParticipant, 0)}
                <TieLabel highlighted={canBeBet && bet.scoreIsATie} active={!hasEnded} />
                {renderStepper(secondParticipant, 1)}
              </View>
            ) : (
              <UnknownBet hasFailed={betStatus === 'failed'} />
            )}
          </View>
          {renderParticipant(secondParticipant, 1)}
        </View>
      </View>
      {canBeBet && <ValidateButton isValidated={scoreValidated} sending={sending} onPress={submit} />}
      {betStatus === 'failed' && (
        <View style={styles.buttonSlot}>
          <BoxButton
            textKey="general_text_retry"
            color="onSurface"
            surfaceColor="surface"
            onPress={onRetry}
          />
        </View>
      )}
    </View>
  );
};

const LiveLabel = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.live}>
      <View style={styles.liveDot} />
      <Typography variant="loading-label-regular" color="error">
        {t('pronostics_tournament_screen_live_now_label')}
      </Typography>
    </View>
  );
};

/**
 * Takes the place of both steppers, so no score is shown that could be mistaken for the user's
 * bet.
 */
const UnknownBet = ({ hasFailed }: { hasFailed: boolean }) => {
  const { t } = useTranslation();
  return (
    <View style={styles.unknownBet}>
      {hasFailed ? (
        <Typography variant="caption" color="grey-dark" align="center">
          {t('pronostics_bet_not_loaded_message')}
        </Typography>
      ) : (
        <Spinner />
      )}
    </View>
  );
};

/**
 * The plain text is left out of the props, so a caller can only give a key, which is translated
 * here.
 */
type BoxButtonProps = Omit<ComponentProps<typeof Button>, 'text'> & { textKey: TextKey };

/**
 * The caller's props are spread first, so the type, size and style below can't be overridden.
 */
const BoxButton = ({ textKey, ...props }: BoxButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button
      {...props}
      type="outlined"
      size="tiny"
      text={t(textKey)}
      textVariant="subhead"
      activeOpacity={0.8}
      style={styles.button}
    />
  );
};

type ValidateButtonProps = { isValidated: boolean; sending: boolean; onPress: () => void };

/**
 * The const assertion keeps the keys and colours as literal types, which the button's props need
 * instead of plain strings.
 */
const VALIDATE_LOOKS = {
  pending: {
    textKey: 'pronostics_tournament_screen_validate_button_label',
    color: 'onSurface',
    surfaceColor: 'surface',
  },
  validated: {
    textKey: 'pronostics_tournament_screen_validated_button_label',
    color: 'onPrimary',
    surfaceColor: 'primary',
  },
} as const;

/**
 * A validated bet has nothing left to send, so the button is disabled, but at full opacity, since
 * it then serves as the sign that the bet counts. The next edit enables it again. The live region
 * lets a screen reader announce the change without moving the focus.
 */
const ValidateButton = ({ isValidated, sending, onPress }: ValidateButtonProps) => (
  <View aria-live="polite" style={styles.buttonSlot}>
    <BoxButton
      {...VALIDATE_LOOKS[isValidated ? 'validated' : 'pending']}
      disabled={isValidated}
      disabledOpacity={1}
      loading={sending}
      replaceWithLoader
      onPress={onPress}
    />
  </View>
);

/**
 * In a style array later entries win, so openBox and endedBox must follow box. The first raises
 * the minimum height from 145 to 160 and the second only changes the border colour, so their own
 * order doesn't matter.
 */
const styles = StyleSheet.create({
  game: { marginBottom: 33.5 },
  box: {
    minHeight: 145,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: nativeColor('primary'),
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  openBox: { minHeight: 160 },
  endedBox: { borderColor: nativeColor('grey-medium') },
  row: { flexGrow: 1, flexDirection: 'row' },
  centre: {
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 6,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(151, 151, 151, 0.6)',
  },
  openCentre: { paddingTop: 10, paddingBottom: 26 },
  score: { flexDirection: 'row', alignItems: 'center' },
  unknownBet: { width: 132, justifyContent: 'center' },
  live: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  liveDot: { width: 7, height: 7, borderRadius: 4, backgroundColor: nativeColor('error') },
  /** The button straddles the bottom border. It stays inside its parent, since Android ignores touches outside. */
  buttonSlot: { alignSelf: 'center', marginTop: -16.5 },
  button: { minWidth: 104, borderWidth: 1, borderColor: nativeColor('primary') },
});
