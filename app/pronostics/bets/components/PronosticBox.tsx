import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Button } from '@/ui/buttons/Button';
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

export type PronosticBoxHandle = {
  /** Drops the edits, so that the box shows the stored bet. */
  reset(): void;
};

type Props = {
  ref?: Ref<PronosticBoxHandle>;
  game: Game;
  sending: boolean;
  onValidate: (payload: BetPayload) => void;
};

/** Shows the user's bet on a game, and lets them edit it while the betting window is open. */
export const PronosticBox = ({ ref, game, sending, onValidate }: Props) => {
  const { t } = useTranslation();
  const [edits, setEdits] = useState<BetEdits>();
  useImperativeHandle(ref, () => ({ reset: () => setEdits(undefined) }), []);

  const { canBeBet, isOnGoing, hasEnded, hasCurrentBet, firstParticipant, secondParticipant } = game;
  if (!firstParticipant || !secondParticipant) return null;

  // Edits that weren't sent in time must not pass for the bet that counts.
  const bet = canBeBet
    ? new EditingBet(game, edits?.editingScore, edits?.editingTieWinnerID)
    : new EditingBet(game);
  const scoreValidated = hasCurrentBet && !edits;

  const submit = () => {
    if (bet.lacksTieWinner) showBetAlert(t('pronostics_must_select_winner_message'));
    else onValidate(bet.payload);
  };

  const renderParticipant = (participant: Participant, index: number) => (
    <PronosticParticipant
      participant={participant}
      selectable={canBeBet && game.shouldSelectWinnerOnTie}
      selected={bet.isParticipantWithIndexTheWinner(index)}
      active={!hasEnded}
      onPress={() => setEdits(bet.setTieWinnerIdToParticipantWithIndex(index))}
    />
  );

  const renderStepper = (participant: Participant, index: number) => (
    <ScoreStepper
      name={participant.shortName}
      value={canBeBet || hasCurrentBet ? bet.scoreList[index] : undefined}
      canChange={canBeBet}
      active={!hasEnded}
      onChange={(goals) => goals >= 0 && setEdits(bet.updateGoalsForParticipantWithIndex(index, goals))}
    />
  );

  return (
    <View
      role="group"
      aria-label={`${firstParticipant.shortName} - ${secondParticipant.shortName}`}
      style={styles.game}
    >
      <View style={[styles.box, canBeBet && styles.openBox, hasEnded && styles.endedBox]}>
        {hasEnded ? (
          <GameBar game={game} surfaceColor="grey-medium" color="onSurface" />
        ) : (
          <GameBar game={game} />
        )}
        <View style={styles.row}>
          {renderParticipant(firstParticipant, 0)}
          <View style={[styles.centre, canBeBet && styles.openCentre]}>
            {isOnGoing && <LiveLabel />}
            <View style={styles.score}>
              {renderStepper(firstParticipant, 0)}
              <TieLabel highlighted={canBeBet && bet.scoreIsATie} active={!hasEnded} />
              {renderStepper(secondParticipant, 1)}
            </View>
          </View>
          {renderParticipant(secondParticipant, 1)}
        </View>
      </View>
      {canBeBet && <ValidateButton isValidated={scoreValidated} sending={sending} onPress={submit} />}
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

type ValidateButtonProps = { isValidated: boolean; sending: boolean; onPress: () => void };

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

const ValidateButton = ({ isValidated, sending, onPress }: ValidateButtonProps) => {
  const { t } = useTranslation();
  const { textKey, ...colors } = VALIDATE_LOOKS[isValidated ? 'validated' : 'pending'];
  return (
    <View aria-live="polite" style={styles.buttonSlot}>
      <Button
        {...colors}
        type="outlined"
        size="tiny"
        text={t(textKey)}
        textVariant="subhead"
        disabled={isValidated}
        disabledOpacity={1}
        loading={sending}
        replaceWithLoader
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
};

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
  live: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  liveDot: { width: 7, height: 7, borderRadius: 4, backgroundColor: nativeColor('error') },
  /** The button straddles the bottom border. It stays inside its parent, since Android ignores touches outside. */
  buttonSlot: { alignSelf: 'center', marginTop: -16.5 },
  button: { minWidth: 104, borderWidth: 1, borderColor: nativeColor('primary') },
});
