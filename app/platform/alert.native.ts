/*
 * Passes alerts on to the system's dialog, and makes `dismissAlerts` a function without effect.
 */
import { Alert as SystemAlert } from 'react-native';

import type { Alert } from './alert';

export const alert: Alert = (title, message, buttons, options) =>
  SystemAlert.alert(title, message, buttons, options);

export const dismissAlerts = () => {};
