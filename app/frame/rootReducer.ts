import { combineReducers } from 'redux';

import { accountsReducers } from '@/accounts/privacy/accountSettingsReducer';
import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import { filtersReducers } from '@/catalogue/filters/filtersReducers';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { mapCenter } from '@/catalogue/mapCenter/mapCenterReducer';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { checkInReducers } from '@/item_detail/checkIn/checkInReducers';
import { currentLocale } from '@/localisation/localeReducers';
import { notificationsReducers } from '@/notifications/inbox/notificationsReducers';
import { drawerReducers } from '@/screen/drawerReducers';
import { infoMessage } from '@/screen/infoMessageReducer';

import { appDataReducers } from './appData/appDataReducers';

/** Every feature adds its reducers here. Their names are the keys of the state. */
export const rootReducer = combineReducers({
  ...currentUserReducers,
  currentLocale,
  infoMessage,
  ...drawerReducers,
  ...appDataReducers,
  ...accountsReducers,
  ...checkInReducers,
  ...notificationsReducers,
  ...categoriesReducers,
  ...filtersReducers,
  ...itemsReducers,
  mapCenter,
});

export type RootState = ReturnType<typeof rootReducer>;
