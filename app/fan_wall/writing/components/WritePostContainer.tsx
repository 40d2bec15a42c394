/*
 * Draws the form of a post and sends its text together with the differences in its photos. The
 * status goes from writing to sending, and then either to done, which leaves the screen, or back
 * to writing after a refusal that may be repeated. A guard asks before unsent changes are lost,
 * and it also supplies the form handle that accompanies the request.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OpenForm } from '@/core/http/OpenForm';
import type { Image } from '@/core/media/Image';
import { useEdits } from '@/core/react/useEdits';
import type { ActionResult } from '@/core/store/actions';
import { useSelector } from '@/core/store/useSelector';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { keyboard } from '@/platform/keyboard';
import type { PickedImage } from '@/platform/mediaPicker';
import { FAILED_FORM } from '@/screen/banners/useRefusalBanner';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useLeaveGuard } from '@/screen/leaving/useLeaveGuard';
import { useOpenProfile } from '@/screen/navigation/useOpenProfile';
import { useActionCreators } from '@/screen/useActionCreators';
import { AddMediaBar } from '@/ui/images/AddMediaBar';
import { EditableImagesList } from '@/ui/images/EditableImagesList';
import { getDeletedImageIDs, getNewImages } from '@/ui/images/imageChanges';
import { useChosenImages } from '@/ui/images/useChosenImages';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { askYesOrNo } from '@/ui/popups/alertDialogs';
import { GrowingTextArea } from '@/ui/text/GrowingTextArea';

import { ENTRY_PADDING } from '../../entries/components/entryStyles';
import { PostAuthorHeader } from '../../entries/components/PostAuthorHeader';
import { useFocusAfterMenu } from '../../entries/useFocusAfterMenu';
import type { NewPostShortcut } from '../../routes';
import { hasSomethingToSend, imageIDsOf, type PostDraft, readRefusal } from '../postDraft';

type Props = {
  mode: keyof typeof MODES;
  stored?: PostDraft<Image>;
  shortcut?: NewPostShortcut;
  /** The text is undefined when it is still the stored one. */
  onSend: (
    text: string | undefined,
    newImages: PickedImage[],
    detachedImageIDs: unknown[],
    form: OpenForm,
  ) => Promise<ActionResult>;
};

/**
 * The closing dialog is a prefix, to which '_title' and '_body' are added. The constant types let
 * the mode select exact text keys.
 */
const MODES = {
  create: {
    titleKey: 'fan_wall_create_new_post_screen_title',
    sendKey: 'fan_wall_create_new_post_screen_post_button',
    closeDialog: 'fan_wall_create_new_post_screen_close_confirmation_dialog',
  },
  edit: {
    titleKey: 'fan_wall_edit_post_screen_title',
    sendKey: 'general_text_save',
    closeDialog: 'fan_wall_edit_post_cancel_confirmation_dialog',
  },
} as const;

/**
 * Compared with this empty draft, a single photo or any text other than blanks counts as a change.
 */
const NEW_POST: PostDraft<Image> = { text: '', images: [] };

