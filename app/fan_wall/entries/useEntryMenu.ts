import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';
import type { MenuDrawerEntry } from '@/screen/drawerActions';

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

/** Returns a function that opens the menu of a post or a comment. Authors edit and delete; others report and block. */
export const useEntryMenu = (kind: 'post' | 'comment') => {
  const { t } = useTranslation();
  const currentUserID = useSelector(getCurrentUserID);
  const { openMenuDrawer, openFanWallReportDrawer, reportUser } = useActionCreators();

  return useCallback(
    ({ author, onEdit, onDelete, report }: Menu) => {
      const open = (entries: MenuDrawerEntry[]) =>
        void openMenuDrawer(entries.map((entry) => ({ ...entry, closeOnActionCompleted: true })));

      const deleteIfConfirmed = async () => {
        if (await askToConfirm(t, `fan_wall_delete_${kind}_confirmation_dialog`)) await onDelete();
      };
      if (author.id === currentUserID) {
        return open([
          { icon: 'adjustments', text: t(`fan_wall_edit_${kind}_label`), onPress: onEdit },
          { icon: 'trash', text: t(`fan_wall_delete_${kind}_label`), onPress: deleteIfConfirmed },
        ]);
      }

      const meta = { authorID: author.id };
      const reports: ReportDrawerInfo[] = [{ ...report, type: kind }];
      // Blocking the placeholder would hide what all deleted accounts wrote.
      if (!author.isDisabled()) {
        reports.push({ type: 'user', meta, onSaveButtonPress: (text) => reportUser(meta, text) });
      }
      open(
        reports.map((info) => ({
          icon: 'report',
          text: t(`fan_wall_report_${info.type}_label`),
          onPress: () => void setTimeout(() => openFanWallReportDrawer(info), REPORT_DRAWER_DELAY),
        })),
      );
    },
    [kind, t, currentUserID, openMenuDrawer, openFanWallReportDrawer, reportUser],
  );
};
