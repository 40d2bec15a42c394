/*
 * Draws a blurred button, centred near the bottom of its parent, and passes presses on. It keeps
 * no state: one flag picks both the colour and the form of the label.
 */
import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { mapLayout } from '@/map/mapLayout';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

import { BlurredSurface } from './BlurredSurface';

/**
 * The number is read only while filters are applied: 12 matches then give "filters : 12", and
 * otherwise the label is just "filters".
 */
type Props = { areFiltersApplied: boolean; numberOfMatchingItems: number; onPress: () => void };

/** Floats over the map in editions with the original filters button. Its text is the same in every language. */
export const MapFiltersButton = ({ areFiltersApplied, numberOfMatchingItems, onPress }: Props) => {
  const color = areFiltersApplied ? 'links' : 'primary';
  return (
    <BlurredSurface style={styles.surface}>
      <Touchable onPress={onPress} style={styles.button}>
        <Icon icon="filter" size={24} tintColor={color} />
        <Typography variant="callout" color={color}>
          {areFiltersApplied ? `filters : ${numberOfMatchingItems}` : 'filters'}
        </Typography>
      </Touchable>
    </BlurredSurface>
  );
};

/**
 * The absolute position takes the button out of the layout flow. With a bottom inset of 34 it sits
 * 54 above its parent's edge.
 */
const styles = StyleSheet.create({
  surface: {
    position: 'absolute',
    bottom: 20 + mapLayout.insets.bottom,
    alignSelf: 'center',
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: nativeColor('grey-medium'),
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8 },
});
