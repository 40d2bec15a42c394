import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';

import { HeaderBackImage } from './HeaderBackImage';

type Props = { onPress?: () => void };

export const HeaderBackButton = ({ onPress }: Props) => {
  const { t } = useTranslation();
  return (
    <Touchable accessibilityLabel={t('accessibility_back')} onPress={onPress}>
      <HeaderBackImage tintColor={navigationBarTheme.color} margin={navigationBarTheme.backButtonMargin} />
    </Touchable>
  );
};
