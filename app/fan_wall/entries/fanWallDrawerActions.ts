import type { Thunk } from '@/core/store/actions';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import { type MenuDrawerEntry, openMenuDrawer } from '@/screen/drawer/drawerActions';

import { openFanWallReportDrawer, reportUser } from '../reports/fanWallReportActions';
import type { ReportDrawerInfo } from '../reports/ReportDrawerInfo';
import { askToConfirm } from './askToConfirm';
import type { FanWallUser } from './FanWallUser';

/** The menu gets this many milliseconds to start closing before the report drawer opens. */
const REPORT_DRAWER_DELAY = 100;

type Menu = {
  author: FanWallUser;
  onEdit: () => void;
  /** It runs once the user has confirmed, and the menu stays open until it settles. */
  onDelete: () => Promise<unknown>;
  report: Omit<ReportDrawerInfo, 'type'>;
};

/** Authors edit and delete; others report and block. */
const createMenuAction =
  (kind: 'post' | 'comment') =>
  ({ author, onEdit, onDelete, report }: Menu): Thunk<void, CurrentUserState & LocaleState> =>
  (dispatch, getState) => {
    const t = translatorFor(getCurrentLocale(getState()));
    const open = (entries: MenuDrawerEntry[]) =>
      void dispatch(openMenuDrawer(entries.map((entry) => ({ ...entry, closeOnActionCompleted: true }))));

    const openOwn = (isDeleting: boolean) =>
      open([
        {
          icon: 'adjustments',
          text: t(`fan_wall_edit_${kind}_label`),
          onPress: isDeleting ? undefined : onEdit,
        },
        {
          icon: 'trash',
          text: t(`fan_wall_delete_${kind}_label`),
          onPress: deleteIfConfirmed,
          isRunning: isDeleting,
        },
      ]);
    const deleteIfConfirmed = async () => {
      if (!(await askToConfirm(t, `fan_wall_delete_${kind}_confirmation_dialog`))) return;
      openOwn(true);
      await onDelete();
    };
    if (author.id === getCurrentUserID(getState())) return openOwn(false);

    const meta = { authorID: author.id };
    const reports: ReportDrawerInfo[] = [{ ...report, type: kind }];
    // Blocking the placeholder would hide what all deleted accounts wrote.
    if (!author.isDisabled()) {
      reports.push({ type: 'user', meta, onSaveButtonPress: (text) => dispatch(reportUser(meta, text)) });
    }
    open(
      reports.map((info) => ({
        icon: 'report',
        text: t(`fan_wall_report_${info.type}_label`),
        onPress: () => void setTimeout(() => dispatch(openFanWallReportDrawer(info)), REPORT_DRAWER_DELAY),
      })),
    );
  };

export const openFanWallPostMenuDrawer = createMenuAction('post');
export const openFanWallCommentMenuDrawer = createMenuAction('comment');
