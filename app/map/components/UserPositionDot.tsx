import { StyleSheet, View } from 'react-native';

import type { Coordinates } from '@/core/distance/Coordinates';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { MapPin } from './MapPin';

/** The dot lies above ordinary pins, which would otherwise bury it in a busy street, and below the selected one. */
const Z_INDEX = 500;

export const UserPositionDot = ({ coordinates }: { coordinates: Coordinates }) => {
  const { t } = useTranslation();
  return (
    <MapPin coordinates={coordinates} anchor="center" label={t('accessibility_my_position')} zIndex={Z_INDEX}>
      <View style={styles.halo}>
        <View style={styles.dot} />
      </View>
    </MapPin>
  );
};

/** Every map shows the user in blue, so these colours are not the theme's. */
const styles = StyleSheet.create({
  halo: { padding: 9, borderRadius: 18, backgroundColor: 'rgba(26, 115, 232, 0.18)' },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: nativeColor('surface'),
    backgroundColor: 'rgb(26, 115, 232)',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
});
