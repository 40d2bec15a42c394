import type { AsyncRequestState } from '@/core/store/requestState';
import type { TextKey } from '@/localisation/Translate';

import type { RootState } from '../rootReducer';

/** The requests that everything else waits for. Every feature adds its own. */
const getRequests = ({
  fetchItemRequest,
  fetchCategoriesRequest,
  categories,
  linkCategories,
}: RootState): AsyncRequestState[] => {
  const hasCategories = !categories.isEmpty() || !linkCategories.isEmpty();
  return hasCategories ? [fetchItemRequest] : [fetchItemRequest, fetchCategoriesRequest];
};

/** What the loader says; nothing while there is nothing to wait for. */
export const getLoaderTextKey = (state: RootState): TextKey | null =>
  getRequests(state).some(({ sending }) => sending) ? 'general_text_loading' : null;
