/*
 * Chooses the home screen's view mode: the one set by hand, else the selected category's own, else
 * the edition's default.
 */
import { type CategoriesState, getCategories } from '@/catalogue/categories/categoriesSelectors';
import type { HomeViewMode } from '@/catalogue/categories/homeViewModes';
import { defaultHomeViewMode } from '@/core/edition/appConfig';
import type { LocaleState } from '@/localisation/localeSelectors';

import type { CategorySelection } from './homeMachine';
import type { OverviewState } from './overviewReducers';

export type ViewModeState = OverviewState & CategoriesState & LocaleState;

/**
 * An empty selection is looked up as category 0, so a mode of that category still precedes the
 * default.
 */
export const getHomeViewMode = (state: ViewModeState, selection: CategorySelection): HomeViewMode =>
  state.selectedManualHomeViewMode ??
  getCategories(state).get(selection || 0)?.viewMode ??
  defaultHomeViewMode;
