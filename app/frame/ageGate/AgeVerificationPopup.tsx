/*
 * Draws a dimmed layer with a dialog in its centre that asks for the user's age and reports yes or
 * no through two callbacks. It keeps no state and stores no answer, so what follows is up to its
 * parent.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import { Button } from '@/ui/buttons/Button';
import { FocusScope } from '@/ui/layout/FocusScope';
import { Typography } from '@/ui/text/Typography';

type Props = { locale?: string; onYesPress?: () => void; onNoPress?: () => void };

/** Asks whether the user is of legal age. */
export const AgeVerificationPopup = ({ locale = fallbackLanguage, onYesPress, onNoPress }: Props) => {
  // The translator is built from the prop and not from the translation hook, so the popup can be
  // rendered with any locale, or with none, in which case the fallback language applies.
  const t = translatorFor(locale);
  // Used twice: as the visible text, and as the label by which a screen reader announces the
  // dialog.
  const title = t('age_veritication_popup_title');
  return (
    <View style={styles.layer}>
      <FocusScope takesFocus role="dialog" aria-modal aria-label={title} style={styles.box}>
        <Typography align="center">{title}</Typography>
        <View style={styles.buttons}>
          <Button
            size="small"
            type="filled"
            surfaceColor="brand"
            color="onPrimary"
            text={t('general_text_yes')}
            onPress={onYesPress}
            style={styles.button}
          />
          <Button
            size="small"
            type="outlined"
            surfaceColor="onPrimary"
            color="brand"
            text={t('general_text_no')}
            onPress={onNoPress}
            style={styles.button}
          />
        </View>
      </FocusScope>
    </View>
  );
};

/**
 * The box is 320 wide until 92% of the layer is less. On a layer of 400 the limit is 368, so it
 * stays at 320; on one of 300 it shrinks to 276.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('backdrop'),
  },
  box: {
    width: 320,
    maxWidth: '92%',
    padding: 24,
    borderRadius: 4,
    backgroundColor: nativeColor('onPrimary'),
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  button: { width: 92 },
});
