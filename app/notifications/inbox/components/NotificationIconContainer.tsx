import { useSelector } from '@/core/store/useSelector';

import { getUnreadNotificationsAmount } from '../notificationsSelectors';
import { NotificationIcon, type NotificationIconProps } from './NotificationIcon';

/** The bell of the tab bar. */
export const NotificationIconContainer = (props: NotificationIconProps) => (
  <NotificationIcon {...props} notificationsAmount={useSelector(getUnreadNotificationsAmount)} />
);
