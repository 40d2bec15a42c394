import { PaginationData } from '@/core/store/pagination';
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
  },
  records: [PaginationData],
};

/** What outlives the app. Big collections get a storage of their own: one that is full must not cost the sign-in. */
export const storages: readonly StorageConfig[] = [rootStorage];
