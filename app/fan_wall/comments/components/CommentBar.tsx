/*
 * Shows the input row for writing a comment or editing an existing one. The parent owns the text
 * and the sending state, and the bar decides when sending is allowed and when cancelling needs a
 * question. Enter and the buttons share the same `send`, but the buttons dismiss the keyboard
 * first. While a comment is being sent, the input is disabled.
 */
import type { Ref } from 'react';
import { Animated, StyleSheet, type TextInput, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { disabledStyle } from '@/ui/buttons/disabledStyle';
import { TextButton } from '@/ui/buttons/TextButton';
import { Avatar } from '@/ui/icons/Avatar';
import { IconButton } from '@/ui/icons/IconButton';
import { useKeyboardBottomInset } from '@/ui/images/useKeyboardBottomInset';
import { GrowingTextArea } from '@/ui/text/GrowingTextArea';

import { askToConfirm } from '../../entries/askToConfirm';

type Props = {
  inputRef: Ref<TextInput>;
  userImage?: string | null;
  text: string;
  onChangeText: (text: string) => void;
  /** With the text of an existing comment, the bar offers Cancel and Save instead of the send button. */
  editedText?: string;
  isSending: boolean;
  onSend: () => void;
  onCancel: () => void;
};

export const CommentBar = ({
  inputRef,
  userImage,
  text,
  onChangeText,
  editedText,
  isSending,
  onSend,
  onCancel,
}: Props) => {
  const { t } = useTranslation();
  // This is an animated value, which a plain `View` cannot take as padding. The bar therefore has
  // to be an `Animated.View`.
  const { animatedValue: bottomInset } = useKeyboardBottomInset();
  // Comparing with undefined keeps the bar in editing mode even if the existing text is empty.
  const isEditing = editedText !== undefined;
  // Surrounding spaces do not count. When "Hi" is edited, "Hi " cannot be saved but "Hi!" can. For
  // a new comment `editedText` is undefined, so any text that is not blank will do.
  const canSend = text.trim() !== '' && text.trim() !== editedText?.trim();

  // The check is repeated here because Enter calls this directly, past the disabled state of the
  // buttons.
  const send = () => {
    if (canSend && !isSending) onSend();
  };
  // Only the buttons dismiss the keyboard. Whoever sends with Enter keeps the focus for the next comment.
  const dismissAndSend = () => {
    keyboard.dismiss();
    send();
  };
  // A confirmation is asked for only if there is a change that could be saved. With a blank or
  // unchanged text, `onCancel` runs at once. If the user declines, the edit stays open.
  const cancel = async () => {
    if (!canSend || (await askToConfirm(t, 'fan_wall_edit_comment_cancel_confirmation_dialog'))) onCancel();
  };

  return (
    <Animated.View style={[styles.bar, { paddingBottom: bottomInset }]}>
      <View style={styles.inputRow}>
        <Avatar avatarURL={userImage} width={36} />
        <View style={styles.input}>
          <GrowingTextArea
            ref={inputRef}
            value={text}
            onChangeText={onChangeText}
            placeholder={t('fan_wall_write_comment_placeholder')}
            textVariant="callout"
            maxLines={4}
            disabled={isSending}
            onSend={send}
            style={styles.text}
          />
        </View>
        {!isEditing && (
          <View style={styles.send}>
            <IconButton
              icon="send"
              color="primary"
              accessibilityLabel={t('general_text_send')}
              disabled={!canSend}
              loading={isSending}
              onPress={dismissAndSend}
              style={!canSend && disabledStyle}
            />
          </View>
        )}
      </View>
      {isEditing && (
        <View style={styles.editRow}>
          <TextButton
            text={t('general_text_cancel')}
            color="grey-extra-dark"
            disabled={isSending}
            onPress={cancel}
          />
          <TextButton
            text={t('general_text_save')}
            color="links"
            bold
            disabled={!canSend}
            loading={isSending}
            onPress={dismissAndSend}
          />
        </View>
      )}
    </Animated.View>
  );
};

/**
 * The row aligns its children at the bottom, so the avatar and the send button stay beside the
 * last line while the text grows to as many as four.
 */
const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderColor: nativeColor('grey-extra-light'),
    backgroundColor: nativeColor('surface'),
  },
  inputRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingVertical: 10,
    paddingLeft: 16,
    paddingRight: 10,
  },
  input: {
    flex: 1,
    flexDirection: 'row',
    paddingHorizontal: 12,
    borderRadius: 19,
    backgroundColor: nativeColor('grey-extra-light'),
  },
  /** With the variant's own spacing, the placeholder takes two lines on a narrow phone. */
  text: { letterSpacing: 0.2 },
  send: { width: 28, height: 38, alignItems: 'center', justifyContent: 'center' },
  editRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', height: 48 },
});
