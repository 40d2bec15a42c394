/*
 * Asks for a title and a URL in a modal dialog and hands both to the parent when the insert button
 * is pressed. The two texts are local state, and every render passes the URL to safeURLOfLink,
 * whose result decides both whether the button is enabled and whether the hint turns red. The
 * dialog never closes itself: inserting, cancelling and the system's close request only call the
 * parent, which has to unmount it.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { safeURLOfLink } from '@/core/links/openSafeURL';
import { nativeColor, stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { KeyboardAvoidingView } from '@/platform/KeyboardAvoidingView';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/popups/Modal';
import { MAX_FONT_SCALE } from '@/ui/text/fontScale';
import { TextInput } from '@/ui/text/TextInput';
import { Typography } from '@/ui/text/Typography';

/**
 * The dialog hands this over only with a title that is not empty and a URL that safeURLOfLink
 * accepts.
 */
export type Link = { title: string; url: string };

/**
 * Inserting calls onDone alone, without onCloseModal after it, so the parent's onDone must also
 * take the dialog away.
 */
type Props = { onDone: (link: Link) => void; onCloseModal: () => void };

/** The dialog is open for as long as it is mounted, so it always starts empty. */
export const InsertLinkModal = ({ onDone, onCloseModal }: Props) => {
  const { t } = useTranslation();
  const [title, setTitle] = useState('');
  // The text is passed on exactly as typed. The result of safeURLOfLink is only compared with
  // undefined and then dropped.
  const [url, setURL] = useState('');
  // It follows the focus of the URL field, so that a half-typed address is not marked as wrong.
  const [isTypingURL, setIsTypingURL] = useState(false);
  // The editor would show it as a link, and visitors would get plain text.
  const opens = safeURLOfLink(url) !== undefined;
  // An untouched field shows no error, although the button is disabled then too. If "abc" is
  // refused, the hint stays grey while the field has the focus and turns red once it is left.
  const showsError = url !== '' && !opens && !isTypingURL;

  return (
    <Modal
      transparent
      animationType="fade"
      aria-label={t('new_item_add_link_url')}
      onRequestClose={onCloseModal}
    >
      <KeyboardAvoidingView style={styles.backdrop}>
        <View style={styles.popup}>
          <Field label={t('new_item_add_link_title')} value={title} onChangeText={setTitle} />
          <Field
            label={t('new_item_add_link_url')}
            placeholder="http(s)://"
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
            value={url}
            onChangeText={setURL}
            onFocus={() => setIsTypingURL(true)}
            onBlur={() => setIsTypingURL(false)}
          />
          <Typography
            variant="caption"
            align="center"
            color={showsError ? 'error' : 'grey-extra-dark'}
            role={showsError ? 'alert' : undefined}
          >
            {t('new_item_add_link_hint')}
          </Typography>
          <View style={styles.buttons}>
            <Button
              text={t('new_item_add_link_insert_text')}
              size="small"
              surfaceColor="primary"
              color="onPrimary"
              disabled={!title || !opens}
              onPress={() => onDone({ title, url })}
              style={styles.button}
            />
            <Button
              text={t('general_text_cancel')}
              type="outlined"
              size="small"
              surfaceColor="onPrimary"
              color="primary"
              onPress={onCloseModal}
              style={styles.button}
            />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
};

/**
 * The label is both the visible heading and the accessible name of the input. The caller's props
 * are spread first, so the font scale limit, the placeholder colour and the style set here win
 * over any that are passed in.
 */
const Field = ({ label, ...props }: TextInputProps & { label: string }) => (
  <>
    <Typography variant="headline" align="center">
      {label}
    </Typography>
    <TextInput
      {...props}
      aria-label={label}
      placeholderTextColor={nativeColor('placeholder')}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[stylesForVariantInCurrentTheme('body', 'Typography'), styles.input]}
    />
  </>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('backdrop'),
  },
  popup: {
    width: 320,
    maxWidth: '92%',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: 20,
    borderRadius: 6,
    backgroundColor: nativeColor('onPrimary'),
  },
  input: {
    height: 40,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: nativeColor('grey-light'),
    color: nativeColor('primary'),
    backgroundColor: nativeColor('grey-extra-light-buttons'),
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 8 },
  button: { minWidth: 92, paddingHorizontal: 12 },
});
