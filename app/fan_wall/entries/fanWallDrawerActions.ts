import type { Thunk } from '@/core/store/actions';
import type { RecordKey } from '@/core/store/newerInStore';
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
  key: RecordKey;
  author: FanWallUser;
  onEdit: () => void;
  /**
   * It runs once the user has confirmed, and the menu stays open until it settles. It resolves to true when the entry is
   * gone.
   */
  onDelete: () => Promise<boolean>;
  report: Omit<ReportDrawerInfo, 'type'>;
};

/** During a slow deletion the menu may be closed and opened again, and then it outlives its entry. */
const deletions = new Map<RecordKey, Promise<boolean>>();

/** Authors edit and delete; others report and block. */
const createMenuAction =
  (kind: 'post' | 'comment') =>
  ({ key, author, onEdit, onDelete, report }: Menu): Thunk<void, CurrentUserState & LocaleState> =>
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
      const earlier = deletions.get(key);
      if (!earlier && !(await askToConfirm(t, `fan_wall_delete_${kind}_confirmation_dialog`))) return;
      openOwn(true);
      const deletion = earlier ?? onDelete();
      deletions.set(key, deletion);
      if (!(await deletion)) deletions.delete(key);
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
