import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { paginationDataReducer } from '@/core/store/pagination';

/** Creates the reducer that holds one page record per user. */
export const userPagesReducer = (fetchType: string) =>
  clearedAtLogout(paginationDataReducer({ fetchType, keyField: 'userID' }));
