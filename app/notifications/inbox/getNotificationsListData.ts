/*
 * Maps notification models to the rows of the sectioned list, in the order given. The age is
 * formatted outside the cached function and passed in as text.
 */
import { formatTimeAgo } from '@/core/dates/formatTimeAgo';
import { modelCache } from '@/core/store/modelCache';
import type { DatedCellData } from '@/ui/cells/createSections';

import type { Notification } from './Notification';

type OnPress = (notification: Notification) => void;

/**
 * Whatever a row shows or calls has to be an argument here, since a cached row would keep an
 * outdated value read from elsewhere. Empty titles and descriptions become null, and a missing
 * image becomes the bell.
 */
const rowOf = modelCache(
  (notification: Notification, timeAgo: string, onPress: OnPress, disabled: boolean): DatedCellData => ({
    id: notification.id,
    title: notification.title || null,
    description: notification.description || null,
    meta: timeAgo,
    date: notification.createdAt,
    image: notification.image || 'bell-filled',
    backgroundColor: notification.wasRead ? 'surface' : 'grey-extra-light',
    onPress: () => onPress(notification),
    disabled,
  }),
);

/** A row keeps its identity while it reads the same, so a change to one notification re-renders no other. */
export const getNotificationsListData = (
  { notifications, currentLocale }: { notifications: readonly Notification[]; currentLocale: string },
  { onPress, disabled = false }: { onPress: OnPress; disabled?: boolean },
) =>
  notifications.map((notification) =>
    rowOf(notification, formatTimeAgo(notification.createdAt, currentLocale), onPress, disabled),
  );
