import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import type { PickedImage } from '@/platform/mediaPicker';
import { IconButton } from '@/ui/icons/IconButton';
import { appendSelectedImages } from '@/ui/images/appendSelectedImages';
import { PhotoSourceButtons } from '@/ui/images/PhotoSourceButtons';
import { SelectedImagesStrip } from '@/ui/images/SelectedImagesStrip';
import { useChosenImages } from '@/ui/images/useChosenImages';
import { Spinner } from '@/ui/loading/Spinner';
import { GrowingTextArea } from '@/ui/text/GrowingTextArea';

import { type Draft, type DraftListeners, joinTexts, NO_DRAFT, NO_TEXT, textOf } from '../Draft';

type Props = {
  /** A spinner stands in for the send button. */
  showLoader: boolean;
  sendMessage: (text: string, images: readonly PickedImage[]) => void;
  /** This is undefined while the bar is covered, because the same conversation can be open again above it. */
  followDraft: ((listeners: DraftListeners) => () => void) | undefined;
  /** The bar calls this when it is covered or closes. */
  keepDraft: (draft: Draft) => void;
  onStartTyping: () => void;
  onStopTyping: () => void;
};

const STOP_TYPING_DELAY = 1000;

export const ChatInputBar = ({
  showLoader,
  sendMessage,
  followDraft,
  keepDraft,
  onStartTyping,
  onStopTyping,
}: Props) => {
  const { t } = useTranslation();
  const [draftText, setDraftText] = useState(NO_TEXT);
  const text = textOf(draftText);
  const { places, images, setPlaces, takePhoto, choosePhotos, removeImage } = useChosenImages();
  const field = useRef<TextInput>(null);
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const canSend = !showLoader && images !== undefined && (text.trim() !== '' || images.length > 0);

  const stopTyping = () => {
    clearTimeout(stopTimer.current);
    stopTimer.current = undefined;
    onStopTyping();
  };

  const setDraft = (draft: Draft) => {
    setDraftText(draft);
    setPlaces(draft.images);
  };

  const onReturn = useEffectEvent((draft: Draft) => {
    setDraftText((current) => joinTexts(current, draft));
    setPlaces((current) => appendSelectedImages(current, draft.images));
  });
  // A covered bar still shows what it has passed on, so that nothing vanishes during a transition.
  const onTake = useEffectEvent(setDraft);
  const passOn = useEffectEvent(() => {
    keepDraft({ ...draftText, images: places });
    // A chat that becomes read-only closes the bar, but stays open itself.
    if (stopTimer.current !== undefined) stopTyping();
  });
  useEffect(() => {
    if (!followDraft) return;
    const unfollow = followDraft({
      onTake: (draft) => onTake(draft),
      onReturn: (draft) => onReturn(draft),
    });
    return () => {
      unfollow();
      passOn();
    };
  }, [followDraft]);

  const changeText = (next: string) => {
    setDraftText({ returned: '', typed: next });
    if (stopTimer.current === undefined) onStartTyping();
    clearTimeout(stopTimer.current);
    stopTimer.current = setTimeout(stopTyping, STOP_TYPING_DELAY);
  };

  const send = () => {
    if (!canSend) return;
    // The request goes first, so that nothing else delays it.
    sendMessage(text, images);
    // In a browser a press moves the focus to the send button.
    if (text) field.current?.focus();
    setDraft(NO_DRAFT);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.pill}>
          <GrowingTextArea
            ref={field}
            value={text}
            textVariant="subhead"
            maxHeight={118}
            placeholder={t('pairvo.chat.placeholder')}
            placeholderTextColor={nativeColor('grey-extra-dark')}
            onChangeText={changeText}
            onSend={send}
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
      {places.length > 0 && (
        <SelectedImagesStrip images={places} disableDeleteButton={showLoader} onDeletePress={removeImage} />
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
  send: { width: 46, height: 46, borderRadius: 23, justifyContent: 'center' },
  ready: { backgroundColor: nativeColor('brand') },
});
