/*
 * Renders the header's back arrow as a labelled touchable, with its colour and margins taken from
 * the navigation bar theme.
 */
import { StyleSheet } from 'react-native';

import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';

import { HeaderBackImage } from './HeaderBackImage';

const { color, actionsMargin, backButtonMargin } = navigationBarTheme;

type Props = { onPress?: () => void };

export const HeaderBackButton = ({ onPress }: Props) => {
  const { t } = useTranslation();
  return (
    <Touchable
      purpose="back"
      accessibilityLabel={t('accessibility_back')}
      onPress={onPress}
      style={styles.button}
    >
      <HeaderBackImage tintColor={color} margin={backButtonMargin} />
    </Touchable>
  );
};

/**
 * The image adds `backButtonMargin` itself, so it is subtracted here: margins of 10 and 4 would
 * give 6 outside plus 4 inside, again 10.
 */
const styles = StyleSheet.create({
  /** The arrow and the title after it stand where they do beside any other header icon. */
  button: { marginHorizontal: actionsMargin - backButtonMargin },
});
