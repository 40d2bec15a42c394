import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';
import { useTranslation } from '@/localisation/useTranslation';

type Props = Pick<ActivityIndicatorProps, 'size' | 'style'> & { color?: ColorName };

/** Use this instead of a bare `ActivityIndicator`, which has no name for screen readers. */
export const Spinner = ({ color = 'brand', ...props }: Props) => {
  const { t } = useTranslation();
  return <ActivityIndicator {...props} color={nativeColor(color)} aria-label={t('general_text_loading')} />;
};
