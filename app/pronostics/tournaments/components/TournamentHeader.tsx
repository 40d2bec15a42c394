/*
 * Shows the sport, the name and, if there is a description, a link to more information about a
 * tournament. The link depends on the description being an empty string when missing, as
 * `Tournament.fromJSON` provides it; an `undefined` would make the link appear.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

import type { Tournament } from '../Tournament';

type Props = { venueTournament: Tournament; onMoreInfoPress: () => void };

export const TournamentHeader = ({
  venueTournament: { sportName, name, description },
  onMoreInfoPress,
}: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.band}>
      <Typography variant="footnote" align="center">
        {sportName.toUpperCase()}
      </Typography>
      <Typography variant="title-3" align="center" role="heading">
        {name}
      </Typography>
      {description !== '' && (
        <Touchable onPress={onMoreInfoPress}>
          <Typography variant="caption" color="links">
            {t('general_text_more_info')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
};

/**
 * The height is a minimum, so that a long name which wraps onto more lines makes the band grow
 * instead of being cut off.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: 106,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: 16,
    backgroundColor: nativeColor('surface'),
  },
});
