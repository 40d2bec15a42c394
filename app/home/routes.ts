import type { Category } from '@/catalogue/categories/Category';

import type { GooglePlace } from './search/GooglePlace';

type SearchParams = {
  selectedCategory?: Category;
  onFindOnMap: () => void;
  onSelectGooglePlace?: (place: GooglePlace) => void;
  onGoToCurrentLocation: () => void;
};

type FiltersParams = {
  /** The screen starts on this category. */
  selectedCategory?: Category;
  title?: string;
  onFiltersChange?: () => void;
  /** This is called with the chosen category when the user applies, and with null on a reset. */
  onCategorySelected?: (categoryID: number | null) => void;
};

declare module '@/screen/routes' {
  interface Routes {
    searchModalStack: undefined;
    searchModal: SearchParams;
    filtersModal: undefined;
    filters: FiltersParams;
  }
}
