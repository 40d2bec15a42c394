import type { Translate } from '@/localisation/Translate';
import { askYesOrNo } from '@/ui/popups/alertDialogs';

import type { ReportKind } from '../reports/ReportDrawerInfo';

/** Each dialog has a title and a body whose keys begin like this. */
type Dialog =
  | 'fan_wall_edit_comment_cancel_confirmation_dialog'
  | `fan_wall_delete_${'post' | 'comment'}_confirmation_dialog`
  | `fan_wall_report_${ReportKind}_close_cancel_dialog`;

/** Resolves to true on "Yes". It settles on any other answer too, because the menu drawer waits for it. */
export const askToConfirm = (t: Translate, dialog: Dialog) =>
  askYesOrNo(t, `${dialog}_title`, `${dialog}_body`);
