/*
 * Draws the button that switches between the map and the list, deriving its text and icon from the
 * current mode and leaving the switch itself to its parent.
 */
import { StyleSheet } from 'react-native';

import { type HomeViewMode, isListViewMode } from '@/catalogue/categories/homeViewModes';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

type Props = { viewMode: HomeViewMode; onPress: () => void };

const { color, actionsMargin } = navigationBarTheme;

/** This header button names the mode that it leads to. */
export const ViewModeButton = ({ viewMode, onPress }: Props) => {
  const { t } = useTranslation();
  // One flag chooses both text and icon, so they agree: a list mode gives map_mode_label and
  // card-map.
  const leadsToMap = isListViewMode(viewMode);
  const label = t(leadsToMap ? 'map_mode_label' : 'list_mode_label');
  // Runs of white space, line breaks included, become one space for screen readers, while the
  // visible label keeps them.
  return (
    <Touchable accessibilityLabel={label.replace(/\s+/g, ' ')} onPress={onPress} style={styles.button}>
      <Typography variant="overline" color={color} align="right" numberOfLines={2}>
        {label}
      </Typography>
      <Icon icon={leadsToMap ? 'card-map' : 'card-list'} tintColor={color} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, marginRight: actionsMargin },
});
