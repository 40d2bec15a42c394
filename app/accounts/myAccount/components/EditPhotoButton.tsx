/*
 * Opens a menu with two sources for an avatar and hands the chosen photo to `onPick`. The photo is
 * still pending at that point, so the parent has to wait until it is ready.
 */
import { defaultLogger } from '@/core/logging/logger';
import { useTranslation } from '@/localisation/useTranslation';
import type { PendingImage } from '@/platform/mediaPicker';
import { useActionCreators } from '@/screen/useActionCreators';
import { Button } from '@/ui/buttons/Button';
import { openCamera, openPicker } from '@/ui/images/mediaPickers';

const AVATAR = { maxSize: 700, isSquare: true };

type Props = { onPick: (photo: PendingImage) => void; disabled: boolean };

/** Offers the camera and the photo library. */
export const EditPhotoButton = ({ onPick, disabled }: Props) => {
  const { t } = useTranslation();
  const { openMenuDrawer } = useActionCreators();

  const entry = (icon: string, text: string, pick: () => Promise<PendingImage[]>) => ({
    icon,
    text,
    closeOnActionCompleted: true,
    // An empty result leaves `photo` undefined, so `onPick` isn't called and the parent keeps what
    // it had. The failure handler is the second argument of `then`, so it covers a failed pick but
    // not an error that `onPick` throws.
    onPress: () =>
      pick().then(
        ([photo]) => photo && onPick(photo),
        (failure: unknown) => defaultLogger.log('No photo could be picked', failure),
      ),
  });

  const onPress = () =>
    openMenuDrawer([
      entry('photo', t('edit_photo_take_photo_button_title'), () => openCamera(AVATAR)),
      entry('image', t('edit_photo_choose_from_library_button_title'), () =>
        openPicker({ ...AVATAR, maxFiles: 1 }),
      ),
    ]);

  return (
    <Button
      type="text"
      text={t('edit_account_edit_photo_text')}
      color="links"
      disabled={disabled}
      onPress={onPress}
    />
  );
};
