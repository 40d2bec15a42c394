/*
 * Lets the user narrow the items by a category and by the filters that belong to it. The widgets
 * keep their selections in the store, while the category stays in local state until it is handed
 * to the opener through a callback in the navigation parameters. `categoryInEffect` remembers what
 * the opener was last given. Leaving the screen compares the two and clears selections that were
 * made for a category the opener never received.
 */
import { type ComponentType, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import { getCategories } from '@/catalogue/categories/categoriesSelectors';
import type { Category } from '@/catalogue/categories/Category';
import { getFilterSelections, getFiltersFromIDs } from '@/catalogue/filters/filtersSelectors';
import type { FilterType } from '@/catalogue/filters/filterTypes';
import { getItems } from '@/catalogue/itemsStore/itemsSelectors';
import { getItemsForSelectedCategoryAndFilters } from '@/catalogue/lists/itemsFilterSelectors';
import {
  filterCountryCode,
  remoteDataLoading,
  showCategoryDropdownInFilters,
  showCityDistrictDropdownInFilters,
} from '@/core/edition/appConfig';
import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Button } from '@/ui/buttons/Button';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { useFirstPage } from '@/ui/lists/usePagedList';

import type { ListModeState } from '../../listMode/listModeSelectors';
import { BooleanFilter } from '../components/BooleanFilter';
import { CalendarFilter } from '../components/CalendarFilter';
import { CategorySelectors } from '../components/CategorySelectors';
import { ChoicesFilter } from '../components/ChoicesFilter';
import { CityDistrictSelectors } from '../components/CityDistrictSelectors';
import type { FilterWidgetProps } from '../components/FilterWidgetProps';
import { NumberRangeFilter } from '../components/NumberRangeFilter';
import { OpeningStatusFilter } from '../components/OpeningStatusFilter';

type State = ListModeState & CategoriesSlices;

/**
 * The `Record` makes TypeScript demand a widget for each filter type. Types that share a widget
 * are told apart inside it by `filter.type`.
 */
const WIDGETS: Record<FilterType, ComponentType<FilterWidgetProps>> = {
  CALENDAR_SINGLE_DATE_SELECTION: CalendarFilter,
  CALENDAR_MULTI_DATES_SELECTION: CalendarFilter,
  CALENDAR_DATE_RANGE_SELECTION: CalendarFilter,
  SINGLE_TAGS_SELECTION: ChoicesFilter,
  MULTI_TAGS_SELECTION: ChoicesFilter,
  FILTER_TYPE_SELECT: ChoicesFilter,
  FILTER_TYPE_BOOLEAN: BooleanFilter,
  FILTER_TYPE_NUMBER_RANGE: NumberRangeFilter,
};

/**
 * One shared array, because a new `[]` on each render would look like a change to any code that
 * compares by identity.
 */
const noFilters: readonly number[] = [];

/** Only an edition that has all items on the device can count the matching ones. */
const countMatchingItems = (state: State, category: Category | undefined) =>
  remoteDataLoading
    ? 0
    : getItemsForSelectedCategoryAndFilters({
        ...getFilterSelections(state),
        items: getItems(state),
        selectedCategory: category,
      }).length;