/** This form writes a new post or edits a stored one. It also sets the header of its screen. */
export const WritePostContainer = ({ mode, stored = NEW_POST, shortcut, onSend }: Props) => {
  const { titleKey, sendKey, closeDialog } = MODES[mode];
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showErrorMessage } = useActionCreators();
  const currentUser = useSelector(getCurrentUser);
  const openProfile = useOpenProfile();
  const input = useFocusAfterMenu();

  const { record, values, setValues, hasChanges: hasNewText } = useEdits({ text: stored.text });
  const { text } = values;
  // The state has no setter, so the images of the first render remain the baseline. A later update
  // of the stored post cannot shift which photos count as new or removed.
  const [storedImages] = useState(stored.images);
  const { places, images, takePhoto, choosePhotos, removeImage } = useChosenImages(storedImages);
  const [status, setStatus] = useState<'writing' | 'sending' | 'done'>('writing');
  // 'done' locks the form too, so nothing can be changed or sent twice while the screen is
  // closing.
  const isLocked = status !== 'writing';
  // Texts are compared without blanks at their ends: 'Lyon ' against a stored 'Lyon' is no change,
  // but removing one of two photos is.
  const hasChanges = hasSomethingToSend(
    { text, images: places },
    { text: record.text, images: storedImages },
  );
  // The images can be undefined while places already has entries. Then there is something to lose,
  // so the guard asks, but nothing ready to send.
  const canSend = hasChanges && images !== undefined;

  // The effect event reads the current shortcut and functions without becoming a reason to run
  // again. The effect runs on mount only, and the camera takes precedence if both shortcuts are
  // set.
  const start = useEffectEvent(() => {
    if (shortcut?.openCamera) takePhoto();
    else if (shortcut?.openGallery) choosePhotos();
  });
  useEffect(() => start(), []);

  // The cross, Back and a press on the author all end up here.
  const { openForm } = useLeaveGuard(hasChanges && status !== 'done' && currentUser !== null, () =>
    askYesOrNo(t, `${closeDialog}_title`, `${closeDialog}_body`),
  );

  // The function is memoised because the header effect depends on it; a new one at every render
  // would set the header options every time.
  const send = useCallback(async () => {
    if (!images) return undefined;
    keyboard.dismiss();
    setStatus('sending');
    // Both image arguments are differences from the baseline, so a stored photo that stays is
    // neither uploaded again nor detached.
    const { error, stale, payload } = await onSend(
      hasNewText ? text : undefined,
      getNewImages(images, storedImages),
      getDeletedImageIDs(imageIDsOf(images), imageIDsOf(storedImages)),
      openForm,
    );
    // A stale result ends the form without a message, even if it carries an error.
    if (!error || stale) return setStatus('done');
    // The user has discarded the form during the request, so its failure concerns nobody and the
    // status is left alone.
    if (openForm.discarded.aborted) return undefined;

    const { message, isFinal } = readRefusal(payload);
    showErrorMessage(
      t('error_banner_text_title'),
      message || t('fan_wall_post_not_sent_message'),
      undefined,
      // A final refusal closes the form, which would take its own banner along.
      isFinal ? [] : [FAILED_FORM],
    );
    // A body with status 422 and code 4219 is final and closes the form. After other refusals the
    // form unlocks with its text and photos intact.
    setStatus(isFinal ? 'done' : 'writing');
  }, [text, hasNewText, images, storedImages, onSend, t, showErrorMessage, openForm]);

  // Going back waits for the render with 'done', which has switched the guard off. Called directly
  // in the sending function, it would meet a guard that still sees unsent changes.
  useEffect(() => {
    if (status === 'done') navigation.goBack();
  }, [status, navigation]);

  // The layout effect sets the title and the buttons before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: t(titleKey),
      headerLeft: () => <HeaderCloseButton />,
      headerRight: () => (
        <HeaderTextButton
          backgroundColor={navigationBarTheme.backgroundColor}
          text={t(sendKey)}
          disabled={!canSend}
          loading={isLocked}
          onPress={send}
        />
      ),
    });
  }, [navigation, t, titleKey, sendKey, isLocked, canSend, send]);

  // This stands after all hooks, whose order must not change when the user becomes null.
  if (!currentUser) return null;
  return (
    <AboveKeyboard>
      <ScrollArea bounces={false} showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <PostAuthorHeader
          resource={{ id: currentUser.id, title: currentUser.fullName, avatar: currentUser.avatar }}
          onPress={openProfile}
        />
        <View style={[styles.text, places.length === 0 && styles.roomy]}>
          <GrowingTextArea
            ref={input}
            value={text}
            onChangeText={(changed) => setValues({ text: changed })}
            placeholder={t('fan_wall_create_new_post_screen_content_text_placeholder')}
            disabled={isLocked}
          />
        </View>
        <EditableImagesList images={places} disableDeleteButton={isLocked} onDeletePress={removeImage} />
      </ScrollArea>
      <AddMediaBar
        disabled={isLocked}
        onPress={choosePhotos}
        onCameraButtonPress={takePhoto}
        onGalleryButtonPress={choosePhotos}
      />
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  text: { flexDirection: 'row', marginHorizontal: ENTRY_PADDING },
  roomy: { minHeight: 180 },
});
