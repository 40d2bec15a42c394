import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { createClientAppApi } from '@/core/app/createClientAppApi';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { clearNotifications } from '../inbox/notificationsActions';
import type { NotificationsSettingsState, SettingsChange } from './notificationsSettingsReducers';
import { NotificationsSwitchApi } from './NotificationsSwitchApi';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED: Async<void, SettingsChange>;
    TOGGLE_PUSH_NOTIFICATIONS_ENABLED: Async<void, SettingsChange>;
  }
}

type Toggle = Thunk<Promise<ActionResult<void>>, NotificationsSettingsState>;

/** The push switch follows this one. After a failure each returns to its own former value. */
export const toggleNotificationsSystemEnabled =
  (enabled: boolean): Toggle =>
  (dispatch, getState) => {
    const toggle = async () => {
      await new NotificationsSwitchApi(createClientAppApi(dispatch)).toggleNotificationsSystemEnabled(
        enabled,
      );
      if (!enabled) await dispatch(clearNotifications());
    };
    const meta: SettingsChange = {
      originalState: getState().notificationsSettings,
      newState: { notificationsSystemEnabled: enabled, pushNotificationsEnabled: enabled },
    };
    return dispatch({ type: actionTypes.TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED, promise: toggle(), meta });
  };

export const togglePushNotificationsEnabled =
  (enabled: boolean): Toggle =>
  (dispatch, getState) => {
    const { pushNotificationsEnabled } = getState().notificationsSettings;
    const meta: SettingsChange = {
      originalState: { pushNotificationsEnabled },
      newState: { pushNotificationsEnabled: enabled },
    };
    const promise = new NotificationsSwitchApi(createClientAppApi(dispatch)).togglePushNotificationsEnabled(
      enabled,
    );
    return dispatch({ type: actionTypes.TOGGLE_PUSH_NOTIFICATIONS_ENABLED, promise, meta });
  };
