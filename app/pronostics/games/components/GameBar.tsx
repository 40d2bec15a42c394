/*
 * Lays out two texts on a coloured row, the phase on the left and the city with the starting date
 * on the right. The game supplies both in the current locale. An unknown phase leaves the left
 * text empty, and a missing city or date is left out of the right one.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import type { TypographyVariant } from '@/core/theme/typographyVariants';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

import type { Game } from '../Game';

/**
 * One color serves both texts and has to be readable on surfaceColor, so a caller that replaces
 * one default should look at the other.
 */
type Props = { game: Game; phaseVariant?: TypographyVariant; surfaceColor?: ColorName; color?: ColorName };

/** Heads a game with its phase, its city and its start. */
export const GameBar = ({
  game,
  phaseVariant = 'footnote',
  surfaceColor = 'primary',
  color = 'onPrimary',
}: Props) => {
  const { locale } = useTranslation();
  return (
    <View style={[styles.bar, { backgroundColor: nativeColor(surfaceColor) }]}>
      <Typography variant={phaseVariant} color={color} style={styles.phase}>
        {game.getCurrentPhaseText(locale)}
      </Typography>
      <Typography variant="footnote" color={color} align="right" style={styles.cityAndDate}>
        {game.getFormattedCityAndStartingDate(locale)}
      </Typography>
    </View>
  );
};

/**
 * The height is a minimum, so the bar can grow when a text wraps. The city and date take the width
 * that the phase leaves.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 29,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  /** The tighter letters keep both texts on one line on most phones. */
  phase: { letterSpacing: 0 },
  cityAndDate: { flex: 1, letterSpacing: 0 },
});
