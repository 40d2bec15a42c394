/*
 * Offers the phases of a tournament in a drop-down, with the games of the selected one as its
 * children. It keeps no selection itself: a press reports the phase's name, and the caller passes
 * back selectedPhase and the matching games.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatDateRangeForPhasesList } from '@/core/dates/dateRanges';
import { useTranslation } from '@/localisation/useTranslation';
import { DropDown } from '@/ui/popups/DropDown';
import { Typography } from '@/ui/text/Typography';

type PhaseOption = { name: string; startingAt?: Date | null; endingAt?: Date | null };

type Props = {
  phases: readonly PhaseOption[];
  selectedPhase?: string;
  onPhaseChange: (name: string) => void;
  /** The open list covers them. */
  children: ReactNode;
};

export const PhasesPicker = ({ phases, selectedPhase, onPhaseChange, children }: Props) => {
  const { t, locale } = useTranslation();
  // The range of dates needs both ends. A missing date gives undefined and an invalid one NaN, so
  // either leaves the description empty instead of reaching the formatter.
  const rows = phases.map(({ name, startingAt, endingAt }) => ({
    label: name,
    description:
      startingAt?.getTime() && endingAt?.getTime()
        ? formatDateRangeForPhasesList(startingAt, endingAt, locale)
        : '',
    onPress: () => onPhaseChange(name),
  }));
  // Names identify the phases, so they have to be unique. If none matches selectedPhase, findIndex
  // passes on -1.
  return (
    <View style={styles.picker}>
      <Typography variant="loading-label" style={styles.title}>
        {t('pronostics_tournament_screen_phases_picker_title')}
      </Typography>
      <DropDown data={rows} selectedIndex={phases.findIndex(({ name }) => name === selectedPhase)}>
        <View style={styles.games}>{children}</View>
      </DropDown>
    </View>
  );
};

/**
 * With flexGrow the picker takes up the spare height of its parent, even when a phase has few
 * games.
 */
const styles = StyleSheet.create({
  picker: { flexGrow: 1, marginHorizontal: 16 },
  title: { marginTop: 21, marginBottom: 4 },
  games: { marginTop: 21 },
});
