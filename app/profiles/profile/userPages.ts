import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { paginationDataReducer } from '@/core/store/pagination';

/** Creates the reducer that holds one page record per user. */
export const userPagesReducer = (
  fetchType: 'FETCH_USER_BETS' | 'FETCH_USER_CHECK_INS' | 'FETCH_USER_FAN_WALL_POSTS',
) => clearedAtLogout(paginationDataReducer({ fetchType, keyField: 'userID' }));
