import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ColorName } from '@/core/theme/palette';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { Button } from '@/ui/buttons/Button';
import type { IconName } from '@/ui/icons/icons';
import { Typography } from '@/ui/text/Typography';

const diameters = { small: 32, medium: 39 };

type Props = {
  icon: IconName;
  /** The caption is shown below the button. */
  label?: string;
  accessibilityLabel: string;
  onPress: () => void;
  enabled?: boolean;
  surfaceColor?: ColorName;
  surfaceOpacity?: number;
  iconSize?: number;
  iconColor?: ColorName;
  size?: keyof typeof diameters | 'auto';
};

/** The favourite, share and itinerary buttons all take these props. */
export type ItemActionProps = {
  itemID: number;
  /** It stands in for an item that is not stored, such as a professional's draft. */
  item?: ItemPropType;
  enabled?: boolean;
  /** The alternative look has no caption and is meant to sit on an image. */
  alternative?: boolean;
  alternativeSize?: keyof typeof diameters;
};

export const alternativeLook = {
  surfaceColor: 'surface',
  surfaceOpacity: 0.8,
  iconSize: 17,
  iconColor: 'primary-light',
} as const;

/** While the device is offline, a press only shows the no-connection banner. */
export const ActionButton = ({
  label,
  onPress,
  enabled = true,
  surfaceColor = 'grey-light',
  iconSize = 24,
  iconColor = 'primary',
  size = 'auto',
  ...props
}: Props) => {
  const { callActionCheckingInternet } = useInternetCheck();
  const diameter = size === 'auto' ? iconSize + 24 : diameters[size];
  return (
    <View style={styles.column}>
      <Button
        {...props}
        rounded
        surfaceColor={surfaceColor}
        iconSize={iconSize}
        iconColor={iconColor}
        disabled={!enabled}
        onPress={callActionCheckingInternet(onPress)}
        style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
      />
      {label && <Typography variant="caption">{label}</Typography>}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 2 } });
