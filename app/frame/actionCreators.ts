import * as newPasswordActions from '@/accounts/passwords/newPasswordActions';
import * as accountSettingsActions from '@/accounts/privacy/accountSettingsActions';
import * as sessionActions from '@/accounts/session/sessionActions';
import * as categoriesActions from '@/catalogue/categories/categoriesActions';
import * as filtersActions from '@/catalogue/filters/filtersActions';
import * as itemsActions from '@/catalogue/itemsStore/itemsActions';
import * as mapCenterActions from '@/catalogue/mapCenter/mapCenterActions';
import { appLogin, getAppAuthToken } from '@/core/app/appLoginActions';
import type { Action, ActionResult, Dispatch } from '@/core/store/actions';
import * as currentUserActions from '@/core/user/currentUserActions';
import * as checkInActions from '@/item_detail/checkIn/checkInActions';
import * as localeActions from '@/localisation/localeActions';
import * as notificationsActions from '@/notifications/inbox/notificationsActions';
import type { BoundActionCreators } from '@/screen/connectScreen';
import * as drawerActions from '@/screen/drawerActions';
import * as infoMessageActions from '@/screen/infoMessageActions';

import * as appDataActions from './appData/appDataActions';
import { loadCachedDataToState } from './start/loadCachedDataToState';

/** Every feature adds its action creators here: screens get all of them, bound to the store. */
export const actionCreators = {
  ...sessionActions,
  ...newPasswordActions,
  ...currentUserActions,
  appLogin,
  getAppAuthToken,
  ...localeActions,
  ...infoMessageActions,
  ...notificationsActions,
  ...categoriesActions,
  ...itemsActions,
  loadCachedDataToState,
  ...filtersActions,
  ...mapCenterActions,
  ...appDataActions,
  ...drawerActions,
  ...accountSettingsActions,
  ...checkInActions,
};

type ActionCreators = typeof actionCreators;

/** A bound creator returns what dispatching returns: a thunk's own result, an asynchronous action's promise. */
type Dispatched<Action> = Action extends (...parameters: never[]) => infer Result
  ? Result
  : Action extends { promise: Promise<infer Payload> }
    ? Promise<ActionResult<Payload>>
    : Action;

type Bound = {
  [
    Name in keyof ActionCreators as ActionCreators[Name] extends (...parameters: never[]) => unknown
      ? Name
      : never
  ]: ActionCreators[Name] extends (...parameters: infer Parameters) => infer Action
    ? (...parameters: Parameters) => Dispatched<Action>
    : never;
};

declare module '@/screen/connectScreen' {
  // Only an interface can be added to from here.
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface BoundActionCreators extends Bound {}
}

/** Once for the whole app: all screens share what this returns. */
export const bindActionCreators = (dispatch: Dispatch) =>
  Object.fromEntries(
    Object.entries(actionCreators)
      .filter(([, create]) => typeof create === 'function')
      .map(([name, create]) => [
        name,
        (...parameters: never[]) => dispatch((create as (...parameters: never[]) => Action)(...parameters)),
      ]),
  ) as unknown as BoundActionCreators;
