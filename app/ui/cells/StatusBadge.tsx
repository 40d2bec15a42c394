/*
 * Shows a status as a translated, coloured label, or nothing when `hasStatusStyle` rejects it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { Typography } from '../text/Typography';
import { hasStatusStyle, STYLES_BY_STATUS } from './statusStyles';

type Props = { status: string; style?: StyleProp<ViewStyle> };

export const StatusBadge = ({ status, style }: Props) => {
  // The hook comes before the early return, because React needs the same hooks on each render.
  const { t } = useTranslation();
  if (!hasStatusStyle(status)) return null;
  const { textColor, containerStyle } = STYLES_BY_STATUS[status];
  return (
    <View style={[containerStyle, style]}>
      <Typography variant="overline" nativeColor={textColor.color} numberOfLines={1}>
        {t(`item_status_${status}`)}
      </Typography>
    </View>
  );
};
