/*
 * Shows the platform's activity indicator in a theme colour, with a translated loading label for
 * screen readers, and in the large size unless the caller passes another.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

export const Spinner = ({ size = 'large', style }: Pick<ActivityIndicatorProps, 'size' | 'style'>) => {
  const { t } = useTranslation();
  return (
    <ActivityIndicator
      accessibilityLabel={t('general_text_loading')}
      size={size}
      color={nativeColor('grey-extra-dark-4')}
      style={style}
    />
  );
};
