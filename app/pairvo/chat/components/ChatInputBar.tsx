import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { IconButton } from '@/ui/icons/IconButton';
import type { ImagePlace } from '@/ui/images/ChosenImage';
import { PhotoSourceButtons } from '@/ui/images/PhotoSourceButtons';
import { SelectedImagesStrip } from '@/ui/images/SelectedImagesStrip';
import { useImagePickers } from '@/ui/images/useImagePickers';
import { useAutoFocus } from '@/ui/layout/useAutoFocus';
import { Spinner } from '@/ui/loading/Spinner';
import { GrowingTextArea } from '@/ui/text/GrowingTextArea';

import {
  type Draft,
  imagesOf,
  messagesToSend,
  NO_DRAFT,
  type OutgoingMessage,
  textOf,
  withoutPhoto,
  withPhotos,
  withReadyPhoto,
  withText,
} from '../Draft';

type Props = {
  /** A spinner stands in for the send button. */
  showLoader: boolean;
  draft: Draft;
  /** Photos take a while, so `change` gets the draft as it is by then. */
  onDraftChange: (change: (draft: Draft) => Draft) => void;
  onSend: (messages: readonly OutgoingMessage[]) => void;
  onStartTyping: () => void;
  onStopTyping: () => void;
};

const STOP_TYPING_DELAY = 1000;

export const ChatInputBar = ({
  showLoader,
  draft,
  onDraftChange,
  onSend,
  onStartTyping,
  onStopTyping,
}: Props) => {
  const { t } = useTranslation();
  const text = textOf(draft);
  const photos = imagesOf(draft);
  const messages = messagesToSend(draft);
  const canSend = !showLoader && messages !== undefined && messages.length > 0;
  // By keyboard each message on the way to the field would take another press of Tab.
  const field = useAutoFocus<TextInput>(!keyboard.isOnScreen());
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const removePhoto = (photo: ImagePlace) => onDraftChange((current) => withoutPhoto(current, photo));
  const { takePhoto, choosePhotos } = useImagePickers(photos, {
    onPick: (picked) => onDraftChange((current) => withPhotos(current, picked)),
    onReady: (photo) => onDraftChange((current) => withReadyPhoto(current, photo)),
    onUnreadable: removePhoto,
  });

  const stopTyping = () => {
    clearTimeout(stopTimer.current);
    stopTimer.current = undefined;
    onStopTyping();
  };

  // A chat that becomes read-only closes the bar, but stays open itself.
  const stopTypingIfDue = useEffectEvent(() => {
    if (stopTimer.current !== undefined) stopTyping();
  });
  useEffect(() => () => stopTypingIfDue(), []);

  const changeText = (next: string) => {
    onDraftChange((current) => withText(current, next));
    if (stopTimer.current === undefined) onStartTyping();
    clearTimeout(stopTimer.current);
    stopTimer.current = setTimeout(stopTyping, STOP_TYPING_DELAY);
  };

  const send = () => {
    if (!canSend) return;
    // The request goes first, so that nothing else delays it.
    onSend(messages);
    // In a browser a press moves the focus to the send button. Whoever sent photos alone may not want the keyboard on their
    // screen.
    if (text || !keyboard.isOnScreen()) field.current?.focus();
    onDraftChange(() => NO_DRAFT);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.pill}>
          <GrowingTextArea
            ref={field}
            value={text}
            textVariant="callout"
            maxLines={5}
            placeholder={t('pairvo.chat.placeholder')}
            placeholderTextColor={nativeColor('grey-extra-dark')}
            onChangeText={changeText}
            onSend={send}
            style={styles.text}
          />
          <PhotoSourceButtons
            size="compact"
            onCameraButtonPress={takePhoto}
            onGalleryButtonPress={choosePhotos}
          />
        </View>
        {showLoader ? (
          <Spinner color="grey-dark" style={styles.send} />
        ) : (
          <IconButton
            icon="send-outline"
            size={26}
            color={canSend ? 'onPrimary' : 'grey-dark'}
            accessibilityLabel={t('pairvo.chat.send')}
            disabled={!canSend}
            onPress={send}
            style={[styles.send, canSend && styles.ready]}
          />
        )}
      </View>
      {photos.length > 0 && (
        <SelectedImagesStrip images={photos} disableDeleteButton={showLoader} onDeletePress={removePhoto} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, paddingHorizontal: 8 },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 4,
    paddingLeft: 16,
    paddingRight: 6,
    borderRadius: 23,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  /** With the variant's own spacing, the placeholder takes two lines on a narrow phone. */
  text: { letterSpacing: 0.2 },
  send: { width: 46, height: 46, borderRadius: 23, justifyContent: 'center' },
  ready: { backgroundColor: nativeColor('brand') },
});
