/*
 * Shows three notification switches and sends each change as a request of its own. The values and
 * the sending flags come from the store, so a switch follows the state and not the press. The
 * first switch governs whether the second can be used. The third depends on account settings that
 * have to be known first, and on a login; if they cannot be fetched, a message below offers a
 * retry.
 */
import { ScrollView } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import type { NotificationsSettingsState } from '@/notifications/push/notificationsSettingsReducers';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useRequireLogin } from '@/screen/navigation/useRequireLogin';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { FailureMessage } from '@/ui/loading/FailureMessage';

import { useSettingChange } from '../../forms/useSettingChange';
import type { AccountSettingsState } from '../../privacy/accountSettingsReducer';
import { getCheckInAlertIsEnabled } from '../../privacy/accountSettingsSelectors';
import { useAccountSettings } from '../../privacy/useAccountSettings';
import { SettingsListCell } from '../components/SettingsListCell';

/**
 * The selectors below read from both features, so the screen needs the reducers of both in the
 * store.
 */
type State = NotificationsSettingsState & AccountSettingsState;

/** The first two switches belong to the device, and the third to the account. */
export const NotificationSettings = () => {
  const { t } = useBaseScreen<'notificationSettings'>();
  const { toggleNotificationsSystemEnabled, togglePushNotificationsEnabled, toggleCheckInAlertEnabled } =
    useActionCreators();
  // Each change below passes its action's result through this one handler, so the three switches
  // treat an outcome alike.
  const followChange = useSettingChange();
  const requireLogin = useRequireLogin();
  const { notificationsSystemEnabled, pushNotificationsEnabled } = useSelector(
    (state: State) => state.notificationsSettings,
  );
  // The selector can come back without a value, which counts as off. An explicit false stays
  // false, since ?? replaces only null and undefined.
  const checkInAlertEnabled = useSelector(getCheckInAlertIsEnabled) ?? false;
  // Until isKnown is true, the third switch shows off and is disabled, so that the fallback above
  // is not taken for the account's real setting.
  const { isKnown, failure, retry } = useAccountSettings();
  // The three requests have separate flags, so a slow one locks only the switches that depend on
  // it. This one locks the first two: the second must not be changed while the setting it depends
  // on is still in doubt.
  const isSendingSystem = useSelector(
    (state: State) => state.toggleNotificationsSystemEnabledRequest.sending,
  );
  // Locks the push switch alone. With the system setting off, that switch is disabled but still
  // shows its own stored value, so turning the system setting on again reveals the earlier choice.
  const isSendingPush = useSelector((state: State) => state.togglePushNotificationsEnabledRequest.sending);
  // Concerns the account's switch only. Its change is also wrapped in requireLogin, so the request
  // is made inside the callback and not directly on the press.
  const isSendingCheckIn = useSelector((state: State) => state.toggleCheckInAlertEnabledRequest.sending);

  return (
    <ScrollView style={containerStyles} bounces={false}>
      <SettingsListCell
        name={t('notifications_settings_enable_notifications_title')}
        description={t('notifications_settings_enable_notifications_description')}
        status={notificationsSystemEnabled}
        onValueChange={(isEnabled) => followChange(toggleNotificationsSystemEnabled(isEnabled))}
        locked={isSendingSystem}
      />
      <SettingsListCell
        name={t('notifications_settings_enable_push_notifications_title')}
        description={t('notifications_settings_enable_push_notifications_description')}
        status={pushNotificationsEnabled}
        onValueChange={(isEnabled) => followChange(togglePushNotificationsEnabled(isEnabled))}
        disabled={!notificationsSystemEnabled}
        locked={isSendingSystem || isSendingPush}
      />
      <SettingsListCell
        name={t('notifications_settings_enable_check_in_alert_title')}
        description={t('notifications_settings_enable_check_in_alert_description')}
        status={isKnown && checkInAlertEnabled}
        onValueChange={(isEnabled) =>
          requireLogin('preferences_unauthenticated_popup_message', () =>
            followChange(toggleCheckInAlertEnabled(isEnabled)),
          )
        }
        disabled={!isKnown}
        locked={isSendingCheckIn}
      />
      {failure && <FailureMessage failure={failure} onRetry={retry} />}
    </ScrollView>
  );
};

// The title uses the text key of the preferences menu, so both places carry the same wording.
NotificationSettings.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('preferences_menu_notifications_settings_text'),
}));
