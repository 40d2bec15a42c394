import { useSelector } from 'react-redux';

import { NotificationIcon, type NotificationIconProps } from './NotificationIcon';
import { getUnreadNotificationsAmount } from './notificationsSelectors';

/** The bell of the tab bar. */
export const NotificationIconContainer = (props: NotificationIconProps) => (
  <NotificationIcon {...props} notificationsAmount={useSelector(getUnreadNotificationsAmount)} />
);
