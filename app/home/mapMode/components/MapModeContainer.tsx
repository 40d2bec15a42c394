/*
 * Connects the map and its carousel to the store. The container selects the matching items, the
 * request's progress, the map centre and whether filters apply, and passes them on together with
 * its own props. The view keeps back the two props that only the filters button needs, and hands
 * the rest to `MapWithCarousel` with the button as an element.
 */
import type { ComponentProps } from 'react';

import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getFilterSelections } from '@/catalogue/filters/filtersSelectors';
import { STATUS_FILTER_ALL } from '@/catalogue/filters/openingStatusFilter';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { type CatalogueState, getAllItems, getItemsForMap } from '@/catalogue/itemsStore/itemsSelectors';
import { getItemsForSelectedCategoryAndFilters } from '@/catalogue/lists/itemsFilterSelectors';
import type { MapCenterState } from '@/catalogue/mapCenter/mapCenterReducer';
import type { LastReferencePointState } from '@/catalogue/referencePoint/referencePointReducer';
import { isOriginalfiltersButtonLayout, remoteDataLoading } from '@/core/edition/appConfig';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';

import { MapFiltersButton } from './MapFiltersButton';
import { MapWithCarousel } from './MapWithCarousel';

type State = CatalogueState &
  FiltersState &
  MapCenterState &
  LastReferencePointState &
  Pick<ItemsSlices, 'fetchItemsRequest'>;

type ViewProps = Omit<ComponentProps<typeof MapWithCarousel>, 'filtersButton'> & {
  areFiltersApplied: boolean;
  onFilterButtonPress: () => void;
};

/**
 * The container fills in the omitted props from the store, so a parent can't set them.
 */
type Props = Omit<
  ViewProps,
  'items' | 'isLoading' | 'hasLoaded' | 'mapCenter' | 'onCenterChange' | 'areFiltersApplied'
>;

/**
 * The district and the opening status are taken out because they aren't judged by `size`. A new
 * filter that is a collection is covered without a change here, but one of another shape needs its
 * own test, like these two.
 */
const getAreFiltersApplied = (state: FiltersState) => {
  const { selectedFilterCityDistrict, selectedFilterOpeningStatus, ...collections } =
    getFilterSelections(state);
  // For the district filter a chosen city is what counts, so it doesn't apply while `cityID` is
  // empty.
  return (
    Object.values(collections).some(({ size }) => size > 0) ||
    !!selectedFilterCityDistrict.cityID ||
    selectedFilterOpeningStatus !== STATUS_FILTER_ALL
  );
};

/** This is the home screen's map mode, with the items that match the selected category and filters. */
export const MapModeContainer = (props: Props) => {
  const { selectedCategory } = props;
  const { setMapCenter } = useActionCreators();
  const mapCenter = useSelector((state: State) => state.mapCenter);
  const request = useSelector((state: State) => state.fetchItemsRequest);
  const areFiltersApplied = useSelector(getAreFiltersApplied);
  // `MapWithCarousel` compares this array by identity, so a new array counts as changed items even
  // if its contents are the same. The filters button counts this same list, so its number agrees
  // with what the map receives.
  const items = useSelector((state: State) =>
    getItemsForSelectedCategoryAndFilters({
      items: remoteDataLoading ? getItemsForMap(state) : getAllItems(state, { map: true }),
      selectedCategory,
      ...getFilterSelections(state),
    }),
  );

  return (
    <MapModeView
      {...props}
      items={items}
      isLoading={request.sending}
      hasLoaded={request.success}
      mapCenter={mapCenter}
      onCenterChange={setMapCenter}
      areFiltersApplied={areFiltersApplied}
    />
  );
};

/** Some editions float their filters button over the map. */
const MapModeView = ({ areFiltersApplied, onFilterButtonPress, ...props }: ViewProps) => {
  const filtersButton = isOriginalfiltersButtonLayout && props.selectedCategory?.hasFilters && (
    <MapFiltersButton
      areFiltersApplied={areFiltersApplied}
      numberOfMatchingItems={props.items.length}
      onPress={onFilterButtonPress}
    />
  );
  return <MapWithCarousel {...props} filtersButton={filtersButton} />;
};
