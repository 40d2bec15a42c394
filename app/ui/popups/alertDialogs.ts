/*
 * Builds the app's dialogs on the platform's alert. Those that ask a question wrap the alert in a
 * promise, which the button handlers and the dismissal resolve to a boolean, so callers can await
 * the answer. `showConfirmationDialogIfRequired` uses such a promise to gate an action, while the
 * update and info dialogs only offer a way out of the app and report nothing back.
 */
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
    // A promise settles once, so if a button press were followed by a dismissal, the first answer
    // would stand.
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

/**
 * It takes a locale instead of a translate function, which lets it be passed as `showDialog` to
 * `showConfirmationDialogIfRequired`.
 */
export const showDeleteAccountConfirmationDialog = (locale: string) =>
  askYesOrNo(translatorFor(locale), 'account_text_delete_account', 'delete_account_popup_confirmation');

/** Resolves to whether the user chooses to sign in. */
export const showLoginDialog = (t: Translate, messageKey: string) =>
  new Promise<boolean>((resolve) => {
    const decline = () => resolve(false);
    alert(
      t('unauthenticated_popup_title'),
      t(messageKey),
      [
        {
          text: t('unauthenticated_popup_confirm_text'),
          style: 'cancel',
          isPreferred: true,
          // The handler gives the answer, not the style: this button is styled as cancel and still
          // resolves to true.
          onPress: () => resolve(true),
        },
        { text: t('unauthenticated_popup_cancel_text'), onPress: decline },
      ],
      { onDismiss: decline },
    );
  });

export const showUpdateAppDialog = (t: Translate) =>
  alert(t('update_app_dialog_title'), t('update_app_dialog_description'), [
    { text: t('update_app_dialog_cancel'), style: 'cancel' },
    { text: t('update_app_dialog_go_to_appstore'), onPress: () => void openSafeURL(storePage) },
  ]);

/**
 * The rejection is caught here because a button handler has no caller that could await it.
 */
const openSettings = () => {
  links.openSettings().catch((error: unknown) => defaultLogger.log('The settings did not open', error));
};

/** The dialog links to the system settings on platforms that let an app open them. */
export const showInfoDialog = (t: Translate, titleKey: string, messageKey: string) =>
  alert(t(titleKey) ?? '', t(messageKey), [
    ...(links.canOpenSettings ? [{ text: t('general_text_settings'), onPress: openSettings }] : []),
    { text: t('general_text_cancel'), style: 'cancel' },
  ]);

/** `showDialog` resolves to whether the user agrees. */
export const showConfirmationDialogIfRequired = async (
  required: boolean,
  showDialog: (locale: string) => Promise<boolean>,
  action: () => void,
  locale: string,
) => {
  // When nothing is required, no dialog opens and the action runs before this function returns its
  // promise. If `showDialog` rejects, the action is skipped and the caller gets the rejection.
  if (!required || (await showDialog(locale))) action();
};
