/*
 * Selects the section templates of the given categories and rerenders the component when that
 * selection changes.
 */
import { useSelector } from '@/core/store/useSelector';

import { getSectionsTemplatesForCategory, type TemplatesState } from './sectionTemplatesSelectors';

export const useSectionTemplates = (categoryID: readonly number[]) =>
  useSelector((state: TemplatesState) => getSectionsTemplatesForCategory(state, { categoryID }));
