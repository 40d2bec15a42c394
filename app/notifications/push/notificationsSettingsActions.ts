/*
 * Builds the thunks behind the two notification switches. Both dispatch one action that carries
 * its request as a function, the affected names with their new value as meta, and one key for each
 * of those names. The settings reducer works from the same meta, so a name missing there would be
 * neither changed nor put back.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { createClientAppApi } from '@/core/app/createClientAppApi';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';

import { clearNotifications } from '../inbox/notificationsActions';
import { notificationsSettingKey, type SettingsChange } from './notificationsSettingsReducers';
import { NotificationsSwitchApi } from './NotificationsSwitchApi';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED: Async<void, SettingsChange>;
    TOGGLE_PUSH_NOTIFICATIONS_ENABLED: Async<void, SettingsChange>;
  }
}

type Toggle = Thunk<Promise<ActionResult<void>>>;

/**
 * Both switches list the key of pushNotificationsEnabled, which marks a press of either as a
 * change to that same setting.
 */
const change =
  (
    type: 'TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED' | 'TOGGLE_PUSH_NOTIFICATIONS_ENABLED',
    meta: SettingsChange,
    send: (api: NotificationsSwitchApi, dispatch: Dispatch) => Promise<void>,
  ): Toggle =>
  (dispatch) =>
    dispatch({
      type,
      // The request is handed over as a function, so nothing is sent until the middleware calls
      // it.
      promise: () => send(new NotificationsSwitchApi(createClientAppApi(dispatch)), dispatch),
      meta,
      changes: meta.names.map(notificationsSettingKey),
    });

/** The push switch follows this one. After a failure each returns to its own former value. */
export const toggleNotificationsSystemEnabled = (enabled: boolean) =>
  change(
    actionTypes.TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED,
    { names: ['notificationsSystemEnabled', 'pushNotificationsEnabled'], newState: enabled },
    async (api, dispatch) => {
      // A rejection here skips the clearing below, so the list is kept when the server refuses.
      await api.toggleNotificationsSystemEnabled(enabled);
      if (!enabled) await dispatch(clearNotifications());
    },
  );

export const togglePushNotificationsEnabled = (enabled: boolean) =>
  change(
    actionTypes.TOGGLE_PUSH_NOTIFICATIONS_ENABLED,
    { names: ['pushNotificationsEnabled'], newState: enabled },
    (api) => api.togglePushNotificationsEnabled(enabled),
  );