/** Selections take effect at once. The category is handed to the opener only when the user applies. */
export const Filters = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'filters'>();
  const { selectedCategory, onFiltersChange, onCategorySelected } = navigationParams;
  const { fetchCitiesForCountry, fetchItems, resetFilters } = useActionCreators();
  const { bottom } = useSafeAreaInsets();

  const [categoryID, setCategoryID] = useState(selectedCategory?.id);
  // The lookup uses 0 when no category is chosen, which is expected to match none and so leaves
  // `category` undefined.
  const category = useSelector((state: State) => getCategories(state).get(categoryID ?? 0));
  // A subcategory shows its parent's filters as well as its own. Without a category there are no
  // IDs and so no filter widgets.
  const filtersIDs = category?.ownAndParentFiltersIDs ?? noFilters;
  const filters = useSelector((state: State) => getFiltersFromIDs(state, { filtersIDs }));
  // Uses the category from local state, so the button shows the count for a category before it is
  // applied.
  const count = useSelector((state: State) => countMatchingItems(state, category));

  // The request lives here rather than in `CityDistrictSelectors`, which mounts only once a
  // category is chosen. The cities can thus load as soon as the screen opens.
  const citiesRequest = useFirstPage(fetchCitiesForCountry, filterCountryCode);
  const { onRefresh: fetchCities } = citiesRequest;
  useLayoutEffect(() => {
    if (showCityDistrictDropdownInFilters) fetchCities();
  }, [fetchCities]);

  /** The opener shows the items of this category. */
  const categoryInEffect = useRef(selectedCategory?.id);
  // The ref changes at once, without waiting for a render. `apply` relies on this, since `goBack`
  // triggers the `beforeRemove` listener right after it.
  const handOver = (id: number | undefined) => {
    categoryInEffect.current = id;
    onCategorySelected?.(id ?? null);
  };

  // The selections belong to the category, and would empty the lists of any other one.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // Opened with category 3 and closed after choosing 5 without applying, this finds 5
        // against 3 and resets. After applying, both are 5 and the selections stay. The effect
        // depends on `categoryID`, so that the listener doesn't compare an outdated one.
        if (categoryID !== categoryInEffect.current) resetFilters();
      }),
    [navigation, categoryID, resetFilters],
  );

  // Selections made for the previous category are dropped, even when the user only moves to one of
  // its subcategories. The opener hears that the filters have changed but not which category is
  // now chosen.
  const startOverWith = (id: number | undefined) => {
    setCategoryID(id);
    resetFilters();
    onFiltersChange?.();
  };

  // Unlike a change in the category picker, a reset reaches the opener immediately. Closing the
  // screen afterwards finds undefined on both sides and has nothing left to clear. The request for
  // the items runs on without holding up the screen.
  const resetAll = () => {
    startOverWith(undefined);
    handOver(undefined);
    void fetchItems();
  };

  // There is no dependency list on purpose: `resetAll` is a new function on each render, and the
  // header must hold the current one along with the current translation.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderTextButton text={t('filters_reset_button')} onPress={resetAll} />,
    });
  });

  const apply = () => {
    // A second press during the closing animation would leave the home screen too.
    if (!navigation.isFocused()) return;
    // After a reset there is no category, and `resetAll` has already told the opener, so only
    // closing remains.
    if (category) handOver(category.id);
    navigation.goBack();
  };

  return (
    <View style={containerStyles}>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {showCategoryDropdownInFilters && (
          <CategorySelectors category={category} onCategoryChange={startOverWith} />
        )}
        {category && showCityDistrictDropdownInFilters && (
          <CityDistrictSelectors citiesRequest={citiesRequest} />
        )}
        {category && !category.isAnEventsCategory && <OpeningStatusFilter />}
        {filters.map((filter) => {
          // The variable needs its capital letter, since JSX takes a lower-case name for a
          // built-in element.
          const Widget = WIDGETS[filter.type];
          return <Widget key={filter.id} filter={filter} onChange={() => onFiltersChange?.()} />;
        })}
      </ScrollArea>
      <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
        <Button
          text={
            remoteDataLoading ? t('filters_text_apply') : t('filters_filtered_items_count_text', { count })
          }
          textVariant="button-bold"
          color="onPrimary"
          surfaceColor="links"
          onPress={apply}
        />
      </View>
    </View>
  );
};

Filters.navigationOptions = createLocalizedNavigationOptions<'filters'>(({ route }, t) => ({
  title: route.params?.title ?? t('filters_title'),
  headerLeft: () => <HeaderCloseButton />,
}));

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  footer: {
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: nativeColor('grey-extra-light-2'),
  },
});
