import type { AccountSettings } from './AccountSettings';

export const getCheckInAlertIsEnabled = (state: { accountSettings: AccountSettings }) =>
  state.accountSettings.enable_check_in_alert;
