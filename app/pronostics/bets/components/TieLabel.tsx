/*
 * Shows the translated word for a tie in capitals inside a bordered box. The caller controls two
 * looks separately: highlighted changes the border, while active changes only the colour of the
 * text.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Typography } from '@/ui/text/Typography';

export const TieLabel = ({ highlighted, active }: { highlighted: boolean; active: boolean }) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.label, highlighted && styles.highlighted]}>
      <Typography variant="caption" color={active ? 'primary' : 'grey-dark'} align="center">
        {t('pronostics_tournament_screen_tie_label').toUpperCase()}
      </Typography>
    </View>
  );
};

/**
 * Border and margin take 1 + 6 = 7 on each side, and 2 + 5 = 7 when highlighted, so change them in
 * pairs.
 */
const styles = StyleSheet.create({
  label: {
    height: 32,
    justifyContent: 'center',
    marginHorizontal: 6,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: nativeColor('grey-extra-dark-4'),
    borderRadius: 4,
  },
  /** The margin gives way to the thicker border, so that the steppers don't move. */
  highlighted: { marginHorizontal: 5, borderWidth: 2, borderColor: nativeColor('primary') },
});
