import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { paginationDataReducer } from '@/core/store/pagination';

/** The lists of a profile always ask for page 1, and reach older entries by the date of the last one shown. */
export const pageQuery = (page: number, perPage: number, olderThan?: Date) =>
  `page=${page}&per_page=${perPage}${olderThan ? `&olderThan=${olderThan.toISOString()}` : ''}`;

/** Creates the reducer that holds one page record per user. */
export const userPagesReducer = (fetchType: string) =>
  clearedAtLogout(paginationDataReducer({ fetchType, keyField: 'userID' }));
