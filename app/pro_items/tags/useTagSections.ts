/*
 * Selects the tag sections of the given categories, sorted by title, and rerenders when they
 * change.
 */
import { useSelector } from '@/core/store/useSelector';

import { getFilterSectionsWithTagsByCategory } from './getFilterSectionsWithTagsByCategory';

export const useTagSections = (categoryID: readonly number[]) =>
  useSelector((state: Parameters<typeof getFilterSectionsWithTagsByCategory>[0]) =>
    getFilterSectionsWithTagsByCategory(state, { categoryID }),
  );
