import { itemsStoreMigrations } from '@/catalogue/itemsStore/itemsStoreMigrations';
import { PaginationData } from '@/core/store/pagination';
import { mapInChunks } from '@/core/store/persistence/mapInChunks';
import type { StorageConfig } from '@/core/store/persistence/StateStorage';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';
import { currentUserStorage } from '@/core/user/currentUserStorage';

import type { RootState } from './rootReducer';

const rootStorage: StorageConfig<RootState> = {
  name: 'root',
  slices: {
    currentUser: currentUserStorage,
    currentLocale: wholeSlice,
    notificationsSettings: wholeSlice,
    minimumAgeVerified: wholeSlice,
    mapCenter: wholeSlice,
  },
  records: [PaginationData],
};

const itemsStorage: StorageConfig = {
  name: 'itemsStore',
  within: 'itemsStore',
  slices: {
    items: mapInChunks,
    mapShownItemIDs: wholeSlice,
    listShownItemIDs: wholeSlice,
    itemsByCategoryPagination: wholeSlice,
  },
  version: 3,
  migrations: itemsStoreMigrations,
};

/** What outlives the app. Big collections get a storage of their own: one that is full must not cost the sign-in. */
export const storages: readonly StorageConfig[] = [rootStorage, itemsStorage];
