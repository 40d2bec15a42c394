/*
 * Joins the categories, filters, items, map center and reference point into one feature of the
 * store, and declares which of their slices are persisted and how. The items and the lists of
 * shown ids go to a storage of their own with a version and migrations.
 */
import { featureState } from '@/core/store/featureState';
import { mapInChunks } from '@/core/store/persistence/mapInChunks';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as categoriesActions from './categories/categoriesActions';
import { categoriesReducers } from './categories/categoriesReducers';
import * as filtersActions from './filters/filtersActions';
import { filtersReducers } from './filters/filtersReducers';
import * as itemsActions from './itemsStore/itemsActions';
import { itemsReducers } from './itemsStore/itemsReducers';
import { itemsStoreMigrations } from './itemsStore/itemsStoreMigrations';
import * as mapCenterActions from './mapCenter/mapCenterActions';
import { mapCenterReducers } from './mapCenter/mapCenterReducer';
import * as referencePointActions from './referencePoint/referencePointActions';
import { referencePointReducers } from './referencePoint/referencePointReducer';

/**
 * Actions and reducers are merged by name, and a later spread replaces an earlier entry of the
 * same name, so names must be unique across these modules.
 */
export const catalogue = featureState({
  actions: {
    ...categoriesActions,
    ...filtersActions,
    ...itemsActions,
    ...mapCenterActions,
    ...referencePointActions,
  },
  reducers: {
    ...categoriesReducers,
    ...filtersReducers,
    ...itemsReducers,
    ...mapCenterReducers,
    ...referencePointReducers,
  },
  persisted: { mapCenter: wholeSlice, lastReferencePoint: wholeSlice },
  storage: {
    name: 'itemsStore',
    within: 'itemsStore',
    isLarge: true,
    slices: {
      items: mapInChunks,
      mapShownItemIDs: wholeSlice,
      listShownItemIDs: wholeSlice,
      itemsByCategoryPagination: wholeSlice,
    },
    version: 3,
    migrations: itemsStoreMigrations,
  },
  // Reports loading only while the request runs and there are no categories of either kind, so a
  // refresh with categories at hand returns null.
  loader: ({ fetchCategoriesRequest, categories, linkCategories }) =>
    fetchCategoriesRequest.sending && categories.isEmpty() && linkCategories.isEmpty() ? 'loading' : null,
});
