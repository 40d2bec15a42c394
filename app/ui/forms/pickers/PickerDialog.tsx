/*
 * Lays a card over a dimmed backdrop, with the caller's picker between a title and the Cancel and
 * Done buttons. It keeps no state: it only reports the two outcomes, and the parent has to unmount
 * it to close it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { translatorFor } from '@/localisation/i18n';

import { Button } from '../../buttons/Button';
import { PressArea } from '../../buttons/PressArea';
import { Modal } from '../../popups/Modal';
import { Typography } from '../../text/Typography';

type Props = {
  title: string;
  children: ReactNode;
  /**
   * The chosen value isn't passed along, so the parent must keep track of it while the picker is
   * in use.
   */
  onConfirm: () => void;
  /**
   * The Cancel button, a press on the backdrop and the system's close request, such as Android's
   * back button, all end up here.
   */
  onCancel: () => void;
  /**
   * This turns off the Done button only, so the dialog can still be cancelled.
   */
  canConfirm?: boolean;
  locale: string;
};

/** The title, the buttons and the margins take this much of the window's height, and the picker gets the rest. */
export const PICKER_FRAME_HEIGHT = 169;

/** This dialog frames a picker with a title and two buttons. It is open for as long as it is mounted. */
export const PickerDialog = ({ title, children, onConfirm, onCancel, canConfirm = true, locale }: Props) => {
  const t = translatorFor(locale);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel} aria-label={title}>
      <View style={styles.screen}>
        <PressArea aria-hidden style={styles.backdrop} onPress={onCancel} />
        <View style={styles.card}>
          <Typography variant="headline" role="heading" style={styles.title}>
            {title}
          </Typography>
          {children}
          <View style={styles.actions}>
            <Button
              type="text"
              text={t('general_text_cancel')}
              color="grey-extra-dark"
              onPress={onCancel}
              style={styles.action}
            />
            <Button
              type="text"
              text={t('general_text_done')}
              textVariant="button-bold"
              color="brand"
              disabled={!canConfirm}
              onPress={onConfirm}
              style={styles.action}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
};

/**
 * The vertical paddings and the border here make up 48 + 36 + 16 + 1 = 101 of the 169 in
 * `PICKER_FRAME_HEIGHT`, so a change to them must be carried over to that constant. The backdrop
 * is rendered before the card and therefore lies beneath it, which keeps presses on the card from
 * cancelling.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: nativeColor('backdrop') },
  card: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '100%',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: nativeColor('surface'),
  },
  title: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 12 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: nativeColor('grey-extra-light'),
  },
  action: { minWidth: 64, paddingHorizontal: 12 },
});
