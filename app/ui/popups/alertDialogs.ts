import { appIDAndroid, appIDiOS } from '@/core/edition/appConfig';
import { isIOS } from '@/core/edition/layoutConstants';
import { openSafeURL } from '@/core/links/openSafeURL';
import { defaultLogger } from '@/core/logging/logger';
import { translatorFor } from '@/localisation/i18n';
import type { Translate } from '@/localisation/Translate';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';

const storePage = isIOS
  ? `https://apps.apple.com/us/app/id${appIDiOS}`
  : `https://play.google.com/store/apps/details?id=${appIDAndroid}`;

/** Resolves to true on "Yes", and to false on "No" or when the dialog is dismissed. */
export const askYesOrNo = (t: Translate, titleKey: string, messageKey: string) =>
  new Promise<boolean>((resolve) => {
    const decline = () => resolve(false);
    alert(
      t(titleKey) ?? '',
      t(messageKey),
      [
        { text: t('general_text_no'), style: 'cancel', onPress: decline },
        { text: t('general_text_yes'), onPress: () => resolve(true) },
      ],
      { onDismiss: decline },
    );
  });

/** The promise never settles when the user declines, so a chained action simply does not run. */
export const showYesNoDialog = (titleKey: string, messageKey: string, locale: string) =>
  new Promise<void>((resolve) => {
    void askYesOrNo(translatorFor(locale), titleKey, messageKey).then((isYes) => isYes && resolve());
  });

export const showDeleteAccountConfirmationDialog = (locale: string) =>
  showYesNoDialog('account_text_delete_account', 'delete_account_popup_confirmation', locale);

/** The promise resolves when the user chooses to sign in, and never settles otherwise. */
export const showLoginDialog = (t: Translate, messageKey: string) =>
  new Promise<void>((resolve) => {
    alert(t('unauthenticated_popup_title'), t(messageKey), [
      { text: t('unauthenticated_popup_confirm_text'), style: 'cancel', isPreferred: true, onPress: resolve },
      { text: t('unauthenticated_popup_cancel_text') },
    ]);
  });

export const showUpdateAppDialog = (t: Translate) =>
  alert(t('update_app_dialog_title'), t('update_app_dialog_description'), [
    { text: t('update_app_dialog_cancel'), style: 'cancel' },
    { text: t('update_app_dialog_go_to_appstore'), onPress: () => void openSafeURL(storePage) },
  ]);

const openSettings = () => {
  links.openSettings().catch((error: unknown) => defaultLogger.log('The settings did not open', error));
};

/** The dialog links to the system settings on platforms that let an app open them. */
export const showInfoDialog = (t: Translate, titleKey: string, messageKey: string) =>
  alert(t(titleKey) ?? '', t(messageKey), [
    ...(links.canOpenSettings ? [{ text: t('general_text_settings'), onPress: openSettings }] : []),
    { text: t('general_text_cancel'), style: 'cancel' },
  ]);

/** `showDialog` must return a promise that only resolves when the user agrees. */
export const showConfirmationDialogIfRequired = (
  required: boolean,
  showDialog: (locale: string) => Promise<unknown>,
  action: () => void,
  locale: string,
) => {
  if (!required) return action();
  void showDialog(locale).then(action);
};
