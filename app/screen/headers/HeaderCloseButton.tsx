import { useNavigation } from '@react-navigation/native';

import { useTranslation } from '@/localisation/useTranslation';

import { HeaderIconButton } from './HeaderIconButton';

/** This cross takes the place of the back arrow on a screen that opens as a modal. */
export const HeaderCloseButton = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <HeaderIconButton
      icon="cross"
      accessibilityLabel={t('accessibility_close')}
      purpose="back"
      onPress={() => navigation.goBack()}
    />
  );
};
