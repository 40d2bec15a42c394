import type { Translate } from '@/localisation/Translate';
import { alert } from '@/platform/alert';

import type { ReportKind } from '../reports/ReportDrawerInfo';

/** Each dialog has a title and a body whose keys begin like this. */
type Dialog =
  | 'fan_wall_create_new_post_screen_close_confirmation_dialog'
  | `fan_wall_edit_${'post' | 'comment'}_cancel_confirmation_dialog`
  | `fan_wall_delete_${'post' | 'comment'}_confirmation_dialog`
  | `fan_wall_report_${ReportKind}_close_cancel_dialog`;

/** Resolves to true on "Yes". It settles on any other answer too, because the menu drawer waits for it. */
export const askToConfirm = (t: Translate, dialog: Dialog) =>
  new Promise<boolean>((resolve) => {
    const decline = () => resolve(false);
    alert(
      t(`${dialog}_title`),
      t(`${dialog}_body`),
      [
        { text: t('general_text_no'), style: 'cancel', onPress: decline },
        { text: t('general_text_yes'), onPress: () => resolve(true) },
      ],
      { onDismiss: decline },
    );
  });
