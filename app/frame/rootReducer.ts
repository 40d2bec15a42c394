import { combineReducers } from 'redux';

import { accountsReducers } from '@/accounts/accountsReducers';
import { categoriesReducers } from '@/catalogue/categoriesReducers';
import { filtersReducers } from '@/catalogue/filtersReducers';
import { itemsReducers } from '@/catalogue/itemsReducers';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { mapCenter } from '@/home/mapCenterReducer';
import { checkInReducers } from '@/item_detail/checkInReducers';
import { currentLocale } from '@/localisation/localeReducers';
import { notificationsReducers } from '@/profiles/notifications/notificationsReducers';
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
